// Cells of honeycomb, of a little less height than a true hexagon has.
import { fused, k, type Piece } from '../drawing'

const SQUASH = 0.92
const WALL = 3.4

/** A cell by its row and its place there. Every other row is moved by half a cell. */
type Cell = readonly [row: number, column: number]

/** Cells by the first and the last column of each row. */
export const rowsOfCells = (rows: readonly (readonly [from: number, to: number])[]): Cell[] =>
  rows.flatMap(([from, to], row) => Array.from({ length: to - from + 1 }, (_, i): Cell => [row, from + i]))

/** Six corners, the first one at the top. */
export const hexagon = (radius: number, squash = 1): Piece =>
  k`0 -1 c, 0.866 -0.5 c, 0.866 0.5 c, 0 1 c, -0.866 0.5 c, -0.866 -0.5 c`.scaled(radius, radius * squash)

interface Comb {
  readonly outline: Piece
  readonly windows: readonly Piece[]
}

export function comb(cells: readonly Cell[], radius: number, x = 0, y = 0, squash = SQUASH): Comb {
  const place = (piece: Piece) =>
    cells.map(([row, column]) =>
      piece.at(x + Math.sqrt(3) * radius * (column + (row % 2) / 2), y + 1.5 * radius * row * squash),
    )
  return {
    outline: fused(place(hexagon(radius + 2.6, squash))),
    windows: place(hexagon(radius - WALL / Math.sqrt(3), squash)),
  }
}
