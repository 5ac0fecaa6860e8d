// What lies under the pointer. It is worked out from the design, not from what is drawn, so that nothing that is drawn
// needs to be reachable.
import type { Shape } from '../../../shared/document/shape'
import { isRegionShape } from '../../../shared/document/shape-types'
import { boxContains, boxExpanded } from '../../../shared/geometry/box'
import { type Point, pointDistance, pointsAreEqual } from '../../../shared/geometry/point'
import { polylineNearest } from '../../../shared/geometry/polyline'
import { ringContains } from '../../../shared/geometry/ring'
import { drawnHoles, drawnOutline, isClosedRegion, outlineBox } from './outline'

const EDGE_REACH_PX = 8
/** How wide thread lies. */
const THREAD_UNITS = 4

/** A region that is not sewn, a line, and whatever is not finished, can only be taken at its outline. */
const isFilled = (shape: Shape): boolean =>
  isClosedRegion(shape) && shape.points.length >= 3 && shape.sewAttributes.sewType !== 'notSewn'

function isHit(shape: Shape, point: Point, reach: number): boolean {
  const box = outlineBox(shape)
  if (shape.points.length < 2 || !box || !boxContains(boxExpanded(box, reach), point)) return false
  const outline = drawnOutline(shape)
  if (polylineNearest(outline, point, isClosedRegion(shape))!.distance <= reach) return true
  return (
    isFilled(shape) &&
    ringContains(outline, point) &&
    !drawnHoles(shape).some((hole) => ringContains(hole, point))
  )
}

/**
 * The topmost object: the last one that is sewn. Stitches of a machine file lie close to one another: those under the pointer go
 * before those that are only in reach.
 */
export function objectAt(shapes: readonly Shape[], point: Point, scale: number): Shape | null {
  const near = shapes.findLast((shape) => isHit(shape, point, EDGE_REACH_PX / scale)) ?? null
  if (!near?.manualStitches || isHit(near, point, THREAD_UNITS)) return near
  return shapes.findLast((shape) => isHit(shape, point, THREAD_UNITS)) ?? near
}

/** The nearest node in reach. */
export function nodeAt({ points }: Shape, point: Point, reach: number): number | null {
  let nearest: number | null = null
  let distance = reach
  points.forEach((node, i) => {
    const away = pointDistance(node, point)
    if (away > distance || (nearest !== null && away === distance)) return
    distance = away
    nearest = i
  })
  return nearest
}

export interface EdgePlace {
  /** The node before it. */
  readonly afterIndex: number
  readonly point: Point
}

/** The place on an object's outline that a new node would take. */
export function edgeAt(shape: Shape, point: Point, scale: number): EdgePlace | null {
  const outline = shape.nodesBeneath ? shape.points : drawnOutline(shape)
  const place = polylineNearest(outline, point, isRegionShape(shape.type) && shape.closed)
  if (!place || outline.length < 2 || place.distance > EDGE_REACH_PX / scale) return null
  return { afterIndex: nodeBefore(shape.points, outline, place.index), point: place.point }
}

/** A curve runs through all its nodes in their order: the last one that it has passed. */
function nodeBefore(nodes: readonly Point[], outline: readonly Point[], index: number): number {
  let node = 0
  for (let i = 0; i <= index; i++) {
    while (node + 1 < nodes.length && pointsAreEqual(nodes[node + 1], outline[i])) node++
  }
  return node
}
