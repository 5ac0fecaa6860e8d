// Sews the rows of one cell back and forth. Fills and satins differ only in what happens between the ends of a row.
import type { Thread } from '../thread'
import type { Cell, CellEnd } from './cells'
import type { RowPlace } from './joined-cells'
import type { Rows } from './rows'

/**
 * Finds the needle points between the two ends of a row, ascending along it, and answers how many there are.
 * Neighbouring rows differ by one in `row`.
 */
export type RowBreaks = (row: number, from: number, to: number, into: number[]) => number

export interface RowStyle {
  /** Without breaks every row is one stitch: a satin. */
  breaks?: RowBreaks
  /** Two row ends nearer than this share one needle point, so that the turn makes no stitch of its own. */
  foldedTurn: number
  /** The length of the stitches along the edge where the ends of two rows lie far apart. */
  edgeStitch: number
  /** Only the rows marked here are sewn; between them the thread follows the edge. */
  picked?: Uint8Array
  /** How far the needle point of a turn reaches beyond the edge. Turns are counted on both sides together. */
  reach?: (turn: number, low: boolean, row: number) => number
}

const points: number[] = []

/**
 * Sews a cell from one of its ends, the first row from its low or its high side, and answers where it stops. After an
 * odd number of rows that is on the other side.
 */
export function sewCell(
  thread: Thread,
  rows: Rows,
  cell: Cell,
  start: CellEnd,
  fromLow: boolean,
  style: RowStyle,
): RowPlace {
  const { space, from, to, v } = rows
  const { breaks, foldedTurn, edgeStitch, picked, reach } = style
  const step = start === 'first' ? 1 : -1
  const stop = start === 'first' ? cell.spans.length : -1
  const edge = (span: number, low: boolean, turn: number, row: number): number => {
    const beyond = reach ? reach(turn, low, row) : 0
    return low ? from[span] - beyond : to[span] + beyond
  }
  let low = fromLow
  let sewn = 0
  let before = -1
  let beforeU = 0
  let beforeV = 0
  for (let index = start === 'first' ? 0 : cell.spans.length - 1; index !== stop; index += step) {
    const row = cell.row + index
    if (picked && !picked[row]) continue
    const span = cell.spans[index]
    const rowV = v[row]
    const begin = edge(span, low, sewn, row)
    const du = begin - beforeU
    const dv = rowV - beforeV
    if (before < 0) {
      space.place(begin, rowV)
    } else if (du * du + dv * dv < foldedTurn * foldedTurn) {
      space.place((begin + beforeU) / 2, (rowV + beforeV) / 2)
    } else {
      space.place(beforeU, beforeV)
      thread.to(space.x, space.y)
      followEdge(thread, rows, cell, before + step, index, low, edgeStitch)
      space.place(begin, rowV)
    }
    thread.to(space.x, space.y)

    if (breaks) {
      const count = breaks(row, from[span], to[span], points)
      for (let i = 0; i < count; i++) {
        space.place(points[low ? i : count - 1 - i], rowV)
        thread.to(space.x, space.y)
      }
    }
    low = !low
    sewn++
    before = index
    beforeU = edge(span, low, sewn, row)
    beforeV = rowV
  }
  if (before >= 0) {
    space.place(beforeU, beforeV)
    thread.to(space.x, space.y)
  }
  return { u: beforeU, v: beforeV }
}

/** Runs along the ends of the rows that are left out between two sewn ones, then along the edge of the next row. */
function followEdge(
  thread: Thread,
  { space, from, to, v }: Rows,
  cell: Cell,
  begin: number,
  end: number,
  low: boolean,
  edgeStitch: number,
): void {
  const step = begin <= end ? 1 : -1
  for (let index = begin; ; index += step) {
    const span = cell.spans[index]
    space.place(low ? from[span] : to[span], v[cell.row + index])
    const distance = Math.hypot(space.x - thread.x, space.y - thread.y)
    if (index === end) {
      const parts = Math.ceil(distance / edgeStitch - 0.3)
      const { x, y } = thread
      const toX = space.x
      const toY = space.y
      for (let i = 1; i < parts; i++) thread.to(x + ((toX - x) * i) / parts, y + ((toY - y) * i) / parts)
      return
    }
    if (distance >= 15) thread.to(space.x, space.y)
  }
}
