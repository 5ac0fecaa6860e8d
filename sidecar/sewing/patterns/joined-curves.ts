// Closed curves that lie apart, as one line: where they come near each other the thread goes over to the next one, round it,
// and back the same way. So it crosses nothing.
import type { Point } from '../../../src/shared/geometry/point'
import { pointDistance } from '../../../src/shared/geometry/point'
import {
  polylineLength,
  polylineNearest,
  polylinePart,
  polylineResampled,
  polylineStations,
} from '../../../src/shared/geometry/polyline'
import { ringLength } from '../../../src/shared/geometry/ring'
import { lineFrom } from '../contour'
import { ContourIndex } from './contour-index'

type Curve = readonly Point[]

/** A way from one curve to another that meets none between. */
interface Bridge {
  curves: [number, number]
  way: Point[]
}

/** Ways are looked at in steps of this length, */
const STEP = 4
/** and pass by a curve that lies this near. */
const BESIDE = 8

/**
 * @param near where the line begins and ends, on whatever curve lies nearest
 * @param wayBetween the places on a way through the region in which the curves lie
 */
export function joinedCurves(
  curves: readonly Curve[],
  near: Point,
  wayBetween: (from: Point, to: Point) => Point[],
): Point[] {
  const bridges = curves.length > 1 ? bridgesBetween(curves, wayBetween) : []
  const lineRound = (curve: number, start: Point, came?: Bridge): Point[] => {
    const { points } = lineFrom(
      { points: curves[curve], corners: [], shaped: false, reducedToMm: null },
      start,
    )
    const closed = [...points, points[0]]
    const stations = polylineStations(closed)
    const joints = bridges
      .filter((bridge) => bridge !== came && bridge.curves.includes(curve))
      .map((bridge) => {
        const way = bridge.curves[0] === curve ? bridge.way : bridge.way.toReversed()
        const { index, point } = polylineNearest(closed, way[0])!
        return { bridge, way, station: stations[index] + pointDistance(closed[index], point) }
      })
      .sort((a, b) => a.station - b.station)
    const line: Point[] = []
    let passed = 0
    for (const { bridge, way, station } of joints) {
      const next = bridge.curves[0] === curve ? bridge.curves[1] : bridge.curves[0]
      line.push(...polylinePart(closed, passed, station), ...way)
      line.push(...lineRound(next, way[way.length - 1], bridge), ...way.toReversed())
      passed = station
    }
    return [...line, ...polylinePart(closed, passed, stations[points.length])]
  }
  const distances = curves.map((curve) => polylineNearest(curve, near, true)!.distance)
  return lineRound(distances.indexOf(Math.min(...distances)), near)
}

/** The shortest bridges that make the curves hang together. */
function bridgesBetween(curves: readonly Curve[], wayBetween: (from: Point, to: Point) => Point[]): Bridge[] {
  const index = new ContourIndex(curves)
  const lengths = curves.map(ringLength)
  const largest = lengths.indexOf(Math.max(...lengths))
  const bridges = curves.flatMap((curve, own) => {
    if (own === largest) return []
    // On the way to the largest one it passes by the others.
    const way = wayBetween(curve[0], curves[largest][0])
    const found: Bridge[] = []
    let at = own
    let since: Point[] = [curve[0]]
    for (const place of polylineResampled(way, Math.ceil(polylineLength(way) / STEP) + 2)) {
      const near = index.nearest(place, BESIDE)
      if (!near) {
        since.push(place)
        continue
      }
      if (near.contour !== at) found.push({ curves: [at, near.contour], way: [...since, near.point] })
      at = near.contour
      since = [near.point]
    }
    return found
  })
  bridges.sort((a, b) => polylineLength(a.way) - polylineLength(b.way))
  const group = curves.map((_, curve) => curve)
  return bridges.filter(({ curves: [a, b] }) => {
    const [from, to] = [group[a], group[b]]
    if (from === to) return false
    group.forEach((of, curve) => {
      if (of === from) group[curve] = to
    })
    return true
  })
}
