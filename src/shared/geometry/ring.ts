import { type Point, pointDistance } from './point'
import { polylineLength } from './polyline'

/** Twice the signed area; positive for a ring that runs clockwise on screen. Summed round the first point, for accuracy. */
function ringDoubleArea(ring: readonly Point[]): number {
  if (ring.length < 3) return 0
  const { x, y } = ring[0]
  let sum = 0
  for (let i = 2; i < ring.length; i++) {
    const a = ring[i - 1]
    const b = ring[i]
    sum += (a.x - x) * (b.y - y) - (a.y - y) * (b.x - x)
  }
  return sum
}

/** The enclosed area. The last point joins the first; fewer than 3 points enclose nothing. */
export const ringArea = (ring: readonly Point[]): number => Math.abs(ringDoubleArea(ring)) / 2

/** The area, negative for a ring that runs anticlockwise on screen. */
export const ringSignedArea = (ring: readonly Point[]): number => ringDoubleArea(ring) / 2

export const ringIsClockwise = (ring: readonly Point[]): boolean => ringDoubleArea(ring) > 0

/** The ring as it runs clockwise on screen. */
export const ringClockwise = (ring: readonly Point[]): readonly Point[] =>
  ringDoubleArea(ring) < 0 ? ring.toReversed() : ring

export const ringLength = (ring: readonly Point[]): number =>
  ring.length < 2 ? 0 : polylineLength(ring) + pointDistance(ring[ring.length - 1], ring[0])

/** The centre of gravity of the enclosed area; of a ring without area, the mean of its points. */
export function ringCentroid(ring: readonly Point[]): Point {
  const { x, y } = ring[0]
  const double = ringDoubleArea(ring)
  let sumX = 0
  let sumY = 0
  if (Math.abs(double) < 1e-9) {
    for (const point of ring) {
      sumX += point.x - x
      sumY += point.y - y
    }
    return { x: x + sumX / ring.length, y: y + sumY / ring.length }
  }
  for (let i = 2; i < ring.length; i++) {
    const aX = ring[i - 1].x - x
    const aY = ring[i - 1].y - y
    const bX = ring[i].x - x
    const bY = ring[i].y - y
    const cross = aX * bY - aY * bX
    sumX += (aX + bX) * cross
    sumY += (aY + bY) * cross
  }
  return { x: x + sumX / (3 * double), y: y + sumY / (3 * double) }
}

/** How often the ring runs round the point: 0 outside, positive clockwise on screen. */
export function ringWinding(ring: readonly Point[], { x, y }: Point): number {
  let winding = 0
  for (let i = 0, j = ring.length - 1; i < ring.length; j = i++) {
    const a = ring[j]
    const b = ring[i]
    const side = (b.x - a.x) * (y - a.y) - (x - a.x) * (b.y - a.y)
    if (a.y <= y) {
      if (b.y > y && side > 0) winding++
    } else if (b.y <= y && side < 0) winding--
  }
  return winding
}

/** Whether the point lies inside; places that a crossed ring runs round are inside too. */
export const ringContains = (ring: readonly Point[], point: Point): boolean => ringWinding(ring, point) !== 0

/** Points evenly round a circle, clockwise on screen from its right-hand side. */
export const circleRing = (centre: Point, radius: number, count: number): Point[] =>
  Array.from({ length: count }, (_, i) => ({
    x: centre.x + radius * Math.cos((2 * Math.PI * i) / count),
    y: centre.y + radius * Math.sin((2 * Math.PI * i) / count),
  }))
