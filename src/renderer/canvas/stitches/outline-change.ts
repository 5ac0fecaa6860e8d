import { type Point, pointDistance } from '../../../shared/geometry/point'
import { segmentDistance } from '../../../shared/geometry/segment'
import { pointTransformed, type Transform } from '../../../shared/geometry/transform'
import { vectorBetween, vectorCross, vectorRight } from '../../../shared/geometry/vector'

type Outline = readonly Point[]

/** Nodes this near to where a transform takes them, in document units, went along with it. */
const TOLERANCE = 0.05

/** How an outline was moved, scaled, turned or mirrored; null when its nodes changed in any other way. */
export function outlineChange(before: Outline, after: Outline): Transform | null {
  if (before.length !== after.length || before.length < 2) return null
  const farthest = (distance: (point: Point) => number) =>
    before.reduce((best, point, i) => (distance(point) > distance(before[best]) ? i : best), 0)
  const far = farthest((point) => pointDistance(before[0], point))
  const aside = farthest((point) => segmentDistance(before[0], before[far], point))
  const three = (outline: Outline) => [outline[0], outline[far], outline[aside]]
  const transform = carrying(three(before), three(after))
  const isAsCarried = (point: Point, i: number) =>
    pointDistance(pointTransformed(point, transform), after[i]) < TOLERANCE
  return before.every(isAsCarried) ? transform : null
}

/** The transform that carries three points to three others. What stands aside of a straight line keeps to it. */
function carrying([o, p, q]: Outline, [o2, p2, q2]: Outline): Transform {
  const [u, u2] = [vectorBetween(o, p), vectorBetween(o2, p2)]
  const isLine = segmentDistance(o, p, q) < TOLERANCE
  const v = isLine ? vectorRight(u) : vectorBetween(o, q)
  const v2 = isLine ? vectorRight(u2) : vectorBetween(o2, q2)
  const size = vectorCross(u, v)
  const a = (u2.x * v.y - v2.x * u.y) / size
  const b = (u2.y * v.y - v2.y * u.y) / size
  const c = (v2.x * u.x - u2.x * v.x) / size
  const d = (v2.y * u.x - u2.y * v.x) / size
  return { a, b, c, d, e: o2.x - a * o.x - c * o.y, f: o2.y - b * o.x - d * o.y }
}
