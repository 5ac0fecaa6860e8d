// A frame that is drawn from an empty spot, and selects what it holds.
import { createStore } from 'zustand/vanilla'
import { type Box, boxContainsBox, pointsBox } from '../../../shared/geometry/box'
import { outlineBox } from '../../stage/objects/outline'
import type { Drag } from '../../tool-kit/drag'
import type { CanvasPointer } from '../../tool-kit/pointer'
import { shownObjects } from '../../view/shown-objects'
import { selectInFrame } from '../move-objects/select-objects'

export const marquee = createStore<{ frame: Box | null }>(() => ({ frame: null }))

/** An object must lie in the frame as a whole. */
const framed = (frame: Box): string[] =>
  shownObjects().flatMap((shape) => {
    const box = outlineBox(shape)
    return box && boxContainsBox(frame, box) ? [shape.id] : []
  })

export function drawingMarquee(press: CanvasPointer): Drag {
  return {
    cursor: 'kept',
    move: ({ point }) => marquee.setState({ frame: pointsBox([press.point, point]) }),
    end(pointer, isDrag) {
      const { frame } = marquee.getState()
      marquee.setState({ frame: null })
      if (isDrag && frame) selectInFrame(framed(frame), pointer?.shift ?? false)
    },
  }
}
