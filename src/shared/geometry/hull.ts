import { angleWithin, vectorAngle } from './angle'
import type { Point } from './point'
import { vectorBetween } from './vector'

/** The convex hull as a ring, without points on its edges; fewer than 3 points when all lie on a line. */
export function convexHull(points: readonly Point[]): Point[] {
  const sorted = [...points].sort((a, b) => a.x - b.x || a.y - b.y)
  const distinct = sorted.filter(({ x, y }, i) => i === 0 || x !== sorted[i - 1].x || y !== sorted[i - 1].y)
  if (distinct.length < 3) return distinct
  const lower = hullChain(distinct)
  const upper = hullChain(distinct.reverse())
  return [...lower.slice(0, -1), ...upper.slice(0, -1)]
}

/** One side of the hull: the points in order, without those that would make it bend inward. */
function hullChain(sorted: readonly Point[]): Point[] {
  const chain: Point[] = []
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

/** The rectangle of least area round a convex hull; null when the hull has no area. Of equal ones the first edge's. */
export function smallestRectangle(hull: readonly Point[]): Rectangle | null {
  if (hull.length < 3) return null
  let best: Rectangle | null = null
  for (let i = 0; i < hull.length; i++) {
    const from = hull[i]
    const edge = vectorBetween(from, hull[(i + 1) % hull.length])
    const length = Math.hypot(edge.x, edge.y)
    if (!(length > 1e-12)) continue
    const ux = edge.x / length
    const uy = edge.y / length

    // measure the hull along the edge and across it
    let alongMin = Infinity
    let alongMax = -Infinity
    let acrossMin = Infinity
    let acrossMax = -Infinity
    for (const { x, y } of hull) {
      const along = (x - from.x) * ux + (y - from.y) * uy
      const across = (y - from.y) * ux - (x - from.x) * uy
      alongMin = Math.min(alongMin, along)
      alongMax = Math.max(alongMax, along)
      acrossMin = Math.min(acrossMin, across)
      acrossMax = Math.max(acrossMax, across)
    }
    const width = alongMax - alongMin
    const height = acrossMax - acrossMin
    const area = width * height
    if (best && best.longSide * best.shortSide - area <= 1e-9 * Math.max(1, area)) continue
    const along = (alongMin + alongMax) / 2
    const across = (acrossMin + acrossMax) / 2
    best = {
      longSide: Math.max(width, height),
      shortSide: Math.min(width, height),
      angle: angleWithin(vectorAngle(edge) + (height > width ? 90 : 0), 180),
      centre: { x: from.x + along * ux - across * uy, y: from.y + along * uy + across * ux },
    }
  }
  return best
}
