// Fit to Hoop: the design in the largest size that the hoop can sew, in the middle of it.
import type { DesignDocument } from '../../../shared/document/design-document'
import { boxCentre, boxHeight, boxWidth, pointsBox } from '../../../shared/geometry/box'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { designFrame, frameCentre } from '../../../shared/multi-hoop/design-frame'
import { t } from '../../localisation'
import { outlinesBox } from '../../stage/objects/outline'
import { formatSize, type UnitSystem } from '../../units/lengths'
import { scaleUntilRight } from '../resize/scale-until-right'
import { oneStep, type Refusal, runAction } from '../run-action'
import { fitToHoopPlan } from './fit-plan'

function planFor(design: DesignDocument, marginMm: number) {
  const box = outlinesBox(design.shapes)
  // Curves reach beyond their nodes.
  const nodes = pointsBox(design.shapes.flatMap(({ points }) => points))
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
  const { box, plan } = planFor(design, marginMm)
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
  runAction('layout', ({ tabId, send }) => {
    const next = (design: DesignDocument, tries: number) => {
      const { box, plan } = planFor(design, marginMm)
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
    return scaleUntilRight(tabId, next, send)
  })
