import type { Point } from './point'
import { type AlongAcross, pointsAlongAcross, rowCrossings } from './row-crossings'
import { UNITS_PER_MM } from './units'

/** Cells side by side from the place (x, y) on, each of the given size in document units. */
export interface CellGrid {
  readonly x: number
  readonly y: number
  readonly width: number
  readonly height: number
  readonly columns: number
  readonly rows: number
  /** Where the rings are narrower than a cell the nearest one counts as well. */
  readonly isNarrowToo?: true
}

/** Tells each cell whose centre lies within the rings, taken even and odd. */
export function cellsWithin(
  rings: readonly (readonly Point[])[],
  grid: CellGrid,
  tell: (column: number, row: number) => void,
): void {
  cellRunsWithin(rings.map(gridRing), grid, (row, first, last) => {
    for (let column = first; column <= last; column++) tell(column, row)
  })
}

/** A ring that is laid on many grids is made ready for it once. */
export const gridRing = (ring: readonly Point[]): AlongAcross => pointsAlongAcross(ring, 0)

/** The same cells, told by the first and the last of each run in a row. */
export function cellRunsWithin(
  rings: readonly AlongAcross[],
  { x, y, width, height, columns, rows, isNarrowToo }: CellGrid,
  tell: (row: number, first: number, last: number) => void,
): void {
  const crossings = rowCrossings(rings, {
    first: (y + height / 2) / UNITS_PER_MM,
    step: height / UNITS_PER_MM,
    count: rows,
  })
  const cells = (along: number) => (along * UNITS_PER_MM - x) / width - 0.5
  for (let row = 0; row < rows; row++) {
    const across = crossings[row]
    for (let i = 1; i < across.length; i += 2) {
      const [from, to] = [cells(across[i - 1]), cells(across[i])]
      const first = Math.max(0, Math.ceil(from))
      const last = Math.min(columns - 1, Math.floor(to))
      if (first <= last) tell(row, first, last)
      else if (isNarrowToo) tell(row, Math.round((from + to) / 2), Math.round((from + to) / 2))
    }
  }
}
