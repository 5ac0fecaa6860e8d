// What a single row does by itself, without those above and below, looks frayed or scribbled on from arm's length. In portraits it goes
// to the thread round it.
import { NO_THREAD } from './photo-rows'
import { rowRuns } from './row-runs'

interface LoneRows {
  readonly columns: number
  /** A lone row is no longer than this, in cells. */
  readonly longest: number
  /** By so many cells does a row reach further than those beside it. */
  readonly furthest: number
  readonly shortestRun: number
}

/** Lone rows stay where `kept` is more than 0: lids and lips are as thin. */
export function withoutLoneRows(
  labels: Uint8Array,
  kept: Float32Array,
  { columns, longest, furthest, shortestRun }: LoneRows,
): void {
  /** From one cell on, how many cells of their thread have another one above and below. */
  const alone = (cell: number, step: number, other: number, most: number): number => {
    const own = labels[cell]
    let count = 0
    for (let at = cell; count < most && labels[at] === own; at += step, count++) {
      if (labels[at - columns] !== other || labels[at + columns] !== other) break
    }
    return count
  }
  for (const { thread, row, from, to } of rowRuns(labels, columns, 1)) {
    const [first, last, length] = [row * columns + from, row * columns + to, to - from + 1]
    const above = labels[first - columns] ?? NO_THREAD
    if (
      length <= longest &&
      above !== NO_THREAD &&
      above !== thread &&
      alone(first, 1, above, length) === length
    ) {
      if (!kept.subarray(first, last + 1).some((share) => share > 0)) labels.fill(above, first, last + 1)
      continue
    }
    const left = from > 0 ? labels[first - 1] : NO_THREAD
    const right = to < columns - 1 ? labels[last + 1] : NO_THREAD
    const before = left === NO_THREAD ? 0 : alone(first, 1, left, furthest + 1)
    const after = right === NO_THREAD ? 0 : alone(last, -1, right, furthest + 1)
    if (before <= furthest && length - before >= shortestRun) labels.fill(left, first, first + before)
    if (after <= furthest && length - before - after >= shortestRun)
      labels.fill(right, last + 1 - after, last + 1)
  }
}
