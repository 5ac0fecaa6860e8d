// How near two letters come to each other, as the rings that are sewn.
import type { PlanPoint, PlanRing } from './text-plan'

/** The indices of a ring's segments that don't count. Segment i runs from point i to the next. */
export type SkippedSegments = readonly ReadonlySet<number>[]

export function pointSegmentDistance(p: PlanPoint, a: PlanPoint, b: PlanPoint): number {
  const dx = b[0] - a[0]
  const dy = b[1] - a[1]
  const squared = dx * dx + dy * dy
  const share = squared < 1e-12 ? 0 : ((p[0] - a[0]) * dx + (p[1] - a[1]) * dy) / squared
  const t = Math.min(1, Math.max(0, share))
  return Math.sqrt((p[0] - a[0] - dx * t) ** 2 + (p[1] - a[1] - dy * t) ** 2)
}

/** 0 when the segments cross or touch. */
export function segmentsDistance(a: PlanPoint, b: PlanPoint, c: PlanPoint, d: PlanPoint): number {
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

const extent = (rings: readonly PlanRing[], side: 'left' | 'right'): number => {
  let x = side === 'left' ? Infinity : -Infinity
  for (const ring of rings)
    for (const point of ring) x = side === 'left' ? Math.min(x, point[0]) : Math.max(x, point[0])
  return x
}

/**
 * The distance between two sets of rings when the right one is moved by `shiftX`. Sets whose extents are `limit` apart
 * answer with that gap alone; infinity when a set is empty or nothing comes within the limit.
 */
export function ringSetClearance(
  left: readonly PlanRing[],
  right: readonly PlanRing[],
  shiftX: number,
  limit: number,
  skipped?: SkippedSegments,
): number {
  const leftEnd = extent(left, 'right')
  const rightStart = extent(right, 'left') + shiftX
  if (leftEnd === -Infinity || rightStart === Infinity) return Infinity
  if (rightStart - leftEnd >= limit) return rightStart - leftEnd
  const near = segmentsOf(right, shiftX).filter(([a, b]) => Math.min(a[0], b[0]) <= leftEnd + limit)
  let least = Infinity
  for (let r = 0; r < left.length; r++) {
    const ring = left[r]
    for (let i = 0; i < ring.length; i++) {
      const a = ring[i]
      const b = ring[(i + 1) % ring.length]
      if (Math.max(a[0], b[0]) < rightStart - limit || skipped?.[r]?.has(i)) continue
      for (const [c, d] of near) {
        // Segments whose boxes are farther apart than the best so far can't come nearer.
        if (apart(a[0], b[0], c[0], d[0]) >= least || apart(a[1], b[1], c[1], d[1]) >= least) continue
        const distance = segmentsDistance(a, b, c, d)
        if (distance === 0) return 0
        if (distance < least) least = distance
      }
    }
  }
  return least
}

const apart = (a: number, b: number, c: number, d: number): number =>
  Math.max(Math.min(c, d) - Math.max(a, b), Math.min(a, b) - Math.max(c, d))

const segmentsOf = (rings: readonly PlanRing[], shiftX: number): [PlanPoint, PlanPoint][] =>
  rings.flatMap((ring) => {
    const moved = ring.map(([x, y]): PlanPoint => [x + shiftX, y])
    return moved.map((point, i): [PlanPoint, PlanPoint] => [point, moved[(i + 1) % moved.length]])
  })
