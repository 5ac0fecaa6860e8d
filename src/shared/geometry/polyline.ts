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

/** The point at a place on the line, given as the index of a segment plus the share of it. */
export function polylineAtPlace(points: readonly Point[], place: number): Point {
  const segment = Math.max(0, Math.min(points.length - 2, Math.floor(place)))
  return pointBetween(points[segment], points[segment + 1], place - segment)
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

/** The part of a line between two lengths along it, with the points that lie between them. */
export function polylinePart(points: readonly Point[], from: number, to: number): Point[] {
  const stations = polylineStations(points)
  const between = points.filter((_, i) => stations[i] > from && stations[i] < to)
  return [polylineAt(points, from), ...between, polylineAt(points, to)]
}

/** Where two lines cross: the place on each, as the index of the segment plus the share of it. */
export interface PolylineCrossing {
  alongLine: number
  alongPath: number
  point: Point
}

/**
 * Every place where the line crosses the path, in the order of the line. A crossing through a node of either counts
 * once; one at the very end of a line does not count.
 */
export function polylineCrossings(
  line: readonly Point[],
  path: readonly Point[],
  pathClosed = false,
): PolylineCrossing[] {
  const crossings: PolylineCrossing[] = []
  const edges = pathClosed ? path.length : path.length - 1
  for (let i = 0; i < line.length - 1; i++) {
    const p = line[i]
    const rx = line[i + 1].x - p.x
    const ry = line[i + 1].y - p.y
    for (let j = 0; j < edges; j++) {
      const q = path[j]
      const end = path[(j + 1) % path.length]
      const sx = end.x - q.x
      const sy = end.y - q.y
      const cross = rx * sy - ry * sx
      if (Math.abs(cross) < 1e-12) continue
      const t = ((q.x - p.x) * sy - (q.y - p.y) * sx) / cross
      const u = ((q.x - p.x) * ry - (q.y - p.y) * rx) / cross
      if (!(t >= 0 && t < 1 && u >= 0 && u < 1)) continue
      crossings.push({ alongLine: i + t, alongPath: j + u, point: { x: p.x + rx * t, y: p.y + ry * t } })
    }
  }
  return crossings.sort((a, b) => a.alongLine - b.alongLine)
}
