import { nextRegionAttributes } from '../../../shared/sewing/next-object'
import { mergeWithNeighbours } from '../finished-region'
import { newObject } from '../new-object'
import { nextObject } from '../next-object'
import type { ToolState } from '../tool-state'
import { type SketchOutline, sketchOutline } from './sketch-outline'

/** One stroke makes one object: a closed region, or a line. */
export const sketching = (isRegion: boolean): ToolState => ({
  stroke(stroke) {
    const outline = sketchOutline(stroke, isRegion)
    if (outline.points.length >= (isRegion ? 3 : 2)) makeSketch(outline, isRegion)
  },
  cancel: () => 'select',
})

function makeSketch({ points, cornerNodes }: SketchOutline, isRegion: boolean): void {
  const { id, color, tabId, create, step } = newObject()
  const outline = {
    points,
    cornersExplicit: true,
    ...(cornerNodes.length > 0 && { cornerNodes }),
  } as const
  create({
    type: 'CreateShapeWithPoints',
    payload: {
      id,
      color,
      closed: true,
      ...outline,
      ...(isRegion
        ? { type: 'curvedBlock', ...nextRegionAttributes(nextObject.get(), 'curvedBlock', outline) }
        : { type: 'runningPattern', curved: true }),
    },
  })
  if (isRegion) step(() => mergeWithNeighbours(tabId, id))
}
