// What the window asks about the stitches that it holds: totals, the runs that the canvas draws between the objects, and
// the box of everything that is sewn. All three follow from one plan, the same as an export's.
import type { ConnectorSettings } from '../document/connector-settings'
import type { Shape } from '../document/shape'
import { type Box, boxUnion, pointsBox } from '../geometry/box'
import { type FlatPoints, flatPointAt, flatPoints, flatPointsBox } from '../geometry/flat-points'
import { type Point, pointDistance } from '../geometry/point'
import type { BlockConnectors, ConnectorSummary } from './connector-plan'
import { type PlannedBlocks, planConnectorsForBlocks } from './plan-blocks'
import { reversedEnds, type SewnBlock, sewnEnds } from './sewn-block'
import { NO_GAP } from './travel'

/** The stitches of one object: x0, y0, x1, y1 … in document units. */
export interface HeldStitches {
  readonly stitches: FlatPoints
  readonly borderStitches: FlatPoints
  readonly runBreaks?: readonly number[]
  readonly borderBreaks?: readonly number[]
}

interface StitchPlan extends PlannedBlocks {
  readonly blocks: readonly SewnBlock[]
  /** Every finished object had its entry, even if an empty one. */
  readonly isWhole: boolean
}

function planFromStitches(
  shapes: readonly Shape[],
  stitches: Readonly<Record<string, HeldStitches>>,
  settings: ConnectorSettings,
): StitchPlan {
  const finished = shapes.filter(({ closed }) => closed)
  const blocks = finished.flatMap((shape): SewnBlock[] => {
    const held = stitches[shape.id]
    if (!held || held.stitches.length + held.borderStitches.length === 0) return []
    const { stitches: body, borderStitches: border, runBreaks, borderBreaks } = held
    return [{ shape, body, border, bodyBreaks: runBreaks, borderBreaks }]
  })
  return {
    blocks,
    isWhole: finished.every(({ id }) => stitches[id]),
    ...planConnectorsForBlocks(blocks, settings),
  }
}

const connectorSummaryFromStitches = ({ plan, isWhole }: StitchPlan): ConnectorSummary | null =>
  isWhole ? plan.summary : null

/** Lines to draw round an object, each in sewing order. */
export interface ConnectorRuns {
  readonly before: readonly FlatPoints[]
  readonly after: readonly FlatPoints[]
}

/** By object; one without any run has no entry. */
function connectorRunsFromStitches({
  blocks,
  plan,
  reversed,
  isWhole,
}: StitchPlan): Readonly<Record<string, ConnectorRuns>> | null {
  if (!isWhole) return null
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

/** The box of everything that is sewn; null when nothing is. */
const sewnExtentsFromStitches = ({ blocks, plan }: StitchPlan): Box | null =>
  boxUnion([
    flatPointsBox(blocks.flatMap(({ body, border }) => [body, border])),
    pointsBox(plan.perBlock.flatMap(connectorPoints)),
  ])

/** Every needle point that the connectors of a block add. */
function connectorPoints({ leadIn, tieIn, tieOff, inner, borderCuts = [] }: BlockConnectors): Point[] {
  return [
    ...(leadIn.kind === 'travel' ? leadIn.stitches : []),
    ...tieIn,
    ...tieOff,
    ...(inner?.kind === 'travel' ? inner.stitches : []),
    ...[...borderCuts, ...(inner?.kind === 'trim' ? [inner] : [])].flatMap((cut) => [
      ...cut.tieOff,
      ...cut.tieIn,
    ]),
  ]
}

export interface DesignConnectors {
  readonly summary: ConnectorSummary | null
  readonly runs: Readonly<Record<string, ConnectorRuns>> | null
  readonly extents: Box | null
}

/** All that the window asks, for the price of one plan. */
export function connectorsFromStitches(
  shapes: readonly Shape[],
  stitches: Readonly<Record<string, HeldStitches>>,
  settings: ConnectorSettings,
): DesignConnectors {
  const plan = planFromStitches(shapes, stitches, settings)
  return {
    summary: connectorSummaryFromStitches(plan),
    runs: connectorRunsFromStitches(plan),
    extents: sewnExtentsFromStitches(plan),
  }
}
