// The hoop a design is made for.
import * as z from 'zod'
import type { Point } from '../geometry/point'
import { trimMm, UNITS_PER_MM } from '../geometry/units'
import { runningMark } from '../localisation'
import { msg } from './message'

export const HOOP_SHAPES = ['rect', 'circle', 'oval'] as const
export type HoopShape = (typeof HOOP_SHAPES)[number]
export const HoopShapeSchema = z.enum(HOOP_SHAPES)

export const FRAME_NAME_MAX_CHARS = 80

/** 100 m: with larger fields the window can't calculate. */
const LARGEST_SIDE_MM = 100_000

export const HoopSizeSchema = z.object({
  /** Millimetres of the sewing field. */
  width: z.number().positive(msg('hoopWidthPositive')).max(LARGEST_SIDE_MM),
  height: z.number().positive(msg('hoopHeightPositive')).max(LARGEST_SIDE_MM),
  /** The field's outline, inscribed in width by height; absent is "rect". */
  shape: HoopShapeSchema.optional(),
  /** The frame's display name; without one it is shown by its size. */
  name: z.string().max(FRAME_NAME_MAX_CHARS).optional(),
})

export type HoopSize = z.infer<typeof HoopSizeSchema>

export const DEFAULT_HOOP_SIZE: Readonly<HoopSize> = { width: 100, height: 100 }
export const DEFAULT_PAGE_SIZE: Readonly<HoopSize> = { width: 100, height: 70 }

/**
 * By how far a place may lie outside the field, in document units: needle points lie on the machine's grid, and a curve
 * that was fitted to the edge doesn't leave it.
 */
export const FIELD_ROUNDING = 0.5

/** The middle of the field, in document units: where the machine's own zero lies. */
export const hoopCentre = ({ width, height }: Pick<HoopSize, 'width' | 'height'>): Point => ({
  x: (width * UNITS_PER_MM) / 2,
  y: (height * UNITS_PER_MM) / 2,
})

/** "Ø 100 mm" or "100 × 130 mm". */
export const frameSizeMm = ({ width, height, shape }: HoopSize): string =>
  runningMark(shape === 'circle' ? `Ø ${trimMm(width)} mm` : `${trimMm(width)} × ${trimMm(height)} mm`)

export const isRoundHoop = ({ shape }: HoopSize): boolean => shape === 'circle' || shape === 'oval'
