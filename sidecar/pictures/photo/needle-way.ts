// The way of the needle through the runs of one thread. It goes hidden where later threads will cover it, steps across a row
// of much the same colour, and cuts the thread only where it would be seen.
import type { PhotoRows } from './photo-rows'
import type { RowRun } from './row-runs'

/** Thread of the same colour is still seen where it lies across rows that are done: a ridge that catches the light. */
const SEWN_PRICE = 16

export interface SewnRun extends RowRun {
  readonly isBackwards: boolean
  /** The cells that the needle crosses to come here; null after a cut. */
  readonly way: readonly number[] | null
}

/** `costs` tells for each cell what a millimetre of thread over it costs; a way that costs more than `most` is cut. */
export function needleWay(
  photo: PhotoRows,
  runs: readonly RowRun[],
  costs: Float32Array,
  most: number,
): SewnRun[] {
  const ends = new RunEnds(photo, runs)
  const search = new WaySearch(photo, ends.at, costs, most)
  const sewn: SewnRun[] = []
  let place = -1
  while (sewn.length < runs.length) {
    const way = place >= 0 ? search.nearest(place) : null
    const { run, isBackwards } = ends.take(way?.at(-1) ?? ends.nearest(place))
    sewn.push({ ...run, isBackwards, way })
    const start = run.row * photo.columns
    costs.fill(SEWN_PRICE, start + run.from, start + run.to + 1)
    place = start + (isBackwards ? run.from : run.to)
  }
  return sewn
}

/** Where the runs that are still to be sewn begin and end. */
class RunEnds {
  /** Of each cell the run that begins or ends there, from 1. */
  readonly at: Int32Array
  readonly #isSewn: Uint8Array
  #next = 0

  constructor(
    private readonly photo: PhotoRows,
    private readonly runs: readonly RowRun[],
  ) {
    this.at = new Int32Array(photo.rows * photo.columns)
    this.#isSewn = new Uint8Array(runs.length)
    runs.forEach((run, i) => {
      this.#mark(run, i + 1)
    })
  }

  take(end: number): { run: RowRun; isBackwards: boolean } {
    const index = this.at[end] - 1
    const run = this.runs[index]
    this.#isSewn[index] = 1
    this.#mark(run, 0)
    return { run, isBackwards: end % this.photo.columns === run.to }
  }

  #mark({ row, from, to }: RowRun, value: number): void {
    this.at[row * this.photo.columns + from] = value
    this.at[row * this.photo.columns + to] = value
  }

  /** As the crow flies; from nowhere, the first run. */
  nearest(place: number): number {
    const { columns, rowMm, cellMm } = this.photo
    while (this.#isSewn[this.#next]) this.#next++
    const top = this.runs[this.#next]
    let best = top.row * columns + top.from
    if (place < 0) return best
    const row = Math.floor(place / columns)
    const column = place % columns
    let least = Infinity
    for (let i = this.#next; i < this.runs.length; i++) {
      if (this.#isSewn[i]) continue
      const run = this.runs[i]
      const across = ((run.row - row) * rowMm) ** 2
      if (across >= least && run.row > row) break
      for (const end of [run.from, run.to]) {
        const distance = across + ((end - column) * cellMm) ** 2
        if (distance >= least) continue
        least = distance
        best = run.row * columns + end
      }
    }
    return best
  }
}

/** Costs are sorted into steps this fine. */
const COST_STEP = 0.25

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
    private readonly ends: Int32Array,
    private readonly costs: Float32Array,
    private readonly most: number,
  ) {
    const cells = photo.rows * photo.columns
    this.#reached = new Float32Array(cells).fill(Infinity)
    this.#cameFrom = new Int32Array(cells)
    this.#touched = new Int32Array(cells)
    this.#waiting = Array.from({ length: Math.ceil(most / COST_STEP) + 1 }, () => [])
  }

  /** The cheapest way to a marked end, as cells. */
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
    for (let step = 0; step <= this.#dearest; step++) {
      const waiting = this.#waiting[step]
      for (let cell = waiting.pop(); cell !== undefined; cell = waiting.pop()) {
        const cost = reached[cell]
        if (Math.floor(cost / COST_STEP) < step) continue
        if (this.ends[cell] > 0) return this.#wayTo(cell)
        const column = cell % columns
        const here = costs[cell]
        if (column > 0) this.#reach(cell - 1, cell, cost + (cellMm * (here + costs[cell - 1])) / 2)
        if (column < columns - 1) this.#reach(cell + 1, cell, cost + (cellMm * (here + costs[cell + 1])) / 2)
        if (cell >= columns)
          this.#reach(cell - columns, cell, cost + (rowMm * (here + costs[cell - columns])) / 2)
        if (cell < lastRow)
          this.#reach(cell + columns, cell, cost + (rowMm * (here + costs[cell + columns])) / 2)
      }
    }
    return null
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
