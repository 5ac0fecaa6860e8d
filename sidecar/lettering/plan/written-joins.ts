// Letters of Arabic are written in one stroke. Fonts draw the ends of two neighbours over each other, the farther the larger
// the letters are; thread needs no more than a little under its neighbour.
import { type Point, pointBetween, pointDistance, pointMiddle } from '../../../src/shared/geometry/point'
import {
  type Vector,
  vectorBetween,
  vectorCross,
  vectorDot,
  vectorLength,
  vectorRight,
  vectorScaled,
  vectorSum,
  vectorUnit,
} from '../../../src/shared/geometry/vector'
import type { PlanPoint, TextColumn, TextPlanGlyph } from '../../../src/shared/lettering/text-plan'
import { underNeighbour } from '../../strokes/sewn-column'
import { planPoints } from './size'

/** Ends that face each other are turned by no more than this from a straight line, as the cosine of it. */
const FACING = -0.7
/** In millimetres. */
const SAME_EDGE = 0.05

/** One end of a column, and the rails as they run from there. */
interface ColumnEnd {
  column: TextColumn
  isLast: boolean
  rails: [Point[], Point[]]
  middle: Point
  width: number
  /** Out of the column. */
  way: Vector
}

/**
 * The stroke that runs on from one letter to the next goes so far under it as thread needs. Answers how far below the baseline
 * that is.
 */
export function meetInStroke(left: TextPlanGlyph, right: TextPlanGlyph): number {
  let [nearest, joint]: [number, { from: ColumnEnd; to: ColumnEnd; depth: number } | null] = [Infinity, null]
  const ends = freeEnds(right)
  for (const from of freeEnds(left)) {
    for (const to of ends) {
      const between = vectorBetween(to.middle, from.middle)
      const width = Math.min(from.width, to.width)
      const isFacing = vectorDot(from.way, to.way) < FACING
      const isBeside = Math.abs(vectorCross(to.way, between)) > width / 2
      const distance = pointDistance(from.middle, to.middle)
      if (!isFacing || isBeside || distance > width || distance >= nearest) continue
      nearest = distance
      joint = { from, to, depth: -vectorDot(to.way, between) }
    }
  }
  if (!joint) return (outermostY(left, 1) + outermostY(right, -1)) / 2
  const { from, to, depth } = joint
  moveEnd(from, underNeighbour(to.width) - depth)
  for (const { column, isLast } of [from, to]) {
    const [start = false, end = false] = column.butt ?? []
    column.butt = isLast ? [start, true] : [true, end]
  }
  return to.middle.y
}

/** The height at which a letter reaches farthest to the right, or to the left. */
function outermostY({ contours }: TextPlanGlyph, side: 1 | -1): number {
  const points = contours.flatMap(({ points }) => points)
  const farthest = points.reduce((most, [x]) => Math.max(most, x * side), Number.NEGATIVE_INFINITY)
  const heights = points.flatMap(([x, y]) => (x * side > farthest - SAME_EDGE ? y : []))
  return heights.reduce((sum, y) => sum + y, 0) / heights.length
}

const freeEnds = ({ columns = [] }: TextPlanGlyph): ColumnEnd[] =>
  columns.flatMap((column) =>
    [false, true].flatMap((isLast) => (column.butt?.[isLast ? 1 : 0] ? [] : columnEnd(column, isLast))),
  )

function columnEnd(column: TextColumn, isLast: boolean): ColumnEnd {
  const railOf = (rail: readonly PlanPoint[]) => {
    const points = rail.map(([x, y]) => ({ x, y }))
    return isLast ? points.reverse() : points
  }
  const rails: [Point[], Point[]] = [railOf(column.railA), railOf(column.railB)]
  const [middle, inner] = [0, 1].map((i) => pointMiddle(rails[0][i], rails[1][i]))
  // square to the last stitch: the steps near the end are too small to tell
  const square = vectorRight(vectorBetween(rails[0][0], rails[1][0]))
  const isOutward = vectorDot(square, vectorBetween(inner, middle)) > 0
  return {
    ...{ column, isLast, rails, middle },
    width: vectorLength(square),
    way: vectorUnit(isOutward ? square : vectorScaled(square, -1)),
  }
}

/** Lengthens the column by so much, or shortens it; its last stitch stays as it lies. */
function moveEnd({ column, isLast, rails, middle, way }: ColumnEnd, outward: number): void {
  const beyond = (point: Point) => vectorDot(way, vectorBetween(middle, point)) - outward
  const kept = rails[0].findIndex((point, i) => beyond(point) < 0 && beyond(rails[1][i]) < 0)
  if (kept < 0) return
  const moved = rails.map((rail) => [
    railEnd(rail, beyond) ?? vectorSum(rail[0], vectorScaled(way, outward)),
    ...rail.slice(Math.max(1, kept)),
  ])
  const [railA, railB] = moved.map((rail) => planPoints(isLast ? rail.toReversed() : rail, 0))
  Object.assign(column, { railA, railB })
}

/** Where a rail crosses its new end; null when it has to grow. */
function railEnd(rail: readonly Point[], beyond: (point: Point) => number): Point | null {
  const inner = rail.findIndex((point) => beyond(point) < 0)
  if (inner < 1) return null
  const [out, back] = [beyond(rail[inner - 1]), beyond(rail[inner])]
  return pointBetween(rail[inner - 1], rail[inner], out / (out - back))
}
