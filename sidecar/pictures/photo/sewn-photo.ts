// The answer's blocks, threads and figures.
import type { Point } from '../../../src/shared/geometry/point'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import type {
  PhotoStitchBlock,
  PhotoStitchBreak,
  PhotoStitchRequest,
  PhotoStitchResult,
} from '../../../src/shared/photo-stitch/photo-stitch'
import type { SewnThread } from './chosen-threads'

/**
 * What one thread sews. `share` goes into the palette as it is, while all figures are taken from
 * `pieces`.
 */
export interface ThreadStitches {
  readonly thread: SewnThread
  readonly share: number
  /** Needle points between cuts, in millimetres. */
  readonly pieces: readonly (readonly Point[])[]
}

export function sewnPhoto(
  request: PhotoStitchRequest,
  stitched: readonly ThreadStitches[],
): Pick<PhotoStitchResult, 'blocks' | 'palette' | 'stats'> {
  // Threads that sew nothing are dropped before anything is counted, so blocks and palette have
  // the same threads in the same order.
  const sewn = stitched.filter(({ pieces }) => pieces.length > 0)
  const blocks = sewn.map(({ thread, pieces }) => block(thread, pieces, request.chart.id))
  // `points` holds x and y in turn, so half its length is the number of needle points.
  const stitches = blocks.reduce((sum, { points }) => sum + points.length / 2, 0)
  return {
    blocks,
    palette: sewn.map(({ thread: { code, name, rgb, isLocked }, share }) => ({
      code,
      name,
      rgb,
      share,
      locked: isLocked,
    })),
    stats: {
      stitches,
      threads: blocks.length,
      trims: blocks.reduce((sum, { breaks }) => sum + breaks.length, 0),
      stitches_per_mm2: stitches / (request.width_mm * request.height_mm),
      min_stitch_mm: shortestStitch(blocks),
    },
  }
}

function block(
  { code, name, rgb }: SewnThread,
  pieces: readonly (readonly Point[])[],
  chart: string,
): PhotoStitchBlock {
  const points: number[] = []
  const breaks: PhotoStitchBreak[] = []
  for (const piece of pieces) {
    // The index is that of the first needle point after the cut: pieces of 3 and 2 points give one
    // break, at 3. Nothing is cut before the first point of a block.
    if (points.length > 0) breaks.push({ index: points.length / 2, kind: 'trim' })
    for (const { x, y } of piece) points.push(Math.round(x * UNITS_PER_MM), Math.round(y * UNITS_PER_MM))
  }
  return { points, breaks, color: rgb, name: name || code, thread: { chart, code, name, rgb } }
}

function shortestStitch(blocks: readonly PhotoStitchBlock[]): number {
  let shortest = Infinity
  for (const { points, breaks } of blocks) {
    const cuts = new Set(breaks.map(({ index }) => index))
    for (let i = 1; i < points.length / 2; i++) {
      // The way from the point before a cut to this one is a jump, not a stitch.
      if (cuts.has(i)) continue
      // Measured between rounded points, so it's the length in the answer and not the one that was
      // planned.
      const length = Math.hypot(points[2 * i] - points[2 * i - 2], points[2 * i + 1] - points[2 * i - 1])
      shortest = Math.min(shortest, length)
    }
  }
  return shortest / UNITS_PER_MM
}
