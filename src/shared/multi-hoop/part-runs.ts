import { lead } from '../machine-files/machine-design'
import type { HoopingPart } from './hooping-part'
import type { PreviewRun } from './sewn-part'

/** The lines of thread that a hooping lays on the design, in sewing order: one ends where the needle moves without sewing. */
export function partRuns({
  laid,
  middle,
  steps,
}: Pick<HoopingPart, 'laid' | 'middle' | 'steps'>): PreviewRun[] {
  const runs: PreviewRun[] = []
  let stepStart = 0
  for (const { color, stitches, registration } of steps) {
    const stepEnd = stepStart + stitches
    let start = stepStart
    for (let i = stepStart + 1; i <= stepEnd; i++) {
      if (i < stepEnd && !(laid.leads[i] & ~lead.stop)) continue
      if (i - start > 1) {
        const pts = new Float64Array((i - start) * 2)
        for (let at = start; at < i; at++) {
          pts[(at - start) * 2] = laid.x[at] + middle.x
          pts[(at - start) * 2 + 1] = laid.y[at] + middle.y
        }
        runs.push({ color, pts, ...(registration && { registration }) })
      }
      start = i
    }
    stepStart = stepEnd
  }
  return runs
}
