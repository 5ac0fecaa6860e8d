// Rows that turn through an object don't reach all of it. Where it folds back, as both legs of an arch do, parts lie beyond the
// outermost direction lines and yet behind them; others, as a corner of the foot of a glass, lie aside of every row. Such a part has
// rows of its own, which run like the nearest ones.
import { vectorAngle } from '../../../src/shared/geometry/angle'
import { type Point, pointBetween, pointDistance, pointMiddle } from '../../../src/shared/geometry/point'
import { type Region, regionArea } from '../../../src/shared/geometry/regions/region'
import {
  regionsDifference,
  regionsIntersection,
  ringRegions,
} from '../../../src/shared/geometry/regions/region-operations'
import { segmentDistance } from '../../../src/shared/geometry/segment'
import {
  type Vector,
  vectorBetween,
  vectorDot,
  vectorRight,
  vectorScaled,
  vectorSum,
  vectorUnit,
} from '../../../src/shared/geometry/vector'
import { type FlatRegion, flatRegionParts, regionOfParts } from '../flat-region'
import { capOutward, type LineColumn } from './direction-lines'
import { turningLadder } from './turning-ladder'

export interface PartLeftOut {
  region: FlatRegion
  /** The angle of its rows. */
  direction: number
  /** Where it touches other rows, beneath which the thread leads on. */
  exit: Point
}

/** What lies behind a line by less than this is covered by the rows in front of it. In document units. */
const BESIDE = 1
/** A smaller part shows no gap. In square document units. */
const SPECK = 50
/** A part that reaches no farther from the rows is only the rim of what they cover. */
const RIM = 5
/** So far apart are the rows by which it is told what they cover. */
const STEP = 5

export const partsLeftOut = (region: FlatRegion, column: LineColumn): PartLeftOut[] => {
  const whole = flatRegionParts(region)
  return [...partsBehind(whole, column), ...partsAside(whole, column)]
}

interface Row {
  a: Point
  b: Point
}

const partOf = (part: Region, way: Vector, out: Vector): PartLeftOut => ({
  region: regionOfParts([part]),
  direction: vectorAngle(way),
  exit: middleInFront(part.points, out),
})

function partsBehind(whole: readonly Region[], { railA, railB, nodes, caps }: LineColumn): PartLeftOut[] {
  return (caps ?? []).flatMap((cap, i) => {
    const [a, b] = nodes[i === 0 ? 0 : nodes.length - 1]
    const way = vectorUnit(vectorBetween(railA[a], railB[b]))
    const out = capOutward(cap, i, way)
    const behind = stripBehind(cap, railA[a], way, out)
    if (!behind) return []
    const folded = regionsIntersection(ringRegions(cap), ringRegions(behind))
    return regionsIntersection(folded, whole)
      .filter((part) => regionArea(part) > SPECK)
      .map((part) => partOf(part, way, out))
  })
}

function partsAside(whole: readonly Region[], column: LineColumn): PartLeftOut[] {
  const { ladder, beside } = turningLadder(column)
  const count = Math.max(2, Math.ceil(ladder.length / STEP) + 1)
  const rows = Array.from({ length: count }, (_, i): Row => {
    const { a, b, width } = ladder.rungAt((ladder.length * i) / (count - 1))
    // As far as the rows are sewn.
    const beyond = -beside / Math.max(1, width)
    return { a: pointBetween(a, b, beyond), b: pointBetween(b, a, beyond) }
  })
  const swept = ringRegions([...rows.map(({ a }) => a), ...rows.map(({ b }) => b).reverse()])
  const isBeyondRim = (point: Point) => rows.every(({ a, b }) => segmentDistance(a, b, point) > RIM)
  const others = (column.caps ?? []).flatMap((cap) => ringRegions(cap))
  return regionsDifference(whole, [...swept, ...others])
    .filter((part) => regionArea(part) > SPECK && part.points.some(isBeyondRim))
    .map((part) => {
      const middle = pointMiddle(part.points[0], part.points[part.points.length >> 1])
      const distance = ({ a, b }: Row) => segmentDistance(a, b, middle)
      const nearest = rows.reduce((one, other) => (distance(other) < distance(one) ? other : one))
      const way = vectorUnit(vectorBetween(nearest.a, nearest.b))
      const right = vectorRight(way)
      const isRight = vectorDot(vectorBetween(middle, nearest.a), right) > 0
      return partOf(part, way, isRight ? right : vectorScaled(right, -1))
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
