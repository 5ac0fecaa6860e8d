// Closed curves that lie apart, as one line: where they come near each other the thread goes over to the next one, round it,
// and back the same way. So it crosses nothing.
import { type Point, pointDistance } from '../../../src/shared/geometry/point'
import { polylineNearest, polylinePart, polylineStations } from '../../../src/shared/geometry/polyline'
import { ringLength } from '../../../src/shared/geometry/ring'
import { lineFrom } from '../contour'
import { type Bridge, bridgesBetween } from './bridges'
import { ContourIndex } from './contour-index'

/** Ways pass by a curve that lies this near, in document units. */
const BESIDE = 8

/**
 * @param near where the line begins and ends, on whatever curve lies nearest
 * @param wayBetween the places on a way through the region in which the curves lie
 */
export function joinedCurves(
  curves: readonly (readonly Point[])[],
  near: Point,
  wayBetween: (from: Point, to: Point) => Point[],
): Point[] {
  const index = new ContourIndex(curves)
  const lengths = curves.map(ringLength)
  const bridges = bridgesBetween(
    curves.map(([place]) => place),
    lengths.indexOf(Math.max(...lengths)),
    wayBetween,
    (place) => {
      const near = index.nearest(place, BESIDE)
      return near && { part: near.contour, point: near.point }
    },
  )
  const lineRound = (curve: number, start: Point, came?: Bridge): Point[] => {
    const { points } = lineFrom({ points: curves[curve], corners: [] }, start)
    const closed = [...points, points[0]]
    const stations = polylineStations(closed)
    const joints = bridges
      .filter((bridge) => bridge !== came && bridge.parts.includes(curve))
      .map((bridge) => {
        const way = bridge.parts[0] === curve ? bridge.way : bridge.way.toReversed()
        const { index, point } = polylineNearest(closed, way[0])!
        return { bridge, way, station: stations[index] + pointDistance(closed[index], point) }
      })
      .sort((a, b) => a.station - b.station)
    const line: Point[] = []
    let passed = 0
    for (const { bridge, way, station } of joints) {
      const next = bridge.parts[0] === curve ? bridge.parts[1] : bridge.parts[0]
      line.push(...polylinePart(closed, passed, station), ...way)
      line.push(...lineRound(next, way[way.length - 1], bridge), ...way.toReversed())
      passed = station
    }
    return [...line, ...polylinePart(closed, passed, stations[points.length])]
  }
  const distances = curves.map((curve) => polylineNearest(curve, near, true)!.distance)
  return lineRound(distances.indexOf(Math.min(...distances)), near)
}
