// The way of the needle through the runs of one thread. It goes hidden where later threads will cover it, steps across a row
// of much the same colour, and cuts the thread only where it would be seen.
import type { Point } from '../../../../src/shared/geometry/point'
import type { PhotoRows } from '../light/photo-rows'
import type { RowRun } from '../threads/row-runs'
import { SHORTEST_MM } from './needle-points'

/** Thread of the same colour is still seen where it lies across rows that are done: a ridge that catches the light. */
const SEWN_PRICE = 16
/** Back along a row it lies in line with it, and hardly shows: so it needn't cross lighter rows from end to end. */
const BACK_PRICE = 3

/** Points on a way of its own over the rows, in millimetres along and across them. */
export interface LineRun {
  readonly path: readonly Point[]
}

export type Sewn<Run> = Run & {
  readonly isBackwards: boolean
  /** The cells that the needle crosses to come here; null after a cut. */
  readonly way: readonly number[] | null
}

/** `costs` tells for each cell what a millimetre of thread over it costs; a way that costs more than `most` is cut. */
export function needleWay(
  photo: PhotoRows,
  runs: readonly (RowRun | LineRun)[],
  costs: Float32Array,
  most: number,
): Sewn<RowRun | LineRun>[] {
  const cells = runs.map((run) => cellsOf(photo, run))
  const ends = new RunEnds(photo, cells)
  const search = new WaySearch(photo, ends, costs, most)
  const sewn: Sewn<RowRun | LineRun>[] = []
  let place = -1
  while (sewn.length < runs.length) {
    const way = place >= 0 ? search.nearest(place) : null
    const { run, isBackwards } = ends.take(way?.at(-1) ?? ends.nearest(place))
    sewn.push({ ...runs[run], isBackwards, way })
    for (const cell of cells[run]) costs[cell] = SEWN_PRICE
    place = cells[run].at(isBackwards ? 0 : -1) as number
  }
  return sewn
}

/** The cells that a run covers, from its beginning to its end. */
function cellsOf({ rows, columns, rowMm, cellMm }: PhotoRows, run: RowRun | LineRun): number[] {
  if ('row' in run) {
    return Array.from({ length: run.to - run.from + 1 }, (_, i) => run.row * columns + run.from + i)
  }
  return run.path.map(({ x, y }) => {
    const row = Math.max(0, Math.min(rows - 1, Math.floor(y / rowMm)))
    return row * columns + Math.max(0, Math.min(columns - 1, Math.floor(x / cellMm)))
  })
}

/** Where the runs that are still to be sewn begin and end: run i at the ends 2 i and 2 i + 1. */
class RunEnds {
  readonly #cells: Int32Array
  /** The last end of each cell, and the one before each end in its cell. */
  readonly #last: Int32Array
  readonly #before: Int32Array

  constructor(
    private readonly photo: PhotoRows,
    runs: readonly (readonly number[])[],
  ) {
    this.#cells = Int32Array.from(runs.flatMap((cells) => [cells[0], cells[cells.length - 1]]))
    this.#last = new Int32Array(photo.rows * photo.columns).fill(-1)
    this.#before = this.#cells.map((cell, end) => {
      const before = this.#last[cell]
      this.#last[cell] = end
      return before
    })
  }

  isAt(cell: number): boolean {
    return this.#last[cell] >= 0
  }

  take(cell: number): { run: number; isBackwards: boolean } {
    const end = this.#last[cell]
    this.#remove(end)
    this.#remove(end ^ 1)
    return { run: end >> 1, isBackwards: end % 2 === 1 }
  }

  #remove(end: number): void {
    const cell = this.#cells[end]
    if (this.#last[cell] === end) this.#last[cell] = this.#before[end]
    else {
      let after = this.#last[cell]
      while (this.#before[after] !== end) after = this.#before[after]
      this.#before[after] = this.#before[end]
    }
    this.#cells[end] = -1
  }

  /** As the crow flies; from nowhere, the first run. */
  nearest(place: number): number {
    if (place < 0) return this.#cells[0]
    const { columns, rowMm, cellMm } = this.photo
    const row = Math.floor(place / columns)
    const column = place % columns
    let best = -1
    let least = Infinity
    for (const cell of this.#cells) {
      if (cell < 0) continue
      const distance =
        ((Math.floor(cell / columns) - row) * rowMm) ** 2 + (((cell % columns) - column) * cellMm) ** 2
      if (distance < least) [best, least] = [cell, distance]
    }
    return best
  }
}

/** Costs are sorted into steps this fine. */
const COST_STEP = 0.25
/**
 * Rows lie nearer to one another than a stitch may be short: turning from one to the next, the needle has to end one further out than the
 * other, and outlines would look frayed. It rather goes to the row after the next, for so much more, and takes the others on its way back.
 */
const TURN_PRICE = 0.75

const alongRow = (cost: number) => (cost === SEWN_PRICE ? BACK_PRICE : cost)

class WaySearch {
  readonly #reached: Float32Array
  readonly #cameFrom: Int32Array
  readonly #touched: Int32Array
  #touchedCount = 0
  /** Cells by what the way to them costs. */
  readonly #waiting: number[][]
  #dearest = 0

  constructor(
    private readonly photo: PhotoRows,
    private readonly ends: RunEnds,
    private readonly costs: Float32Array,
    private readonly most: number,
  ) {
    const cells = photo.rows * photo.columns
    this.#reached = new Float32Array(cells).fill(Infinity)
    this.#cameFrom = new Int32Array(cells)
    this.#touched = new Int32Array(cells)
    this.#waiting = Array.from({ length: Math.ceil(most / COST_STEP) + 1 }, () => [])
  }

  /** The cheapest way to the end of a run, as cells. */
  nearest(place: number): number[] | null {
    const { rows, columns, rowMm, cellMm } = this.photo
    const costs = this.costs
    const reached = this.#reached
    const lastRow = (rows - 1) * columns
    for (let i = 0; i < this.#touchedCount; i++) reached[this.#touched[i]] = Infinity
    this.#touchedCount = 0
    for (let step = 0; step <= this.#dearest; step++)
      if (this.#waiting[step].length) this.#waiting[step].length = 0
    this.#dearest = 0
    this.#reach(place, -1, 0)
    let tight = -1
    let last = Infinity
    for (let step = 0; step <= Math.min(last, this.#dearest); step++) {
      const waiting = this.#waiting[step]
      for (let cell = waiting.pop(); cell !== undefined; cell = waiting.pop()) {
        const cost = reached[cell]
        if (Math.floor(cost / COST_STEP) < step) continue
        if (this.ends.isAt(cell)) {
          if (!this.#isTight(place, cell)) return this.#wayTo(cell)
          if (tight < 0) {
            tight = cell
            last = step + TURN_PRICE / COST_STEP
          }
        }
        const column = cell % columns
        const here = costs[cell]
        const along = alongRow(here)
        if (column > 0) this.#reach(cell - 1, cell, cost + (cellMm * (along + alongRow(costs[cell - 1]))) / 2)
        if (column < columns - 1)
          this.#reach(cell + 1, cell, cost + (cellMm * (along + alongRow(costs[cell + 1]))) / 2)
        if (cell >= columns)
          this.#reach(cell - columns, cell, cost + (rowMm * (here + costs[cell - columns])) / 2)
        if (cell < lastRow)
          this.#reach(cell + columns, cell, cost + (rowMm * (here + costs[cell + columns])) / 2)
      }
    }
    return tight < 0 ? null : this.#wayTo(tight)
  }

  /** Whether a stitch from one cell to the other is too short to sew, though it leads to another row. */
  #isTight(one: number, other: number): boolean {
    const { columns, rowMm, cellMm } = this.photo
    const across = (Math.floor(one / columns) - Math.floor(other / columns)) * rowMm
    const along = ((one % columns) - (other % columns)) * cellMm
    return across !== 0 && Math.hypot(across, along) < SHORTEST_MM
  }

  #reach(cell: number, from: number, sum: number): void {
    const cost = Math.fround(sum)
    const before = this.#reached[cell]
    if (cost >= before || cost > this.most) return
    if (before === Infinity) this.#touched[this.#touchedCount++] = cell
    this.#reached[cell] = cost
    this.#cameFrom[cell] = from
    const step = Math.floor(cost / COST_STEP)
    if (step > this.#dearest) this.#dearest = step
    this.#waiting[step].push(cell)
  }

  #wayTo(end: number): number[] {
    const way: number[] = []
    for (let cell = end; cell >= 0; cell = this.#cameFrom[cell]) way.push(cell)
    return way.reverse()
  }
}
