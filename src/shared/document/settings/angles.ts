// Angles as designs store them, in degrees, clockwise on screen.
import { angleWithin } from '../../geometry/angle'

export const DIRECTION_MAX = 359

/** The angle above -180 and up to 180: the rotation of an object or a word. */
export function normalDeg(degrees: number): number {
  const angle = angleWithin(degrees)
  return angle > 180 ? angle - 360 : angle
}

/** A stitch direction as sew attributes accept it: 0 to 359, to which the last degree of the turn is rounded. */
export function storedDirection(degrees: number): number {
  const angle = angleWithin(degrees)
  if (angle <= DIRECTION_MAX) return angle
  return angle < DIRECTION_MAX + 0.5 ? DIRECTION_MAX : 0
}
