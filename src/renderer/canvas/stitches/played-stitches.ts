import type { SewnThread } from '../../../bridge/stitches'
import type { ConnectorRuns } from '../../../shared/connectors/connector-runs'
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
