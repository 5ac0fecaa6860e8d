// A box that is drawn from an empty spot, and selects what it holds.
import { createStore } from 'zustand/vanilla'
import { type Box, boxContainsBox, pointsBox } from '../../../shared/geometry/box'
import { outlineBox } from '../../stage/objects/outline'
import type { Drag } from '../../tool-kit/drag'
import type { CanvasPointer } from '../../tool-kit/pointer'
import { shownObjects } from '../../view/shown-objects'
import { selectInBox } from '../move-objects/select-objects'

export const marquee = createStore<{ box: Box | null }>(() => ({ box: null }))

/** An object must lie in the box as a whole. */
const within = (drawn: Box): string[] =>
  shownObjects().flatMap((shape) => {
    const box = outlineBox(shape)
    return box && boxContainsBox(drawn, box) ? [shape.id] : []
  })

export function drawingMarquee(press: CanvasPointer): Drag {
  return {
    cursor: 'kept',
    move: ({ point }) => marquee.setState({ box: pointsBox([press.point, point]) }),
    end(pointer, isDrag) {
      const { box } = marquee.getState()
      marquee.setState({ box: null })
      if (isDrag && box) selectInBox(within(box), pointer?.shift ?? false)
    },
  }
}
