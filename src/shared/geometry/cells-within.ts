import type { Point } from './point'
import { pointsAlongAcross, rowCrossings } from './row-crossings'
import { UNITS_PER_MM } from './units'

/** Cells side by side from the place (x, y) on, each of the given size in document units. */
export interface CellGrid {
  readonly x: number
  readonly y: number
  readonly width: number
  readonly height: number
  readonly columns: number
  readonly rows: number
}

/** Tells each cell whose centre lies within the rings, taken even and odd. */
export function cellsWithin(
  rings: readonly (readonly Point[])[],
  { x, y, width, height, columns, rows }: CellGrid,
  tell: (column: number, row: number) => void,
): void {
  const crossings = rowCrossings(
    rings.map((ring) => pointsAlongAcross(ring, 0)),
    { first: (y + height / 2) / UNITS_PER_MM, step: height / UNITS_PER_MM, count: rows },
  )
  const cells = (along: number) => (along * UNITS_PER_MM - x) / width - 0.5
  crossings.forEach((across, row) => {
    for (let i = 1; i < across.length; i += 2) {
      const last = Math.min(columns - 1, Math.floor(cells(across[i])))
      for (let column = Math.max(0, Math.ceil(cells(across[i - 1]))); column <= last; column++)
        tell(column, row)
    }
  })
}
