// The design as one thread from the first stitch to the last, for the player.
import type { StitchFileView, StitchRun } from '../../bridge/machine-files'
import type { SewnThread } from '../../bridge/stitches'
import { colourKey } from '../../shared/threads/colour'

/** Needle points in one colour; neighbouring blocks differ in theirs. */
export interface PlaybackBlock {
  color: string
  start: number
  count: number
}

export interface PlaybackSequence {
  /** Needle points as x, y, x, y …, in document units. */
  points: Float64Array
  /** How many needle points there are. */
  total: number
  blocks: PlaybackBlock[]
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
export const buildPlaybackSequence = ({ stitches, runs, cuts }: SewnThread): PlaybackSequence => ({
  points: stitches,
  total: stitches.length / 2,
  blocks: colourBlocks(runs),
  complete: true,
  ...(cuts.length && { cuts }),
})

/** The stitches of a machine file. Between its runs the needle moves without sewing. */
export const buildFileSequence = ({
  stitches,
  runs,
}: Pick<StitchFileView, 'stitches' | 'runs'>): PlaybackSequence =>
  buildPlaybackSequence({
    stitches,
    runs: runs.map((run) => ({ ...run, shapeId: '' })),
    cuts: runs.flatMap(({ start, count }) => (start && count ? [start] : [])),
  })

function colourBlocks(runs: readonly StitchRun[]): PlaybackBlock[] {
  const blocks: PlaybackBlock[] = []
  for (const { color, start, count } of runs) {
    const last = blocks.at(-1)
    if (last && colourKey(last.color) === colourKey(color)) last.count += count
    else if (count) blocks.push({ color, start, count })
  }
  return blocks
}

/** The block that a needle point lies in. */
export const blockAt = ({ blocks }: PlaybackSequence, index: number): PlaybackBlock | undefined =>
  blocks.find(({ start, count }) => index >= start && index < start + count)
