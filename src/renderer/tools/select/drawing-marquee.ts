// A box that is drawn from an empty spot, and selects what it holds.
import { createStore } from 'zustand/vanilla'
import type { Shape } from '../../../shared/document/shape'
import { type Box, boxContainsBox, pointsBox } from '../../../shared/geometry/box'
import { outlineBox } from '../../stage/objects/outline'
import type { Drag } from '../../tool-kit/drag'
import type { CanvasPointer } from '../../tool-kit/pointer'
import { shownObjects } from '../../view/shown-objects'
import { selectInBox } from '../move-objects/select-objects'

export const marquee = createStore<{ box: Box | null }>(() => ({ box: null }))

/** An object must lie in the box as a whole, and so must a word: the dot of an i doesn't stand for a name. */
function within(drawn: Box): string[] {
  const held: Shape[] = []
  const cutWords = new Set<string>()
  for (const shape of shownObjects()) {
    const box = outlineBox(shape)
    if (box && boxContainsBox(drawn, box)) held.push(shape)
    else if (shape.textGroupId) cutWords.add(shape.textGroupId)
  }
  return held.flatMap(({ id, textGroupId }) => (textGroupId && cutWords.has(textGroupId) ? [] : [id]))
}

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
