// Places on a way and the normals there: for whatever grows along it.
import { type Point, pointBetween } from '../../../shared/geometry/point'
import { polylineStations } from '../../../shared/geometry/polyline'
import { type Vector, vectorBetween, vectorUnit } from '../../../shared/geometry/vector'

export interface WayPlace {
  readonly point: Point
  readonly ahead: Vector
  /** To the left of someone who walks along; on an outline that runs clockwise this is outside. */
  readonly out: Vector
}

export const leftOf = ({ x, y }: Vector): Vector => ({ x: y, y: -x })

export function placeOn(way: readonly Point[], share: number): WayPlace {
  const stations = polylineStations(way)
  const last = way.length - 1
  const length = Math.min(1, Math.max(0, share)) * stations[last]
  let next = 1
  while (next < last && stations[next] < length) next++
  const step = stations[next] - stations[next - 1]
  const ahead = vectorUnit(vectorBetween(way[next - 1], way[next]))
  return {
    point: pointBetween(way[next - 1], way[next], step > 0 ? (length - stations[next - 1]) / step : 0),
    ahead,
    out: leftOf(ahead),
  }
}

export const pointOff = ({ x, y }: Point, way: Vector, distance: number): Point => ({
  x: x + way.x * distance,
  y: y + way.y * distance,
})
