// Stitches divided between hoopings: each stitch is sewn once, between the needle points that it has.
import type { FlatPoints } from '../../../src/shared/geometry/flat-points'
import type { Pair, SplitRun, SplitSegment } from '../../../src/shared/multi-hoop/split'

export interface DividedStitches {
  needles: FlatPoints
  /** The thread is not sewn from the needle point before these. */
  breaks: readonly { index: number; kind: 'jump' | 'trim' | 'stop' }[]
  /** Whether the stitches bring no ties of their own, so that every end wants one. */
  untied: boolean
}

interface Segment extends SplitSegment {
  points: Pair[]
  tieStart?: boolean
  tieEnd?: boolean
}

/**
 * The segments of each hooping, in their order.
 * @param hoopingOf the hooping that sews the stitch to a needle point
 * @param joins whether a hooping may sew on from the end of one segment to the next, over what it skips
 */
export function stitchRuns(
  { needles, breaks, untied }: DividedStitches,
  hoopingOf: (needle: number) => number,
  joins: (from: Pair, to: Pair) => boolean,
): Map<number, SplitSegment[]> {
  const leads = new Map(breaks.map(({ index, kind }) => [index, kind]))
  const runs = new Map<number, Segment[]>()
  let segment: Segment = { points: [] }
  const place = (needle: number): Pair => [needles[needle * 2], needles[needle * 2 + 1]]
  const begin = (hooping: number, start: Pair, more: Partial<Segment>) => {
    const run = runs.get(hooping)
    const last = run?.at(-1)
    if (last?.tieEnd && more.tieStart && !more.lead && joins(last.points[last.points.length - 1], start)) {
      segment = last
      delete segment.tieEnd
      const [x, y] = last.points[last.points.length - 1]
      if (x !== start[0] || y !== start[1]) segment.points.push(start)
      return
    }
    segment = { points: [start], ...more }
    if (run) run.push(segment)
    else runs.set(hooping, [segment])
  }

  let sewing = -1
  for (let needle = 0; needle < needles.length / 2; needle++) {
    const lead = leads.get(needle)
    const hooping = hoopingOf(needle)
    if (needle === 0 || lead) {
      // a thread that was not cut here is cut now when another hooping sewed what comes before
      const parted = needle > 0 && lead !== 'trim' && hooping !== sewing
      const tied = untied || parted
      if (tied) segment.tieEnd = true
      const leadsOn = lead && !(parted && lead === 'jump')
      begin(hooping, place(needle), { ...(tied && { tieStart: true }), ...(leadsOn && { lead }) })
    } else if (hooping === sewing) {
      segment.points.push(place(needle))
    } else {
      segment.tieEnd = true
      begin(hooping, place(needle - 1), { tieStart: true })
      segment.points.push(place(needle))
    }
    sewing = hooping
  }
  if (untied) segment.tieEnd = true
  return runs
}

/** Runs in the order in which they are sewn. */
export const runsInOrder = (runs: ReadonlyMap<number, readonly SplitSegment[]>): SplitRun[] =>
  [...runs].sort(([a], [b]) => a - b).map(([cell, segments]) => ({ cell, segments }))
