// Stitches divided between hoopings: each stitch is sewn once, between the needle points that it has.
import type { FlatPoints } from '../../../src/shared/geometry/flat-points'
import type { Pair, SplitRun, SplitSegment } from '../../../src/shared/multi-hoop/split'

export interface StitchBreak {
  /** The thread is not sewn from the needle point before this one. */
  index: number
  kind: 'jump' | 'trim' | 'stop'
}

export interface DividedStitches {
  needles: FlatPoints
  breaks: readonly StitchBreak[]
  /** Whether the stitches bring no ties of their own, so that every end wants one. */
  untied: boolean
}

/** The hooping that sews what lies at a place. */
export type HoopingAt = (x: number, y: number) => number

type Segment = { -readonly [Key in keyof SplitSegment]: SplitSegment[Key] } & { points: Pair[] }

export function stitchRuns(
  { needles, breaks, untied }: DividedStitches,
  hoopingAt: HoopingAt,
): Map<number, SplitSegment[]> {
  const runs = new Map<number, Segment[]>()
  const kindBefore = new Map(breaks.map(({ index, kind }) => [index, kind]))
  const count = needles.length / 2
  let sewing = -1
  let segment: Segment | null = null
  const begin = (hooping: number, cut: boolean, lead?: StitchBreak['kind']) => {
    segment = { points: [], ...(cut && { tieStart: true }), ...(lead && { lead }) }
    const run = runs.get(hooping)
    if (run) run.push(segment)
    else runs.set(hooping, [segment])
    sewing = hooping
  }
  const place = (i: number): Pair => [needles[i * 2], needles[i * 2 + 1]]

  for (let i = 0; i < count; i++) {
    const lead = kindBefore.get(i)
    if (i === 0 || lead) {
      const next = i + 1 < count && !kindBefore.has(i + 1) ? i + 1 : i
      const hooping = hoopingAt(
        (needles[i * 2] + needles[next * 2]) / 2,
        (needles[i * 2 + 1] + needles[next * 2 + 1]) / 2,
      )
      if (segment && untied) (segment as Segment).tieEnd = true
      begin(hooping, untied, lead)
      segment!.points.push(place(i))
      continue
    }
    const hooping = hoopingAt(
      (needles[i * 2 - 2] + needles[i * 2]) / 2,
      (needles[i * 2 - 1] + needles[i * 2 + 1]) / 2,
    )
    if (hooping !== sewing) {
      segment!.tieEnd = true
      begin(hooping, true)
      segment!.points.push(place(i - 1))
    }
    segment!.points.push(place(i))
  }
  if (segment && untied) (segment as Segment).tieEnd = true
  return runs
}

/** Runs in the order in which they are sewn. */
export const runsInOrder = (runs: ReadonlyMap<number, readonly SplitSegment[]>): SplitRun[] =>
  [...runs].sort(([a], [b]) => a - b).map(([cell, segments]) => ({ cell, segments }))
