// How closely a picture is traced: what the user sets on the import screen, and what it means for a trace.
import type { SettingRange } from '../../shared/document/settings/setting-ranges'
import {
  minAreaFromPermille,
  NODE_FIT_MM_DEFAULT,
  type TraceOptions,
} from '../../shared/tracing/traced/trace-fields'

export interface TraceSettings {
  /** Measured in millimetres of the finished design, once it has a size. */
  readonly sizeAware: boolean
  /** Otherwise: few nodes, with a curve that follows the artwork. */
  readonly nodeFit: boolean
  readonly detail: number
  readonly despecklePermille: number
  readonly detailMm: number
  readonly despeckleMm2: number
  readonly holeDespeckleMm2: number
  readonly cornerDeg: number
  readonly maxTurnDeg: number
  readonly cornerScaleMm: number
  /** Either way. */
  readonly smoothPx: number
}

export type TraceNumber = {
  [K in keyof TraceSettings]: TraceSettings[K] extends number ? K : never
}[keyof TraceSettings]

export const DEFAULT_TRACE_SETTINGS: TraceSettings = {
  sizeAware: false,
  nodeFit: true,
  detail: 0.0001,
  despecklePermille: 0.05,
  detailMm: 0.1,
  despeckleMm2: 0.5,
  holeDespeckleMm2: 0,
  cornerDeg: 40,
  maxTurnDeg: 75,
  cornerScaleMm: 2,
  smoothPx: 0,
}

export const TRACE_RANGES: Readonly<Record<TraceNumber, SettingRange>> = {
  detail: { min: 0.0001, max: 0.0101, step: 0.0005 },
  despecklePermille: { min: 0, max: 2, step: 0.05 },
  detailMm: { min: 0.05, max: 1, step: 0.05 },
  despeckleMm2: { min: 0, max: 5, step: 0.01 },
  holeDespeckleMm2: { min: 0, max: 5, step: 0.1 },
  cornerDeg: { min: 0, max: 90, step: 5 },
  maxTurnDeg: { min: 10, max: 90, step: 1 },
  cornerScaleMm: { min: 0.2, max: 5, step: 0.1 },
  smoothPx: { min: 0, max: 8, step: 1 },
}

/** The smallest part that an area may break into: what is dirt in a picture is also too small to sew. */
export const regionFloorMm2For = (despecklePermille: number): number => despecklePermille * 10

export const isDefaultTrace = (settings: TraceSettings): boolean =>
  (Object.keys(DEFAULT_TRACE_SETTINGS) as (keyof TraceSettings)[]).every(
    (field) => settings[field] === DEFAULT_TRACE_SETTINGS[field],
  )

/** `finishedMm` is the longer side of the design; 0 while it has no size. */
export function toTraceOptions(
  settings: TraceSettings,
  picture: { readonly width: number; readonly height: number },
  finishedMm: number,
): TraceOptions {
  const within = (field: TraceNumber) => {
    const { min, max } = TRACE_RANGES[field]
    return Math.min(max, Math.max(min, settings[field]))
  }
  const { despecklePermille } = settings
  const always = {
    epsilonFactor: within('detail'),
    smoothPx: Math.round(within('smoothPx')),
  }
  // Thread alone tells what is too small: a share of the picture would take the letters of a logo on a large page.
  if (!(finishedMm > 0))
    return { ...always, minArea: minAreaFromPermille(despecklePermille, picture.width, picture.height) }
  if (!settings.sizeAware) {
    return {
      ...always,
      finishedMm,
      regionFloorMm2: regionFloorMm2For(despecklePermille),
      nodeFitMm: settings.nodeFit ? NODE_FIT_MM_DEFAULT : 0,
    }
  }
  return {
    ...always,
    finishedMm,
    detailMm: within('detailMm'),
    despeckleMm2: within('despeckleMm2'),
    holeDespeckleMm2: within('holeDespeckleMm2'),
    cornerDeg: within('cornerDeg'),
    maxSmoothTurnDeg: within('maxTurnDeg'),
    cornerScaleMm: within('cornerScaleMm'),
  }
}
