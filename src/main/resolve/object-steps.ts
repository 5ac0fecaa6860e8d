// Findings that the outline and the settings of an object tell: each repair is tried on the object alone before it is taken.
import { objectCount, wholeWordIds } from '../../shared/document/edits/words'
import { encodeSatinColumn } from '../../shared/document/satin-column'
import { COMMERCIAL_DENSITY } from '../../shared/document/settings/densities'
import type { SewAttributes } from '../../shared/document/settings/sew-attributes'
import { DEFAULT_MAX_STITCH_MM } from '../../shared/document/settings/stitch-lengths'
import type { Shape } from '../../shared/document/shape'
import type { Point } from '../../shared/geometry/point'
import { ringArea } from '../../shared/geometry/ring'
import { pointsAlongAcross } from '../../shared/geometry/row-crossings'
import { UNITS_PER_MM } from '../../shared/geometry/units'
import {
  MAX_UNSUPPORTED_SATIN_MM,
  MIN_REGION_AREA_MM2,
  SHORT_ROW_SHARE,
  THIN_SATIN_SHARE,
} from '../../shared/preflight/limits'
import {
  coverageFloorDensity,
  letteringDensityBar,
  satinCapMm,
  satinWidths,
  sewnRings,
} from '../../shared/preflight/sew-limits'
import { isBetter } from '../../shared/preflight/troubles'
import type { ChangeOf, RepairChange } from '../../shared/repairs/change'
import { inLetteringSet } from '../../shared/repairs/lettering-sets'
import { autoSatinDirectionDeg } from '../../shared/sewing/satin-direction'
import { fillRowSpans } from '../../shared/sewing/sewing-widths'
import type { ResolveRun, ResolveStep } from './resolve-run'

/** Gives an object other settings where that helps; answers whether it did. */
function trySettings({ draft, code }: ResolveRun, shape: Shape, more: Partial<SewAttributes>): boolean {
  const sewAttributes = { ...shape.sewAttributes, ...more }
  const changed = { ...shape, sewAttributes }
  // Judged for the code of this finding; when it is no better, the draft stays untouched.
  if (!isBetter(changed, shape, code)) return false
  draft.take(code, { kind: 'sew', shapeId: shape.id, sewAttributes }, changed)
  return true
}

/**
 * Many tests passed here also take a change, so each item must be visited exactly once, with no
 * early exit.
 */
const countOf = <T>(items: readonly T[], test: (item: T) => boolean): number => items.filter(test).length

/** What was left half-drawn is finished, or goes when there is too little of it. */
const closing =
  (leastPoints: number, closed: string, deleted: string): ResolveStep =>
  ({ code, targets, draft }) => {
    const whole = countOf(targets, (shape) => {
      const { id, points } = shape
      // With a least of 3, a triangle is closed and a region of two points is deleted.
      const isWhole = points.length >= leastPoints
      if (isWhole) draft.take(code, { kind: 'closeShape', shapeId: id }, { ...shape, closed: true })
      else draft.take(code, { kind: 'delete', shapeId: id }, null)
      return isWhole
    })
    draft.note(code, 'done', closed, { count: whole })
    draft.note(code, 'done', deleted, { count: targets.length - whole })
  }

/** A word of which only some letters lie under others is no copy. */
const copies: ResolveStep = ({ code, targets, draft }) => {
  const words = wholeWordIds(
    draft.shapes,
    targets.map(({ id }) => id),
  )
  // Objects outside any text pass by themselves; a letter passes only if its whole word is among
  // the targets.
  const whole = targets.filter(({ textGroupId }) => textGroupId === undefined || words.includes(textGroupId))
  for (const { id } of whole) draft.take(code, { kind: 'delete', shapeId: id }, null)
  draft.note(code, 'done', 'deletedCopies', { count: objectCount(whole) })
  if (whole.length < targets.length) draft.note(code, 'left', 'yours')
}

/** A dot may have to be a little larger than its area tells until a stitch holds in it. */
const DOT_STEP = 1.05
/**
 * Bounds the search: the last try is 1.05 to the power of 39, about 6.7 times, the first factor.
 */
const MOST_DOT_STEPS = 40

const specks: ResolveStep = (run) => {
  const { code, targets, draft } = run
  const letters = targets.filter(inLetteringSet)
  const dots = countOf(letters, (shape) => growDot(run, shape))
  const others = targets.filter((shape) => !inLetteringSet(shape))
  // Letters never get here, so no text loses one. Manual stitches or an enabled border also keep
  // an object from being deleted.
  const deleted = others.filter(
    ({ manualStitches, borderAttributes }) => !manualStitches && !borderAttributes?.enabled,
  )
  for (const { id } of deleted) draft.take(code, { kind: 'delete', shapeId: id }, null)
  draft.note(code, 'done', 'madeDots', { count: dots })
  draft.note(code, 'done', 'deletedSpecks', { count: deleted.length })
  // Counts letters that could not grow along with the others that were kept: of 6 targets, 2 grown
  // and 3 deleted leave 1.
  draft.note(code, 'left', 'keptSmallShapes', { count: targets.length - dots - deleted.length })
}

function growDot({ draft, code }: ResolveRun, shape: Shape): boolean {
  const { id, points, holes } = shape
  const area = ringArea(points) / UNITS_PER_MM ** 2
  // Written so that NaN is refused as well as 0, by which the factor below would be divided.
  if (!(area > 0) || shape.manualStitches) return false
  // Raises the density to the floor where needed, but never lowers it.
  const density = Math.max(shape.sewAttributes.density, coverageFloorDensity(shape))
  const sewAttributes = { ...shape.sewAttributes, sewType: 'satin' as const, density }
  // The mean of the corners is the fixed point of the scaling, so the dot grows where it stands.
  const middle = {
    x: points.reduce((sum, { x }) => sum + x, 0) / points.length,
    y: points.reduce((sum, { y }) => sum + y, 0) / points.length,
  }
  // Area goes with the square of the factor, hence the root. A speck with a quarter of the least
  // area starts at the root of 4.2, about 2.05.
  let factor = Math.sqrt((MIN_REGION_AREA_MM2 * DOT_STEP) / area)
  for (let step = 0; step < MOST_DOT_STEPS; step++, factor *= DOT_STEP) {
    // Scales the original rings each time, so the steps don't pile up. Holes use the same middle
    // and factor and keep their place in the outline.
    const scaled = (ring: readonly Point[]) =>
      ring.map(({ x, y }) => ({
        x: middle.x + (x - middle.x) * factor,
        y: middle.y + (y - middle.y) * factor,
      }))
    const outline = { points: scaled(points), ...(holes && { holes: holes.map(scaled) }) }
    const dot = { ...shape, ...outline, sewAttributes }
    if (!isBetter(dot, shape, code)) continue
    // Outline and settings are separate changes, yet both pass the finished dot, because the draft
    // keeps the object that it was given last.
    draft.take(code, { kind: 'geometry', shapeId: id, ...outline }, dot)
    draft.take(code, { kind: 'sew', shapeId: id, sewAttributes }, dot)
    return true
  }
  return false
}

/** An object as a new outline or new rails leave it. */
function outlined(shape: Shape, change: RepairChange): Shape | null {
  if (change.kind === 'rails') return { ...shape, ...encodeSatinColumn(change.railA, change.railB) }
  // Other kinds of change carry no outline; callers take null as nothing to do.
  if (change.kind !== 'geometry') return null
  const { points, holes, cornerNodes, type, cornersExplicit } = change
  // What the change leaves out stays as the object had it. An explicit false for cornersExplicit
  // does override a true, and is stored as undefined.
  return {
    ...shape,
    points,
    holes: holes ?? shape.holes,
    cornerNodes: cornerNodes ?? shape.cornerNodes,
    type: type ?? shape.type,
    cornersExplicit: (cornersExplicit ?? shape.cornersExplicit) || undefined,
  }
}

/** Takes those new outlines that help; answers the objects that they were for. */
function takeOutlines(
  { draft, code }: ResolveRun,
  shapes: readonly Shape[],
  changes: readonly RepairChange[],
  kind: 'rails' | 'geometry',
): Shape[] {
  return shapes.filter((shape) => {
    // Only the first change of the right kind counts for an object; without one it is left as it
    // is.
    const change = changes.find(
      (one): one is ChangeOf<'rails'> | ChangeOf<'geometry'> => one.kind === kind && one.shapeId === shape.id,
    )
    const changed = change && outlined(shape, change)
    if (!changed || !isBetter(changed, shape, code)) return false
    draft.take(code, change, changed)
    return true
  })
}

/**
 * Makes at most nine rounds, from 0.05 to 0.45 mm.
 */
const [GROW_STEP_MM, MOST_GROWN_MM] = [0.05, 0.45]

const narrowSatins: ResolveStep = async (run) => {
  const { code, targets, draft, repair } = run
  const tool = 'resolveNarrowSatin'
  const columns = targets.filter(({ type }) => type === 'satinColumn')
  // Columns are mended by their rails in a single request, which is skipped when there are none.
  const wideColumns = columns.length
    ? takeOutlines(run, columns, (await repair({ tool, shapes: columns })).changes, 'rails')
    : []
  let pending = targets.filter(({ type }) => type !== 'satinColumn')
  const wideAreas: Shape[] = []
  // The tiny excess lets the round at 0.45 run, as the bound itself is excluded and the added
  // steps are not exact.
  for (let mm = GROW_STEP_MM; pending.length && mm < MOST_GROWN_MM + 1e-9; mm += GROW_STEP_MM) {
    // Adding up gives values like 0.15000000000000002; the engine gets 0.15.
    const by = Math.round(mm * 100) / 100
    const growMm = Object.fromEntries(pending.map(({ id }) => [id, by]))
    const { changes } = await repair({ tool, shapes: pending, options: { growMm } })
    const wide = takeOutlines(run, pending, changes, 'geometry')
    wideAreas.push(...wide)
    // Compares by identity, which works because takeOutlines answers the very objects it was
    // given. Those still pending keep their first outline, so each round grows from there and the
    // first amount that helps is the one taken.
    pending = pending.filter((shape) => !wide.includes(shape))
  }
  const widened = [...wideColumns, ...wideAreas]
  draft.note(code, 'done', 'widenedColumns', { count: wideColumns.length })
  draft.note(code, 'done', 'widenedRegions', { count: wideAreas.length })
  if (widened.some(({ textGroupId }) => textGroupId)) draft.note(code, 'done', 'textStrokesBack')
  draft.note(code, 'left', 'couldNotWiden', { count: targets.length - widened.length })
}

const thinCover: ResolveStep = (run) => {
  const { code, targets, draft } = run
  // Takes the greater of the present density and the floor, so that no object gets thinner cover.
  const count = countOf(targets, (shape) =>
    trySettings(run, shape, { density: Math.max(shape.sewAttributes.density, coverageFloorDensity(shape)) }),
  )
  draft.note(code, 'done', 'raisedToFloor', { count })
  draft.note(code, 'left', 'wouldRaiseAtFloor', { count: targets.length - count })
}

const denseLettering: ResolveStep = (run) => {
  const count = countOf(run.targets, (shape) => {
    const bar = letteringDensityBar(shape)
    // Rounded down to hundredths so as not to pass the bar: 0.437 gives 0.43. The small addition
    // is for products such as 0.29 * 100, which comes out just under 29 and would lose a whole
    // hundredth. Without a bar the object is left alone.
    return bar !== null && trySettings(run, shape, { density: Math.floor(bar * 100 + 1e-9) / 100 })
  })
  run.draft.note(run.code, 'done', 'loweredLettering', { count })
}

const longSatins: ResolveStep = (run) => {
  const mm = DEFAULT_MAX_STITCH_MM
  const count = countOf(run.targets, (shape) => trySettings(run, shape, { maxStitchLengthMm: mm }))
  run.draft.note(run.code, 'done', 'splitSatins', { count, mm })
}

/**
 * The direction has to stay null here as long as meanWidthMm measures by the automatic direction.
 */
const SATIN_AREA = {
  sewType: 'satin',
  density: COMMERCIAL_DENSITY.SATIN,
  direction: null,
  underSewPattern: 'center',
} as const

/** A straight stroke or a leaf is hardly wider anywhere than on the whole; a ring or an arc is where its bend is crossed. */
const MOST_BULGE = 1.5

/** Small areas and straight strokes sew better across than in rows, as long as no stitch gets too long or they too thin. */
function suitsSatin(shape: Shape, pullCompensation: number, longestMm: number): boolean {
  const { points, holes = [] } = shape
  const sewAttributes = { ...shape.sewAttributes, ...SATIN_AREA, pullCompensation }
  // Measured as the satin it would become, with the pull compensation on trial, not as the fill it
  // is now.
  const across = { ...shape, directionLines: [], sewAttributes }
  const { widestMm, thinShare } = satinWidths(across)
  // Holds for small areas and strokes alike: no stitch beyond the limit, and not too much of the
  // area too thin.
  if (widestMm > longestMm || thinShare > THIN_SATIN_SHARE) return false
  const rows = fillRowSpans(points, COMMERCIAL_DENSITY.FILL, null, holes)
  // Without any row the share of short ones tells nothing, so at least one is required.
  const isSmall =
    rows.spans > 0 && rows.shortShare > SHORT_ROW_SHARE && rows.longestSpanMm <= MAX_UNSUPPORTED_SATIN_MM
  // A stroke 3 mm wide on average may be 4.5 mm at its widest. With holes, only the test for small
  // areas can let an object through.
  return isSmall || (!holes.length && widestMm <= MOST_BULGE * meanWidthMm(across))
}

/** The area over the length that the stitches of a satin area follow one another along. */
function meanWidthMm(shape: Shape): number {
  const [outline] = sewnRings(shape)
  const { across } = pointsAlongAcross(outline, autoSatinDirectionDeg(shape.points))
  const length = Math.max(...across) - Math.min(...across)
  // A stroke of 6000 square units along 200 is 30 units wide, or 3 mm at ten units each. A length
  // of 0 gives 0 instead of a division by it.
  return length ? ringArea(outline) / length / UNITS_PER_MM : 0
}

/** What is too small for rows may have to be sewn a little wider than it is drawn until it holds a satin. */
const LEAST_PULLS_MM = [0, 0.3, 0.4, 0.5, 0.6]

/** Rows may be short only because of their direction. Longer ones are better than a satin whose stitches are split. */
const shortRows: ResolveStep = (run) => {
  const { code, targets, draft } = run
  const trySatin = (shape: Shape, longestMm: number) =>
    LEAST_PULLS_MM.some((least) => {
      // The present compensation is never reduced: from 0.35, the tries are 0.35 twice, then 0.4,
      // 0.5 and 0.6. The first that succeeds is taken and ends the search.
      const pullCompensation = Math.max(shape.sewAttributes.pullCompensation, least)
      return (
        suitsSatin(shape, pullCompensation, longestMm) &&
        trySettings(run, shape, { ...SATIN_AREA, pullCompensation })
      )
    })
  // Three tries in order of preference, each only for what the one before left over: a satin
  // within its usual cap, then rows in a free direction, and last a satin up to the longest
  // unsupported stitch. Swapping them would give long satins to fills that only needed turning.
  const wide = targets.filter((shape) => !trySatin(shape, satinCapMm(shape)))
  const short = wide.filter((shape) => !trySettings(run, shape, { direction: null }))
  const left = countOf(short, (shape) => !trySatin(shape, MAX_UNSUPPORTED_SATIN_MM))
  draft.note(code, 'done', 'turnedRows', { count: wide.length - short.length })
  // Adds up both rounds of satins. Of 10 targets, 6 pass the first try by, 4 are still short after
  // turning and 1 is left: 2 turned, 7 satins and 1 fill.
  draft.note(code, 'done', 'sewedSmallFills', { count: targets.length - wide.length + short.length - left })
  draft.note(code, 'left', 'leftAsFill', { count: left })
}

/**
 * The new outlines are taken without asking isBetter; whether they help shows when the tried
 * design is checked again.
 */
const brokenOutlines: ResolveStep = async ({ code, targets, draft, repair }) => {
  if (!targets.length) return
  const { changes } = await repair({ tool: 'nodeSimplifier', shapes: targets })
  const mended = changes.flatMap((change) => {
    // Reads the object from the draft each time, so a second change to it builds on the first.
    const shape = 'shapeId' in change && draft.shape(change.shapeId)
    const changed = shape && outlined(shape, change)
    if (!changed || !('shapeId' in change)) return []
    draft.take(code, change, changed)
    return change.shapeId
  })
  draft.note(code, 'done', 'simplifiedOutlines', { count: mended.length })
}

/**
 * A region needs three points to enclose anything, a line only two.
 */
export const OBJECT_STEPS = {
  'unclosed-region': closing(3, 'closedShapes', 'deletedSmallShapes'),
  'unclosed-line': closing(2, 'finishedLines', 'deletedOnePointLines'),
  'degenerate-region': specks,
  'sewn-twice': copies,
  'stitch-generation-failed': brokenOutlines,
  'satin-too-narrow': narrowSatins,
  'fill-cannot-cover': thinCover,
  'lettering-too-dense': denseLettering,
  'long-satin': longSatins,
  'fill-rows-too-short': shortRows,
} as const
