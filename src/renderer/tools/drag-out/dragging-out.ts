// A ready shape is placed by a click, which gives it its own size, or dragged out to the size of a box.
import { createStore } from 'zustand/vanilla'
import type { Point } from '../../../shared/geometry/point'
import { getToolState } from '../../tool-kit/current-state'
import type { Drag } from '../../tool-kit/drag'
import type { CanvasPointer } from '../../tool-kit/pointer'

/** A press that was dragged out to a box; without `isDrag` it stayed in its place. */
export interface DragOut {
  readonly from: Point
  readonly to: Point
  readonly shift: boolean
  readonly isDrag: boolean
}

export interface GhostOutline {
  readonly points: readonly Point[]
  readonly isOpen?: boolean
}

/** What a tool makes of it. */
interface DragOutUse {
  /** What `place` would put into the design now. */
  outlines(dragOut: DragOut): readonly GhostOutline[]
  place(dragOut: DragOut): void
  /** What the user should know before the button is let go. */
  warning?(dragOut: DragOut): string | null
}

interface Ghost {
  readonly outlines: readonly GhostOutline[]
  readonly warning: string | null
}

const NOTHING: Ghost = { outlines: [], warning: null }

/** What is shown meanwhile. */
export const ghost = createStore<Ghost>(() => NOTHING)

/** What a click makes of it. */
export const clickedOut = ({ point, shift }: CanvasPointer): DragOut => ({
  from: point,
  to: point,
  shift,
  isDrag: false,
})

export function draggingOut(press: CanvasPointer, use: DragOutUse): Drag {
  let dragOut = clickedOut(press)
  const state = getToolState()
  /** Another tool may be taken up before the button is let go. */
  const isInHand = () => getToolState() === state
  return {
    cursor: 'kept',
    move({ point: to, shift }) {
      dragOut = { from: press.point, to, shift, isDrag: true }
      ghost.setState(
        isInHand() ? { outlines: use.outlines(dragOut), warning: use.warning?.(dragOut) ?? null } : NOTHING,
      )
    },
    end(pointer, isDrag) {
      ghost.setState(NOTHING)
      if (isDrag && isInHand()) use.place({ ...dragOut, shift: pointer?.shift ?? false })
    },
  }
}
