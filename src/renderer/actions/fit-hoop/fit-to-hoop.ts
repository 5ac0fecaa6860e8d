// Fit to Hoop: the design in the largest size that the hoop can sew, in the middle of it.
import type { DesignDocument } from '../../../shared/document/design-document'
import { fitScaleInHoop } from '../../../shared/document/hoop-fit'
import { boxCentre, boxHeight, boxWidth } from '../../../shared/geometry/box'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { designFrame, frameCentre } from '../../../shared/multi-hoop/design-frame'
import { getDesign, shownTabId } from '../../document/open-designs'
import { t } from '../../localisation'
import { shapesBox } from '../../stage/objects/boxes'
import { outlinesBox } from '../../stage/objects/outline'
import { sewnBox } from '../../stitches/sewn-box'
import { formatSize, type UnitSystem } from '../../units/lengths'
import { revealShapes } from '../../view/canvas-view'
import { scaleUntilRight } from '../resize/scale-until-right'
import { oneStep, type Refusal, runAction } from '../run-action'
import { fitToHoopPlan } from './fit-plan'

/** Thread that reaches beyond the outlines, as that of a wide border does, must stay within the hoop. It grows with the design. */
function sewableMargin(design: DesignDocument, marginMm: number): number {
  const [outlines, sewn] = [outlinesBox(design.shapes), sewnBox(design.shapes)]
  if (!outlines || !sewn) return marginMm
  const beyond = Math.max(
    outlines.minX - sewn.minX,
    outlines.minY - sewn.minY,
    sewn.maxX - outlines.maxX,
    sewn.maxY - outlines.maxY,
  )
  const [width, height] = [boxWidth(outlines), boxHeight(outlines)].map(
    (length) => (length + 2 * beyond) / UNITS_PER_MM,
  )
  const scale = fitScaleInHoop(width, height, designFrame(design))
  return Math.max(marginMm, (beyond / UNITS_PER_MM) * scale)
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
  const { box, plan } = planFor(design, sewableMargin(design, marginMm))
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
  runAction('layout', async ({ tabId, design: before, send }) => {
    const margin = sewableMargin(before, marginMm)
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
