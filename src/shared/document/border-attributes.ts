// The border sewn around a closed object.
import * as z from 'zod'
import { msg } from './message'
import { COMMERCIAL_DENSITY, DENSITY_MAX, DENSITY_MIN, JaggedSidesSchema } from './sew-attributes'

/** Border types that lay a stamped band; each has a narrowest width and a corner of its own. */
const FANCY_BORDER_SEW_TYPES = [
  'ropelock',
  'simOverlock',
  'blanket',
  'chevron',
  'pearl',
  'ladder',
  'scallop',
  'braid',
] as const

export type FancyBorderSewType = (typeof FANCY_BORDER_SEW_TYPES)[number]

export const BORDER_SEW_TYPES = [
  'running',
  'triple',
  'zigzag',
  'motifLine',
  'stem',
  'candlewicking',
  'evStitch',
  'chain',
  'cutting',
  'satin',
  ...FANCY_BORDER_SEW_TYPES,
] as const

export type BorderSewType = (typeof BORDER_SEW_TYPES)[number]

export type BorderCornerStyle = 'rounded' | 'sharp'

export const FANCY_BORDER_MIN_WIDTH_MM: Readonly<Record<FancyBorderSewType, number>> = {
  ropelock: 3,
  simOverlock: 2,
  blanket: 2,
  chevron: 2.5,
  pearl: 2,
  ladder: 2,
  scallop: 2.5,
  braid: 3,
}

export const FANCY_BORDER_DEFAULT_CORNER: Readonly<Record<FancyBorderSewType, BorderCornerStyle>> = {
  ropelock: 'sharp',
  simOverlock: 'rounded',
  blanket: 'rounded',
  chevron: 'sharp',
  pearl: 'rounded',
  ladder: 'rounded',
  scallop: 'rounded',
  braid: 'sharp',
}

/** What the user is offered; stored borders may be as narrow as the engine sews, 0.5 mm. */
export const MIN_USER_BORDER_WIDTH_MM = 1
export const MAX_USER_BORDER_WIDTH_MM = 12

/** The width of a band border stored without one: designs made before the field existed. */
export const LEGACY_BORDER_WIDTH_MM = 3

export const isFancyBorderSewType = (type: string): type is FancyBorderSewType =>
  (FANCY_BORDER_SEW_TYPES as readonly string[]).includes(type)

/** Whether the border lays a band of a width rather than a line. */
export const isBandBorderSewType = (type: string): boolean =>
  type === 'satin' || type === 'zigzag' || isFancyBorderSewType(type)

export const BorderSewAttributesSchema = z.object({
  /** A border that is switched off keeps its settings. */
  enabled: z.boolean(),
  sewType: z.enum(BORDER_SEW_TYPES),
  /** Line types: stitches per millimetre; band types: three crossings per millimetre for each unit. */
  density: z.number().min(DENSITY_MIN).max(DENSITY_MAX),
  pullCompensation: z.number().min(0).max(2),
  widthMm: z
    .number()
    .min(0.5, msg('borderThicknessMin', 'Border thickness must be at least 0.5mm'))
    .max(MAX_USER_BORDER_WIDTH_MM, msg('borderThicknessMax', 'Border thickness must not exceed 12mm'))
    .optional(),
  /** Absent is "rounded", for a fancy type its own corner. */
  cornerStyle: z.enum(['rounded', 'sharp']).optional(),
  /** The holes get the border too; fancy types border the outer edge only. */
  holeBorders: z.boolean().optional(),
  /** A fancy type's companion run; absent is the type's own choice. */
  bandLock: z.boolean().optional(),
  /** Side 1 is the outside, side 2 the inside. */
  jaggedSides: JaggedSidesSchema.optional(),
  jaggedDepthMm: z.number().min(0.2).max(10).optional(),
})

export type BorderSewAttributes = z.infer<typeof BorderSewAttributesSchema>

export const defaultBorderSewAttributes = (): BorderSewAttributes => ({
  enabled: false,
  sewType: 'satin',
  density: COMMERCIAL_DENSITY.SATIN_BORDER,
  pullCompensation: 0,
  widthMm: 1.5,
  cornerStyle: 'rounded',
})
