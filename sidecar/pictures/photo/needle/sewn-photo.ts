// The answer's blocks, threads and figures.
import type { Point } from '../../../../src/shared/geometry/point'
import { UNITS_PER_MM } from '../../../../src/shared/geometry/units'
import type {
  PhotoStitchBlock,
  PhotoStitchBreak,
  PhotoStitchRequest,
  PhotoStitchResult,
} from '../../../../src/shared/photo-stitch/photo-stitch'
import { EngineError } from '../../../protocol/engine-error'
import type { PhotoRows } from '../light/photo-rows'
import type { ChosenThread } from '../threads/chosen-threads'
import type { ThreadPiece } from './needle-points'

export interface ThreadStitches {
  readonly thread: ChosenThread
  readonly share: number
  /** Needle points between cuts, in millimetres. */
  readonly pieces: readonly ThreadPiece[]
}

/**
 * Works in two spaces: pieces come in as millimetres, and blocks leave as whole units of the
 * machine's grid. The stitch count and shortest stitch are therefore taken from the finished
 * blocks, after rounding.
 */
export function sewnPhoto(
  request: PhotoStitchRequest,
  { inside, cellMm, rowMm }: PhotoRows,
  stitched: readonly ThreadStitches[],
): Pick<PhotoStitchResult, 'blocks' | 'palette' | 'stats'> {
  const sewn = stitched.filter(({ pieces }) => pieces.length > 0)
  if (!sewn.length) throw new EngineError('photoEmpty')
  // A thread that the user keeps is shown even when the photo has no use for it.
  const kept = stitched.filter(({ thread, pieces }) => pieces.length > 0 || thread.isLocked)
  const blocks = sewn.map(({ thread, pieces }) => block(thread, pieces, request.chart.id))
  // Points are a flat list of x and y, so half its length is the number of needle points: 10
  // numbers count as 5.
  const stitches = blocks.reduce((sum, { points }) => sum + points.length / 2, 0)
  // Round what was cut out nothing is sewn.
  const sewnMm2 = inside.reduce((sum, value) => sum + value, 0) * cellMm * rowMm
  // Trims are the cuts within blocks only: a thread in three pieces adds two, and going on to the
  // next thread adds none.
  return {
    blocks,
    palette: kept.map(({ thread: { code, name, rgb, isLocked }, share }) => ({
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
      stitches_per_mm2: stitches / sewnMm2,
      min_stitch_mm: shortestStitch(blocks),
    },
  }
}

function block(
  { code, name, rgb }: ChosenThread,
  pieces: readonly ThreadPiece[],
  chart: string,
): PhotoStitchBlock {
  const points: number[] = []
  const breaks: PhotoStitchBreak[] = []
  const beneath: number[] = []
  for (const piece of pieces) {
    // The index is that of the first point after the cut, counted in points: after a piece of 4
    // points (8 numbers) it is 4. Nothing is cut before the first point of a block.
    if (points.length > 0) breaks.push({ index: points.length / 2, kind: 'trim' })
    const start = points.length
    for (const { x, y, isBeneath } of piece) {
      if (isBeneath) beneath.push(points.length / 2)
      const needle = { x: x * UNITS_PER_MM, y: y * UNITS_PER_MM }
      // Later points are measured from the one before as already rounded, since that is the stitch
      // the machine sews. A piece's first point has no stitch leading to it, so it is only
      // rounded.
      const [column, row] =
        points.length > start
          ? gridPointFrom(points.at(-2) ?? 0, points.at(-1) ?? 0, needle)
          : gridPoint(needle)
      points.push(column, row)
    }
  }
  return { points, breaks, beneath, color: rgb, name: name || code, thread: { chart, code, name, rgb } }
}

const SHORTEST_UNITS = 5

const gridPoint = ({ x, y }: Point): [number, number] => [Math.round(x), Math.round(y)]

/** On the machine's grid a short stitch may come out too short: it goes on a little in its own direction. */
function gridPointFrom(fromX: number, fromY: number, to: Point): [number, number] {
  const length = Math.hypot(to.x - fromX, to.y - fromY)
  // A needle that stays exactly where it was has no direction, and dividing by zero would give
  // NaN; it goes along x instead.
  const [dx, dy] = length > 0 ? [(to.x - fromX) / length, (to.y - fromY) / length] : [1, 0]
  let place = gridPoint(to)
  // From 0, 0 to 3.4, 3.4 rounds to 3, 3, which is only 4.24 long; reaching 5 along the same line
  // gives 4, 4, which is 5.66. Rounding can take away up to 0.71, so a reach of 5 may still fall
  // short, but 6 never does.
  for (
    let reach = SHORTEST_UNITS;
    Math.hypot(place[0] - fromX, place[1] - fromY) < SHORTEST_UNITS;
    reach += 0.5
  ) {
    place = gridPoint({ x: fromX + dx * reach, y: fromY + dy * reach })
  }
  return place
}

function shortestStitch(blocks: readonly PhotoStitchBlock[]): number {
  let shortest = Infinity
  for (const { points, breaks } of blocks) {
    const cuts = new Set(breaks.map(({ index }) => index))
    for (let i = 1; i < points.length / 2; i++) {
      // Point i is the first after a cut, so no thread runs to it from the point before.
      if (cuts.has(i)) continue
      const length = Math.hypot(points[2 * i] - points[2 * i - 2], points[2 * i + 1] - points[2 * i - 1])
      shortest = Math.min(shortest, length)
    }
  }
  return shortest / UNITS_PER_MM
}
