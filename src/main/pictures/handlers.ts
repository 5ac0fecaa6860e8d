/*
 * Answers the window's requests about pictures, nearly all by handing them to the engine through
 * `ask`, which turns a failure into an error with readable text. Letter columns go by their own
 * module instead, so their failures don't pass through `ask`. Nothing is remembered between
 * requests.
 */
import type { Handlers } from '../../bridge/operation'
import type { pictureOperations } from '../../bridge/pictures'
import type { AnswerOf, EngineMethod, ParamsOf } from '../../shared/engine-methods'
import { traceFields } from '../../shared/tracing/traced/trace-fields'
import type { TraceRequest } from '../../shared/tracing/traced/traced-picture'
import { callSidecar, sidecarErrorText } from '../engine'
import { letterColumns, letterColumnsEnabled } from './letter-columns'

export const pictureHandlers: Handlers<typeof pictureOperations> = {
  segmentImage: (image_path, max_colors) => ask('segmentImage', { image_path, max_colors }),
  vectorizeRegions(image_path, color_roles, options, fringes) {
    // An empty list of fringes is sent as undefined, just like none at all, so the engine has one
    // case less to tell apart.
    const request: TraceRequest = {
      image_path,
      color_roles,
      ...traceFields(options),
      fringes: fringes?.length ? fringes : undefined,
    }
    return ask('vectorizeRegions', request)
  },
  traceLetterColumnsEnabled: letterColumnsEnabled,
  regionToSatinColumn: (points, options) => ask('regionToSatinColumn', { points, ...options }),
  regionToLetterColumns: letterColumns,
  traceClickMask: (clicked) => ask('traceClickMask', clicked),
  clickStrokeColumns: (clicked) => ask('clickStrokeColumns', clicked),
  clickRegionBoolean: (change) => ask('clickRegionBoolean', change),
}

/** A failure reaches the window in the user's words. */
async function ask<Method extends EngineMethod>(
  method: Method,
  params: ParamsOf<Method>,
): Promise<AnswerOf<Method>> {
  try {
    // The `await` has to stay: without it a rejected call would leave the `try` before it fails,
    // and the raw error would reach the caller.
    return await callSidecar(method, params)
  } catch (error) {
    throw new Error(sidecarErrorText(error))
  }
}
