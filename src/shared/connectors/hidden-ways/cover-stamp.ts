// The cells of the raster that one object covers, and how deep inside it each lies.
import type { Box } from '../../geometry/box'
import { cellsWithin } from '../../geometry/cells-within'
import type { Point } from '../../geometry/point'
import { COVER_CELL_UNITS, type DesignRaster } from './design-raster'

/** Stitches and outlines are laid onto the raster in steps of at most this, in document units. */
const SAMPLE_UNITS = 2

/** A travel may run over the stitches of its own colour where they lie this near the edge of their object. */
const EDGE_BAND_CELLS = 4

/** Round an object's own cells there is room for their rims and for bare cells to measure depths from. */
const MARGIN_CELLS = 2

/** Stamped cells at the edge of their object, and those deeper inside. */
const EDGE = 1
export const INNER = 2

/** A window of the raster: 0 where the object leaves it bare. */
export interface CoverStamp {
  readonly column0: number
  readonly row0: number
  readonly width: number
  readonly height: number
  readonly cells: Uint8Array
}

/** Of an object that covers nothing. */
export const NO_STAMP: CoverStamp = { column0: 0, row0: 0, width: 0, height: 0, cells: new Uint8Array(0) }

/** Where a stamp lies, on the raster that begins at (0, 0) or another one. */
export const stampBox = (
  { column0, row0, width, height }: CoverStamp,
  { x0, y0 }: Pick<DesignRaster, 'x0' | 'y0'> = { x0: 0, y0: 0 },
): Box => ({
  minX: x0 + column0 * COVER_CELL_UNITS,
  minY: y0 + row0 * COVER_CELL_UNITS,
  maxX: x0 + (column0 + width) * COVER_CELL_UNITS,
  maxY: y0 + (row0 + height) * COVER_CELL_UNITS,
})

/** Draws the stamp of one object: first the cells under its stitches or within its outline, then their rims and depths. */
export class StampPen {
  readonly #column0: number
  readonly #row0: number
  readonly #width: number
  readonly #height: number
  #cells: Uint8Array

  constructor(
    private readonly raster: DesignRaster,
    { minX, minY, maxX, maxY }: Box,
  ) {
    this.#column0 = raster.column(minX) - MARGIN_CELLS
    this.#row0 = raster.row(minY) - MARGIN_CELLS
    this.#width = raster.column(maxX) - this.#column0 + 1 + MARGIN_CELLS
    this.#height = raster.row(maxY) - this.#row0 + 1 + MARGIN_CELLS
    this.#cells = new Uint8Array(this.#width * this.#height)
  }

  /** The cells under a straight line. */
  line(fromX: number, fromY: number, toX: number, toY: number): void {
    const dx = toX - fromX
    const dy = toY - fromY
    const steps = Math.max(1, Math.ceil(Math.sqrt(dx * dx + dy * dy) / SAMPLE_UNITS))
    // Millions of times for a large design: what stays the same is looked up once.
    const { x0, y0 } = this.raster
    const cells = this.#cells
    const width = this.#width
    const [column0, row0, lastX, lastY] = [this.#column0, this.#row0, width - 1, this.#height - 1]
    for (let k = 0; k <= steps; k++) {
      const x = Math.floor((fromX + (dx * k) / steps - x0) / COVER_CELL_UNITS) - column0
      const y = Math.floor((fromY + (dy * k) / steps - y0) / COVER_CELL_UNITS) - row0
      if (x > 0 && y > 0 && x < lastX && y < lastY) cells[y * width + x] = EDGE
    }
  }

  /** The cells within the rings, taken even and odd. */
  area(rings: readonly (readonly Point[])[]): void {
    const { x0, y0, columns } = this.raster
    const firstRow = this.#row0 + MARGIN_CELLS
    const grid = {
      x: x0,
      y: y0 + firstRow * COVER_CELL_UNITS,
      width: COVER_CELL_UNITS,
      height: COVER_CELL_UNITS,
      columns,
      rows: this.#height - 2 * MARGIN_CELLS,
    }
    cellsWithin(rings, grid, (column, row) => this.#mark(column, firstRow + row))
  }

  /** Thread is wider than a cell: each marked one takes its neighbours along. Then the stamp is done. */
  stamp(withDepths: boolean): CoverStamp {
    this.#cells = withRims(this.#cells, this.#width)
    if (withDepths) tellDepths(this.#cells, this.#width)
    return {
      column0: this.#column0,
      row0: this.#row0,
      width: this.#width,
      height: this.#height,
      cells: this.#cells,
    }
  }

  /** Nothing is marked on the outermost cells of the window. */
  #mark(column: number, row: number): void {
    const x = column - this.#column0
    const y = row - this.#row0
    if (x > 0 && y > 0 && x < this.#width - 1 && y < this.#height - 1) this.#cells[y * this.#width + x] = EDGE
  }
}

function withRims(marked: Uint8Array, width: number): Uint8Array {
  const cells = new Uint8Array(marked.length)
  // Each of the three tells of a cell and those over and under it. Nothing is marked on the outermost cells: a row runs on
  // into the next one.
  let [before, here] = [0, 0]
  const last = marked.length - width - 1
  for (let i = width; i < last; i++) {
    const after = marked[i + 1 - width] | marked[i + 1] | marked[i + 1 + width]
    cells[i] = before | here | after
    before = here
    here = after
  }
  cells[last] = before | here
  return cells
}

/** Steps to the nearest bare cell count 3 straight and 4 across. Beyond the edge band it does not matter how deep. */
const INNER_DEPTH = 3 * EDGE_BAND_CELLS + 1

/** Turns marks into EDGE and INNER, by how deep in the stamp each cell lies. */
function tellDepths(cells: Uint8Array, width: number): void {
  const end = cells.length - width - 1
  for (let i = width + 1; i < end; i++) {
    if (cells[i] === 0) continue
    cells[i] = Math.min(
      INNER_DEPTH,
      cells[i - 1] + 3,
      cells[i - width] + 3,
      cells[i - width - 1] + 4,
      cells[i - width + 1] + 4,
    )
  }
  for (let i = end - 1; i > width; i--) {
    if (cells[i] === 0) continue
    cells[i] = Math.min(
      cells[i],
      cells[i + 1] + 3,
      cells[i + width] + 3,
      cells[i + width + 1] + 4,
      cells[i + width - 1] + 4,
    )
  }
  for (let i = 0; i < cells.length; i++) if (cells[i] > 0) cells[i] = cells[i] < INNER_DEPTH ? EDGE : INNER
}
