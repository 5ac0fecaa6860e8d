// A short row of another thread by itself on skin is to blend with the rows round it. But the needle has to come there and go on, and
// people see squiggles, scars and wrinkles. So the thread beside it takes its place. Longer rows and those that touch are shade.
import { NO_THREAD } from '../light/photo-rows'
import type { RowRun } from './row-runs'
import { heirOf } from './specks'

/** How much of a row is skin at least. */
const SKIN = 0.6
/** By how many steps of colour it differs. Others hardly show, or are wrinkles and lids: no shade is blended from rows so far apart. */
const [LEAST, MOST] = [10, 30]

/** Rows of up to `longest` cells. Answers whether there were any. */
export function removeLoneRows(
  labels: Uint8Array,
  columns: number,
  runs: readonly RowRun[],
  longest: number,
  difference: (thread: number, other: number) => number,
  skin: Float32Array,
): boolean {
  let found = false
  for (const run of runs) {
    const { thread, row, from, to } = run
    const [start, end] = [row * columns + from, row * columns + to + 1]
    if (end - start > longest) continue
    const onSkin = skin.subarray(start, end).reduce((sum, share) => sum + share, 0)
    if (onSkin < SKIN * (end - start)) continue
    const touches = [-columns, columns].some(
      (step) => start + step >= 0 && labels.subarray(start + step, end + step).includes(thread),
    )
    if (touches) continue
    const heir = heirOf(labels, columns, run, difference)
    const apart = heir === NO_THREAD ? 0 : difference(thread, heir)
    if (apart < LEAST || apart > MOST) continue
    labels.fill(heir, start, end)
    found = true
  }
  return found
}
