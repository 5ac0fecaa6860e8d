// A drawn line that lettering stands on. It goes on straight beyond both of its ends.
import { type Point, pointDistance } from '../geometry/point'
import { polylineStations } from '../geometry/polyline'
import { type Vector, vectorBetween, vectorScaled, vectorSum, vectorUnit } from '../geometry/vector'

export interface BaselinePath {
  readonly length: number
  /** The place at a distance along the line, and the direction there. */
  at(distance: number): { point: Point; direction: Vector }
}

export function baselinePath(given: readonly Point[]): BaselinePath {
  const points = given.filter((point, i) => i === 0 || pointDistance(point, given[i - 1]) >= 1e-9)
  // A line without length runs to the right.
  if (points.length < 2) points.push({ x: points[0].x + 1e-6, y: points[0].y })
  const stations = polylineStations(points)
  const directions = points.slice(1).map((point, i) => vectorUnit(vectorBetween(points[i], point)))
  return {
    length: stations[stations.length - 1],
    at(distance) {
      let [low, high] = [0, directions.length - 1]
      while (low < high) {
        const middle = (low + high + 1) >> 1
        if (stations[middle] <= distance) low = middle
        else high = middle - 1
      }
      const direction = directions[low]
      return { point: vectorSum(points[low], vectorScaled(direction, distance - stations[low])), direction }
    },
  }
}
