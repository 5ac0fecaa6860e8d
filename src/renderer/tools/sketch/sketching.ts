import type { Point } from '../../../shared/geometry/point'
import { polylineSimplifiedNodes } from '../../../shared/geometry/polyline-simplified'
import { nextRegionAttributes } from '../../../shared/sewing/next-object'
import { mergeWithNeighbours } from '../finished-region'
import { newObject } from '../new-object'
import { nextObject } from '../next-object'
import type { ToolState } from '../tool-state'
import { sketchCorners } from './sketch-corners'

/** How far a node that is left out may lie from the outline, in document units. */
const TOLERANCE = 4

/** One stroke makes one object: a closed region, or a line. */
export const sketching = (isRegion: boolean): ToolState => ({
  stroke(stroke) {
    const nodes = polylineSimplifiedNodes(stroke, TOLERANCE)
    if (nodes.length < (isRegion ? 3 : 2)) return
    const corners = sketchCorners(stroke, nodes, isRegion)
    makeSketch(
      nodes.map((node) => stroke[node]),
      corners,
      isRegion,
    )
  },
  cancel: () => 'select',
})

function makeSketch(points: readonly Point[], corners: readonly number[], isRegion: boolean): void {
  const { id, color, tabId, create, step } = newObject()
  const outline = {
    points,
    cornersExplicit: true,
    ...(corners.length > 0 && { cornerNodes: corners }),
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
