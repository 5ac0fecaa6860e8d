// What sewn stitches become that are divided between hoopings: objects of raw stitches, tied wherever the thread was cut.
import type { ConnectorSettings } from '../../shared/document/settings/connector-settings'
import { defaultSewAttributes } from '../../shared/document/settings/sew-attributes'
import type { Shape, StitchBreak } from '../../shared/document/shape'
import type { Pair, Point } from '../../shared/geometry/point'
import type { SplitRun, SplitSegment } from '../../shared/multi-hoop/split'
import { pathTie } from './path-tie'

export interface HoopingShape {
  readonly shape: Shape
  /** The hooping that sews it, by its place in the layout. */
  readonly cell: number
}

/** The runs of an object that is cut between its stitches. */
export const stitchRunShapes = (
  shape: Shape,
  runs: readonly SplitRun[],
  settings: ConnectorSettings,
): HoopingShape[] =>
  runShapes(shape, runs, 'r', (segments) => {
    const { stitchBreaks, points } = sewnInOneGo(withoutTieAtStop(segments), settings)
    return { points, stitchBreaks, ...threadOutside(shape, segments) }
  })

/**
 * The runs of a border that is sewn without its object. It was joined to the body and tied by its object: now each of its
 * threads stands alone.
 */
export const borderRunShapes = (
  shape: Shape,
  runs: readonly SplitRun[],
  settings: ConnectorSettings,
): HoopingShape[] =>
  runShapes(shape, runs, 'b', (segments) =>
    sewnInOneGo(
      segments.map((segment) => ({ ...segment, tieStart: true, tieEnd: true })),
      settings,
    ),
  )

const runShapes = (
  { id, color, thread, name, groupId, provenance }: Shape,
  runs: readonly SplitRun[],
  tag: 'r' | 'b',
  sewn: (segments: readonly SplitSegment[]) => Pick<Shape, 'points'> & Partial<Shape>,
): HoopingShape[] =>
  runs.flatMap(({ cell, segments }, i) => {
    const withStitches = segments.filter(({ points }) => points.length)
    if (!withStitches.length) return []
    const shape: Shape = {
      id: `${id}~${tag}${cell}-${i}`,
      type: 'runningPattern',
      closed: true,
      manualStitches: true,
      sewAttributes: defaultSewAttributes('runningPattern'),
      borderAttributes: null,
      color,
      thread,
      name,
      groupId,
      provenance,
      ...sewn(withStitches),
    }
    return [{ cell, shape }]
  })

/** The planner ties what begins at a stop: it knows whether the thread comes from near by. */
const withoutTieAtStop = ([first, ...others]: readonly SplitSegment[]): SplitSegment[] => [
  first.lead === 'stop' ? { ...first, tieStart: false } : first,
  ...others,
]

/**
 * How a run's thread comes and goes. With the first stitch of its object it comes from where the object came from, and with
 * the last it goes on; at a stop the machine still has to halt, for the fabric may have to be laid.
 */
function threadOutside(
  { points, stitchLeadKind, uncutThread: { from, to } = {} }: Shape,
  segments: readonly SplitSegment[],
): Pick<Shape, 'stitchLeadKind' | 'uncutThread'> {
  const first = segments[0]
  const last = segments[segments.length - 1]
  const start = placeOf(first.points[0])
  const end = placeOf(last.points[last.points.length - 1])
  const uncutTo = !last.tieEnd && samePlace(end, points[points.length - 1]) ? to : undefined
  if (first.lead === 'stop') return { stitchLeadKind: 'stop', uncutThread: { from: start, to: uncutTo } }
  const isObjectStart = !first.tieStart && samePlace(start, points[0])
  const uncutFrom = isObjectStart ? from : undefined
  return {
    stitchLeadKind: isObjectStart ? stitchLeadKind : undefined,
    uncutThread: uncutFrom || uncutTo ? { from: uncutFrom, to: uncutTo } : undefined,
  }
}

const placeOf = ([x, y]: Pair): Point => ({ x, y })
const samePlace = (a: Point, b: Point) => a.x === b.x && a.y === b.y

function sewnInOneGo(
  segments: readonly SplitSegment[],
  { tieIn, tieOff, tieStitchCount }: ConnectorSettings,
): Pick<Shape, 'points' | 'stitchBreaks'> {
  const points: Point[] = []
  const stitchBreaks: StitchBreak[] = []
  for (const { points: pairs, tieStart, tieEnd, lead = 'trim' } of segments) {
    const path = pairs.map(placeOf)
    if (points.length) stitchBreaks.push({ index: points.length, kind: lead })
    if (tieStart && tieIn) points.push(...pathTie(path, true, tieStitchCount))
    for (const point of path) points.push(point)
    if (tieEnd && tieOff) points.push(...pathTie(path, false, tieStitchCount))
  }
  return { points, stitchBreaks: stitchBreaks.length ? stitchBreaks : undefined }
}
