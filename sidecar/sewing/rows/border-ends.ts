// Where the rows of a body may end when a border follows: on either way along its first contour, for the thread goes on along
// this, under the border to come.
import type { Point } from '../../../src/shared/geometry/point'
import { polylineNearest } from '../../../src/shared/geometry/polyline'
import type { Body } from '../body'
import { ringPoints } from '../flat-region'
import type { RowPlace } from './row-space'
import type { Rows } from './rows'

/** So near to the contour of a border runs that of the body: each has corners of its own. In document units. */
const ON_CONTOUR = 5
const AT_END = 0.5

/** The row ends nearest to the exit along the contour on which it lies. */
export function borderEnds({ region, shape, exit, turned }: Body, rows: Rows): RowPlace[] {
  if (!exit || turned || !shape.borderAttributes?.enabled) return []
  const [x, y] = rows.space.ringInRows(Float64Array.of(exit.x, exit.y))
  const place = { x, y }
  let ways: Point[][] = []
  let least = ON_CONTOUR
  for (const ring of [...region.outlines, ...region.holes]) {
    const points = ringPoints(rows.space.ringInRows(ring))
    const nearest = polylineNearest(points, place, true)
    if (!nearest || nearest.distance > least) continue
    least = nearest.distance
    const onward = [...points.slice(nearest.index + 1), ...points.slice(0, nearest.index + 1)]
    ways = [
      [nearest.point, ...onward],
      [nearest.point, ...onward.reverse()],
    ]
  }
  return ways.flatMap((way) => firstRowEnds(way, rows))
}

/** The first where a row begins, and the first where one ends: they lie on two sides of the contour. */
function firstRowEnds(way: readonly Point[], { v, first, from, to }: Rows): RowPlace[] {
  const found = new Map<Float64Array, RowPlace>()
  for (let i = 1; i < way.length && found.size < 2; i++) {
    const [a, b] = [way[i - 1], way[i]]
    const row = a.y < b.y ? v.findIndex((at) => at > a.y) : v.findLastIndex((at) => at < a.y)
    if (row < 0 || v[row] > Math.max(a.y, b.y) || v[row] < Math.min(a.y, b.y)) continue
    const u = a.x + ((b.x - a.x) * (v[row] - a.y)) / (b.y - a.y)
    for (const ends of [from, to]) {
      const isEnd = ends.subarray(first[row], first[row + 1]).some((end) => Math.abs(end - u) < AT_END)
      if (isEnd && !found.has(ends)) found.set(ends, { u, v: v[row] })
    }
  }
  return [...found.values()]
}
