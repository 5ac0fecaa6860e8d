import { type Point, pointBetween, pointDistance } from './point'
import { segmentNearestShare } from './segment'

export function polylineLength(points: readonly Point[]): number {
  let length = 0
  for (let i = 1; i < points.length; i++) length += pointDistance(points[i - 1], points[i])
  return length
}

/** The length walked when each point is reached: 0 at the first, the whole length at the last. */
export function polylineStations(points: readonly Point[]): Float64Array {
  const stations = new Float64Array(points.length)
  for (let i = 1; i < points.length; i++) {
    stations[i] = stations[i - 1] + pointDistance(points[i - 1], points[i])
  }
  return stations
}

/** The point at a length along the line; lengths outside it give its ends. */
export function polylineAt(points: readonly Point[], length: number): Point {
  let walked = 0
  for (let i = 1; i < points.length; i++) {
    const step = pointDistance(points[i - 1], points[i])
    if (walked + step >= length && step > 0) {
      return pointBetween(points[i - 1], points[i], Math.max(0, (length - walked) / step))
    }
    walked += step
  }
  const last = points[points.length - 1]
  return { x: last.x, y: last.y }
}

/** The line walked in equal steps: `count` points (2 or more) from its first point to its last. */
export function polylineResampled(points: readonly Point[], count: number): Point[] {
  const stations = polylineStations(points)
  const total = stations[stations.length - 1]
  const result: Point[] = []
  for (let i = 0, segment = 1; i < count; i++) {
    const length = (total * i) / (count - 1)
    while (segment < points.length - 1 && stations[segment] < length) segment++
    const step = stations[segment] - stations[segment - 1]
    const share = step > 0 ? (length - stations[segment - 1]) / step : 0
    result.push(pointBetween(points[segment - 1], points[segment] ?? points[segment - 1], Math.min(1, share)))
  }
  return result
}

/** Where a line comes nearest to a point. */
export interface PolylinePlace {
  point: Point
  /** the segment runs from this point of the line to the next */
  index: number
  share: number
  distance: number
}

/** The nearest place on a line, or on a ring when `closed`; null for a line without points. */
export function polylineNearest(
  points: readonly Point[],
  target: Point,
  closed = false,
): PolylinePlace | null {
  const segments = closed ? points.length : points.length - 1
  if (points.length === 0) return null
  let best: PolylinePlace = {
    point: { ...points[0] },
    index: 0,
    share: 0,
    distance: pointDistance(points[0], target),
  }
  for (let i = 0; i < segments; i++) {
    const a = points[i]
    const b = points[(i + 1) % points.length]
    const share = segmentNearestShare(a, b, target)
    const point = pointBetween(a, b, share)
    const distance = pointDistance(point, target)
    if (distance < best.distance) best = { point, index: i, share, distance }
  }
  return best
}
