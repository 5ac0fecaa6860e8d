// The raster over a design on which its stitches are laid.
import { type Box, boxHeight, boxWidth } from '../../geometry/box'

/** The side of a cell. Like every length here in document units, unless cells are named. */
export const COVER_CELL_UNITS = 2

/** A raster of 800 by 800 mm. An object that lies beyond any hoop must not cost the memory for all between. */
const COVER_MAX_CELLS = 16_000_000

/** Cells are numbered row by row. */
export class DesignRaster {
  constructor(
    readonly x0: number,
    readonly y0: number,
    readonly columns: number,
    readonly rows: number,
  ) {}

  /** Over the box and so many cells round it; null when that is too much. */
  static over(box: Box, marginCells: number): DesignRaster | null {
    const cells = (length: number) => Math.floor(length / COVER_CELL_UNITS) + 1 + 2 * marginCells
    const columns = cells(boxWidth(box))
    const rows = cells(boxHeight(box))
    if (!(columns * rows <= COVER_MAX_CELLS)) return null
    const margin = marginCells * COVER_CELL_UNITS
    return new DesignRaster(box.minX - margin, box.minY - margin, columns, rows)
  }

  column(x: number): number {
    return Math.floor((x - this.x0) / COVER_CELL_UNITS)
  }

  row(y: number): number {
    return Math.floor((y - this.y0) / COVER_CELL_UNITS)
  }

  /** The cell at a place; -1 outside the raster. */
  cellAt(x: number, y: number): number {
    const column = this.column(x)
    const row = this.row(y)
    return column >= 0 && column < this.columns && row >= 0 && row < this.rows
      ? row * this.columns + column
      : -1
  }
}
