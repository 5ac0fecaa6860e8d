// Places a ready shape: a click gives it its own size, a drag the size of the frame.
import { createStore } from 'zustand/vanilla'
import { canvasInput, type DraggedFrame, type GhostOutline } from '..'
import type { CanvasPointer, Drag } from '../drag'

interface Ghost {
  readonly outlines: readonly GhostOutline[]
  /** Null while nothing is dragged out. */
  readonly frame: DraggedFrame | null
}

const NOTHING: Ghost = { outlines: [], frame: null }

/** The outlines that would be placed now. */
export const ghost = createStore<Ghost>(() => NOTHING)

export function placing({ point: from, shift }: CanvasPointer): Drag {
  let frame: DraggedFrame = { from, to: from, shift, isDrag: false }
  return {
    move({ point: to, shift }) {
      frame = { from, to, shift, isDrag: true }
      ghost.setState({ outlines: canvasInput.ghost(frame), frame })
    },
    end(pointer, isDrag) {
      ghost.setState(NOTHING)
      if (pointer || isDrag) canvasInput.place({ ...frame, shift: pointer?.shift ?? false })
    },
  }
}
