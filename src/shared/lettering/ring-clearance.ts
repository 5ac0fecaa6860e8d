// How near two letters come to each other, as the rings that are sewn.
import { type Box, pointsBox } from '../geometry/box'
import type { PlanPoint, PlanRing } from './text-plan'

/** The indices of a ring's segments that don't count. Segment i runs from point i to the next. */
export type SkippedSegments = readonly ReadonlySet<number>[]

function pointSegmentDistance(p: PlanPoint, a: PlanPoint, b: PlanPoint): number {
  const dx = b[0] - a[0]
  const dy = b[1] - a[1]
  const squared = dx * dx + dy * dy
  const share = squared < 1e-12 ? 0 : ((p[0] - a[0]) * dx + (p[1] - a[1]) * dy) / squared
  const t = Math.min(1, Math.max(0, share))
  return Math.sqrt((p[0] - a[0] - dx * t) ** 2 + (p[1] - a[1] - dy * t) ** 2)
}

/** 0 when the segments cross or touch. */
function segmentsDistance(a: PlanPoint, b: PlanPoint, c: PlanPoint, d: PlanPoint): number {
  const abX = b[0] - a[0]
  const abY = b[1] - a[1]
  const cdX = d[0] - c[0]
  const cdY = d[1] - c[1]
  const cross = abX * cdY - abY * cdX
  if (Math.abs(cross) > 1e-12) {
    const t = ((c[0] - a[0]) * cdY - (c[1] - a[1]) * cdX) / cross
    const u = ((c[0] - a[0]) * abY - (c[1] - a[1]) * abX) / cross
    if (t >= 0 && t <= 1 && u >= 0 && u <= 1) return 0
  }
  return Math.min(
    pointSegmentDistance(a, c, d),
    pointSegmentDistance(b, c, d),
    pointSegmentDistance(c, a, b),
    pointSegmentDistance(d, a, b),
  )
}

type Segment = readonly [PlanPoint, PlanPoint]

const segmentsOf = (rings: readonly PlanRing[], shiftX = 0, skipped?: SkippedSegments): Segment[] =>
  rings.flatMap((ring, r) => {
    const moved = shiftX === 0 ? ring : ring.map(([x, y]): PlanPoint => [x + shiftX, y])
    const segments = moved.map((point, i): Segment => [point, moved[(i + 1) % moved.length]])
    return skipped?.[r]?.size ? segments.filter((_, i) => !skipped[r].has(i)) : segments
  })

const apart = (a: number, b: number, c: number, d: number): number =>
  Math.max(Math.min(c, d) - Math.max(a, b), Math.min(a, b) - Math.max(c, d))

/** The segments that may come nearer to the box than the limit. */
const segmentsNear = (segments: readonly Segment[], box: Box, limit: number): Segment[] =>
  segments.filter(
    ([a, b]) =>
      apart(a[0], b[0], box.minX, box.maxX) < limit && apart(a[1], b[1], box.minY, box.maxY) < limit,
  )

function ringsBox(rings: readonly PlanRing[], shiftX: number): Box {
  const box = { minX: Infinity, minY: Infinity, maxX: -Infinity, maxY: -Infinity }
  for (const ring of rings) {
    for (const [x, y] of ring) {
      if (x + shiftX < box.minX) box.minX = x + shiftX
      if (x + shiftX > box.maxX) box.maxX = x + shiftX
      if (y < box.minY) box.minY = y
      if (y > box.maxY) box.maxY = y
    }
  }
  return box
}

const segmentsBox = (segments: readonly Segment[]): Box | null =>
  pointsBox(
    segments.flatMap(([a, b]) => [
      { x: a[0], y: a[1] },
      { x: b[0], y: b[1] },
    ]),
  )

/**
 * The distance between two sets of rings when the right one is moved by `shiftX`; the limit when they come no nearer than
 * that, and 0 as soon as they touch.
 */
export function ringSetClearance(
  left: readonly PlanRing[],
  right: readonly PlanRing[],
  shiftX: number,
  limit: number,
  skipped?: SkippedSegments,
): number {
  // most pairs are asked about far from each other
  const [here, there] = [ringsBox(left, 0), ringsBox(right, shiftX)]
  const apartX = apart(here.minX, here.maxX, there.minX, there.maxX)
  const apartY = apart(here.minY, here.maxY, there.minY, there.maxY)
  if (!(apartX < limit && apartY < limit)) return limit
  const leftSegments = segmentsOf(left, 0, skipped)
  const leftBox = segmentsBox(leftSegments)
  if (!leftBox) return limit
  const near = segmentsNear(segmentsOf(right, shiftX), leftBox, limit)
  let least = limit
  for (const [a, b] of segmentsNear(leftSegments, there, limit)) {
    for (const [c, d] of near) {
      // Segments whose boxes are farther apart than the best so far can't come nearer.
      if (apart(a[0], b[0], c[0], d[0]) >= least || apart(a[1], b[1], c[1], d[1]) >= least) continue
      const distance = segmentsDistance(a, b, c, d)
      if (distance === 0) return 0
      if (distance < least) least = distance
    }
  }
  return least
}
