// The points in which a ribbon ends at sharp corners. A line on a canvas has either a whole point or none; a band of satin is
// sewn as far as a point may reach, and narrows towards it.
import type { Point } from '../../../shared/geometry/point'
import {
  vectorBetween,
  vectorCross,
  vectorDot,
  vectorRight,
  vectorScaled,
  vectorSum,
  vectorUnit,
} from '../../../shared/geometry/vector'
import { LONGEST_POINT } from '../../../shared/outlines/corners/longest-point'

/** For each corner that is too sharp for the canvas, the area that its line leaves out, and a little more. */
export function ribbonPoints(ring: readonly Point[], halfWidth: number): Point[][] {
  const corners = ring.filter((point, i) => {
    const before = ring.at(i - 1)!
    return point.x !== before.x || point.y !== before.y
  })
  return corners.flatMap((corner, i) => {
    const arriving = vectorUnit(vectorBetween(corners.at(i - 1)!, corner))
    const leaving = vectorUnit(vectorBetween(corner, corners[(i + 1) % corners.length]))
    // How far out the point would reach, in half widths: 1 / cos of half the turn.
    const halfTurn = Math.sqrt(Math.max(0, (1 + vectorDot(arriving, leaving)) / 2))
    if (halfTurn * LONGEST_POINT >= 1 || halfTurn === 0) return []
    const side = vectorCross(arriving, leaving) > 0 ? -halfWidth : halfWidth
    const edges = [arriving, leaving].map((way) => vectorSum(corner, vectorScaled(vectorRight(way), side)))
    const out = vectorUnit(vectorBetween(leaving, arriving))
    return [[corner, edges[0], vectorSum(corner, vectorScaled(out, LONGEST_POINT * halfWidth)), edges[1]]]
  })
}
