// Between two parts that hardly touch a third one is seen as a hair. It would bend the outline when that grows.
import { type Point, pointDistance } from '../../geometry/point'
import { vectorBetween, vectorDot, vectorUnit } from '../../geometry/vector'

/** Points of a cut outline that are nearer, in document units, are one. */
const SAME = 0.2
/** The cosine of the turn at the tip of a hair. */
const BACK = -0.99

/** The ring without the ways that go out and come back beside themselves. */
export function withoutHairs(ring: readonly Point[]): Point[] {
  const points = ring.filter((point, i) => pointDistance(point, ring.at(i - 1)!) > SAME)
  for (let i = 0; i < points.length && points.length > 3; ) {
    const [before, point, after] = [points.at(i - 1)!, points[i], points[(i + 1) % points.length]]
    const [into, out] = [vectorBetween(before, point), vectorBetween(point, after)].map(vectorUnit)
    const isIdle = pointDistance(before, point) <= SAME || vectorDot(into, out) < BACK
    if (isIdle) points.splice(i, 1)
    i = isIdle ? Math.max(0, i - 1) : i + 1
  }
  return points
}
