// What steers the way from a picture to objects, for every caller that does it: the import screen, batches and their trials.
import { MOST_COLOURS } from './traced-picture'

export interface PipelineParams {
  /** Into how many colours a picture is divided at most. */
  readonly maxColors: number
  /** The colour round the artwork is not sewn. */
  readonly backgroundIsIgnored: boolean
  /** Colours that cover less of the picture, in per cent, are sewn as outlines. */
  readonly outlinePctThreshold: number
  /** A region whose box is this narrow, and this many times as long, is sewn as a satin column. */
  readonly satinMaxShortSideMm: number
  readonly satinMinShortSideMm: number
  readonly satinMinAspect: number
  /** Areas become curved blocks. */
  readonly curvedRegions: boolean

  /** How far an outline may be simplified, as a share of its length. */
  readonly epsilonFactor?: number
  /** Of the picture's area: smaller traced areas are dropped. */
  readonly minAreaPermille?: number
  /** Pixels. */
  readonly smoothPx?: number
  /** How far an outline may stray from the artwork. This and all that follow are measured on the finished design. */
  readonly detailMm?: number
  readonly despeckleMm2?: number
  /** 0 is as `despeckleMm2`. */
  readonly holeDespeckleMm2?: number
  /** A turn this sharp stays a corner; 0 leaves plain polygons. */
  readonly cornerDeg?: number
  /** The most that a curve turns from node to node. */
  readonly maxSmoothTurnDeg?: number
  /** How much of the outline is looked at to judge a corner. */
  readonly cornerScaleMm?: number
  /** How closely the curve through the nodes follows the artwork. */
  readonly nodeFitMm?: number
  /** Thin strokes are widened to this. */
  readonly strokeFloorMm?: number
  /** The smallest part that an area may break into. */
  readonly regionFloorMm2?: number
}

/**
 * Small colours are filled as all others are: the outline of an eye or of a dot on an i would leave it empty. A column is wide
 * enough to hold its thread, and narrower than the stitch that snags.
 */
export const DEFAULT_PIPELINE_PARAMS: PipelineParams = {
  maxColors: 24,
  backgroundIsIgnored: true,
  outlinePctThreshold: 0,
  satinMaxShortSideMm: 7,
  satinMinShortSideMm: 0.8,
  satinMinAspect: 2,
  curvedRegions: true,
}

type Limits = readonly [least: number, most: number]

const LIMITS: {
  readonly [F in keyof PipelineParams as PipelineParams[F] extends boolean ? never : F]-?: Limits
} = {
  maxColors: [1, MOST_COLOURS],
  outlinePctThreshold: [0, 100],
  satinMaxShortSideMm: [1, 50],
  satinMinShortSideMm: [0.1, 20],
  satinMinAspect: [1, 20],
  epsilonFactor: [0.0001, 0.05],
  minAreaPermille: [0, 100],
  smoothPx: [0, 16],
  detailMm: [0.02, 3],
  despeckleMm2: [0, 100],
  holeDespeckleMm2: [0, 100],
  cornerDeg: [0, 180],
  maxSmoothTurnDeg: [0, 180],
  cornerScaleMm: [0, 10],
  nodeFitMm: [0, 2],
  strokeFloorMm: [0, 3],
  regionFloorMm2: [0, 100],
}

const FLAGS = ['backgroundIsIgnored', 'curvedRegions'] as const

/** What can be used of what is given, and the defaults for what is not. */
export function resolvePipelineParams(
  given: { readonly [F in keyof PipelineParams]?: unknown } = {},
): PipelineParams {
  const usable: Partial<Record<keyof PipelineParams, number | boolean>> = {}
  for (const [field, [least, most]] of Object.entries(LIMITS) as [keyof typeof LIMITS, Limits][]) {
    const value = field === 'maxColors' ? rounded(given[field]) : given[field]
    if (typeof value === 'number' && value >= least && value <= most) usable[field] = value
  }
  for (const flag of FLAGS) {
    const value = given[flag]
    if (typeof value === 'boolean') usable[flag] = value
  }
  return { ...DEFAULT_PIPELINE_PARAMS, ...usable } as PipelineParams
}

const rounded = (value: unknown) => (typeof value === 'number' ? Math.round(value) : value)
