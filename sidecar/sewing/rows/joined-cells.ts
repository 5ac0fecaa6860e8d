// Works through all cells of some rows with one unbroken thread, whatever is sewn in them.
import type { Thread } from '../thread'
import { type Cell, type CellEnd, rowCells } from './cells'
import { hiddenWay } from './hidden-way'
import { linkCells } from './linked-cells'
import { cellRoute, type RouteEnds } from './route'
import type { RowSpace } from './row-space'
import type { Rows } from './rows'

/** A place in row space. */
export interface RowPlace {
  u: number
  v: number
}

export interface CellWork {
  /** Whether a cell is worth a visit. */
  wanted(cell: Cell): boolean
  /** Where along its first row the work on a cell begins. `finish` is where the last cell has to end. */
  begin(cell: Cell, start: CellEnd, at: RowPlace | null, finish: RowPlace | null): number
  /** Sews a cell and answers where it stops. */
  sew(cell: Cell, start: CellEnd, beginU: number): RowPlace
}

/** Stitch length of hidden runs, in document units. */
const HIDDEN_RUN = 25

/**
 * Begins where the thread is and ends at `exit` when one is given. The ways from cell to cell lead through cells whose
 * turn is still to come.
 */
export function joinCells(thread: Thread, rows: Rows, work: CellWork, exit?: { x: number; y: number }): void {
  const cells = prunedCells(rowCells(rows), work)
  if (cells.length === 0) return
  linkCells(cells, rows)

  const ends: RouteEnds = {}
  let at: RowPlace | null = null
  if (thread.count > 0) {
    at = placeInRows(rows.space, thread)
    ends.entry = nearestRow(rows, cells, at).cell
  }
  const finish = exit ? placeInRows(rows.space, exit) : null
  if (finish) {
    const { cell, index } = nearestRow(rows, cells, finish)
    ends.exit = { cell, end: cutCell(cells, cell, index) }
    // The cell of the entry may have been the one that was cut.
    if (at) ends.entry = nearestRow(rows, cells, at).cell
  }

  const legs = cellRoute(cells, ends)
  for (let i = 0; i < legs.length; i++) {
    const { start, way } = legs[i]
    const cell = cells[legs[i].cell]
    const u = work.begin(cell, start, at, i === legs.length - 1 ? finish : null)
    const v = rows.v[cell.row + (start === 'first' ? 0 : cell.spans.length - 1)]
    if (at) runAlong(thread, rows.space, at, hiddenWay(rows, cells, way, at, { u, v }))
    at = work.sew(cell, start, u)
  }
  if (exit && at && finish) {
    runAlong(thread, rows.space, at, [finish.u, finish.v])
    thread.to(exit.x, exit.y)
  }
}

/** The cells without those at the rim in which there is nothing to do. */
function prunedCells(cells: Cell[], work: CellWork): Cell[] {
  const idle = cells.map((cell) => !work.wanted(cell))
  if (!idle.includes(true)) return cells
  const neighbours = cells.map((cell) => cell.links.length)
  const rim = cells.flatMap((_, i) => (idle[i] && neighbours[i] < 2 ? [i] : []))
  const gone = new Set<number>()
  for (const cell of rim) {
    gone.add(cell)
    for (const link of cells[cell].links) {
      if (--neighbours[link.cell] < 2 && idle[link.cell] && !gone.has(link.cell)) rim.push(link.cell)
    }
  }
  const place = new Int32Array(cells.length)
  let kept = 0
  for (let i = 0; i < cells.length; i++) place[i] = gone.has(i) ? -1 : kept++
  return cells
    .filter((_, i) => place[i] >= 0)
    .map((cell) => ({
      ...cell,
      links: cell.links
        .filter((link) => place[link.cell] >= 0)
        .map((link) => ({ ...link, cell: place[link.cell] })),
    }))
}

export function placeInRows(space: RowSpace, { x, y }: { x: number; y: number }): RowPlace {
  const [u, v] = space.ringInRows(Float64Array.of(x, y))
  return { u, v }
}

/** The cell and the row in it that lie nearest to a place. */
export function nearestRow(
  rows: Rows,
  cells: readonly Cell[],
  { u, v }: RowPlace,
): { cell: number; index: number } {
  let nearest = { cell: 0, index: 0 }
  let least = Infinity
  for (let cell = 0; cell < cells.length; cell++) {
    const { row, spans } = cells[cell]
    for (let index = 0; index < spans.length; index++) {
      const across = rows.v[row + index] - v
      const along = Math.max(0, rows.from[spans[index]] - u, u - rows.to[spans[index]])
      const distance = across * across + along * along
      if (distance < least) {
        least = distance
        nearest = { cell, index }
      }
    }
  }
  return nearest
}

/** Makes a row the end of its cell, by cutting the cell in two if need be, and answers which end it is. */
function cutCell(cells: Cell[], cellIndex: number, index: number): CellEnd {
  const cell = cells[cellIndex]
  if (index === cell.spans.length - 1) return 'last'
  if (index === 0) return 'first'
  const rest: Cell = {
    row: cell.row + index + 1,
    spans: cell.spans.slice(index + 1),
    links: cell.links.filter((link) => link.end === 'last'),
  }
  const restIndex = cells.push(rest) - 1
  for (const link of rest.links) {
    for (const back of cells[link.cell].links) {
      if (back.cell === cellIndex && back.cellEnd === 'last' && back.end === link.cellEnd)
        back.cell = restIndex
    }
  }
  rest.links.push({ end: 'first', cell: cellIndex, cellEnd: 'last', apart: false })
  cell.spans = cell.spans.slice(0, index + 1)
  cell.links = cell.links.filter((link) => link.end === 'first')
  cell.links.push({ end: 'last', cell: restIndex, cellEnd: 'first', apart: false })
  return 'last'
}

/** A running stitch along a line in row space. */
export function runAlong(thread: Thread, space: RowSpace, from: RowPlace, line: readonly number[]): void {
  let { u, v } = from
  for (let i = 0; i < line.length; i += 2) {
    const du = line[i] - u
    const dv = line[i + 1] - v
    const parts = Math.max(1, Math.round(Math.hypot(du, dv) / HIDDEN_RUN))
    for (let k = 1; k <= parts; k++) {
      space.place(u + (du * k) / parts, v + (dv * k) / parts)
      thread.to(space.x, space.y)
    }
    u = line[i]
    v = line[i + 1]
  }
}
