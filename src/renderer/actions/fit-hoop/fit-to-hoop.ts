// Fit to Hoop: the design in the largest size that the hoop can sew, in the middle of it.
import type { DesignDocument } from '../../../shared/document/design-document'
import { boxHeight, boxWidth } from '../../../shared/geometry/box'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { designFrame, frameCentre } from '../../../shared/multi-hoop/design-frame'
import { t, withDecimals } from '../../localisation'
import { outlinesBox } from '../../stage/objects/outline'
import { oneStep, type Refusal, runAction } from '../run-action'
import { fitToHoopPlan } from './fit-plan'

function planFor(design: DesignDocument, marginMm: number) {
  const { shapes } = design
  const points = shapes.flatMap((shape) => shape.points)
  const box = outlinesBox(shapes)
  if (!box) return { box, plan: null }
  const sum = points.reduce((all, { x, y }) => ({ x: all.x + x, y: all.y + y }), { x: 0, y: 0 })
  const centroid = { x: sum.x / points.length, y: sum.y / points.length }
  return { box, plan: fitToHoopPlan(box, centroid, designFrame(design), marginMm, frameCentre(design)) }
}

export interface FitPreview {
  readonly fromMm: string
  readonly toMm: string
  readonly pct: number
}

/** What it would come to; null when nothing can be fitted. */
export function fitPreviewFor(design: DesignDocument, marginMm: number): FitPreview | null {
  const { box, plan } = planFor(design, marginMm)
  if (!box || !plan) return null
  const inMm = (length: number) => withDecimals(length / UNITS_PER_MM, 1)
  return {
    fromMm: t('app.canvasArea.vV2Mm', { v: inMm(boxWidth(box)), v2: inMm(boxHeight(box)) }),
    toMm: t('app.canvasArea.tofixedToFixed2Mm', {
      toFixed: withDecimals(plan.resultWMm, 1),
      toFixed2: withDecimals(plan.resultHMm, 1),
    }),
    pct: Math.round(plan.scaleFactor * 100),
  }
}

export const fitToHoop = (marginMm: number): Promise<Refusal> =>
  runAction('layout', async ({ design, send }) => {
    const { box, plan } = planFor(design, marginMm)
    if (!box) throw new Error(t('app.canvasArea.nothingFitDesignEmpty'))
    if (!plan) throw new Error(t('app.canvasArea.marginLeavesNoRoomInside'))
    const { scaleFactor, dx, dy } = plan
    // In this order and with nothing else, lettering is set anew at its size instead of being stretched.
    await send(
      oneStep(t('app.canvasArea.fitToHoop'), [
        { type: 'ResizeDesign', payload: { scaleFactor } },
        { type: 'TranslateShapes', payload: { shapeIds: design.shapes.map(({ id }) => id), dx, dy } },
      ]),
    )
  })
