// The pointer's shape over the canvas: it tells what a press would do.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import { getTool, useTool } from '../../tools'
import { type ResizeHandle, resizeCursor } from '../../tools/select/handles'
import type { GestureKind } from './routing'
import { useIsSpaceHeld } from './space-key'
import type { ThingsUnderPointer } from './under-pointer'

interface Hand {
  readonly running: GestureKind | null
  /** What lies under the pointer and can be taken. */
  readonly handle: ResizeHandle | 'grip' | null
}

const hand = createStore<Hand>(() => ({ running: null, handle: null }))

/**
 * Leaves the handle as it was, since setState merges: moves look for no new handle while a gesture
 * runs, so the one found before the press stays for the resize cursor.
 */
export const setRunning = (running: GestureKind | null): void => hand.setState({ running })

export function lookForHandle(under: ThingsUnderPointer | null): void {
  const handle = under ? handleUnder(under) : null
  // Moves that stay on the same handle write nothing, so the components that read the store aren't
  // told again.
  if (handle !== hand.getState().handle) hand.setState({ handle })
}

/**
 * Keeps the order of gestureOf, so that the shape agrees with the press: rotating comes first, and
 * a selected object under the pointer hides the resize handle.
 */
function handleUnder(under: ThingsUnderPointer): Hand['handle'] {
  if (getTool() !== 'select') return under.cornerHandle || under.directionEnd ? 'grip' : null
  if (under.rotateHandle) return 'grip'
  return under.isOnSelection ? null : under.resizeHandleThere()
}

export const useIsOnGrip = (): boolean => useStore(hand, ({ handle }) => handle === 'grip')

/** Drags that aim at a place keep the cross-hair, or the arrow. */
const AIMING: ReadonlySet<GestureKind> = new Set(['place', 'measure', 'sketch', 'marquee'])

export function useCursor(): string {
  const { running, handle } = useStore(hand)
  const isSpaceHeld = useIsSpaceHeld()
  const tool = useTool()
  if (running === 'resize' && handle && handle !== 'grip') return resizeCursor(handle)
  // Aiming gestures fall through: without Space or a handle, a marquee with Select gets 'default'
  // and a sketch 'crosshair'.
  if (running && !AIMING.has(running)) return 'grabbing'
  if (isSpaceHeld) return 'grab'
  if (handle === 'grip') return 'grab'
  if (handle) return resizeCursor(handle)
  return tool === 'select' ? 'default' : 'crosshair'
}
