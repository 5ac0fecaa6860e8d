import type { SewnRun, SewnThread } from '../../bridge/stitches'
import { lead } from '../../shared/machine-files/machine-design'
import type { SewnDesign } from './sewn-design'

/** The design as the machine sews it from the first stitch to the last, for the player. */
export function sewnThread({ objects, laid, figures }: SewnDesign): SewnThread | null {
  if (!laid || !figures) return null
  const { count, x, y, leads, starts } = laid
  const stitches = new Float64Array(count * 2)
  const cuts: number[] = []
  for (let i = 0; i < count; i++) {
    stitches[i * 2] = x[i]
    stitches[i * 2 + 1] = y[i]
    if (leads[i] & ~lead.stop) cuts.push(i)
  }
  const runs = objects.map(({ shape: { id, color } }, i): SewnRun => {
    const start = starts[i]
    return { shapeId: id, color, start, count: (starts[i + 1] ?? count) - start }
  })
  const steps = figures.steps.map(({ color, from: start, stitches: count }) => ({ color, start, count }))
  return { stitches, runs, steps, cuts }
}
