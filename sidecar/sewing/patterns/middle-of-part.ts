import { type Point, pointBetween, pointDistance, pointMiddle } from '../../../src/shared/geometry/point'
import type { ContourIndex } from './contour-index'

/** So often a place is moved to the middle between two edges. */
const TO_MIDDLE = 2

/** The place halfway from the nearest edge of a part to the one across, and how far from the edges it is. */
export function middleOfPart(
  from: Point,
  contours: ContourIndex,
  most: number,
): { place: Point; room: number } {
  let place = from
  for (let i = 0; i < TO_MIDDLE; i++) {
    const edge = contours.nearest(place, most)?.point
    if (!edge) break
    const room = pointDistance(edge, place)
    if (room < 1e-6 || room > most) break
    const far = pointBetween(edge, place, (4 * most) / room)
    const across = contours.crossings(place, far)[0]
    if (across) place = pointMiddle(edge, across.point)
  }
  const edge = contours.nearest(place, most)?.point
  return { place, room: edge ? pointDistance(edge, place) : most }
}
