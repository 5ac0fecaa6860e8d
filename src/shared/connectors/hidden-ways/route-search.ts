// Finds the cheapest way over the cover grid that stays unseen: under what is sewn later, or along the edge of earlier
// stitches of the travel's colour. Only near its two ends may it cross a little bare cloth.

import { CellHeap } from '../../cell-heap'
import { type Point, pointDistance } from '../../geometry/point'
import type { SewnGround } from './cover-grid'
import { COVER_CELL_UNITS } from './design-raster'
import { GroundParts } from './ground-parts'
import { BLOCKED, DEEP, type Ground, GroundSurvey, LANE, OPEN, RIM, ROWS, SHALLOW } from './ground-survey'
import { ROWS_ALLOWED_UNITS } from './hidden-way'
import { straightRoute } from './route-corners'
import { RouteGround, type RouteQuestion } from './route-ground'

const NO_WAY = Number.POSITIVE_INFINITY

/** What a step costs by the ground that it leads to. */
const PRICES: Readonly<Record<Ground, number>> = {
  [DEEP]: 1,
  [LANE]: 2,
  [SHALLOW]: 3,
  [RIM]: NO_WAY,
  [OPEN]: 1000,
  [ROWS]: 100,
  [BLOCKED]: NO_WAY,
}

/** What a step on the rim costs in a thorough search; any other search keeps off it. */
const RIM_PRICE = 6

const DIAGONAL = Math.SQRT2

/** How far from either end, in cells, a route may cross shallow and bare ground. */
const END_CELLS = 10

const ROWS_ALLOWED_CELLS = ROWS_ALLOWED_UNITS / COVER_CELL_UNITS

/** To tell the parts of a ground pays once such a part of its cells was searched in vain at one moment. */
const VAIN_FOR_PARTS = 16

/**
 * The searches of one cover. Their memory grows with the largest window and is never cleared: what a search reached
 * carries its number.
 */
export class RouteSearch {
  readonly #survey: GroundSurvey
  readonly #parts: GroundParts
  /** The last moment at which a search found no way, and how many cells were searched in vain then. */
  #deadEnd = 0
  #vainCells = 0
  readonly #open = new CellHeap()
  #cellCount = 0
  #number = 0
  #reached = new Int32Array(0)
  #before = new Int32Array(0)
  #length = new Float32Array(0)
  #bare = new Float32Array(0)
  #rows = new Float32Array(0)
  #cost = new Float64Array(0)

  constructor(private readonly grid: SewnGround) {
    this.#survey = new GroundSurvey(grid)
    this.#parts = new GroundParts(this.#survey)
  }

  /** How many cells were searched so far. */
  get cellCount(): number {
    return this.#cellCount
  }

  /** After the order of the objects changed. */
  forget(): void {
    this.#survey.forget()
  }

  /** The corners after the start, the last one being the end; null without a hidden way. */
  route(question: RouteQuestion): Point[] | null {
    const { grid } = this
    const { from, to, maxUnits } = question
    if (grid.cellAt(from.x, from.y) < 0 || grid.cellAt(to.x, to.y) < 0) return null
    if (pointDistance(from, to) > maxUnits) return null
    this.#survey.turnTo(question.after, question.colour)
    if (this.#deadEnd !== this.#survey.moment) this.#vainCells = 0
    const isWorthParts = this.#vainCells * VAIN_FOR_PARTS > grid.columns * grid.rows
    if (isWorthParts && !question.isThorough && this.#isCutOff(question)) return null
    const ground = new RouteGround(this.#survey, question, END_CELLS)
    const before = this.#cellCount
    const cells = this.#cheapestWay(ground)
    if (!cells && !question.isThorough) {
      this.#deadEnd = this.#survey.moment
      this.#vainCells += this.#cellCount - before
    }
    return cells && straightRoute(ground, cells)
  }

  /** Beyond the neighbourhoods of its ends a route has to stay on one part of the good ground. */
  #isCutOff({ from, to }: RouteQuestion): boolean {
    const reach = END_CELLS + 1
    const [a, b] = [from, to].map(({ x, y }) => ({
      column: this.grid.column(x),
      row: this.grid.row(y),
      reach,
    }))
    const areNear = Math.abs(a.column - b.column) <= 2 * reach && Math.abs(a.row - b.row) <= 2 * reach
    return !areNear && !this.#parts.join(a, b)
  }

  #begin(window: number): void {
    if (window > this.#reached.length) {
      const cells = 2 * window
      this.#reached = new Int32Array(cells)
      this.#before = new Int32Array(cells)
      this.#length = new Float32Array(cells)
      this.#bare = new Float32Array(cells)
      this.#rows = new Float32Array(cells)
      this.#cost = new Float64Array(cells)
      this.#number = 0
    }
    this.#number++
    this.#open.clear()
  }

  /** A* from the start to the target: the cells of the way, both ends included. */
  #cheapestWay(ground: RouteGround): number[] | null {
    const { columns, rows, start, target } = ground
    this.#begin(columns * rows)
    const number = this.#number
    const reached = this.#reached
    const before = this.#before
    const length = this.#length
    const bare = this.#bare
    const crossed = this.#rows
    const cost = this.#cost
    const open = this.#open
    const { isThorough } = ground.question
    const maxCells = ground.question.maxUnits / COVER_CELL_UNITS
    const bareCells = ground.question.bareUnits / COVER_CELL_UNITS
    const targetColumn = target % columns
    const targetRow = Math.floor(target / columns)
    const remaining = (column: number, row: number) => {
      const dx = Math.abs(column - targetColumn)
      const dy = Math.abs(row - targetRow)
      return Math.max(dx, dy) + (DIAGONAL - 1) * Math.min(dx, dy)
    }

    reached[start] = number
    before[start] = -1
    length[start] = 0
    bare[start] = 0
    crossed[start] = 0
    cost[start] = 0
    open.push(remaining(start % columns, Math.floor(start / columns)), start)

    while (!open.isEmpty) {
      const priority = open.priority
      const cell = open.pop()
      this.#cellCount++
      const column = cell % columns
      const row = Math.floor(cell / columns)
      // The cell was reached more cheaply since.
      if (priority > cost[cell] + remaining(column, row) + 1e-9) continue
      if (cell === target) return this.#wayTo(target)

      for (let dy = -1; dy <= 1; dy++) {
        const nextRow = row + dy
        if (nextRow < 0 || nextRow >= rows) continue
        for (let dx = -1; dx <= 1; dx++) {
          const nextColumn = column + dx
          if (nextColumn < 0 || nextColumn >= columns || (dx === 0 && dy === 0)) continue
          const next = nextRow * columns + nextColumn
          const step = dx !== 0 && dy !== 0 ? DIAGONAL : 1
          const isReached = reached[next] === number
          if (isReached && cost[next] <= cost[cell] + step) continue
          const nextLength = length[cell] + step
          const nextRemaining = remaining(nextColumn, nextRow)
          if (nextLength + nextRemaining > maxCells) continue

          const kind: Ground = next === target ? DEEP : ground.at(nextColumn, nextRow)
          const price = kind === RIM && isThorough ? RIM_PRICE : PRICES[kind]
          if (price === NO_WAY) {
            // Nobody looks there again.
            reached[next] = number
            cost[next] = 0
            continue
          }
          const nextBare = bare[cell] + (kind === OPEN ? step : 0)
          if (kind === OPEN && nextBare > bareCells) continue
          const nextCrossed = crossed[cell] + (kind === ROWS ? step : 0)
          if (kind === ROWS && nextCrossed > ROWS_ALLOWED_CELLS) continue
          const nextCost = cost[cell] + step * price
          if (isReached && cost[next] <= nextCost) continue

          reached[next] = number
          before[next] = cell
          length[next] = nextLength
          bare[next] = nextBare
          crossed[next] = nextCrossed
          cost[next] = nextCost
          open.push(nextCost + nextRemaining, next)
        }
      }
    }
    return null
  }

  #wayTo(target: number): number[] {
    const way: number[] = []
    for (let cell = target; cell >= 0; cell = this.#before[cell]) way.push(cell)
    return way.reverse()
  }
}
