// What sewn stitches become that are divided between hoopings: objects of raw stitches, tied wherever the thread was cut.
import type { ConnectorSettings } from '../../shared/document/connector-settings'
import { defaultSewAttributes } from '../../shared/document/sew-attributes'
import type { Shape, StitchBreak } from '../../shared/document/shape'
import type { Point } from '../../shared/geometry/point'
import type { SplitRun, SplitSegment } from '../../shared/multi-hoop/split'
import { pathTie } from './path-tie'

export interface HoopingShape {
  readonly shape: Shape
  /** The hooping that sews it, by its place in the layout. */
  readonly cell: number
}

/** The runs of an object of raw stitches, which brings its own ties. */
export const rawRunShapes = (
  shape: Shape,
  runs: readonly SplitRun[],
  settings: ConnectorSettings,
): HoopingShape[] => runShapes(shape, runs, settings, 'r')

/** The runs of a border that is sewn without its object. */
export const borderRunShapes = (
  shape: Shape,
  runs: readonly SplitRun[],
  settings: ConnectorSettings,
): HoopingShape[] => {
  // It was joined to the body and tied by its object: now each thread of it stands alone.
  const tied = runs.map(({ cell, segments }) => ({
    cell,
    segments: segments.map((segment) => ({ ...segment, tieStart: true, tieEnd: true })),
  }))
  return runShapes(shape, tied, settings, 'b')
}

const runShapes = (
  shape: Shape,
  runs: readonly SplitRun[],
  settings: ConnectorSettings,
  tag: 'r' | 'b',
): HoopingShape[] =>
  runs.flatMap(({ cell, segments }, i) => {
    const sewn = segments.filter(({ points }) => points.length)
    if (!sewn.length) return []
    const id = `${shape.id}~${tag}${cell}-${i}`
    const outerThread = tag === 'r' ? threadOutside(shape, sewn) : {}
    return [{ cell, shape: { ...rawObject(shape, id), ...outerThread, ...sewnInOneGo(sewn, settings) } }]
  })

const rawObject = ({ color, thread, name, groupId, provenance }: Shape, id: string) => ({
  id,
  type: 'runningPattern' as const,
  closed: true,
  color,
  ...(thread && { thread }),
  ...(name && { name }),
  ...(groupId && { groupId }),
  provenance,
  manualStitches: true as const,
  sewAttributes: defaultSewAttributes('runningPattern'),
  borderAttributes: null,
})

/** The run with an object's first stitch comes from where the object came from, and the one with its last goes on. */
function threadOutside(
  { points, stitchLeadKind, uncutThread: { from, to } = {} }: Shape,
  segments: readonly SplitSegment[],
): Pick<Shape, 'stitchLeadKind' | 'uncutThread'> {
  const isAt = ([x, y]: readonly [number, number], end: Point) => x === end.x && y === end.y
  const [first] = segments
  const last = segments[segments.length - 1]
  const isFirst = !first.tieStart && isAt(first.points[0], points[0])
  const isLast = !last.tieEnd && isAt(last.points[last.points.length - 1], points[points.length - 1])
  const uncutThread = { ...(isFirst && from && { from }), ...(isLast && to && { to }) }
  return {
    ...(isFirst && stitchLeadKind && { stitchLeadKind }),
    ...(Object.keys(uncutThread).length && { uncutThread }),
  }
}

function sewnInOneGo(
  segments: readonly SplitSegment[],
  { tieIn, tieOff, tieStitchCount }: ConnectorSettings,
): Pick<Shape, 'points' | 'stitchBreaks'> {
  const points: Point[] = []
  const stitchBreaks: StitchBreak[] = []
  for (const { points: pairs, tieStart, tieEnd, lead = 'trim' } of segments) {
    const path = pairs.map(([x, y]) => ({ x, y }))
    if (points.length) stitchBreaks.push({ index: points.length, kind: lead })
    if (tieStart && tieIn) points.push(...pathTie(path, true, tieStitchCount))
    for (const point of path) points.push(point)
    if (tieEnd && tieOff) points.push(...pathTie(path, false, tieStitchCount))
  }
  return { points, ...(stitchBreaks.length && { stitchBreaks }) }
}
