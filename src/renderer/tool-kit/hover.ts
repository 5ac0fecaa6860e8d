// Where the pointer is over the canvas while it drags nothing.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import type { CanvasPointer } from './pointer'

interface Hover {
  readonly pointer: CanvasPointer | null
  /** The pointer's shape over something that can be taken, as a handle. It stays while that is dragged. */
  readonly grip: string | null
}

const hover = createStore<Hover>(() => ({ pointer: null, grip: null }))

export const setHover = (change: Partial<Hover>): void => hover.setState(change)
/** For what is drawn up to the pointer. */
export const useHover = (): CanvasPointer | null => useStore(hover, ({ pointer }) => pointer)
export const useGrip = (): string | null => useStore(hover, ({ grip }) => grip)
export const getHover = (): CanvasPointer | null => hover.getState().pointer
export const onHover = (listener: () => void): (() => void) => hover.subscribe(listener)
