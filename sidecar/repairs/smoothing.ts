// Lines made smoother, and measures of how smooth they are.
import { turnAngle } from '../../src/shared/geometry/angle'
import { type Point, pointDistance, pointMiddle } from '../../src/shared/geometry/point'
import {
  polylineAtPlace,
  polylineLength,
  polylineResampled,
  polylineStations,
} from '../../src/shared/geometry/polyline'

/** How much a line turns in all, in degrees, to whichever side. A lumpy curve turns more than it has to. */
export function totalTurn(points: readonly Point[], closed: boolean): number {
  const count = points.length
  let turn = 0
  for (let i = closed ? 0 : 1; i < (closed ? count : count - 1); i++) {
    turn += Math.abs(turnAngle(points[(i + count - 1) % count], points[i], points[(i + 1) % count]))
  }
  return turn
}

/** Places along a line, in document units. */
const STEP = 3

/** A line walked in even steps; a closed one doesn't repeat its first point. */
export function evenLine(points: readonly Point[], closed: boolean, step = STEP): Point[] {
  const line = closed ? [...points, points[0]] : points
  const even = polylineResampled(line, Math.max(closed ? 13 : 5, Math.round(polylineLength(line) / step) + 1))
  return closed ? even.slice(0, -1) : even
}

/**
 * Every point of an even line moved to the mean of those around it, up to `reach` away, the nearer ones counting more. The
 * ends of an open line stay, and so does the size of a round one.
 */
export function smoothedLine(points: readonly Point[], closed: boolean, reach: number): Point[] {
  const step = pointDistance(points[0], points[1]) || STEP
  const window = Math.max(1, Math.round(reach / step))
  const once = averaged(points, closed, window)
  // What the mean has pulled inwards is given back.
  const pulled = averaged(once, closed, window)
  return once.map(({ x, y }, i) => ({ x: x + (x - pulled[i].x), y: y + (y - pulled[i].y) }))
}

function averaged(points: readonly Point[], closed: boolean, window: number): Point[] {
  const count = points.length
  const last = count - 1
  const at = (i: number): Point => {
    if (closed) return points[((i % count) + count) % count]
    // Beyond its ends an open line goes on as if it were turned round them.
    const mirrored = (end: Point, other: Point) => ({ x: 2 * end.x - other.x, y: 2 * end.y - other.y })
    if (i < 0) return mirrored(points[0], points[Math.min(last, -i)])
    if (i > last) return mirrored(points[last], points[Math.max(0, 2 * last - i)])
    return points[i]
  }
  return points.map((_, i) => {
    let [x, y, all] = [0, 0, 0]
    for (let k = -window; k <= window; k++) {
      const weight = window + 1 - Math.abs(k)
      const point = at(i + k)
      x += point.x * weight
      y += point.y * weight
      all += weight
    }
    return { x: x / all, y: y / all }
  })
}

const STATION = 8

/** Both rails of a column at even steps of the line between them; null for a column too short to have any. */
export function evenRails(railA: readonly Point[], railB: readonly Point[]): [Point[], Point[]] | null {
  if (Math.min(railA.length, railB.length) < 2) return null
  const paired = railA.length === railB.length
  const a = paired ? railA : polylineResampled(railA, 64)
  const b = paired ? railB : polylineResampled(railB, 64)
  const stations = polylineStations(a.map((point, i) => pointMiddle(point, b[i])))
  const length = stations[stations.length - 1]
  const count = Math.round(length / STATION) + 1
  if (count < 5) return null
  const places = Array.from({ length: count }, (_, k) => {
    const at = (length * k) / (count - 1)
    let i = 1
    while (i < stations.length - 1 && stations[i] < at) i++
    const step = stations[i] - stations[i - 1]
    return i - 1 + (step > 0 ? Math.min(1, (at - stations[i - 1]) / step) : 0)
  })
  return [places.map((place) => polylineAtPlace(a, place)), places.map((place) => polylineAtPlace(b, place))]
}
