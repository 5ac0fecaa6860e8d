import { type Point, pointBetween, pointDistance } from './point'

/** The share of the way from a to b at which the segment comes nearest to the point, 0 to 1. */
export function segmentNearestShare(a: Point, b: Point, point: Point): number {
  const dx = b.x - a.x
  const dy = b.y - a.y
  const squared = dx * dx + dy * dy
  if (!(squared > 0)) return 0
  return Math.min(1, Math.max(0, ((point.x - a.x) * dx + (point.y - a.y) * dy) / squared))
}

export const segmentNearestPoint = (a: Point, b: Point, point: Point): Point =>
  pointBetween(a, b, segmentNearestShare(a, b, point))

export const segmentDistance = (a: Point, b: Point, point: Point): number =>
  pointDistance(point, segmentNearestPoint(a, b, point))

/** Where two segments cross, as shares of the way along each; null when they don't meet or are parallel. */
export function segmentCrossing(
  a: Point,
  b: Point,
  c: Point,
  d: Point,
): { point: Point; shareAB: number; shareCD: number } | null {
  const abX = b.x - a.x
  const abY = b.y - a.y
  const cdX = d.x - c.x
  const cdY = d.y - c.y
  const cross = abX * cdY - abY * cdX
  if (Math.abs(cross) <= 1e-12 * Math.hypot(abX, abY) * Math.hypot(cdX, cdY)) return null
  const shareAB = ((c.x - a.x) * cdY - (c.y - a.y) * cdX) / cross
  const shareCD = ((c.x - a.x) * abY - (c.y - a.y) * abX) / cross
  if (!(shareAB >= 0 && shareAB <= 1 && shareCD >= 0 && shareCD <= 1)) return null
  return { point: pointBetween(a, b, shareAB), shareAB, shareCD }
}
