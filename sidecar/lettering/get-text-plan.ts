// The engine method "getTextPlan": one line of lettering as outlines and satin columns.
import type { TextPlan } from '../../src/shared/lettering/text-plan'
import type { MethodContext } from '../protocol/method'
import { numberParam, sizeParam, textParam } from '../protocol/params'
import { requestedFace } from './plan/face-of'
import { textPlan } from './plan/text-plan'

export const getTextPlan = (
  params: Readonly<Record<string, unknown>>,
  context: Pick<MethodContext, 'resourcesFolder'>,
): TextPlan =>
  textPlan(requestedFace(params, context), {
    text: textParam(params, 'text'),
    heightMm: sizeParam(params, 'height_mm'),
    widthPct: sizeParam(params, 'width_pct', 100),
    letterSpacingMm: numberParam(params, 'letter_spacing_mm', 0),
  })
