import { angleWithin, vectorAngle } from './angle'
import type { Point } from './point'
import { vectorBetween } from './vector'

/** The convex hull as a ring, without points on its edges; fewer than 3 points when all lie on a line. */
export function convexHull<Place extends Point>(points: readonly Place[]): Place[] {
  const sorted = [...points].sort((a, b) => a.x - b.x || a.y - b.y)
  const distinct = sorted.filter(({ x, y }, i) => i === 0 || x !== sorted[i - 1].x || y !== sorted[i - 1].y)
  if (distinct.length < 3) return distinct
  const lower = hullChain(distinct)
  const upper = hullChain(distinct.reverse())
  return [...lower.slice(0, -1), ...upper.slice(0, -1)]
}

/** One side of the hull: the points in order, without those that would make it bend inward. */
function hullChain<Place extends Point>(sorted: readonly Place[]): Place[] {
  const chain: Place[] = []
  for (const point of sorted) {
    while (chain.length >= 2 && bend(chain[chain.length - 2], chain[chain.length - 1], point) <= 0)
      chain.pop()
    chain.push(point)
  }
  return chain
}

const bend = (a: Point, b: Point, c: Point): number => (b.x - a.x) * (c.y - a.y) - (b.y - a.y) * (c.x - a.x)

/** A rectangle that may stand at any angle. */
export interface Rectangle {
  longSide: number
  shortSide: number
  /** the direction of its long side, from 0 up to 180 */
  angle: number
  centre: Point
}

/**
 * The rectangle of least area round a hull as `convexHull` answers it; null when the hull has no area. Of equal ones the
 * first edge's.
 */
export function smallestRectangle(hull: readonly Point[]): Rectangle | null {
  if (hull.length < 3) return null
  let best: Rectangle | null = null
  let ahead = 0
  let beside = 0
  let behind = 0
  for (let i = 0; i < hull.length; i++) {
    const from = hull[i]
    const edge = vectorBetween(from, hull[(i + 1) % hull.length])
    const length = Math.hypot(edge.x, edge.y)
    if (!(length > 1e-12)) continue
    const ux = edge.x / length
    const uy = edge.y / length

    // measure the hull along the edge and across it: its farthest points move on round it as the edges turn
    const along = ({ x, y }: Point) => (x - from.x) * ux + (y - from.y) * uy
    const across = ({ x, y }: Point) => (y - from.y) * ux - (x - from.x) * uy
    ahead = farthest(hull, Math.max(ahead, i + 1), along)
    beside = farthest(hull, Math.max(beside, ahead), across)
    behind = farthest(hull, Math.max(behind, beside), (point) => -along(point))
    const alongMax = along(hull[ahead % hull.length])
    const alongMin = along(hull[behind % hull.length])
    const acrossMax = across(hull[beside % hull.length])
    const width = alongMax - alongMin
    const height = acrossMax
    const area = width * height
    if (best && best.longSide * best.shortSide - area <= 1e-9 * Math.max(1, area)) continue
    const u = (alongMin + alongMax) / 2
    const v = acrossMax / 2
    best = {
      longSide: Math.max(width, height),
      shortSide: Math.min(width, height),
      angle: angleWithin(vectorAngle(edge) + (height > width ? 90 : 0), 180),
      centre: { x: from.x + u * ux - v * uy, y: from.y + u * uy + v * ux },
    }
  }
  return best
}

/** From a point of a hull on, the one up to which a measure grows. The points are counted on beyond a full round. */
function farthest(hull: readonly Point[], start: number, measure: (point: Point) => number): number {
  let at = start
  while (at < start + hull.length && measure(hull[(at + 1) % hull.length]) >= measure(hull[at % hull.length]))
    at++
  return at
}
