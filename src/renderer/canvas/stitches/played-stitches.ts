import type { SewnThread } from '../../../bridge/stitches'
import type { ConnectorRuns } from '../../../shared/connectors/connector-runs'
import { isAppliqueShape, type Shape } from '../../../shared/document/shape'
import { remembered } from '../../../shared/remembered'
import type { GeneratedStitches } from '../../../shared/stitches/object-stitches'
import type { StitchesOf } from '../../stage/objects/sewn-objects'

const NOTHING = new Float64Array(0)

interface PlayedStitches {
  readonly stitchesOf: StitchesOf
  /** The stitch that leads from one object to the next where the thread isn't cut. */
  readonly runs: Readonly<Record<string, ConnectorRuns>>
}

/** Each object as the player sews it: every needle point in its order, what the cover will hide too. */
export const playedStitches = remembered(({ stitches, runs, cuts }: SewnThread): PlayedStitches => {
  const needles = (from: number, to: number) => stitches.subarray(from * 2, to * 2)
  const objects = new Map<string, GeneratedStitches>()
  const joins: Record<string, ConnectorRuns> = {}
  let cut = 0
  for (const { shapeId, start, count } of runs) {
    const runBreaks: number[] = []
    if (start > 0 && cuts[cut] !== start) {
      joins[shapeId] = { before: [needles(start - 1, start + 1)], after: [] }
    }
    for (; cuts[cut] < start + count; cut++) if (cuts[cut] > start) runBreaks.push(cuts[cut] - start)
    const own = { stitches: needles(start, start + count), underlayCount: 0, borderStitches: NOTHING }
    objects.set(shapeId, { ...own, runBreaks })
  }
  return { stitchesOf: ({ id }) => objects.get(id), runs: joins }
})

/** The appliqués whose fabric isn't laid yet when so many needle points are sewn, by their ids. */
export const awaitedFabrics = (
  { runs, steps }: Pick<SewnThread, 'runs' | 'steps'>,
  shapes: readonly Shape[],
  sewn: number,
): string[] =>
  shapes.filter(isAppliqueShape).flatMap(({ id, appliqueAttributes }) => {
    const run = runs.find(({ shapeId }) => shapeId === id)
    if (!run) return []
    // The machine halts for it after the line that shows its place. Without that halt it has to lie there before.
    const halt = steps.find(({ start }) => start > run.start && start < run.start + run.count)
    const laidAt = appliqueAttributes!.emitStop && halt ? halt.start : run.start
    return sewn > laidAt ? [] : [id]
  })
