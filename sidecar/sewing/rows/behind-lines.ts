// Where an object folds back, as both legs of an arch do, parts of it lie beyond the outermost direction lines and yet behind
// them. No row that turns reaches there: they have rows of their own, which run like the nearest line.
import { vectorAngle } from '../../../src/shared/geometry/angle'
import { type Point, pointDistance, pointMiddle } from '../../../src/shared/geometry/point'
import { regionArea } from '../../../src/shared/geometry/regions/region'
import { regionsIntersection, ringRegions } from '../../../src/shared/geometry/regions/region-operations'
import {
  type Vector,
  vectorBetween,
  vectorDot,
  vectorScaled,
  vectorSum,
  vectorUnit,
} from '../../../src/shared/geometry/vector'
import { type FlatRegion, flatRegionParts, regionOfParts } from '../flat-region'
import { capOutward, type LineColumn } from './direction-lines'

export interface PartBehind {
  region: FlatRegion
  /** The angle of its rows. */
  direction: number
  /** Where it touches the rows in front, beneath which the thread leads on. */
  exit: Point
}

/** The rows in front reach over less than this. In document units, and square ones. */
const BESIDE = 1
const SPECK = 100

export function partsBehind(region: FlatRegion, column: LineColumn): PartBehind[] {
  const { railA, railB, nodes, caps } = column
  return (caps ?? []).flatMap((cap, i) => {
    const [a, b] = nodes[i === 0 ? 0 : nodes.length - 1]
    const way = vectorUnit(vectorBetween(railA[a], railB[b]))
    const out = capOutward(cap, i, way)
    const behind = stripBehind(cap, railA[a], way, out)
    if (!behind) return []
    const folded = regionsIntersection(ringRegions(cap), ringRegions(behind))
    return regionsIntersection(folded, flatRegionParts(region))
      .filter((part) => regionArea(part) > SPECK)
      .map((part) => ({
        region: regionOfParts([part]),
        direction: vectorAngle(way),
        exit: middleInFront(part.points, out),
      }))
  })
}

/** The middle of the longest edge that lies in front of all others. */
function middleInFront(ring: readonly Point[], out: Vector): Point {
  const front = Math.max(...ring.map((point) => vectorDot(point, out)))
  let longest = 0
  let middle = ring[0]
  ring.forEach((a, i) => {
    const b = ring[(i + 1) % ring.length]
    const length = pointDistance(a, b)
    if (length <= longest || Math.min(vectorDot(a, out), vectorDot(b, out)) < front - BESIDE) return
    longest = length
    middle = pointMiddle(a, b)
  })
  return middle
}

/** All that a cap may have behind the line through a place. */
function stripBehind(cap: readonly Point[], on: Point, way: Vector, out: Vector): Point[] | null {
  let [farthest, left, right] = [0, 0, 0]
  for (const point of cap) {
    const offset = vectorBetween(on, point)
    farthest = Math.min(farthest, vectorDot(offset, out))
    left = Math.min(left, vectorDot(offset, way))
    right = Math.max(right, vectorDot(offset, way))
  }
  if (farthest > -BESIDE) return null
  const corner = (along: number, depth: number) =>
    vectorSum(on, vectorSum(vectorScaled(way, along), vectorScaled(out, depth)))
  return [
    corner(left - 1, 0),
    corner(right + 1, 0),
    corner(right + 1, farthest - 1),
    corner(left - 1, farthest - 1),
  ]
}
