// Fit to Hoop: the design in the largest size that the hoop can sew, in the middle of it.
import type { DesignDocument } from '../../../shared/document/design-document'
import { shapeScaler } from '../../../shared/document/edits/scaled'
import { fitScaleInHoop } from '../../../shared/document/hoop-fit'
import { isRoundHoop } from '../../../shared/document/hoop-size'
import { LEGACY_BORDER_WIDTH_MM } from '../../../shared/document/settings/border-attributes'
import { isBandBorder } from '../../../shared/document/settings/sew-types'
import { isAppliqueShape, type Shape } from '../../../shared/document/shape'
import { type Box, boxCentre, boxHeight, boxUnion, boxWidth } from '../../../shared/geometry/box'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { designFrame, frameCentre } from '../../../shared/multi-hoop/design-frame'
import { getDesign, shownTabId } from '../../document/open-designs'
import { t } from '../../localisation'
import { shapesBox } from '../../stage/objects/boxes'
import { outlinesBox } from '../../stage/objects/outline'
import { sewnBox, threadBeyond } from '../../stitches/sewn-box'
import { formatSize, type UnitSystem } from '../../units/lengths'
import { revealShapes } from '../../view/canvas-view'
import { scaleUntilRight } from '../resize/scale-until-right'
import { oneStep, type Refusal, runAction } from '../run-action'
import { fitToHoopPlan } from './fit-plan'

/** What grows with the design, and the appliqués: their covers stay as wide as they are. */
const parted = (shapes: readonly Shape[]) => [
  shapes.filter((shape) => !isAppliqueShape(shape)),
  shapes.filter(isAppliqueShape),
]

const bandWidthMm = ({ borderAttributes: border }: Shape): number =>
  border?.enabled && isBandBorder(border.sewType) ? (border.widthMm ?? LEGACY_BORDER_WIDTH_MM) : 0

/**
 * How far thread will lie beyond the outlines once the design is scaled, by how far it does now. The points of a border grow with its
 * width, which has its limits; what is added against the pull stays.
 */
function reachAt(shapes: readonly Shape[], now: number): (scale: number) => number {
  const [widest] = parted(shapes)[0].sort((a, b) => bandWidthMm(b) - bandWidthMm(a))
  const width = widest ? bandWidthMm(widest) : 0
  if (!width) return () => now
  const pull = Math.min(now, ((widest.borderAttributes?.pullCompensation ?? 0) / 2) * UNITS_PER_MM)
  return (scale) => {
    const scaled = shapeScaler(shapes, { x: scale, y: scale }, { x: 0, y: 0 })(widest)
    return pull + ((now - pull) * bandWidthMm(scaled)) / width
  }
}

/** Each leaves an error that is smaller by the share of the hoop that doesn't grow with the design. */
const ROUNDS = 6

/** The margin that the outlines need, so that thread beyond them keeps the one that was asked for. */
function outlineMargin(design: DesignDocument, marginMm: number, sewn: readonly (Box | null)[]): number {
  const outlines = outlinesBox(design.shapes)
  if (!outlines) return marginMm
  const [border, cover] = sewn.map((thread) => {
    const { minX, minY, maxX, maxY } = boxUnion([outlines, thread])!
    return Math.max(outlines.minX - minX, outlines.minY - minY, maxX - outlines.maxX, maxY - outlines.maxY)
  })
  const frame = designFrame(design)
  const reach = reachAt(design.shapes, border)
  let scale = 1
  let beyond = 0
  for (let round = 0; round < ROUNDS && scale > 0; round++) {
    beyond = Math.max(reach(scale), cover) / UNITS_PER_MM
    const [width, height] = [boxWidth(outlines), boxHeight(outlines)].map(
      (length) => length / UNITS_PER_MM + (2 * beyond) / scale,
    )
    scale = fitScaleInHoop(width, height, frame, marginMm)
  }
  // The corners of a band lie farther out than its sides, and a round hoop is narrowest there.
  return marginMm + beyond * (isRoundHoop(frame) ? Math.SQRT2 : 1)
}

function planFor(design: DesignDocument, marginMm: number) {
  const box = outlinesBox(design.shapes)
  // Curves reach beyond their nodes.
  const nodes = shapesBox(design.shapes)
  const plan =
    box && nodes && fitToHoopPlan(box, boxCentre(nodes), designFrame(design), marginMm, frameCentre(design))
  return { box, plan }
}

export interface FitPreview {
  readonly from: string
  readonly to: string
  readonly pct: number
}

/** What it would come to; null when nothing can be fitted. */
export function fitPreviewFor(design: DesignDocument, marginMm: number, unit: UnitSystem): FitPreview | null {
  const { box, plan } = planFor(design, outlineMargin(design, marginMm, parted(design.shapes).map(sewnBox)))
  if (!box || !plan) return null
  return {
    from: formatSize(boxWidth(box) / UNITS_PER_MM, boxHeight(box) / UNITS_PER_MM, unit),
    to: formatSize(plan.resultWMm, plan.resultHMm, unit),
    pct: Math.round(plan.scaleFactor * 100),
  }
}

/** So much smaller than the room a design may stay whose letters had to be fitted again. */
const SPARE = 0.01
const ROUNDING = 1e-6

export const fitToHoop = (marginMm: number): Promise<Refusal> =>
  runAction('layout', async ({ tabId, design: before, send, needUnchanged }) => {
    const sewn = await Promise.all(parted(before.shapes).map((shapes) => threadBeyond(tabId, shapes)))
    needUnchanged(before.shapes)
    const margin = outlineMargin(before, marginMm, sewn)
    const next = (design: DesignDocument, tries: number) => {
      const { box, plan } = planFor(design, margin)
      if (!box) throw new Error(t('app.canvasArea.nothingFitDesignEmpty'))
      if (!plan) throw new Error(t('app.canvasArea.marginLeavesNoRoomInside'))
      const { scaleFactor: room, dx, dy } = plan
      const isFitted = room > 1 - ROUNDING && room < 1 + SPARE
      if (tries > 0 && isFitted) return null
      const shapeIds = design.shapes.map(({ id }) => id)
      return {
        due: tries > 0 ? room * (1 - SPARE / 2) : room,
        // In this order and with nothing else, lettering is set anew at its size instead of being stretched.
        command: (scaleFactor: number) =>
          oneStep(t('app.canvasArea.fitToHoop'), [
            { type: 'ResizeDesign', payload: { scaleFactor } },
            { type: 'TranslateShapes', payload: { shapeIds, dx, dy } },
          ]),
      }
    }
    await scaleUntilRight(tabId, next, send)
    // A name that is too long for the hoop was typed to its end, and the view stands there.
    if (tabId === shownTabId()) revealShapes(getDesign().shapes.map(({ id }) => id))
  })
