// Sews the rows of one cell back and forth. Fills and satins differ only in what happens between the ends of a row.
import { type Point, pointDistance } from '../../../src/shared/geometry/point'
import { vectorBetween, vectorCross, vectorUnit } from '../../../src/shared/geometry/vector'
import { SHORTEST_STITCH, type Thread } from '../thread'
import type { Cell, CellEnd } from './cells'
import type { CellWork } from './joined-cells'
import type { RowPlace } from './row-space'
import type { RowEnds, Rows } from './rows'

/**
 * Finds the needle points between the two ends of a row, ascending along it, and answers how many there are.
 * Neighbouring rows differ by one in `row`.
 */
export type RowBreaks = (row: number, from: number, to: number, into: number[]) => number

/** The usual `foldedTurn` of fills. */
export const FOLDED_TURN = 6
/** That of satins: only a jump of their edge is longer. */
export const FOLDED_SATIN_TURN = 10

export interface RowStyle {
  /** Where the stitches of each span end: widened beyond the region, or drawn in. */
  ends: RowEnds
  /** Without breaks every row is one stitch: a satin. */
  breaks?: RowBreaks
  /** Two row ends nearer than this share one needle point, so that the turn makes no stitch of its own. */
  foldedTurn: number
  /** How far apart the ends of two rows lie whose distance changes along them. */
  turnLength?: (from: RowPlace, to: RowPlace) => number
  /** Of rows that turn: those that lie no farther than this from the last one, at both ends, are left out. */
  leastApart?: number
  /** That is measured across them, not along an edge that they meet at a slant. */
  isCalm?: true
  /** The length of the stitches along the edge where the ends of two rows lie far apart. */
  edgeStitch: number
  /** Only the rows marked here are sewn; between them the thread follows the edge. */
  picked?: Uint8Array
  /** The rows lie too far apart to hide the ways between the parts of a region: these follow its edges. */
  open?: boolean
  /** Gaps run between them, in which only a way along the edge is not seen. */
  grooved?: boolean
  /** The rows are seen, and hide the ways between the parts of a region. */
  isCover?: boolean
  /** Where they may end because what follows, like a border, hides the way on. */
  borderEnds?: readonly RowPlace[]
  /** Where runs may lie between parts that don't touch. */
  ground?: CellWork['ground']
  /** How far the needle point of a turn reaches beyond the edge. Turns are counted on both sides together. */
  reach?: (turn: number, low: boolean, span: number) => number
}

/** The edge leaps where the ends of two rows differ by so many times their distance, which counts for no less than this. */
const LEAST_APART = 3
const LEAP = 6
/** So far a slanted row may leave the ends of those that it crosses. */
const BESIDE = 1
/** So far a run along the edge may pass beside the ends of the rows that it follows. */
const CORNER = 3

type RowLines = Pick<Rows, 'space' | 'v'>

const points: number[] = []

/**
 * Sews a cell from one of its ends, the first row from its low or its high side, and answers where it stops. After an
 * odd number of rows that is on the other side.
 */
export function sewCell(
  thread: Thread,
  rows: RowLines,
  cell: Cell,
  start: CellEnd,
  fromLow: boolean,
  style: RowStyle,
): RowPlace {
  const { space, v } = rows
  const { from, to } = style.ends
  const { breaks, foldedTurn, turnLength, edgeStitch, picked, reach, leastApart = 0 } = style
  const step = start === 'first' ? 1 : -1
  const stop = start === 'first' ? cell.spans.length : -1
  const edge = (span: number, low: boolean, turn: number): number => {
    const beyond = reach ? reach(turn, low, span) : 0
    return low ? from[span] - beyond : to[span] + beyond
  }
  /** Whether a slanted row from a turn on a row that is left out lies inside of all rows as far as another one. */
  const staysInside = (
    between: number,
    index: number,
    turn: number,
    slant: number,
    beside: number,
  ): boolean => {
    const step = Math.sign(between - index)
    for (let k = index; k !== between; k += step) {
      const u = turn + (slant * (k - between)) / (index - between)
      if (u < from[cell.spans[k]] - beside || u > to[cell.spans[k]] + beside) return false
    }
    return true
  }
  /**
   * Whether slanted rows from such a turn lie inside as far as the middles of both rows, and hardly leave them where they lead
   * to a turn that lies as far beyond these.
   */
  const reachesMiddles = (between: number, one: number, other: number, low: boolean): boolean => {
    const turn = (low ? from : to)[cell.spans[between]]
    return [one, other].every((index) => {
      const slant = (from[cell.spans[index]] + to[cell.spans[index]]) / 2 - turn
      const next = Math.min(cell.spans.length - 1, Math.max(0, 2 * index - between))
      const slantOn = ((low ? to : from)[cell.spans[next]] - turn) / 2
      return (
        staysInside(between, index, turn, slant, BESIDE) &&
        staysInside(between, index, turn, slantOn, CORNER) &&
        to[cell.spans[between]] - from[cell.spans[between]] >= (low ? slant : -slant)
      )
    })
  }
  const placeAt = (u: number, row: number): Point => {
    space.place(u, v[row])
    return { x: space.x, y: space.y }
  }
  /** How far two rows lie apart on the cloth, at that end where it is more. */
  const apart = (one: number, other: number): number => {
    const [a, b] = [from, to].map((ends) => placeAt(ends[cell.spans[one]], cell.row + one))
    const [c, d] = [from, to].map((ends) => placeAt(ends[cell.spans[other]], cell.row + other))
    if (!style.isCalm) return Math.max(pointDistance(a, c), pointDistance(b, d))
    const alongRow = vectorUnit(vectorBetween(a, b))
    return Math.max(...[c, d].map((end) => Math.abs(vectorCross(alongRow, vectorBetween(a, end)))))
  }
  let low = fromLow

  let sewn = 0
  let before = -1
  let end = 0
  let endV = 0
  for (let index = start === 'first' ? 0 : cell.spans.length - 1; index !== stop; index += step) {
    const row = cell.row + index
    if (picked && !picked[row]) continue
    if (leastApart && before >= 0 && apart(before, index) < leastApart) continue
    const span = cell.spans[index]
    const begin = edge(span, low, sewn)
    const du = begin - end
    const dv = v[row] - endV
    const turn = turnLength
      ? turnLength({ u: end, v: endV }, { u: begin, v: v[row] })
      : leastApart && Math.abs(index - before) > 1 && before >= 0
        ? pointDistance(placeAt(end, cell.row + before), placeAt(begin, row))
        : Math.sqrt(du * du + dv * dv)
    const between = (before + index) >> 1

    if (before < 0) {
      space.place(begin, v[row])
    } else if (turn < foldedTurn && Math.abs(index - before) === 1) {
      space.place((begin + end) / 2, foldPlace(v, row - step, row))
    } else if (turn < foldedTurn && reachesMiddles(between, before, index, low)) {
      space.place(edge(cell.spans[between], low, sewn), v[cell.row + between])
    } else {
      space.place(end, endV)
      thread.to(space.x, space.y)
      followEdge(thread, rows, low ? from : to, low, cell, before, index, edgeStitch)
      space.place(begin, v[row])
    }
    thread.to(space.x, space.y)

    low = !low
    sewn++
    before = index
    end = edge(span, low, sewn)
    endV = v[row]
    if (!breaks) continue
    const count = begin < end ? breaks(row, begin, end, points) : breaks(row, end, begin, points)
    for (let i = 0; i < count; i++) {
      space.place(points[begin < end ? i : count - 1 - i], endV)
      thread.to(space.x, space.y)
    }
  }
  if (before >= 0) {
    space.place(end, endV)
    thread.to(space.x, space.y)
  }
  return { u: end, v: endV }
}

/** Where two neighbouring rows share their needle point: halfway, or nearer to the side on which the next row lies farther. */
function foldPlace(v: Float64Array, one: number, other: number): number {
  const step = other - one
  const gap = v[other] - v[one]
  const before = one - step in v ? v[one] - v[one - step] : gap
  const after = other + step in v ? v[other + step] - v[other] : gap
  const shift = Math.max(-0.5, Math.min(0.5, (after - before) / gap / 2))
  return v[one] + gap * (0.5 + shift)
}

/** Runs along the ends of the rows that are left out between two sewn ones, then along the edge of the next row. */
function followEdge(
  thread: Thread,
  rows: RowLines,
  ends: Float64Array,
  low: boolean,
  cell: Cell,
  before: number,
  end: number,
  edgeStitch: number,
): void {
  const { space, v } = rows
  const step = before < end ? 1 : -1
  const endAt = (index: number) => ends[cell.spans[index]]
  /** Whether a straight way between the ends of two rows leaves those between them. */
  const cutsCorner = (one: number, other: number): boolean => {
    for (let k = one + step; k !== other; k += step) {
      const beyond = endAt(one) + ((endAt(other) - endAt(one)) * (k - one)) / (other - one) - endAt(k)
      if ((low ? -beyond : beyond) > CORNER) return true
    }
    return false
  }
  let turned = before
  for (let index = before + step; ; index += step) {
    if (cutsCorner(turned, index)) {
      turned = index - step
      space.place(endAt(turned), v[cell.row + turned])
      if (pointDistance(space, thread) >= SHORTEST_STITCH) {
        runStraight(thread, space, edgeStitch)
        thread.to(space.x, space.y)
      }
    }
    const corner = innerCorner(rows, ends, low, cell, index - step, index)
    if (corner) {
      space.place(corner.u, corner.v)
      if (pointDistance(space, thread) < SHORTEST_STITCH) thread.meet(space.x, space.y)
      else {
        runStraight(thread, space, edgeStitch)
        thread.to(space.x, space.y)
      }
      turned = index
    }
    space.place(ends[cell.spans[index]], v[cell.row + index])
    if (index === end) {
      runStraight(thread, space, edgeStitch)
      return
    }
    if (pointDistance(space, thread) < 15) continue
    thread.to(space.x, space.y)
    turned = index
  }
}

/**
 * Where the edge leaps from one row to the next, as beside the tooth of a comb, a straight run would leave the object. It
 * turns at this place, on the longer row.
 */
function innerCorner(
  { space, v }: RowLines,
  ends: Float64Array,
  low: boolean,
  { row, spans }: Cell,
  one: number,
  other: number,
): RowPlace | null {
  const leap = ends[spans[other]] - ends[spans[one]]
  const apart = Math.abs(v[row + other] - v[row + one])
  if (space.bendStitch || Math.abs(leap) < LEAP * Math.max(apart, LEAST_APART)) return null
  return low === leap > 0
    ? { u: ends[spans[other]], v: v[row + one] }
    : { u: ends[spans[one]], v: v[row + other] }
}

/** The stitches on the way to a place, without the last one. */
function runStraight(thread: Thread, { x: toX, y: toY }: Point, stitch: number): void {
  const { x, y } = thread
  const parts = Math.ceil(Math.hypot(toX - x, toY - y) / stitch - 0.3)
  for (let i = 1; i < parts; i++) thread.to(x + ((toX - x) * i) / parts, y + ((toY - y) * i) / parts)
}
