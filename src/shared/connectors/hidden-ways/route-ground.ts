import type { Point } from '../../geometry/point'
import { COVER_CELL_UNITS } from './design-raster'
import { BLOCKED, DEEP, type Ground, type GroundSurvey, LANE, RIM, ROWS, SHALLOW } from './ground-survey'

/** In document units. */
export interface RouteQuestion {
  readonly from: Point
  readonly to: Point
  /** The last block that is sewn before the travel. */
  readonly after: number
  readonly colour: number
  readonly maxUnits: number
  readonly bareUnits: number
  /** Looks on where the best ways end: beneath what is hardly wider than a thread, and out from among finished rows. */
  readonly isThorough: boolean
}

/** The part of a cover grid that one route may cross. Cells are those of its window, row by row. */
export class RouteGround {
  readonly columns: number
  readonly rows: number
  readonly start: number
  readonly target: number
  readonly #column0: number
  readonly #row0: number
  /** The columns and rows of both ends. */
  readonly #fromColumn: number
  readonly #fromRow: number
  readonly #toColumn: number
  readonly #toRow: number

  /** @param endCells how far from either end, in cells, a route may cross shallow and bare ones */
  constructor(
    readonly survey: GroundSurvey,
    readonly question: RouteQuestion,
    private readonly endCells: number,
  ) {
    const { from, to, maxUnits } = question
    const { grid } = survey
    this.#fromColumn = grid.column(from.x)
    this.#fromRow = grid.row(from.y)
    this.#toColumn = grid.column(to.x)
    this.#toRow = grid.row(to.y)
    const reach = Math.ceil(maxUnits / COVER_CELL_UNITS / 2) + 2
    this.#column0 = Math.max(0, Math.min(this.#fromColumn, this.#toColumn) - reach)
    this.#row0 = Math.max(0, Math.min(this.#fromRow, this.#toRow) - reach)
    const lastColumn = Math.min(grid.columns - 1, Math.max(this.#fromColumn, this.#toColumn) + reach)
    const lastRow = Math.min(grid.rows - 1, Math.max(this.#fromRow, this.#toRow) + reach)
    this.columns = lastColumn - this.#column0 + 1
    this.rows = lastRow - this.#row0 + 1
    this.start = this.#cell(this.#fromColumn, this.#fromRow)
    this.target = this.#cell(this.#toColumn, this.#toRow)
  }

  #cell(column: number, row: number): number {
    return (row - this.#row0) * this.columns + column - this.#column0
  }

  /** What lies at a place. The legs of a route never leave the window, and its two ends are good ground whatever they are. */
  atPlace(x: number, y: number): Ground {
    const { grid } = this.survey
    const column = grid.column(x)
    const row = grid.row(y)
    const isEnd =
      (column === this.#fromColumn && row === this.#fromRow) ||
      (column === this.#toColumn && row === this.#toRow)
    return isEnd ? DEEP : this.#at(column, row)
  }

  centre(cell: number): Point {
    const { x0, y0 } = this.survey.grid
    return {
      x: x0 + (this.#column0 + (cell % this.columns) + 0.5) * COVER_CELL_UNITS,
      y: y0 + (this.#row0 + Math.floor(cell / this.columns) + 0.5) * COVER_CELL_UNITS,
    }
  }

  /** What lies at a cell of the window: away from the ends no route crosses what is shallow or bare. */
  at(column: number, row: number): Ground {
    return this.#at(this.#column0 + column, this.#row0 + row)
  }

  #at(column: number, row: number): Ground {
    const ground = this.survey.at(row * this.survey.grid.columns + column)
    if (ground === ROWS && !this.question.isThorough) return BLOCKED
    if (ground <= LANE || this.#isNearEnd(column, row)) return ground
    return ground === SHALLOW ? RIM : BLOCKED
  }

  #isNearEnd(column: number, row: number): boolean {
    const { endCells } = this
    return (
      (Math.abs(column - this.#fromColumn) <= endCells && Math.abs(row - this.#fromRow) <= endCells) ||
      (Math.abs(column - this.#toColumn) <= endCells && Math.abs(row - this.#toRow) <= endCells)
    )
  }
}
