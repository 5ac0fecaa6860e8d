// Separate parts made one by bridges across the gaps between them.
import { boxCentre, pointsBox } from '../box'
import { convexHull } from '../hull'
import type { Point } from '../point'
import { polylineNearest } from '../polyline'
import { ringSimplified } from '../polyline-simplified'
import { circleRing } from '../ring'
import type { Region } from './region'
import { regionsIntersection, regionsUnion } from './region-operations'

/** A bridge takes in what lies this near to its ends, in document units, and more where the gap is wide. */
const BRIDGEHEAD = 40
/** Gaps whose widths differ by less, in document units, are as good as each other. */
const ALIKE = 1

/** The narrowest way from one part to another. */
interface Gap {
  from: Point
  to: Point
  width: number
}

/** One region that holds all parts, joined by bridges over the narrowest gaps. */
export function partsJoined(parts: readonly Region[]): Region[] {
  const rings = parts.map(({ points }) => ringSimplified(points, 1))
  const bridges: Region[] = []

  // join the part that lies nearest to those joined so far, until none is left
  let latest = 0
  let waiting = parts.slice(1).map((_, i) => ({ part: i + 1, neighbour: 0, gap: null as Gap | null }))
  while (waiting.length > 0) {
    for (const one of waiting) {
      const gap = narrowestGap(rings[latest], rings[one.part], one.gap?.width ?? Infinity)
      if (gap) Object.assign(one, { gap, neighbour: latest })
    }
    const next = waiting.reduce((best, one) => (one.gap!.width < best.gap!.width ? one : best))
    bridges.push(bridge(parts[next.neighbour], parts[next.part], next.gap!))
    latest = next.part
    waiting = waiting.filter((one) => one !== next)
  }
  return regionsUnion([...parts, ...bridges])
}

/** The band between the two sides of a gap, as wide as the parts are there. */
function bridge(one: Region, other: Region, { from, to, width }: Gap): Region {
  const reach = Math.max(BRIDGEHEAD, width / 2)
  const head = (part: Region, end: Point) =>
    regionsIntersection([part], [{ points: circleRing(end, reach, 24), holes: [] }])
  const heads = [...head(one, from), ...head(other, to)]
  return { points: convexHull([from, to, ...heads.flatMap(({ points }) => points)]), holes: [] }
}

/** The narrowest gap between two rings; null when it is no narrower than the limit. */
function narrowestGap(one: readonly Point[], other: readonly Point[], limit: number): Gap | null {
  const a = pointsBox(one)!
  const b = pointsBox(other)!
  const apart = Math.hypot(
    Math.max(0, a.minX - b.maxX, b.minX - a.maxX),
    Math.max(0, a.minY - b.maxY, b.minY - a.maxY),
  )
  if (apart >= limit) return null
  const gaps = [
    ...one.map((from) => gapFrom(from, other)),
    ...other.map((to) => {
      const gap = gapFrom(to, one)
      return { from: gap.to, to: gap.from, width: gap.width }
    }),
  ]
  const narrowest = gaps.reduce((best, gap) => (gap.width < best.width ? gap : best))
  if (narrowest.width >= limit) return null

  // sides that face each other are bridged in their middle, not at an end
  const alike = gaps.filter(({ width }) => width <= narrowest.width + ALIKE)
  const middle = boxCentre(pointsBox(alike.flatMap(({ from, to }) => [from, to]))!)
  const central = gapFrom(polylineNearest(one, middle, true)!.point, other)
  return central.width <= narrowest.width + ALIKE ? central : narrowest
}

function gapFrom(from: Point, ring: readonly Point[]): Gap {
  const { point, distance } = polylineNearest(ring, from, true)!
  return { from, to: point, width: distance }
}
