import type { Handlers } from '../../bridge/operation'
import type { ColumnRails, pictureOperations } from '../../bridge/pictures'
import type { ClickBooleanAnswer, ClickTraceAnswer, StrokeAnswer } from '../../shared/tracing/clicked-area'
import { traceFields } from '../../shared/tracing/trace-fields'
import type { Segmentation, TracedPicture, TraceRequest } from '../../shared/tracing/traced-picture'
import { callSidecar, sidecarErrorText } from '../engine'
import { letterColumns, letterColumnsEnabled } from './letter-columns'

export const pictureHandlers: Handlers<typeof pictureOperations> = {
  segmentImage: (image_path, max_colors) => ask<Segmentation>('segmentImage', { image_path, max_colors }),
  vectorizeRegions(image_path, color_roles, options, fringes) {
    const request: TraceRequest = {
      image_path,
      color_roles,
      ...traceFields(options),
      ...(fringes?.length && { fringes }),
    }
    return ask<TracedPicture>('vectorizeRegions', request)
  },
  traceLetterColumnsEnabled: letterColumnsEnabled,
  regionToSatinColumn: (points, options) => ask<ColumnRails>('regionToSatinColumn', { points, ...options }),
  regionToLetterColumns: letterColumns,
  traceClickMask: (clicked) => ask<ClickTraceAnswer>('traceClickMask', clicked),
  clickStrokeColumns: (clicked) => ask<StrokeAnswer>('clickStrokeColumns', clicked),
  clickRegionBoolean: (change) => ask<ClickBooleanAnswer>('clickRegionBoolean', change),
}

/** A failure reaches the window in the user's words. */
async function ask<Answer>(method: string, params: object): Promise<Answer> {
  try {
    return await callSidecar<Answer>(method, params)
  } catch (error) {
    throw new Error(sidecarErrorText(error))
  }
}
