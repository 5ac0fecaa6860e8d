// From the settings of a trace to what the stitch engine is sent.
import type { PipelineParams } from './pipeline-params'
import type { TraceFields } from './traced-picture'
import { TRAP_OVERLAP_MM } from './trapping'

/** The part of the settings that the engine reads, with the areas and sizes that the caller has worked out. */
export interface TraceOptions
  extends Pick<
    PipelineParams,
    | 'epsilonFactor'
    | 'smoothPx'
    | 'detailMm'
    | 'despeckleMm2'
    | 'holeDespeckleMm2'
    | 'cornerDeg'
    | 'maxSmoothTurnDeg'
    | 'cornerScaleMm'
    | 'nodeFitMm'
    | 'strokeFloorMm'
    | 'regionFloorMm2'
  > {
  /** Pixels² of the picture. */
  readonly minArea?: number
  /** The longer side of the finished design. */
  readonly finishedMm?: number
}

/** So far may a curve stray from the border in a picture: a quarter of a thread, which nobody sees. */
export const NODE_FIT_MM_DEFAULT = 0.1
/** A single thread: what is drawn finer is sewn in lines, and broader strokes get the width of satin when they are made columns. */
const STROKE_FLOOR_MM_DEFAULT = 0.4
/** Smaller areas would be a knot of thread. */
export const REGION_FLOOR_MM2_DEFAULT = 0.5

export const minAreaFromPermille = (permille: number, width: number, height: number): number =>
  Math.round((permille / 1000) * width * height)

/** Millimetres mean something only to a trace that knows the finished size. */
export function traceFields(options: TraceOptions = {}): TraceFields {
  const { epsilonFactor, smoothPx, minArea, finishedMm } = options
  const sized = finishedMm !== undefined && finishedMm > 0 ? sizedFields(options) : {}
  return defined({
    epsilon_factor: epsilonFactor,
    smooth_px: smoothPx === undefined ? undefined : Math.round(smoothPx),
    min_area: minArea === undefined ? undefined : Math.round(minArea),
    ...sized,
    finished_mm: Object.keys(sized).length ? finishedMm : undefined,
  })
}

function sizedFields(options: TraceOptions): TraceFields {
  const { nodeFitMm, strokeFloorMm, regionFloorMm2, cornerDeg = 0, despeckleMm2 } = options
  const nodeFit = cornerDeg > 0 ? 0 : (nodeFitMm ?? NODE_FIT_MM_DEFAULT)
  const strokeFloor = strokeFloorMm ?? STROKE_FLOOR_MM_DEFAULT
  const regionFloor = despeckleMm2 === undefined ? (regionFloorMm2 ?? REGION_FLOOR_MM2_DEFAULT) : 0
  return defined({
    detail_mm: options.detailMm,
    despeckle_mm2: despeckleMm2,
    hole_despeckle_mm2: options.holeDespeckleMm2,
    corner_deg: options.cornerDeg,
    max_smooth_turn_deg: options.maxSmoothTurnDeg,
    corner_scale_mm: options.cornerScaleMm,
    node_fit_mm: nodeFit || undefined,
    stroke_floor_mm: strokeFloor || undefined,
    stroke_floor_trap_mm: strokeFloor ? TRAP_OVERLAP_MM : undefined,
    region_floor_mm2: regionFloor || undefined,
  })
}

const defined = (fields: TraceFields): TraceFields =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined))

/** The same for a caller that has nothing but the parameters and the picture. */
export function pipelineTraceFields(
  params: Partial<PipelineParams>,
  { width = 0, height = 0, finishedMm }: { width?: number; height?: number; finishedMm?: number },
): TraceFields {
  const { minAreaPermille, ...options } = params
  const minArea =
    minAreaPermille !== undefined && width > 0 && height > 0
      ? minAreaFromPermille(minAreaPermille, width, height)
      : undefined
  return traceFields({ ...options, minArea, finishedMm })
}
