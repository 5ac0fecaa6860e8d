// The ladder on which the rows between direction lines lie, and where on it.
import { pointDistance, pointMiddle } from '../../../src/shared/geometry/point'
import { vectorBetween, vectorCross, vectorUnit } from '../../../src/shared/geometry/vector'
import { remembered } from '../../../src/shared/remembered'
import { type FlatRegion, type FlatRing, flatRing } from '../flat-region'
import type { LineColumn } from './direction-lines'
import { Ladder, pairedRungs } from './ladder'
import { type RowLine, rowsOnLines } from './lined-rows'
import type { Rows } from './rows'
import { smoothedRail } from './smoothed-rail'

export interface TurningLadder {
  ladder: Ladder
  /** How far an edge lies beside its rails. */
  beside: number
}

/**
 * Rails are smoothed over this share of the column's width to either side; in a calm column over more of it, until the rows
 * don't cross.
 */
const SMOOTHED = [0.25, 0.5, 1, 3, 100]
/** So much of all rows may lie behind the row before. */
const CROSSED = 0.01
/** So many rows tell whether they cross, and no fewer how far they spread. */
const TRIED_ROWS = 60
const TRIED_APART = 10
/** Rows that run at a slant to a rail reach an edge beside it only farther on. */
const SLANTED = 2
/** Where the edges lie beside the rails, rows may be so many times as far apart as on the ladder. */
const SPREAD = 1.2

export const turningLadder = (column: LineColumn, steepest?: number): TurningLadder =>
  smoothedLadder(column, column.isCalm ? smoothing(column) : SMOOTHED[0], steepest)

/** The part of the region between the first line and the last. */
export const columnPart = ({ railA, railB }: LineColumn): FlatRing =>
  flatRing([...railA, ...railB.toReversed()])

/** Rows at some places of a ladder. */
export const ladderLines = (
  { ladder, beside }: TurningLadder,
  places: readonly number[],
  part?: FlatRing,
): RowLine[] =>
  places.map((v) => {
    const { a, b, width } = ladder.rungAt(v)
    return {
      v,
      middle: pointMiddle(a, b),
      way: vectorUnit(vectorBetween(a, b)),
      part,
      reach: width / 2 + beside + 0.5,
    }
  })

export const evenPlaces = ({ length }: Ladder, count: number): number[] =>
  Array.from({ length: count }, (_, row) => (length * (row + 0.5)) / count)

const smoothing = remembered((column: LineColumn): number => {
  let best = SMOOTHED[0]
  let least = Infinity
  for (const smoothed of SMOOTHED) {
    const crossed = crossedShare(column, smoothedLadder(column, smoothed))
    if (crossed < CROSSED) return smoothed
    if (crossed >= least) continue
    least = crossed
    best = smoothed
  }
  return best
})

/** How much of the rows lies on the wrong side of the next one. */
function crossedShare(column: LineColumn, ladder: TurningLadder): number {
  const part = columnPart(column)
  const lines = ladderLines(ladder, evenPlaces(ladder.ladder, TRIED_ROWS), part)
  const { first, from, to } = rowsOnLines(lines, { outlines: [part], holes: [] })
  let crossed = 0
  let length = 0
  for (let row = 0; row + 1 < lines.length; row++) {
    const { middle, way } = lines[row]
    const next = lines[row + 1]
    const offset = vectorBetween(next.middle, middle)
    // How far a place on this row lies behind the next one: it changes evenly along it.
    const atMiddle = vectorCross(next.way, offset)
    const change = vectorCross(next.way, way)
    for (let span = first[row]; span < first[row + 1]; span++) {
      length += to[span] - from[span]
      const low = atMiddle + change * from[span]
      const high = atMiddle + change * to[span]
      const behind = Math.max(0, low) + Math.max(0, high)
      if (behind > 0) crossed += ((to[span] - from[span]) * behind) / (Math.abs(low) + Math.abs(high))
    }
  }
  return length > 0 ? Math.min(crossed, length - crossed) / length : 0
}

function smoothedLadder(column: LineColumn, smoothed: number, steepest?: number): TurningLadder {
  const { railA, railB, nodes } = column
  const widths = nodes.map(([a, b]) => pointDistance(railA[a], railB[b]))
  const around = (smoothed * widths.reduce((sum, width) => sum + width, 0)) / widths.length
  const [sideA, sideB] = [railA, railB].map((rail, side) =>
    smoothedRail(
      rail,
      nodes.map((node) => node[side]),
      around,
    ),
  )
  const rungs = pairedRungs(
    sideA.points,
    sideB.points,
    sideA.nodes.map((node, i) => [node, sideB.nodes[i]]),
  )
  const slanted = column.isCalm ? SLANTED : 1
  return { ladder: new Ladder(rungs, 0, steepest), beside: slanted * Math.max(sideA.beside, sideB.beside) }
}

/** Rows about `pitch` apart; closer where they spread, so that no cloth shows between them. */
export function calmLines(
  turning: TurningLadder,
  part: FlatRing,
  region: FlatRegion,
  pitch: number,
): RowLine[] {
  const { ladder } = turning
  const tried = Math.max(TRIED_ROWS, Math.ceil(ladder.length / TRIED_APART))
  const lines = ladderLines(turning, evenPlaces(ladder, tried), part)
  const rows = rowsOnLines(lines, region)
  const step = ladder.length / tried
  const gaps = lines.map((_, row) => (row + 1 < tried ? widestGap(lines, rows, row) : 0))
  const sums = [0]
  for (let row = 0; row < tried; row++) {
    const widest = Math.max(gaps[row], gaps[row - 1] ?? 0)
    sums.push(sums[row] + Math.max(step, widest / SPREAD))
  }
  const count = Math.max(2, Math.round(sums[tried] / pitch))
  let at = 0
  const places = Array.from({ length: count }, (_, row) => {
    const sum = (sums[tried] * (row + 0.5)) / count
    while (sums[at + 1] < sum) at++
    return step * (at + (sum - sums[at]) / (sums[at + 1] - sums[at]))
  })
  return ladderLines(turning, places, part)
}

/** How far a row lies from the next one, at that end of a span where it is more. */
function widestGap(lines: readonly RowLine[], { first, from, to }: Rows, row: number): number {
  const { middle, way } = lines[row]
  const next = lines[row + 1]
  const atMiddle = vectorCross(next.way, vectorBetween(next.middle, middle))
  const change = vectorCross(next.way, way)
  let widest = 0
  for (let span = first[row]; span < first[row + 1]; span++) {
    for (const u of [from[span], to[span]]) widest = Math.max(widest, Math.abs(atMiddle + change * u))
  }
  return widest
}
