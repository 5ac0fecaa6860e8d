// Drawing programs leave slits without any width in their outlines, from the edge of an eyebrow to its middle and back. Nobody sees
// them, but a column of satin would bend round their tips.
import { type Point, pointDistance } from '../../geometry/point'
import { vectorBetween, vectorDot, vectorUnit } from '../../geometry/vector'

/** How far apart the two ends of a slit are at most, in document units. */
const WIDEST = 0.2
/** The cosine of the turn at its tip. */
const BACK = -0.99

export function withoutSlits(ring: readonly Point[]): Point[] {
  return ring.filter((tip, i) => {
    const [before, after] = [ring.at(i - 1)!, ring[(i + 1) % ring.length]]
    if (pointDistance(before, after) > WIDEST) return true
    const [into, out] = [vectorBetween(before, tip), vectorBetween(tip, after)].map(vectorUnit)
    return vectorDot(into, out) >= BACK
  })
}
