// Runs a tool for the sewing path on a design: plans on the thread for plans, and has every plan sewn on a copy before it
// is taken. A plan that sews worse than the design does is none.
import type { SewPathFigures, SewPathReport, SewPathTool } from '../../bridge/sew-path'
import type { SewEndpoints } from '../../shared/document/commands/document-payloads'
import type { DesignDocument } from '../../shared/document/design-document'
import { isBranchable } from '../../shared/document/edits/branchable'
import { defaultConnectorSettings } from '../../shared/document/settings/connector-settings'
import type { Shape } from '../../shared/document/shape'
import { endsAreFree } from '../../shared/sew-path/path-object'
import type { PlannedPath } from '../../shared/sew-path/smart-path'
import { planUntil } from '../compute'
import { designAfter } from '../document/design-after'
import { countsOf, type OrderCounts } from '../sewing-order/order-counts'
import { type SewnDesign, sewDesign } from '../stitches/sewn-design'
import { gatherObjects } from './gather-objects'
import { pathFigures } from './path-figures'

/** What the command "ApplySewPath" is told. */
export interface SewPathPayload extends PlannedPath {
  readonly branches?: readonly { readonly groupId: string; readonly shapeIds: readonly string[] }[]
}

export interface SewPathRun {
  readonly design: DesignDocument
  /** The ids of the objects that Auto-Branch may join; none for all. */
  readonly selection: readonly string[]
  /** Ends the run, which then rejects. */
  readonly signal: AbortSignal
  newGroupId(): string
}

/** A plan, and how the design sews with it. */
interface Trial {
  readonly payload: SewPathPayload
  readonly design: DesignDocument
  readonly sewn: SewnDesign
  readonly figures: SewPathFigures
}

/** What is to be done, and what it brings; no payload when nothing is better than the design as it is. */
export async function runSewPathTool(
  tool: SewPathTool,
  run: SewPathRun,
): Promise<{ payload: SewPathPayload | null; report: SewPathReport }> {
  const before = pathFigures(await sewDesign(run.design))
  // A branch is worth its name even where the design sewed without a cut before.
  const isWorthIt = ({ figures, payload }: Trial) => !!payload.branches || isBetter(figures, before)
  const best = (trials: readonly Trial[]) => firstNoWorse(run, trials.filter(isWorthIt).sort(byFigures))
  const planned = await best(await TOOLS[tool](run))
  // A new order may cut the thread more often than a good one that only lacks a step: then all else stays in its place.
  const chosen = planned ?? (tool === 'autoBranch' ? null : await best([await gathered(run)]))
  const branches = chosen?.payload.branches ?? []
  return {
    payload: chosen?.payload ?? null,
    report: {
      tool,
      before,
      after: chosen?.figures ?? before,
      isUnchanged: !chosen,
      ...(tool === 'autoBranch' && {
        branches: branches.length,
        objects: branches.flatMap(({ shapeIds }) => shapeIds).length,
      }),
    },
  }
}

const TOOLS: Readonly<Record<SewPathTool, (run: SewPathRun) => Promise<Trial[]>>> = {
  async optimizeColours(run) {
    const { endpoints } = await gatherObjects(run.design, () => false)
    return [await tryOut(run, { order: await coloursOrder(run, endpoints) })]
  },

  async smartPath(run) {
    const { design, signal } = run
    const { objects, endpoints } = await gatherObjects(design, (shape) => endsAreFree(shape) && !shape.branch)
    const { shapes, connectorSettings: settings = defaultConnectorSettings() } = design
    const { colours, ...path } = await planUntil(signal, 'planSmartPath', {
      shapes,
      objects,
      settings,
      endpoints,
    })
    return [
      await tryOut(run, path),
      // What the ends gain may be lost again in the stitches of an object.
      await tryOut(run, { order: path.order }),
      await tryOut(run, { order: colours }),
    ]
  },

  async autoBranch(run) {
    const chosen = new Set(run.selection)
    const words = ledWords(run.design)
    const mayJoin = (shape: Shape) => isBranchable(shape) && !words.has(shape.textGroupId)
    const eligible = new Set(
      run.design.shapes.flatMap((shape) =>
        mayJoin(shape) && (chosen.size === 0 || chosen.has(shape.id)) ? shape.id : [],
      ),
    )
    const trials: Trial[] = []
    let { design } = run
    let ends: SewPathPayload['ends'] = {}
    for (let pass = 0; pass < BRANCH_PASSES; pass++) {
      const { objects } = await gatherObjects(design, mayJoin)
      const { shapes, connectorSettings: settings = defaultConnectorSettings() } = design
      const plan = await planUntil(run.signal, 'planBranches', { shapes, objects, settings, eligible })
      if (!plan) break
      ends = { ...ends, ...plan.ends }
      const trial = await tryOut(run, { order: plan.order, ends })
      const pieces = plan.clusters.flatMap((cluster) => unbroken(cluster, trial.sewn))
      const branches = pieces.map((shapeIds) => ({ groupId: run.newGroupId(), shapeIds }))
      if (branches.length > 0) trials.push({ ...trial, payload: { ...trial.payload, branches } })
      if (cutsInside(plan.clusters, trial.sewn) <= plan.cuts * (1 + FEW_MORE_CUTS)) break
      design = trial.design
    }
    return trials
  },
}

/** The words through which one thread was led when they were laid out: no better way is found stroke by stroke. */
const ledWords = ({ shapes }: DesignDocument): ReadonlySet<string | undefined> =>
  new Set(
    shapes.flatMap(({ textGroupId, autoEnds, branch }) =>
      textGroupId && autoEnds && !branch ? textGroupId : [],
    ),
  )

/**
 * In another order objects lie under others, and have other stitches. Where the thread is cut inside a branch more often than
 * was planned, it is planned again on these.
 */
const BRANCH_PASSES = 3
const FEW_MORE_CUTS = 0.1

const coloursOrder = (
  { design: { shapes, connectorSettings: settings = defaultConnectorSettings() }, signal }: SewPathRun,
  endpoints: SewEndpoints,
) => planUntil(signal, 'coloursOrder', { shapes, settings, endpoints })

async function gathered(run: SewPathRun): Promise<Trial> {
  const { endpoints } = await gatherObjects(run.design, () => false)
  const { shapes, connectorSettings: settings = defaultConnectorSettings() } = run.design
  return tryOut(run, {
    order: await planUntil(run.signal, 'gatheredColours', { shapes, settings, endpoints }),
  })
}

/** Sews a copy of the design as it would be. */
async function tryOut({ design, signal }: SewPathRun, payload: SewPathPayload): Promise<Trial> {
  signal.throwIfAborted()
  const tried = designAfter(design, { type: 'ApplySewPath', payload })
  const sewn = await sewDesign(tried, { byEffect: true })
  return { payload, design: tried, sewn, figures: pathFigures(sewn) }
}

/** The stretches of a run of objects in which the thread is never cut. */
function stretchesOf(ids: readonly string[], { objects, planned: { plan } }: SewnDesign): string[][] {
  const places = new Map(objects.map(({ shape }, place) => [shape.id, place]))
  const stretches: string[][] = []
  let last = -2
  for (const id of ids) {
    const place = places.get(id)
    if (place === undefined) continue
    const isCut = ['trim', 'stop'].includes(plan.perBlock[place].leadIn.kind)
    if (isCut || place !== last + 1) stretches.push([])
    stretches[stretches.length - 1].push(id)
    last = place
  }
  return stretches
}

const unbroken = (ids: readonly string[], sewn: SewnDesign): string[][] =>
  stretchesOf(ids, sewn).filter(({ length }) => length > 1)

const cutsInside = (clusters: readonly (readonly string[])[], sewn: SewnDesign): number =>
  clusters.reduce((cuts, ids) => cuts + stretchesOf(ids, sewn).length - 1, 0)

/** The design checks have the last word. */
async function firstNoWorse({ design, signal }: SewPathRun, trials: readonly Trial[]): Promise<Trial | null> {
  const before = trials.length > 0 ? await countsOf(design, design.shapes) : null
  for (const trial of trials) {
    signal.throwIfAborted()
    const after = await countsOf(trial.design, trial.design.shapes)
    if (isNoWorse(after, before!, trial.figures.stitches)) return trial
  }
  return null
}

/**
 * An object that is sewn from another corner has a short stitch more or less in other places. So few of them are no reason
 * to cut the thread; where they come in streaks, the checks warn of them.
 */
const SHORT_STITCH_SHARE = 0.005

/** An error that is only a warning now is no new fault. */
const isNoWorse = (after: OrderCounts, before: OrderCounts, stitches: number): boolean =>
  after.errors <= before.errors &&
  after.errors + after.warnings <= before.errors + before.warnings &&
  after.colourChanges <= before.colourChanges &&
  after.trims <= before.trims &&
  after.subHalfMm <= before.subHalfMm + stitches * SHORT_STITCH_SHARE

const isBetter = (a: SewPathFigures, b: SewPathFigures): boolean => compare(a, b) < 0
const byFigures = (a: Trial, b: Trial): number => compare(a.figures, b.figures)

/** Fewer changes of colour, then fewer trims, shorter jumps and shorter travels, in tenths of a millimetre. */
function compare(a: SewPathFigures, b: SewPathFigures): number {
  const ranks = ({ colourChanges, trims, jumpMm, travelMm }: SewPathFigures) => [
    colourChanges,
    trims,
    Math.round(jumpMm * 10),
    Math.round(travelMm * 10),
  ]
  const [first, second] = [ranks(a), ranks(b)]
  return first.map((value, i) => value - second[i]).find((difference) => difference !== 0) ?? 0
}
