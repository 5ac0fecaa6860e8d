import type { Point } from '../geometry/point'
import { COVER_CELL_UNITS } from './cover-frame'
import { type CoverGrid, HIDDEN, WALL } from './cover-grid'

/** In document units. */
export interface RouteQuestion {
  readonly from: Point
  readonly to: Point
  /** The last block that is sewn before the travel. */
  readonly after: number
  readonly colour: number
  readonly maxUnits: number
  readonly bareUnits: number
}

/** What a route finds at a cell, the best ground first. */
export const DEEP = 0
/** The edge of earlier stitches of the travel's colour. */
export const LANE = 1
/** Hidden, but near to being seen: good enough near an end. */
export const SHALLOW = 2
/** The same away from the ends, where no route goes. */
export const RIM = 3
/** Bare cloth near an end. */
export const OPEN = 4
export const BLOCKED = 5
export type Ground = typeof DEEP | typeof LANE | typeof SHALLOW | typeof RIM | typeof OPEN | typeof BLOCKED

/** A cell is deep when everything this near to it is hidden. */
const DEEP_CELLS = 2

/** What is known of each cell, kept from search to search: a search writes marks that no earlier one has used. */
export class GroundNotes {
  marks = new Int32Array(0)
  search = 0

  /** Makes room for the cells of a search, and forgets what others found. */
  begin(cells: number): void {
    if (cells > this.marks.length) {
      this.marks = new Int32Array(cells)
      this.search = 0
    }
    this.search++
  }
}

/** The part of a cover grid that one route may cross. Cells are those of its window, row by row. */
export class RouteGround {
  readonly columns: number
  readonly rows: number
  readonly start: number
  readonly target: number
  readonly #column0: number
  readonly #row0: number
  readonly #ends: readonly { column: number; row: number }[]

  /** @param endCells how far from either end, in cells, a route may cross shallow and bare ones */
  constructor(
    readonly grid: CoverGrid,
    readonly question: RouteQuestion,
    private readonly endCells: number,
    private readonly notes: GroundNotes,
  ) {
    const { from, to, maxUnits } = question
    this.#ends = [from, to].map(({ x, y }) => ({ column: grid.column(x), row: grid.row(y) }))
    const [a, b] = this.#ends
    const reach = Math.ceil(maxUnits / COVER_CELL_UNITS / 2) + 2
    this.#column0 = Math.max(0, Math.min(a.column, b.column) - reach)
    this.#row0 = Math.max(0, Math.min(a.row, b.row) - reach)
    this.columns = Math.min(grid.columns - 1, Math.max(a.column, b.column) + reach) - this.#column0 + 1
    this.rows = Math.min(grid.rows - 1, Math.max(a.row, b.row) + reach) - this.#row0 + 1
    this.start = this.#cell(a.column, a.row)
    this.target = this.#cell(b.column, b.row)
    notes.begin(this.columns * this.rows)
  }

  #cell(column: number, row: number): number {
    return (row - this.#row0) * this.columns + column - this.#column0
  }

  /** What lies at a place. The legs of a route never leave the window, and its two ends are good ground whatever they are. */
  atPlace(x: number, y: number): Ground {
    const cell = this.#cell(this.grid.column(x), this.grid.row(y))
    return cell === this.start || cell === this.target ? DEEP : this.at(cell)
  }

  centre(cell: number): Point {
    const { x0, y0 } = this.grid
    return {
      x: x0 + (this.#column0 + (cell % this.columns) + 0.5) * COVER_CELL_UNITS,
      y: y0 + (this.#row0 + Math.floor(cell / this.columns) + 0.5) * COVER_CELL_UNITS,
    }
  }

  at(cell: number): Ground {
    const { marks, search } = this.notes
    const mark = marks[cell]
    if (mark >> 3 === search) return (mark & 7) as Ground
    const ground = this.#survey(cell)
    marks[cell] = (search << 3) | ground
    return ground
  }

  #survey(cell: number): Ground {
    const { grid, question } = this
    const column = this.#column0 + (cell % this.columns)
    const row = this.#row0 + Math.floor(cell / this.columns)
    const place = row * grid.columns + column
    const verdict = grid.verdict(place, question.after, question.colour)
    if (verdict === WALL) return BLOCKED
    if (verdict === HIDDEN) {
      if (this.#isDeep(column, row)) return DEEP
      if (grid.last[place] <= question.after) return LANE
    }
    const nearEnd = this.#ends.some(
      (end) => Math.max(Math.abs(end.column - column), Math.abs(end.row - row)) <= this.endCells,
    )
    if (verdict === HIDDEN) return nearEnd ? SHALLOW : RIM
    return nearEnd ? OPEN : BLOCKED
  }

  #isDeep(column: number, row: number): boolean {
    const { grid, question } = this
    if (column < DEEP_CELLS || column >= grid.columns - DEEP_CELLS) return false
    if (row < DEEP_CELLS || row >= grid.rows - DEEP_CELLS) return false
    for (let dy = -DEEP_CELLS; dy <= DEEP_CELLS; dy++) {
      const line = (row + dy) * grid.columns + column
      for (let dx = -DEEP_CELLS; dx <= DEEP_CELLS; dx++) {
        if (grid.verdict(line + dx, question.after, question.colour) !== HIDDEN) return false
      }
    }
    return true
  }
}
