// Stitches divided between hoopings: each stitch is sewn once, between the needle points that it has.
import type { Pair } from '../../../src/shared/geometry/point'
import type { SplitRun, SplitSegment } from '../../../src/shared/multi-hoop/split'
import type { ThreadToDivide } from '../split-objects'

interface Segment extends SplitSegment {
  points: Pair[]
  tieStart?: boolean
  tieEnd?: boolean
}

/**
 * The segments of each hooping, in their order.
 * @param hoopingOf the hooping that sews the stitch to a needle point
 */
export function stitchRuns(
  { needles, breaks, untied }: ThreadToDivide,
  hoopingOf: (needle: number) => number,
): Map<number, SplitSegment[]> {
  const leads = new Map(breaks.map(({ index, kind }) => [index, kind]))
  const runs = new Map<number, Segment[]>()
  let segment: Segment = { points: [] }
  const place = (needle: number): Pair => [needles[needle * 2], needles[needle * 2 + 1]]
  const begin = (hooping: number, start: Pair, more: Partial<Segment>) => {
    segment = { points: [start], ...more }
    const run = runs.get(hooping)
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

/**
 * Sews on from one segment to the next without a cut, where that is a short stitch that nobody sees. Every other round of a
 * spiral is then sewn the other way, so that it begins where the last one ended.
 */
export function joinedSegments(
  segments: readonly SplitSegment[],
  isHidden: (from: Pair, to: Pair) => boolean,
): SplitSegment[] {
  const joined: Segment[] = []
  for (const { points, ...next } of segments) {
    const last = joined.at(-1)
    const end = last?.points.at(-1)
    const isCut = last?.tieEnd && next.tieStart && !next.lead
    // a line that is cut at both ends may begin at either
    const ways = next.tieEnd && isOneLine(points) ? [points, points.toReversed()] : [points]
    const away = ([[x, y]]: readonly Pair[]) => Math.hypot(x - end![0], y - end![1])
    const way = end && isCut && ways.sort((a, b) => away(a) - away(b)).find(([start]) => isHidden(end, start))
    if (!last || !end || !way) {
      joined.push({ ...next, points: [...points] })
      continue
    }
    const [x, y] = way[0]
    for (const point of x === end[0] && y === end[1] ? way.slice(1) : way) last.points.push(point)
    last.tieEnd = next.tieEnd
  }
  return joined
}

/** How near to each other a thread passes where it comes back, in document units. */
const BESIDE = 10

/** Whether a thread never comes back to where it was. The rows of a fill do, and hide what would lie on them the other way. */
function isOneLine(points: readonly Pair[]): boolean {
  const lastAt = new Map<string, number>()
  return points.every(([x, y], i) => {
    const place = `${Math.round(x / BESIDE)} ${Math.round(y / BESIDE)}`
    const last = lastAt.get(place) ?? i
    lastAt.set(place, i)
    return i - last < 2
  })
}

/** Runs in the order in which they are sewn. */
export const runsInOrder = (runs: ReadonlyMap<number, readonly SplitSegment[]>): SplitRun[] =>
  [...runs].sort(([a], [b]) => a - b).map(([cell, segments]) => ({ cell, segments }))
