import { type Point, pointDistance } from '../geometry/point'

/** The length of the way from a place along its corners. */
export function pathUnits(from: Point, corners: readonly Point[]): number {
  let length = 0
  let at = from
  for (const corner of corners) {
    length += pointDistance(at, corner)
    at = corner
  }
  return length
}
