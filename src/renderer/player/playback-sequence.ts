// The design as one thread from the first stitch to the last, for the player.
import type { StitchFileView, StitchRun } from '../../bridge/machine-files'
import type { SewnThread } from '../../bridge/stitches'

export interface PlaybackSequence {
  /** Needle points as x, y, x, y …, in document units. */
  points: Float64Array
  /** How many needle points there are. */
  total: number
  /** What is sewn until the machine halts. */
  blocks: readonly StitchRun[]
  /** False until every object is sewn. */
  complete: boolean
  /** Needle points that begin a new run: the step to them is not sewn. */
  cuts?: readonly number[]
}

export const NOTHING_SEWN: PlaybackSequence = {
  points: new Float64Array(0),
  total: 0,
  blocks: [],
  complete: false,
}

/** The design as the machine sews it, ties and travels included. */
export const buildPlaybackSequence = ({
  stitches,
  steps,
  cuts,
}: Omit<SewnThread, 'runs'>): PlaybackSequence => ({
  points: stitches,
  total: stitches.length / 2,
  blocks: steps,
  complete: true,
  ...(cuts.length && { cuts }),
})

/** The stitches of a machine file. Between its runs the needle moves without sewing. */
export const buildFileSequence = ({
  stitches,
  runs,
  steps,
}: Pick<StitchFileView, 'stitches' | 'runs' | 'steps'>): PlaybackSequence =>
  buildPlaybackSequence({
    stitches,
    steps,
    cuts: runs.flatMap(({ start, count }) => (start && count ? [start] : [])),
  })

/** The block that a needle point lies in. */
export const blockAt = ({ blocks }: PlaybackSequence, index: number): StitchRun | undefined =>
  blocks.find(({ start, count }) => index >= start && index < start + count)
