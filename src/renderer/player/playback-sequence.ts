// The design as one thread from the first stitch to the last, for the player.
import type { StitchFileView } from '../../bridge/machine-files'
import type { Shape } from '../../shared/document/shape'
import type { StitchEntry } from '../stitches/stitch-entry'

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
  /** False while an object is left out because it has no stitches yet. */
  complete: boolean
  /** Needle points that begin a new run: the step to them is not sewn. */
  cuts?: number[]
}

interface Piece {
  color: string
  points: readonly Float64Array[]
}

function joined(pieces: readonly Piece[]): Pick<PlaybackSequence, 'points' | 'total' | 'blocks'> {
  const runs = pieces.flatMap(({ points }) => points)
  const points = new Float64Array(runs.reduce((length, run) => length + run.length, 0))
  const blocks: PlaybackBlock[] = []
  let at = 0
  for (const { color, points: own } of pieces) {
    const start = at / 2
    for (const run of own) {
      points.set(run, at)
      at += run.length
    }
    const count = at / 2 - start
    const last = blocks.at(-1)
    if (last?.color === color) last.count += count
    else if (count) blocks.push({ color, start, count })
  }
  return { points, total: points.length / 2, blocks }
}

/**
 * `entryOf` answers the stitches of an object as it now is. An object that can't be sewn is passed over like one that
 * sews nothing: `isMissing` tells it from one whose stitches are still to come.
 */
export function buildPlaybackSequence(
  shapes: readonly Shape[],
  entryOf: (shape: Shape) => StitchEntry | undefined,
  isMissing: (shape: Shape) => boolean = (shape) => !entryOf(shape),
): PlaybackSequence {
  const pieces: Piece[] = []
  const cuts: number[] = []
  let complete = true
  let total = 0
  for (const shape of shapes) {
    if (!shape.closed) continue
    const entry = entryOf(shape)
    if (!entry) {
      if (isMissing(shape)) complete = false
      continue
    }
    const { stitches, borderStitches, borderBreaks = [] } = entry
    pieces.push({ color: shape.color, points: [stitches, borderStitches] })
    total += stitches.length / 2
    for (const index of borderBreaks) cuts.push(total + index)
    total += borderStitches.length / 2
  }
  return { ...joined(pieces), complete, ...(cuts.length && { cuts }) }
}

/** The stitches of a machine file. Between its runs the needle moves without sewing. */
export function buildFileSequence({
  stitches,
  runs,
}: Pick<StitchFileView, 'stitches' | 'runs'>): PlaybackSequence {
  const pieces = runs.map(({ color, start, count }) => ({
    color,
    points: [stitches.subarray(start * 2, (start + count) * 2)],
  }))
  const cuts = runs.flatMap(({ start, count }) => (start && count ? [start] : []))
  return { ...joined(pieces), complete: true, ...(cuts.length && { cuts }) }
}

/** The block that a needle point lies in. */
export const blockAt = ({ blocks }: PlaybackSequence, index: number): PlaybackBlock | undefined =>
  blocks.find(({ start, count }) => index >= start && index < start + count)
