// Where two strokes of an outline meet at a corner, one would lie on the other like planks. They end side by side along the line from
// the inner corner to the outer one, as the sides of a picture frame do.
import { type Point, pointBetween, pointDistance, pointMiddle } from '../../geometry/point'
import { polylineAt, polylineLength } from '../../geometry/polyline'
import { ringContains } from '../../geometry/ring'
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
} from '../../geometry/vector'
import type { PairedRails } from '../traced/region-columns'
import { closeStations, fewStations } from './close-stations'

type Ring = readonly Point[]

/** The cosine between two strokes that run towards a corner. What is blunter is a bend; what is sharper would have a long tip. */
const CORNER = { least: -0.8, most: 0.35 }
/** So far before its end, in widths, a stroke is looked at: it has to be straight there, but for this. */
const LOOKS = [3.2, 2.1, 1]
const CURVED = 0.05
/** From so far before the corner its stitches turn, in widths, until they lie square to it. */
const TURNING = { from: 1.2, within: 0.6 }
/** The strokes end so near to the corner, in widths, and neither is so many times as wide. */
const NEAR = 1.2
const LIKE_WIDTH = 1.3
// Lengths are document units.
/** Each goes so far beyond the line between them: no cloth shows there. */
const BEYOND = 2
const STEP = 3
const SHORTEST_STITCH = 5

interface End {
  readonly column: number
  readonly isFirst: boolean
  /** In the middle between its edges. */
  readonly place: Point
  /** Out of the stroke. */
  readonly way: Vector
  readonly width: number
  readonly isStraight: boolean
}

/** `rings` are the edges of the area that the strokes make up. */
export function cornersMitred(columns: readonly PairedRails[], rings: readonly Ring[]): PairedRails[] {
  const ends = columns.flatMap((rails, column) => [
    endOf(turned(rails), column, true),
    endOf(rails, column, false),
  ])
  const isFork = (corner: Point, one: End, other: End) =>
    ends.some((end) => end !== one && end !== other && pointDistance(end.place, corner) < NEAR * end.width)
  const made = [...columns]
  for (const [i, one] of ends.entries())
    for (const other of ends.slice(i + 1)) {
      const corner = cornerOf(one, other)
      if (!corner || isFork(corner, one, other)) continue
      const line = vectorUnit(vectorSum(one.way, other.way))
      for (const end of [one, other]) {
        const rails = made[end.column]
        const cut = endedAt(end.isFirst ? turned(rails) : rails, end, corner, line, rings)
        made[end.column] = end.isFirst ? turned(cut) : cut
      }
    }
  return made
}

const turned = ({ railA, railB }: PairedRails): PairedRails => ({
  railA: railA.toReversed(),
  railB: railB.toReversed(),
})

/** Its very end may be round or aslant: the way is that of the stroke before it. */
function endOf({ railA, railB }: PairedRails, column: number, isFirst: boolean): End {
  const middles = railA.map((a, i) => pointMiddle(a, railB[i]))
  const length = polylineLength(middles)
  const widths = railA.map((a, i) => pointDistance(a, railB[i])).sort((a, b) => a - b)
  const width = widths[widths.length >> 1]
  const [from, between, to] = LOOKS.map((back) => polylineAt(middles, length - back * width))
  const way = vectorUnit(vectorBetween(from, to))
  const isStraight =
    length >= LOOKS[0] * width && Math.abs(vectorCross(way, vectorBetween(from, between))) <= CURVED * width
  return { column, isFirst, place: vectorSum(to, vectorScaled(way, width)), way, width, isStraight }
}

/** Where the middles of two strokes cross, when both end there. */
function cornerOf(one: End, other: End): Point | null {
  if (!one.isStraight || !other.isStraight) return null
  const along = vectorDot(one.way, other.way)
  if (along < CORNER.least || along > CORNER.most) return null
  if (one.width > LIKE_WIDTH * other.width || other.width > LIKE_WIDTH * one.width) return null
  const between = vectorBetween(one.place, other.place)
  const across = vectorCross(one.way, other.way)
  const [ahead, otherAhead] = [other.way, one.way].map((way) => vectorCross(between, way) / across)
  const most = NEAR * one.width
  if (Math.abs(ahead) > most || Math.abs(otherAhead) > most) return null
  return vectorSum(one.place, vectorScaled(one.way, ahead))
}

/** The stroke, whose last end lies at the corner, up to the line through it. */
function endedAt(
  column: PairedRails,
  { way, width }: End,
  corner: Point,
  line: Vector,
  rings: readonly Ring[],
): PairedRails {
  const { railA, railB } = closeStations(column, STEP)
  const inwards = Math.sign(vectorCross(line, vectorScaled(way, -1)))
  const before = (place: Point) => inwards * vectorCross(line, vectorBetween(corner, place))
  const middles = railA.map((a, i) => pointMiddle(a, railB[i]))
  const last = middles.findLastIndex((place) => {
    const ahead = vectorBetween(place, corner)
    return vectorDot(ahead, way) >= TURNING.from * width && vectorLength(ahead) < 2 * TURNING.from * width
  })
  if (last < 1) return column
  const middle = middles[last]
  const aside = vectorRight(way)
  const across = vectorBetween(middle, railA[last])
  const half = vectorScaled(aside, vectorDot(aside, across))
  const lean = vectorDot(way, across)
  const madeA = railA.slice(0, last + 1)
  const madeB = railB.slice(0, last + 1)
  for (let ahead = STEP; ahead < 3 * width; ahead += STEP) {
    const place = vectorSum(middle, vectorScaled(way, ahead))
    const aslant = vectorSum(
      half,
      vectorScaled(way, lean * Math.max(0, 1 - ahead / (TURNING.within * width))),
    )
    let [a, b] = [vectorSum(place, aslant), vectorSum(place, vectorScaled(aslant, -1))]
    const [beforeA, beforeB] = [before(a) + BEYOND, before(b) + BEYOND]
    if (beforeA < 0 && beforeB < 0) break
    if (beforeA < 0) a = pointBetween(a, b, beforeA / (beforeA - beforeB))
    if (beforeB < 0) b = pointBetween(b, a, beforeB / (beforeB - beforeA))
    const [heldA, heldB] = [heldWithin(a, b, rings), heldWithin(b, a, rings)]
    if (!heldA || !heldB || pointDistance(heldA, heldB) < SHORTEST_STITCH) break
    madeA.push(heldA)
    madeB.push(heldB)
  }
  return fewStations({ railA: madeA, railB: madeB })
}

function heldWithin(place: Point, other: Point, [outline, ...holes]: readonly Ring[]): Point | null {
  const isWithin = (at: Point) => ringContains(outline, at) && !holes.some((hole) => ringContains(hole, at))
  const steps = Math.ceil(pointDistance(place, other))
  for (let step = 0; step < steps; step++) {
    const at = pointBetween(place, other, step / steps)
    if (isWithin(at)) return at
  }
  return null
}
