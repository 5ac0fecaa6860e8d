// Rows that turn through a region: each is a straight line of its own, laid out by the lines that the user drew.
import { type Point, pointMiddle } from '../../../src/shared/geometry/point'
import {
  type Vector,
  vectorBetween,
  vectorCross,
  vectorDot,
  vectorScaled,
  vectorSum,
  vectorUnit,
} from '../../../src/shared/geometry/vector'
import { type FlatRegion, flatRing } from '../flat-region'
import { seededNoise } from '../seeded-noise'
import type { RowStyle } from './back-and-forth'
import { capOutward, type LineColumn } from './direction-lines'
import { type RowLine, rowsOnLines } from './lined-rows'
import type { Fade } from './row-positions'
import type { Rows } from './rows'
import { calmLines, columnPart, evenPlaces, ladderLines, turningLadder } from './turning-ladder'

/** Rows that fade are chosen from so many times as many. */
const FINER = 6

/** The rows of such a column, the farther apart the lighter the region is there. */
export function fadingRows(
  region: FlatRegion,
  column: LineColumn,
  pitch: number,
  steepest: number,
  fade: Fade,
): Rows {
  let owed = 0.5
  const lines = turningLines(region, column, pitch / FINER, steepest).filter(({ middle }) => {
    owed += fade(middle) / FINER
    if (owed < 1) return false
    owed--
    return true
  })
  return rowsOnLines(lines, region)
}

/** So many times as dense the ends of satin stitches may lie, which are its edge, where they meet it at a slant. */
export const SATIN_STEEPEST = 2

/**
 * The rows of a column of direction lines; beyond its first and last line they run on side by side.
 * @param steepest so many times as dense they may lie at an edge that they meet at a slant; absent, they keep their distance there
 */
export const turningRows = (region: FlatRegion, column: LineColumn, pitch: number, steepest?: number): Rows =>
  rowsOnLines(turningLines(region, column, pitch, steepest), region)

function turningLines(region: FlatRegion, column: LineColumn, pitch: number, steepest?: number): RowLine[] {
  const turning = turningLadder(column, steepest)
  const { ladder } = turning
  const lines = column.isCalm
    ? calmLines(turning, columnPart(column), region, pitch)
    : ladderLines(turning, evenPlaces(ladder, Math.max(2, Math.round(ladder.length / pitch))))
  const { caps } = column
  if (caps) {
    const capRows = (which: 0 | 1, end: number, step: number): RowLine[] => {
      const cap = caps[which]
      const { a, b } = ladder.rungAt(end)
      const way = vectorUnit(vectorBetween(a, b))
      const middle = pointMiddle(a, b)
      const depth = (point: Point, out: Vector) => vectorDot(vectorBetween(middle, point), out)
      const out = capOutward(cap, which, way)
      const deepest = cap.reduce((most, point) => Math.max(most, depth(point, out)), 0)
      // All of the cap, and nothing that lies beside it.
      const reach = cap.reduce((most, point) => Math.max(most, Math.abs(depth(point, way))), 0) + 0.5
      const part = flatRing(cap)
      return Array.from({ length: Math.floor(deepest / pitch) }, (_, row) => {
        const away = (row + 0.5) * pitch
        return {
          v: end + step * away,
          middle: vectorSum(middle, vectorScaled(out, away)),
          way,
          part,
          reach,
        }
      })
    }
    lines.unshift(...capRows(0, 0, -1).reverse())
    lines.push(...capRows(1, ladder.length, 1))
  }
  return lines
}

/** Where rows crowd together on the inside of a turn, some of them stop short: closer than this share of the pitch. */
const CROWDED = 0.38

/**
 * On the inside of a turn every other turn of the rows lies further out, of those left over every other again, and so on:
 * the rows keep their distance.
 * @param leastApart of rows that are closer at both ends some aren't sewn
 */
export function turningReach(
  { space, v, first, from, to }: Rows,
  pitch: number,
  leastApart = 0,
): RowStyle['reach'] {
  const rowOf = new Int32Array(from.length)
  for (let row = 0; row < v.length; row++) rowOf.fill(row, first[row], first[row + 1])
  const noise = seededNoise(from.length)
  /** Measured across the next row: the ends of rows that meet at a slant lie further apart than the rows do. */
  const gapAt = (row: number, u: number): number => {
    const other = row + 1 < v.length ? row + 1 : row - 1
    if (other < 0) return pitch
    space.place(u, v[other])
    const on = { x: space.x, y: space.y }
    space.place(u + 1, v[other])
    const along = vectorUnit(vectorBetween(on, space))
    space.place(u, v[row])
    return Math.abs(vectorCross(along, vectorBetween(on, space)))
  }
  return (turn, low, span) => {
    const point = turn >> 1
    if (point === 0) return 0
    const row = rowOf[span]
    const ownGap = gapAt(row, low ? from[span] : to[span])
    const otherGap = gapAt(row, low ? to[span] : from[span])
    if (otherGap <= ownGap) return 0
    const sewn = Math.max(1, leastApart / otherGap)
    const [own, other] = [ownGap * sewn, otherGap * sewn]
    // How often the number of the turn can be halved tells how far in it reaches.
    const halvings = 31 - Math.clz32(point & -point)
    const wanted = (CROWDED * pitch) / 2 ** halvings
    if (own >= wanted) return 0
    // A little more or less, so that the ends form no line.
    const share = ((wanted - own) / (other - own)) * (0.75 + 0.5 * noise(turn))
    return -(to[span] - from[span]) * Math.min(0.9, share)
  }
}
