import { NO_THREAD } from '../light/photo-rows'

/** Cells of one row that one thread sews without a stop. */
export interface RowRun {
  readonly thread: number
  readonly row: number
  readonly from: number
  /** The last cell, not the one after it. */
  readonly to: number
}

/** The runs of all rows. Those too short to sew go to the run beside them, or to nobody. */
export function rowRuns(labels: Uint8Array, columns: number, shortest: number): RowRun[] {
  const runs: RowRun[] = []
  for (let start = 0; start < labels.length; start += columns) {
    for (let from = 0; from < columns; from++) {
      const thread = labels[start + from]
      if (thread === NO_THREAD) continue
      let to = from
      while (to + 1 < columns && labels[start + to + 1] === thread) to++
      if (to - from + 1 < shortest) {
        const before = from > 0 ? labels[start + from - 1] : NO_THREAD
        const after = to + 1 < columns ? labels[start + to + 1] : NO_THREAD
        const heir = before !== NO_THREAD ? before : after
        labels.fill(heir, start + from, start + to + 1)
        const last = runs.at(-1)
        if (heir === NO_THREAD) from = to
        else if (heir === before && last) {
          runs.pop()
          from = last.from - 1
        } else from--
        continue
      }
      runs.push({ thread, row: start / columns, from, to })
      from = to
    }
  }
  return runs
}
