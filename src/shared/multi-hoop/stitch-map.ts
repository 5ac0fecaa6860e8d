import { type Box, boxHeight, boxWidth } from '../geometry/box'
import type { FlatPoints } from '../geometry/flat-points'

const CELL_UNITS = 20
/** A design with a stray stitch far away gets coarser cells in place of billions of them. */
const CELLS_ALONG_MAX = 2000

/** Counts the needle points in whole cells of a grid, to tell at once how many lie in a rectangle. */
export class StitchMap {
  readonly columns: number
  readonly rows: number
  private readonly cell: number
  /** At grid line (i, j): how many points lie left of it and above it. */
  private readonly sums: Uint32Array

  constructor(
    points: FlatPoints,
    private readonly area: Box,
  ) {
    this.cell = Math.max(CELL_UNITS, Math.max(boxWidth(area), boxHeight(area)) / CELLS_ALONG_MAX)
    this.columns = Math.floor(boxWidth(area) / this.cell) + 1
    this.rows = Math.floor(boxHeight(area) / this.cell) + 1
    const lines = this.columns + 1
    this.sums = new Uint32Array(lines * (this.rows + 1))

    const cellAt = (distance: number, cells: number) =>
      Math.min(cells - 1, Math.max(0, Math.floor(distance / this.cell)))
    for (let i = 0; i < points.length; i += 2) {
      const column = cellAt(points[i] - area.minX, this.columns)
      const row = cellAt(points[i + 1] - area.minY, this.rows)
      this.sums[(row + 1) * lines + column + 1]++
    }
    for (let at = lines; at < this.sums.length; at += lines) {
      for (let column = 1, inRow = 0; column < lines; column++) {
        inRow += this.sums[at + column]
        this.sums[at + column] = this.sums[at + column - lines] + inRow
      }
    }
  }

  /** The grid line nearest to a place. */
  columnLine(x: number): number {
    return Math.min(this.columns, Math.max(0, Math.round((x - this.area.minX) / this.cell)))
  }

  rowLine(y: number): number {
    return Math.min(this.rows, Math.max(0, Math.round((y - this.area.minY) / this.cell)))
  }

  /** The points between grid lines. */
  count(left: number, right: number, top: number, bottom: number): number {
    const lines = this.columns + 1
    return (
      this.sums[bottom * lines + right] -
      this.sums[top * lines + right] -
      this.sums[bottom * lines + left] +
      this.sums[top * lines + left]
    )
  }
}
