// Spots of a few short runs, far from any other thread of their colour. Each would cost a cut, and nobody would miss it. So it
// is with a thread that hardly shows in the whole photo: it would cost a change of thread.
import { labDistance } from '../../../../src/shared/threads/colour'
import { NO_THREAD } from '../light/photo-rows'
import type { ChosenThread } from './chosen-threads'
import type { RowRun } from './row-runs'

/** Runs belong together over so many rows, and over so long a gap beside one another. */
const ROWS_APART = 3
const CELLS_APART = 5

/** The threads whose cells, each times the colour's distance from the next thread, come to less than `least`. */
export function hardlySeen(
  threads: readonly ChosenThread[],
  runs: readonly RowRun[],
  least: number,
): ReadonlySet<number> {
  const cells = threads.map(() => 0)
  for (const { thread, from, to } of runs) cells[thread] += to - from + 1
  const left = new Set(threads.keys())
  const hardly = new Set<number>()
  for (const place of [...left].sort((a, b) => cells[a] - cells[b])) {
    left.delete(place)
    const { lab, isLocked } = threads[place]
    const apart = Math.min(...[...left].map((other) => labDistance(lab, threads[other].lab)))
    if (!isLocked && cells[place] * apart < least) hardly.add(place)
    else left.add(place)
  }
  return hardly
}

/** The more alike thread beside a run. */
export function heirOf(
  labels: Uint8Array,
  columns: number,
  { thread, row, from, to }: RowRun,
  difference: (thread: number, other: number) => number,
): number {
  const start = row * columns
  const before = from > 0 ? labels[start + from - 1] : NO_THREAD
  const after = to < columns - 1 ? labels[start + to + 1] : NO_THREAD
  if (before === NO_THREAD) return after
  return after !== NO_THREAD && difference(thread, after) < difference(thread, before) ? after : before
}

/**
 * Gives the cells of spots that hardly show, and those of the threads that are left out, to the more alike run beside them. What
 * a spot shows are its cells, each times its difference from that run and what `shown` tells of it. Answers whether there were any.
 */
export function removeSpecks(
  labels: Uint8Array,
  columns: number,
  runs: readonly RowRun[],
  least: number,
  leftOut: ReadonlySet<number>,
  difference: (thread: number, other: number) => number,
  shown: Float32Array,
): boolean {
  const spots = new Int32Array(runs.length).map((_, i) => i)
  const spotOf = (run: number): number => {
    while (spots[run] !== run) {
      spots[run] = spots[spots[run]]
      run = spots[run]
    }
    return run
  }
  const rowStarts: number[] = []
  for (const [i, run] of runs.entries()) {
    rowStarts[run.row] ??= i
    for (let row = Math.max(0, run.row - ROWS_APART); row <= run.row; row++) {
      for (let j = rowStarts[row] ?? i; j < i && runs[j].row === row; j++) {
        const other = runs[j]
        if (other.from > run.to + CELLS_APART) break
        if (other.thread === run.thread && other.to >= run.from - CELLS_APART) spots[spotOf(i)] = spotOf(j)
      }
    }
  }
  const sums = new Float64Array(runs.length)
  for (const [i, run] of runs.entries()) {
    const heir = heirOf(labels, columns, run, difference)
    const apart = heir === NO_THREAD ? Infinity : difference(run.thread, heir)
    const cells = shown.subarray(run.row * columns + run.from, run.row * columns + run.to + 1)
    sums[spotOf(i)] += cells.reduce((sum, share) => sum + share, 0) * apart
  }

  let found = false
  for (const [i, run] of runs.entries()) {
    if (sums[spotOf(i)] >= least && !leftOut.has(run.thread)) continue
    const heir = heirOf(labels, columns, run, difference)
    if (heir === NO_THREAD) continue
    labels.fill(heir, run.row * columns + run.from, run.row * columns + run.to + 1)
    found = true
  }
  return found
}
