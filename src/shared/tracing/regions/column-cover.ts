// Whether a satin column can stand in for the region that it was made of.
import { boxHeight, boxWidth, pointsBox } from '../../geometry/box'
import type { Point } from '../../geometry/point'
import { polylineResampled } from '../../geometry/polyline'
import { UNITS_PER_MM } from '../../geometry/units'
import { MAX_UNSUPPORTED_SATIN_MM, THIN_SATIN_SHARE } from '../../preflight/limits'
import { MIN_SATIN_WIDTH_MM, railWidthEnvelope } from '../../sewing/sewing-widths'
import { SATIN_SEWING } from './suggested-sewing'

/** Half a thread: what is narrower isn't seen beside a column. */
const CELL_UNITS = 2
/** A piece of the region that may be missing. A single line of cells always may. */
const LOST_PIECE_MM2 = 0.6

/** Whether no piece of the region lies outside the column. The column may cover the region's holes. */
export function columnCoversRegion(
  railA: readonly Point[],
  railB: readonly Point[],
  region: readonly Point[],
): boolean {
  const box = pointsBox(region)
  if (!box) return true
  const column = [...railA, ...railB.toReversed()]
  const columns = Math.max(1, Math.ceil(boxWidth(box) / CELL_UNITS))
  const rows = Math.max(1, Math.ceil(boxHeight(box) / CELL_UNITS))
  const place = { x: box.minX + CELL_UNITS / 2, y: box.minY + CELL_UNITS / 2 }
  const [inRegion, inColumn] = [region, column].map((ring) => cellsRoundedBy(ring, place, columns, rows))
  const isLost = inRegion.map((isInside, cell) => (isInside && !inColumn[cell] ? 1 : 0))
  const most = (LOST_PIECE_MM2 * UNITS_PER_MM ** 2) / CELL_UNITS ** 2
  return largestPiece(solidCells(isLost, columns, rows), columns) < most
}

/** The cells whose middle a ring runs round, as `ringContains` finds it: what a crossed ring runs round twice is inside, too. */
function cellsRoundedBy(ring: readonly Point[], first: Point, columns: number, rows: number): Uint8Array {
  // Each edge counts for all cells to its left, which is where a row begins.
  const changes = new Int16Array((columns + 1) * rows)
  for (let i = 0, j = ring.length - 1; i < ring.length; j = i++) {
    const [from, to] = [ring[j], ring[i]]
    const [top, bottom] = from.y < to.y ? [from, to] : [to, from]
    const turn = from.y < to.y ? 1 : -1
    const slope = (bottom.x - top.x) / (bottom.y - top.y)
    for (let row = Math.max(0, Math.ceil((top.y - first.y) / CELL_UNITS)); row < rows; row++) {
      const y = first.y + row * CELL_UNITS
      if (y >= bottom.y) break
      const cells = Math.ceil((top.x + (y - top.y) * slope - first.x) / CELL_UNITS)
      changes[row * (columns + 1)] += turn
      changes[row * (columns + 1) + Math.max(0, Math.min(columns, cells))] -= turn
    }
  }
  const isInside = new Uint8Array(columns * rows)
  for (let row = 0, cell = 0; row < rows; row++) {
    let winding = 0
    for (let x = 0; x < columns; x++, cell++) {
      winding += changes[row * (columns + 1) + x]
      if (winding) isInside[cell] = 1
    }
  }
  return isInside
}

/** The cells that are part of a block of two by two. */
function solidCells(cells: Uint8Array, columns: number, rows: number): Uint8Array {
  const solid = new Uint8Array(cells.length)
  for (let row = 1; row < rows; row++) {
    for (let x = 1; x < columns; x++) {
      const cell = row * columns + x
      const block = [cell, cell - 1, cell - columns, cell - columns - 1]
      if (block.every((one) => cells[one])) for (const one of block) solid[one] = 1
    }
  }
  return solid
}

/** How many cells the largest piece has whose cells touch side by side. */
function largestPiece(cells: Uint8Array, columns: number): number {
  let largest = 0
  for (let first = 0; first < cells.length; first++) {
    if (!cells[first]) continue
    const waiting = [first]
    cells[first] = 0
    let size = 0
    for (let cell = waiting.pop(); cell !== undefined; cell = waiting.pop()) {
      size++
      const x = cell % columns
      for (const next of [
        cell - columns,
        cell + columns,
        ...(x > 0 ? [cell - 1] : []),
        ...(x < columns - 1 ? [cell + 1] : []),
      ]) {
        if (!cells[next]) continue
        cells[next] = 0
        waiting.push(next)
      }
    }
    largest = Math.max(largest, size)
  }
  return largest
}

/** Whether a satin between the rails is neither too narrow for its thread nor too wide to lie flat. */
export function columnHoldsThread(railA: readonly Point[], railB: readonly Point[]): boolean {
  const stations = Math.max(railA.length, railB.length)
  const [a, b] =
    railA.length === railB.length
      ? [railA, railB]
      : [polylineResampled(railA, stations), polylineResampled(railB, stations)]
  const { widestMm, thinShare } = railWidthEnvelope(a, b, MIN_SATIN_WIDTH_MM - SATIN_SEWING.pullCompensation)
  return widestMm <= MAX_UNSUPPORTED_SATIN_MM && thinShare <= THIN_SATIN_SHARE
}
