// The way of the needle through the runs of one thread. It goes hidden where later threads will cover it, steps across a row
// of much the same colour, and cuts the thread only where it would be seen.
import { CellHeap } from '../../../src/shared/connectors/cell-heap'
import type { PhotoRows } from './photo-rows'
import type { RowRun } from './row-runs'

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
  const search = new Search(photo, runs, costs)
  const sewn: SewnRun[] = []
  let place = -1
  while (sewn.length < runs.length) {
    const found = place >= 0 ? search.nearest(place, most) : null
    const end = found?.at(-1) ?? search.first(place)
    const { run, isBackwards } = search.take(end)
    sewn.push({ ...run, isBackwards, way: found })
    place = run.row * photo.columns + (isBackwards ? run.from : run.to)
  }
  return sewn
}

class Search {
  /** Of each cell the run that begins or ends there, from 1. */
  readonly #ends: Int32Array
  readonly #isSewn: Uint8Array
  readonly #reached: Float64Array
  readonly #cameFrom: Int32Array
  #touched: number[] = []
  readonly #heap = new CellHeap()
  #next = 0

  constructor(
    private readonly photo: PhotoRows,
    private readonly runs: readonly RowRun[],
    private readonly costs: Float32Array,
  ) {
    const cells = photo.rows * photo.columns
    this.#ends = new Int32Array(cells)
    runs.forEach(({ row, from, to }, i) => {
      this.#ends[row * photo.columns + from] = i + 1
      this.#ends[row * photo.columns + to] = i + 1
    })
    this.#isSewn = new Uint8Array(runs.length)
    this.#reached = new Float64Array(cells).fill(Infinity)
    this.#cameFrom = new Int32Array(cells)
  }

  take(end: number): { run: RowRun; isBackwards: boolean } {
    const index = this.#ends[end] - 1
    const run = this.runs[index]
    this.#isSewn[index] = 1
    this.#ends[run.row * this.photo.columns + run.from] = 0
    this.#ends[run.row * this.photo.columns + run.to] = 0
    return { run, isBackwards: end % this.photo.columns === run.to && run.to !== run.from }
  }

  /** Where to begin after a cut: the nearest end of an unsewn run, as the crow flies. */
  first(place: number): number {
    const { columns, rowMm, cellMm } = this.photo
    while (this.#isSewn[this.#next]) this.#next++
    const top = this.runs[this.#next]
    if (place < 0) return top.row * columns + top.from
    const row = Math.floor(place / columns)
    const column = place % columns
    let best = -1
    let least = Infinity
    for (let i = this.#next; i < this.runs.length; i++) {
      if (this.#isSewn[i]) continue
      const run = this.runs[i]
      const across = ((run.row - row) * rowMm) ** 2
      if (across >= least) {
        if (run.row > row) break
        continue
      }
      for (const end of [run.from, run.to]) {
        const distance = across + ((end - column) * cellMm) ** 2
        if (distance >= least) continue
        least = distance
        best = run.row * columns + end
      }
    }
    return best
  }

  /** The cheapest way to an end of an unsewn run, as cells. */
  nearest(place: number, most: number): number[] | null {
    const { rows, columns, rowMm, cellMm } = this.photo
    const heap = this.#heap
    const reached = this.#reached
    const diagonal = Math.hypot(rowMm, cellMm)
    heap.clear()
    for (const cell of this.#touched) reached[cell] = Infinity
    this.#touched = [place]
    reached[place] = 0
    this.#cameFrom[place] = -1
    heap.push(0, place)
    while (!heap.isEmpty) {
      const cost = heap.priority
      const cell = heap.pop()
      if (cost > reached[cell]) continue
      if (cost > most) return null
      if (this.#ends[cell] > 0) return this.#wayTo(cell)
      const row = Math.floor(cell / columns)
      const column = cell - row * columns
      for (let down = -1; down <= 1; down++) {
        if (row + down < 0 || row + down >= rows) continue
        for (let right = -1; right <= 1; right++) {
          if ((down === 0 && right === 0) || column + right < 0 || column + right >= columns) continue
          const next = cell + down * columns + right
          const length = down === 0 ? cellMm : right === 0 ? rowMm : diagonal
          const sum = cost + (length * (this.costs[cell] + this.costs[next])) / 2
          if (sum >= reached[next]) continue
          if (reached[next] === Infinity) this.#touched.push(next)
          reached[next] = sum
          this.#cameFrom[next] = cell
          heap.push(sum, next)
        }
      }
    }
    return null
  }

  #wayTo(end: number): number[] {
    const way: number[] = []
    for (let cell = end; cell >= 0; cell = this.#cameFrom[cell]) way.push(cell)
    return way.reverse()
  }
}
