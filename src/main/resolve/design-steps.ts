// Findings that only show when the whole design is sewn.
import { frameSizeMm } from '../../shared/document/hoop-size'
import { nodesBox } from '../../shared/document/nodes-box'
import { defaultConnectorSettings } from '../../shared/document/settings/connector-settings'
import { COMMERCIAL_DENSITY } from '../../shared/document/settings/densities'
import { defaultOverlapSettings } from '../../shared/document/settings/overlap-settings'
import {
  DEFAULT_MAX_STITCH_MM,
  FILL_STITCH_LENGTH_MIN_MM,
} from '../../shared/document/settings/stitch-lengths'
import type { Shape } from '../../shared/document/shape'
import { boxHeight, boxUnion, boxWidth } from '../../shared/geometry/box'
import { UNITS_PER_MM } from '../../shared/geometry/units'
import { withDecimals } from '../../shared/localisation'
import { findingRemedy } from '../../shared/preflight/finding-texts'
import type { PreflightFinding } from '../../shared/preflight/findings'
import { fitsWhenCentred } from '../../shared/preflight/hoop-field'
import { hasUsualDensity, usualDensity } from '../../shared/preflight/sew-limits'
import { isBetter } from '../../shared/preflight/troubles'
import { hasKind } from '../../shared/sewing/stitch-kinds'
import { planUntil } from '../compute'
import { designAfter } from '../document/design-after'
import { measuredRuns, runsForEngine } from '../repairs/measured-stitches'
import { gatherObjects } from '../sew-path/gather-objects'
import { pathFigures } from '../sew-path/path-figures'
import { sewDesign } from '../stitches/sewn-design'
import type { ResolveStep } from './resolve-run'

/**
 * Slack for comparing densities: with a usual of 1, a density of 1.004 is left alone and 1.01 is
 * brought down to 1.
 */
const DENSER = 0.005

const isLeftOutWhenHidden = ({ message, remedy }: PreflightFinding) =>
  message !== 'tooDense' && remedy !== 'threadPileCrossing'

/**
 * Objects that were set denser than usual, or to tiny stitches, come back; never below it, as the cloth would show. What
 * lies hidden under others is left out where it isn't yet.
 */
const overload: ResolveStep = ({ code, findings, targets, draft }) => {
  // Reads the design as it was before this Resolve; steps added to the draft don't show here.
  const { autoRemoveOverlap } = draft.design.overlapSettings ?? defaultOverlapSettings()
  // One such finding is enough. The setting is for the whole design and is applied after the
  // changes of single objects.
  if (!autoRemoveOverlap && findings.some(isLeftOutWhenHidden)) {
    draft.step('SetOverlapSettings', { settings: { autoRemoveOverlap: true } })
    draft.note(code, 'done', 'leftOutHidden')
  }
  // The filter also does the work: an object passes only once its change is in the draft, so the
  // count below is of real changes.
  const dense = targets.filter((shape) => {
    const changed = noDenserThanUsual(shape)
    if (!changed || !isBetter(changed, shape, null)) return false
    const { id: shapeId, sewAttributes, borderAttributes = null } = changed
    draft.take(code, { kind: 'sew', shapeId, sewAttributes }, changed)
    // Asks the object as it was, since in the changed one the border is already back at its usual
    // density. Both changes hand over the same finished object, as the draft keeps whichever comes
    // last.
    if (isDenseBorder(shape)) draft.take(code, { kind: 'border', shapeId, borderAttributes }, changed)
    return true
  })
  draft.note(code, 'done', 'broughtBack', { count: dense.length })
  // Imported stitches and other objects get separate notes, and a mixed selection gets both. They
  // are written even after a success, because outcome shows what is left only while the finding is
  // still there.
  const laid = targets.filter((shape) => hasKind(shape, 'imported'))
  if (laid.length) draft.note(code, 'left', 'denseAsLaid')
  if (laid.length < targets.length) draft.note(code, 'left', 'densityLeft')
}

/** An object whose settings lay more stitches than usual, without that; null for any other, and where it has its reasons. */
function noDenserThanUsual(shape: Shape): Shape | null {
  if (!hasUsualDensity(shape)) return null
  const { sewAttributes, borderAttributes } = shape
  const usual = usualDensity(shape)
  const isDense = sewAttributes.density > usual + DENSER
  // A limit that isn't set counts as the default. One of 0 is not taken for tiny stitches, so it
  // stays as it is.
  const { maxStitchLengthMm: longest = DEFAULT_MAX_STITCH_MM } = sewAttributes
  const isChopped = longest > 0 && longest <= FILL_STITCH_LENGTH_MIN_MM
  if (!isDense && !isChopped && !isDenseBorder(shape)) return null
  // Builds a copy in which only the settings at fault are replaced; the object passed in must stay
  // intact, as the caller compares the two.
  return {
    ...shape,
    sewAttributes: {
      ...sewAttributes,
      ...(isDense && { density: usual }),
      ...(isChopped && { maxStitchLengthMm: DEFAULT_MAX_STITCH_MM }),
    },
    ...(borderAttributes &&
      isDenseBorder(shape) && {
        borderAttributes: { ...borderAttributes, density: COMMERCIAL_DENSITY.SATIN_BORDER },
      }),
  }
}

/**
 * Only an enabled satin border counts; one that is switched off or sewn otherwise is never changed
 * for its density.
 */
const isDenseBorder = ({ borderAttributes: border }: Shape): boolean =>
  border?.enabled === true &&
  border.sewType === 'satin' &&
  border.density > COMMERCIAL_DENSITY.SATIN_BORDER + DENSER

const microStitches: ResolveStep = async ({ code, targets, draft, repair }) => {
  // Stitches depend on the repairs drafted so far, so they are measured on the design with those
  // applied, not on the original.
  const design = draft.tried()
  const named = new Set(targets.map(({ id }) => id))
  // Taken from the tried design, so that outlines and measured stitches belong together. Open
  // objects are dropped.
  const shapes = design.shapes.filter(({ id, closed }) => closed && named.has(id))
  const runs = await measuredRuns(
    design,
    shapes.map(({ id }) => id),
  )
  // The engine gets every object as surroundings, but stitches only for those to be mended.
  const context = { shapes: design.shapes, stitchRuns: runsForEngine(runs) }
  const { changes, report, reason } = await repair({ tool: 'lengthenMicroStitches', shapes, context })
  const notes = draft.notes(code)
  for (const change of changes) {
    // Changes that name no object, or one that is no longer in the draft, are passed over.
    const shape = 'shapeId' in change && draft.shape(change.shapeId)
    if (shape && 'shapeId' in change) draft.take(code, change, shape)
  }
  // The lists are the draft's own, so a push is enough. The engine's reason is told only when it
  // changed nothing.
  if (changes.length) notes.done.push(report)
  else if (reason) notes.left.push(reason)
}

const centring: ResolveStep = ({ code, findings, draft }) => {
  const { hoopSize, multiHoop } = draft.design
  const box = boxUnion(draft.shapes.map(nodesBox))
  // Without objects there is no box, and nothing to move or to tell.
  if (!box) return
  // Uses the objects as drafted so far, since earlier repairs may have made them larger.
  if (fitsWhenCentred(draft.design, draft.shapes)) {
    const [found] = findings
    // Its outlines fit, and a border hangs out all the same.
    if (found.remedy === 'outOfHoop') {
      draft.notes(code).left.push(findingRemedy(found))
      return
    }
    // Goes through moveAll, not step, so that all objects are reported as changed though none was
    // taken singly.
    draft.moveAll('CenterDesign', { target: 'hoop' })
    draft.note(code, 'done', multiHoop ? 'centredMulti' : 'centred')
    return
  }
  // Sizes are told in millimetres with one decimal: at ten units to the millimetre, 1234 units
  // read as 123.4.
  const [w, h] = [boxWidth(box), boxHeight(box)].map((units) => withDecimals(units / UNITS_PER_MM, 1))
  draft.note(code, 'left', multiHoop ? 'tooBigMulti' : 'tooBigHoop', { w, h, hoop: frameSizeMm(hoopSize) })
}

/**
 * Each colour is sewn together, on the design as it will be: the ends of the objects are where they will be. Fewer changes of colour
 * may cost a trim; but where the best order by place would take names apart, all else stays in its turn.
 */
const trims: ResolveStep = async ({ code, draft, signal }) => {
  const design = draft.tried()
  const { shapes, connectorSettings: settings = defaultConnectorSettings() } = design
  const { endpoints } = await gatherObjects(design, () => false)
  // Sews the whole design in the given order to count its real trims and colour changes. That
  // takes long, so a stop is looked for before each go.
  const sewnIn = async (order: string[]) => {
    signal.throwIfAborted()
    const tried = designAfter(design, { type: 'ApplySewPath', payload: { order } })
    return { order, ...pathFigures(await sewDesign(tried, { byEffect: true })) }
  }
  const task = { shapes, settings, endpoints }
  const byPlace = await sewnIn(await planUntil(signal, 'coloursOrder', task))
  const gathered = await sewnIn(await planUntil(signal, 'gatheredColours', task))
  // The gathered order has to save trims without costing a colour change. With 5 changes each, 9
  // trims beat 12; with 6 changes against 5 it loses however few its trims are. A tie goes to the
  // order by place.
  const isGathered = gathered.colourChanges <= byPlace.colourChanges && gathered.trims < byPlace.trims
  const { order } = isGathered ? gathered : byPlace
  // An order that equals the present one adds no step, so it doesn't pass for a repair that was
  // tried.
  if (order.some((id, place) => id !== shapes[place].id)) {
    draft.step('ApplySewPath', { order })
    draft.note(code, 'done', 'reorderedSewing')
  }
  draft.note(code, 'left', 'trimsForced')
}

/**
 * The keys are finding codes. Together with OBJECT_STEPS they must cover each resolvable code; the
 * order of the repairs comes from RESOLVABLE, not from here.
 */
export const DESIGN_STEPS = {
  'density-overload': overload,
  'short-stitch-clusters': microStitches,
  'short-stitches': microStitches,
  'out-of-hoop': centring,
  'excess-trims': trims,
} as const
