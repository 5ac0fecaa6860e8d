// Where the pointer is over the canvas while it drags nothing.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import type { CanvasPointer } from './drag'

const hover = createStore<{ pointer: CanvasPointer | null }>(() => ({ pointer: null }))

export const setHover = (pointer: CanvasPointer | null): void => hover.setState({ pointer })
export const getHover = (): CanvasPointer | null => hover.getState().pointer
export const onHoverChanged = (listener: (pointer: CanvasPointer | null) => void): (() => void) =>
  hover.subscribe(({ pointer }) => listener(pointer))
/** For what is drawn up to the pointer. */
export const useHover = (): CanvasPointer | null => useStore(hover, ({ pointer }) => pointer)
