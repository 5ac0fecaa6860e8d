// What the checks ask of the stitches that go to the machine, whatever objects they belong to.
import { objectCount } from '../document/edits/words'
import { defaultOverlapSettings } from '../document/settings/overlap-settings'
import { MACHINE_MAX_STITCH_MM, SHORTEST_STITCH_MM } from '../document/settings/stitch-lengths'
import { type QuotedText, withDecimals } from '../localisation'
import type { LaidDesign } from '../machine-files/lay-blocks'
import { coveringShapes } from '../overlap/covering'
import { hasKind } from '../sewing/stitch-kinds'
import type { ChecksOf } from './checks'
import { finding, type PreflightFinding, type PreflightMetrics } from './findings'
import { COINCIDENT_MM, CORPUS, LONG_SHORT_RUN, MIN_CLUSTER_STITCHES, PRODUCTION_DENSITY } from './limits'
import { wornHole } from './needle-holes'
import { threadLayers } from './sew-limits'
import { type CheckedStitches, type Finds, needlePoint } from './sewn-stitches'
import { copiesUnderOthers, laidWithout, wholeOf } from './sewn-twice'
import type { StitchLengths } from './stitch-lengths'
import { judgedDensity } from './stitched-area'
import { thickestPile } from './thread-layers'

/**
 * What was measured before the checks run. Here laid can't be null, though sewn.laid can, so a
 * design that no machine can sew has to be turned away earlier.
 */
export interface SewnStitches {
  readonly sewn: CheckedStitches
  readonly laid: LaidDesign
  readonly lengths: StitchLengths
  readonly metrics: PreflightMetrics
  readonly travelRuns: boolean
  readonly autoRemoveOverlap: boolean
}

/**
 * Block numbers mean the same in laid, once, copies and sewn.objects, because laidWithout keeps an
 * emptied block in its place. Needle numbers don't: those of once shift as soon as a copy is taken
 * out.
 */
interface MeasuredStitches extends SewnStitches {
  /** The objects that lie under others just like them. */
  readonly copies: readonly number[]
  /** The stitches without them: they are a fault of their own, and have no part in others. */
  readonly once: LaidDesign
}

/**
 * Anything falsy means that nothing was found. The 0 comes from checks that end in "count &&
 * finding(...)".
 */
type StitchCheck = (measured: MeasuredStitches) => PreflightFinding | null | undefined | 0

export function checkStitches(stitches: SewnStitches): PreflightFinding[] {
  const copies = copiesUnderOthers(stitches.sewn.objects)
  // The copies must be known before any check runs, since density, thread piles and worn holes are
  // judged on once. Otherwise a pasted duplicate would be told again as thread that is too dense.
  const measured = { ...stitches, copies, once: laidWithout(stitches.laid, copies) }
  return Object.values(STITCH_CHECKS).flatMap((check) => check(measured) || [])
}

const idsOf = ({ sewn }: MeasuredStitches, blocks: readonly number[]) =>
  blocks.map((block) => sewn.objects[block].shape.id)

/**
 * A needle number in worst counts along laid, so it must not be looked up in once. It stays -1
 * until a find with a weight above 0 is added, and then the finding names its objects but no
 * place.
 */
const found = (measured: MeasuredStitches, { blocks, worst }: Finds) => ({
  shapeIds: idsOf(measured, blocks),
  ...(worst >= 0 && { place: needlePoint(measured.laid, worst) }),
})

/** Stitches of a machine file are sewn as they came: the engine has no part in their faults. */
const remedyFor = <Own extends string, Imported extends string>(
  { sewn }: MeasuredStitches,
  { blocks }: Finds,
  own: Own,
  imported: Imported,
) => (blocks.every((block) => sewn.objects[block].shape.manualStitches) ? imported : own)

const longStitches: StitchCheck = (measured) => {
  const { overCeiling: long } = measured.lengths
  const params = { count: long.count, max: MACHINE_MAX_STITCH_MM, longest: withDecimals(long.most, 1) }
  // The advice for imported stitches is given where each object with a long stitch has manual
  // stitches; one object sewn by the engine is enough for the other. With no finds the choice
  // means nothing, as the count of 0 ends the check.
  const remedy = remedyFor(measured, long, 'longStitch', 'longStitchImported')
  return long.count && finding('long-stitch', 'error', ['longStitch', remedy], params, found(measured, long))
}

const coincidentStitches: StitchCheck = (measured) => {
  const { coincident } = measured.lengths
  const params = { count: coincident.count, mm: COINCIDENT_MM }
  const remedy = remedyFor(measured, coincident, 'coincidentStitches', 'coincidentStitchesImported')
  return (
    coincident.count &&
    finding(
      'coincident-stitches',
      'error',
      ['coincidentStitches', remedy],
      params,
      found(measured, coincident),
    )
  )
}

const shortStitchClusters: StitchCheck = (measured) => {
  const { clustered } = measured.lengths
  // A percentage of all needle points: 30 clustered ones among 6000 give 0.5. Both the count and
  // the share have to be high, so a few short stitches in a tiny design don't pass for a fault.
  const share = (100 * clustered.count) / measured.laid.count
  const { max: worst } = CORPUS.clusteredPct
  if (clustered.count < MIN_CLUSTER_STITCHES || share <= worst) return null
  const params = { pct: withDecimals(share, 2), n: clustered.count, mm: SHORTEST_STITCH_MM, worst }
  return finding('short-stitch-clusters', 'error', 'shortStitchClusters', params, found(measured, clustered))
}

/** Short stitches that stand in streaks are one fault, not two. */
const shortStitches: StitchCheck = (measured) => {
  // Asks the stricter check again instead of relying on its place in the table, so the order of
  // the checks can change freely.
  if (shortStitchClusters(measured)) return null
  const { clustered, short, longestStreak } = measured.lengths
  const { subHalfMmPct, totalStitches: total } = measured.metrics
  // Many short stitches alone are not enough: at least one streak must also reach LONG_SHORT_RUN.
  if (subHalfMmPct <= CORPUS.subHalfMmPct.p90 || longestStreak < LONG_SHORT_RUN) return null
  const share = { pct: withDecimals(subHalfMmPct, 1), mm: SHORTEST_STITCH_MM, n: short, total }
  const params = { ...share, ...CORPUS.subHalfMmPct, run: longestStreak }
  // The numbers in the text count all short stitches, but the objects and the place are those of
  // the clustered ones.
  return finding('short-stitches', 'warning', 'shortStitches', params, found(measured, clustered))
}

const FULL_STOP = '.'

const densityOverload: StitchCheck = (measured) => {
  const { density, isLetteringLeftOut } = judgedDensity(measured.once, measured.sewn.objects)
  const { p75, p95 } = PRODUCTION_DENSITY
  // The design as a whole is judged first. A single pile is looked for just when that density is
  // at p75 or below, so the two kinds of overload are not told together.
  if (density <= p75) return threadPile(measured)
  const isExtreme = density > p95
  const tail: QuotedText = { text: 'preflight.clause.denserThan95', values: { p95 } }
  // Every object has to be imported here, not just the ones at fault, because this finding speaks
  // of the whole design and names no objects.
  const isImported = measured.sewn.objects.every(({ shape }) => hasKind(shape, 'imported'))
  const remedy = isImported ? 'densityOverloadImported' : 'densityOverload'
  return finding('density-overload', isExtreme ? 'error' : 'warning', ['densityOverload', remedy], {
    density: withDecimals(density, 2),
    p75,
    lettering: isLetteringLeftOut ? { text: 'preflight.clause.letteringJudged' } : '',
    tail: isExtreme ? tail : FULL_STOP,
  })
}

/** A few covers on one another ruin their place, however light the design is as a whole. */
function threadPile(measured: MeasuredStitches): PreflightFinding | null {
  const { objects } = measured.sewn
  const shapes = objects.map(({ shape }) => shape)
  // Both lists run parallel to the blocks of once, so no shape may be filtered out beforehand.
  // Letters of one word, or parts of one photo, go in under a shared name, and other objects under
  // their own id.
  const pile = thickestPile(
    measured.once,
    shapes.map(threadLayers),
    shapes.map((shape) => wholeOf(shape) ?? shape.id),
  )
  // An object that is too dense by itself is told by its settings.
  if (!pile || pile.blocks.length < 2) return null
  const params = { layers: Math.round(pile.layers) }
  const where = { shapeIds: idsOf(measured, pile.blocks), place: pile.at }
  // Asks as if overlap removal were switched on, whatever the user has set, to learn whether it
  // could take anything away beneath one of these objects.
  const canLeaveOut = pile.blocks.some(
    (block) => coveringShapes(shapes, block, { ...defaultOverlapSettings(), autoRemoveOverlap: true }).length,
  )
  // Advice to remove overlaps helps just where the setting is still off and something covers a
  // block of the pile. In other cases the objects are told as crossing.
  const remedy = canLeaveOut && !measured.autoRemoveOverlap ? 'threadPile' : 'threadPileCrossing'
  return finding('density-overload', 'error', ['threadPile', remedy], params, where)
}

const overwornHole: StitchCheck = (measured) => {
  // Judged without the copies, whose needle points would fall in the same holes once more. The
  // place comes back as a point, so no needle number of once has to be looked up in laid.
  const hole = wornHole(measured.once)
  if (!hole) return null
  const where = { shapeIds: idsOf(measured, hole.blocks), place: hole.at }
  return finding('clustered-needle-holes', 'warning', 'wornHole', { n: hole.count }, where)
}

const sewnTwice: StitchCheck = (measured) => {
  // These are the lower objects of each set; the one on top is not named, so removing what is
  // listed leaves one of each.
  const shapeIds = idsOf(measured, measured.copies)
  const shapes = measured.sewn.objects.map(({ shape }) => shape)
  const count = objectCount(shapes, shapeIds)
  if (!count) return null
  return finding('sewn-twice', 'error', 'sewnTwice', { count }, { shapeIds })
}

const excessTrims: StitchCheck = ({ sewn, metrics: { colorCount }, travelRuns }) => {
  const { trims, bareTrims, objects } = sewn
  // The thread is cut wherever something is laid or trimmed.
  const stops = objects.filter(({ shape }) => shape.stitchLeadKind === 'stop').length
  // Trims that no order of the objects would save, and one for each stop, are not held against the
  // design. With 40 trims, 6 bare ones and 4 stops, 30 remain, which is 6 per colour for 5
  // colours.
  const avoidable = trims - bareTrims - stops
  const ratio = avoidable / colorCount
  const { median, p75, p90 } = CORPUS.trimsPerColour
  // Without colours the ratio above is no usable number, so this test has to come before it is
  // told.
  if (!colorCount || ratio <= p75) return null
  const tail: QuotedText = { text: 'preflight.clause.forcedTrims', values: { forced: bareTrims } }
  // Above p75 it is a warning and above p90 an error. Whether travel runs are in use changes the
  // advice, not the severity.
  return finding(
    'excess-trims',
    ratio > p90 ? 'error' : 'warning',
    ['excessTrims', travelRuns ? 'excessTrims' : 'excessTrimsNoTravel'],
    {
      trims: avoidable,
      count: colorCount,
      ratio: withDecimals(ratio, 1),
      ...{ median, p75 },
      tail: bareTrims ? tail : FULL_STOP,
    },
  )
}

/** In the order in which the findings are told. */
const STITCH_CHECKS: Readonly<Record<ChecksOf<'stitches'>, StitchCheck>> = {
  'long-stitch': longStitches,
  'coincident-stitches': coincidentStitches,
  'short-stitch-clusters': shortStitchClusters,
  'short-stitches': shortStitches,
  'density-overload': densityOverload,
  'sewn-twice': sewnTwice,
  'excess-trims': excessTrims,
  'clustered-needle-holes': overwornHole,
}
