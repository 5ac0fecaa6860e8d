import { type Box, boxHeight, boxWidth } from '../../geometry/box'
import { type CellGrid, cellRunsWithin, gridRing } from '../../geometry/cells-within'
import type { Point } from '../../geometry/point'

/** What lies uppermost in each small place of an artwork, by numbers; 0 is the bare cloth. */
export class DrawnGround {
  private readonly grid: CellGrid
  private readonly cells: Int32Array

  /** `cell` is the size of a place in document units. */
  constructor(box: Box, cell: number) {
    const columns = Math.ceil(boxWidth(box) / cell) + 1
    const rows = Math.ceil(boxHeight(box) / cell) + 1
    this.grid = { x: box.minX, y: box.minY, width: cell, height: cell, columns, rows }
    this.cells = new Int32Array(columns * rows)
  }

  paint(rings: readonly (readonly Point[])[], value: number) {
    const { columns } = this.grid
    cellRunsWithin(rings.map(gridRing), this.grid, (row, first, last) => {
      this.cells.fill(value, row * columns + first, row * columns + last + 1)
    })
  }

  mark(place: Point, value = 1) {
    this.cells[this.cellAt(place)] = value
  }

  at(place: Point): number {
    return this.cells[this.cellAt(place)] ?? 0
  }

  /** For each value up to the given one, how many places have it. */
  places(last: number): Int32Array {
    const counts = new Int32Array(last + 1)
    for (const value of this.cells) counts[value]++
    return counts
  }

  /** For each value up to the given one, how many of its places have the same on all sides. */
  insides(last: number): Int32Array {
    const { cells } = this
    const { columns } = this.grid
    const counts = new Int32Array(last + 1)
    const steps = [1, -1, columns, -columns]
    cells.forEach((value, cell) => {
      if (steps.every((step) => (cells[cell + step] ?? value) === value)) counts[value]++
    })
    return counts
  }

  /** Tells the values of any two places side by side that differ. */
  borders(tell: (one: number, other: number) => void) {
    const { columns } = this.grid
    this.cells.forEach((value, cell) => {
      const beside = (cell + 1) % columns ? this.cells[cell + 1] : value
      const below = this.cells[cell + columns] ?? value
      if (beside !== value) tell(value, beside)
      if (below !== value) tell(value, below)
    })
  }

  private cellAt({ x, y }: Point): number {
    const { columns, width, height } = this.grid
    return Math.floor((y - this.grid.y) / height) * columns + Math.floor((x - this.grid.x) / width)
  }
}
