// The lines that are drawn for what joins the objects of a design.
import { type FlatPoints, flatPointAt, flatPoints } from '../geometry/flat-points'
import { type Point, pointDistance } from '../geometry/point'
import type { BlockConnectors } from './connector-plan'
import type { PlannedBlocks } from './plan-blocks'
import { reversedEnds, type SewnBlock, sewnEnds } from './sewn-block'
import { NO_GAP } from './travel'

/** Lines to draw round an object, each in sewing order. */
export interface ConnectorRuns {
  readonly before: readonly FlatPoints[]
  readonly after: readonly FlatPoints[]
}

/** By object; one without any run has no entry. */
export function connectorRuns(
  blocks: readonly SewnBlock[],
  { plan, reversed }: PlannedBlocks,
): Readonly<Record<string, ConnectorRuns>> {
  const ends = blocks.map((block, i) => (reversed[i] ? reversedEnds(sewnEnds(block)) : sewnEnds(block)))
  const runs: Record<string, ConnectorRuns> = {}
  blocks.forEach((block, i) => {
    const connectors = plan.perBlock[i]
    const start = plan.perBlock[i - 1]?.tieOff.at(-1) ?? ends[i - 1]?.exit
    const before = runsBefore(connectors, ends[i].entry, start)
    const after = [...runsInside(connectors, block), ...runsAfter(connectors, ends[i].exit)]
    if (before.length + after.length === 0) return
    runs[block.shape.id] = { before: before.map(flatPoints), after: after.map(flatPoints) }
  })
  return runs
}

/** The travel, from where the thread was before it, and the tie-in. */
function runsBefore({ leadIn, tieIn }: BlockConnectors, entry: Point, start: Point | undefined): Point[][] {
  const tie = tieIn.length > 0 ? [...tieIn, entry] : []
  if (leadIn.kind !== 'travel' || !start) return tie.length > 0 ? [tie] : []
  const travel = [start, ...leadIn.stitches]
  const meets = (point: Point) => pointDistance(point, entry) < NO_GAP
  // A star stands round the entry, where the travel ends; any other object begins on the entry itself.
  const beginsOnEntry = tieIn.length === 0 || meets(tieIn[0])
  if (beginsOnEntry && !meets(travel[travel.length - 1])) travel.push(entry)
  return [travel, ...(tie.length > 0 ? [[entry, ...tie]] : [])].filter((run) => run.length > 1)
}

/** From the body to the border, and at the cuts of the border. */
function runsInside({ inner, borderCuts = [] }: BlockConnectors, { body, border }: SewnBlock): Point[][] {
  const runs: Point[][] = []
  const cut = (from: Point, tieOff: readonly Point[], tieIn: readonly Point[], to: Point) => {
    if (tieOff.length > 0) runs.push([from, ...tieOff])
    if (tieIn.length > 0) runs.push([...tieIn, to])
  }
  if (inner) {
    const from = flatPointAt(body, body.length / 2 - 1)
    const to = flatPointAt(border, 0)
    if (inner.kind === 'trim') cut(from, inner.tieOff, inner.tieIn, to)
    else if (inner.stitches.length > 0) runs.push([from, ...inner.stitches, to])
  }
  for (const { index, tieOff, tieIn } of borderCuts) {
    cut(flatPointAt(border, index - 1), tieOff, tieIn, flatPointAt(border, index))
  }
  return runs
}

const runsAfter = ({ tieOff }: BlockConnectors, exit: Point): Point[][] =>
  tieOff.length > 0 ? [[exit, ...tieOff]] : []
