// How the body of an object is sewn: its sew type and that type's settings.
import * as z from 'zod'
import { msg } from '../message'
import type { ShapeType } from '../shape-types'
import { DIRECTION_MAX } from './angles'
import { COMMERCIAL_DENSITY, DENSITY_MAX, DENSITY_MIN } from './densities'
import {
  GRADIENT_RANGE_PCT,
  JAG_DEPTH_RANGE_MM,
  numberWithin,
  PULL_RANGE_MM,
  STEIL_WIDTH_RANGE_MM,
} from './setting-ranges'
import { SEW_TYPES } from './sew-types'
import { FILL_STITCH_LENGTH_MIN_MM, WEARABLE_MAX_STITCH_MM } from './stitch-lengths'

export const GRADIENT_DEFAULT_START_PCT = 100
export const GRADIENT_DEFAULT_END_PCT = 15
export const JAG_DEFAULT_DEPTH_MM = 1.5
export const STEIL_DEFAULT_WIDTH_MM = 3

export const UNDERLAY_PATTERNS = ['edges', 'grid', 'zigzag', 'center'] as const
export type UnderlayPattern = (typeof UNDERLAY_PATTERNS)[number]

export const JaggedSidesSchema = z.enum(['side1', 'side2', 'both'])
export type JaggedSides = z.infer<typeof JaggedSidesSchema>

const FILL_STITCH_REFUSAL = { error: () => 'Fill stitch length must be 2-7 mm' }

export const SewAttributesSchema = z.object({
  sewType: z.enum(SEW_TYPES),
  /** Stitches, rows or crossings per millimetre, by sew type. */
  density: z.number().min(DENSITY_MIN, msg('densityMin')).max(DENSITY_MAX, msg('densityMax')),
  /** Degrees clockwise on screen from the x axis; null lets the engine choose. */
  direction: numberWithin({ min: 0, max: DIRECTION_MAX }, 'directionRange').nullable(),
  /** Millimetres by which the stitches are widened against the thread's pull. */
  pullCompensation: numberWithin(PULL_RANGE_MM, 'pullCompRange'),
  underSew: z.boolean(),
  underSewPattern: z.enum(UNDERLAY_PATTERNS),
  gradation: z.boolean().optional(),
  featheredEdge: z.boolean().optional(),
  /** The pattern of a programmable fill or a motif; absent or null is the first of the list. */
  patternId: z.string().nullable().optional(),
  /** 0 switches the limit off; absent is the engine's own 8 mm. */
  maxStitchLengthMm: z.number().min(0).max(20).optional(),
  /** Satin columns: every other stitch on the inside of a tight curve is shortened. */
  shortStitches: z.boolean().optional(),
  fillStitchLengthMm: z
    .number()
    .min(FILL_STITCH_LENGTH_MIN_MM, FILL_STITCH_REFUSAL)
    .max(WEARABLE_MAX_STITCH_MM, FILL_STITCH_REFUSAL)
    .optional(),
  /** Gradient fill: percent of the density where the gradient begins and where it ends. */
  gradientStart: numberWithin(GRADIENT_RANGE_PCT, 'gradientStartRange').optional(),
  gradientEnd: numberWithin(GRADIENT_RANGE_PCT, 'gradientEndRange').optional(),
  jaggedSides: JaggedSidesSchema.optional(),
  jaggedDepthMm: numberWithin(JAG_DEPTH_RANGE_MM, 'jagDepthRange').optional(),
  /** Steil: the width of the satin along the line. */
  widthMm: numberWithin(STEIL_WIDTH_RANGE_MM, 'steilWidthRange').optional(),
  /** What scaling would have made of the width, where it stands at a limit. */
  unheldWidthMm: z.number().positive().optional(),
})

export type SewAttributes = z.infer<typeof SewAttributesSchema>

export function defaultSewAttributes(type: ShapeType): SewAttributes {
  if (type === 'satinColumn') {
    return {
      sewType: 'satin',
      density: COMMERCIAL_DENSITY.SATIN,
      direction: null,
      pullCompensation: 0.2,
      underSew: true,
      underSewPattern: 'center',
    }
  }
  if (type === 'straightBlock' || type === 'curvedBlock') {
    return {
      sewType: 'fill',
      density: COMMERCIAL_DENSITY.FILL,
      direction: null,
      pullCompensation: 0.2,
      underSew: true,
      underSewPattern: 'zigzag',
    }
  }
  return {
    sewType: 'running',
    density: COMMERCIAL_DENSITY.RUNNING,
    direction: null,
    pullCompensation: 0,
    underSew: false,
    underSewPattern: 'edges',
  }
}
