// Findings that only show when the whole design is sewn.
import { frameSizeMm } from '../../shared/document/hoop-size'
import { defaultConnectorSettings } from '../../shared/document/settings/connector-settings'
import { COMMERCIAL_DENSITY } from '../../shared/document/settings/densities'
import { defaultOverlapSettings } from '../../shared/document/settings/overlap-settings'
import { boxHeight, boxWidth, pointsBox } from '../../shared/geometry/box'
import { UNITS_PER_MM } from '../../shared/geometry/units'
import { withDecimals } from '../../shared/localisation'
import type { PreflightFinding } from '../../shared/preflight/findings'
import { fitsWhenCentred } from '../../shared/preflight/hoop-field'
import { isBetter } from '../../shared/preflight/troubles'
import { isPuffShape } from '../../shared/puff/eligibility'
import { isFoamSatin } from '../../shared/puff/foam-satin'
import { bodyKind } from '../../shared/sewing/body-kind'
import { hasKind } from '../../shared/sewing/stitch-kinds'
import { planUntil } from '../compute'
import { measuredRuns, runsForEngine } from '../repairs/measured-stitches'
import { gatherObjects } from '../sew-path/gather-objects'
import type { ResolveStep } from './resolve-run'

const DENSER = 0.005

const isLeftOutWhenHidden = ({ message, remedy }: PreflightFinding) =>
  message !== 'thickThread' && remedy !== 'threadPileCrossing'

/**
 * Objects that were set denser than usual come back; never below it, as the cloth would show. What lies hidden under others
 * is left out where it isn't yet.
 */
const overload: ResolveStep = ({ code, findings, targets, draft }) => {
  const { autoRemoveOverlap } = draft.design.overlapSettings ?? defaultOverlapSettings()
  if (!autoRemoveOverlap && findings.some(isLeftOutWhenHidden)) {
    draft.step('SetOverlapSettings', { settings: { autoRemoveOverlap: true } })
    draft.note(code, 'done', 'leftOutHidden')
  }
  const dense = targets.filter((shape) => {
    const kind = bodyKind(shape)
    if (!kind || shape.knockdown || (kind === 'column' && shape.textGroupId)) return false
    if (isPuffShape(shape) || isFoamSatin(shape.sewAttributes)) return false
    const density = COMMERCIAL_DENSITY[kind === 'fill' ? 'FILL' : 'SATIN']
    if (shape.sewAttributes.density <= density + DENSER) return false
    const sewAttributes = { ...shape.sewAttributes, density }
    const changed = { ...shape, sewAttributes }
    if (!isBetter(changed, shape, null)) return false
    draft.take(code, { kind: 'sew', shapeId: shape.id, sewAttributes }, changed)
    return true
  })
  draft.note(code, 'done', 'broughtBack', { count: dense.length })
  const laid = targets.filter((shape) => hasKind(shape, 'imported'))
  if (laid.length) draft.note(code, 'left', 'denseAsLaid')
  if (laid.length < targets.length) draft.note(code, 'left', 'densityLeft')
}

const microStitches: ResolveStep = async ({ code, targets, draft, repair }) => {
  const design = draft.tried()
  const named = new Set(targets.map(({ id }) => id))
  const shapes = design.shapes.filter(({ id, closed }) => closed && named.has(id))
  const runs = await measuredRuns(
    design,
    shapes.map(({ id }) => id),
  )
  const context = { shapes: design.shapes, stitchRuns: runsForEngine(runs) }
  const { changes, report, reason } = await repair({ tool: 'lengthenMicroStitches', shapes, context })
  const notes = draft.notes(code)
  for (const change of changes) {
    const shape = 'shapeId' in change && draft.shape(change.shapeId)
    if (shape && 'shapeId' in change) draft.take(code, change, shape)
  }
  if (changes.length) notes.done.push(report)
  else if (reason) notes.left.push(reason)
}

const centring: ResolveStep = ({ code, draft }) => {
  const { hoopSize, multiHoop } = draft.design
  const box = pointsBox(draft.shapes.flatMap(({ points }) => points))
  if (!box) return
  if (fitsWhenCentred(draft.design, draft.shapes)) {
    draft.moveAll('CenterDesign', { target: 'hoop' })
    draft.note(code, 'done', multiHoop ? 'centredMulti' : 'centred')
    return
  }
  const [w, h] = [boxWidth(box), boxHeight(box)].map((units) => withDecimals(units / UNITS_PER_MM, 1))
  draft.note(code, 'left', multiHoop ? 'tooBigMulti' : 'tooBigHoop', { w, h, hoop: frameSizeMm(hoopSize) })
}

/** Each colour is sewn together, on the design as it will be: the ends of the objects are where they will be. */
const trims: ResolveStep = async ({ code, draft, signal }) => {
  const design = draft.tried()
  const { shapes, connectorSettings: settings = defaultConnectorSettings() } = design
  const { endpoints } = await gatherObjects(design, () => false)
  const order = await planUntil(signal, 'coloursOrder', { shapes, settings, endpoints })
  if (order.some((id, place) => id !== shapes[place].id)) {
    draft.step('ApplySewPath', { order })
    draft.note(code, 'done', 'reorderedSewing')
  }
  draft.note(code, 'left', 'trimsForced')
}

export const DESIGN_STEPS = {
  'density-overload': overload,
  'short-stitch-clusters': microStitches,
  'short-stitches': microStitches,
  'out-of-hoop': centring,
  'excess-trims': trims,
} as const
