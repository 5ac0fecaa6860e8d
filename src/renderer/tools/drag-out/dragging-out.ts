// A ready shape is placed by a frame: a click gives it its own size, a drag the size of the frame.
import { createStore } from 'zustand/vanilla'
import type { Point } from '../../../shared/geometry/point'
import { getToolState } from '../../tool-kit/current-state'
import type { Drag } from '../../tool-kit/drag'
import type { CanvasPointer } from '../../tool-kit/pointer'

/** A press that was dragged out to a frame; without `isDrag` it stayed in its place. */
export interface DraggedFrame {
  readonly from: Point
  readonly to: Point
  readonly shift: boolean
  readonly isDrag: boolean
}

export interface GhostOutline {
  readonly points: readonly Point[]
  readonly isOpen?: boolean
}

/** What a tool makes of the frame. */
interface FrameUse {
  /** What `place` would put into the design now. */
  outlines(frame: DraggedFrame): readonly GhostOutline[]
  place(frame: DraggedFrame): void
  /** What the user should know before the button is let go. */
  warning?(frame: DraggedFrame): string | null
}

interface Ghost {
  readonly outlines: readonly GhostOutline[]
  readonly warning: string | null
}

const NOTHING: Ghost = { outlines: [], warning: null }

/** What is shown meanwhile. */
export const ghost = createStore<Ghost>(() => NOTHING)

export function draggingOut({ point: from, shift }: CanvasPointer, use: FrameUse): Drag {
  let frame: DraggedFrame = { from, to: from, shift, isDrag: false }
  const state = getToolState()
  /** Another tool may be taken up before the button is let go. */
  const isInHand = () => getToolState() === state
  return {
    cursor: 'kept',
    move({ point: to, shift }) {
      frame = { from, to, shift, isDrag: true }
      ghost.setState(
        isInHand() ? { outlines: use.outlines(frame), warning: use.warning?.(frame) ?? null } : NOTHING,
      )
    },
    end(pointer, isDrag) {
      ghost.setState(NOTHING)
      if ((pointer || isDrag) && isInHand()) use.place({ ...frame, shift: pointer?.shift ?? false })
    },
  }
}
