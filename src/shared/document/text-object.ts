// One piece of lettering: its text, font, size and layout. Its letters are shapes that carry its id.
import * as z from 'zod'
import type { Immutable } from './immutable'
import { msg } from './message'
import { PointSchema } from './point-schemas'

export const TEXT_WIDTH_PCT_MIN = 50
export const TEXT_WIDTH_PCT_MAX = 200
export const DEFAULT_LINE_SPACING_PCT = 120
/** Lower lettering can't be stitched cleanly, except in run-stitch faces. */
const MIN_TEXT_HEIGHT_MM = 4

export const TEXT_TRANSFORM_KINDS = [
  'none',
  'archUp',
  'archDown',
  'circle',
  'circleTop',
  'circleBottom',
  'bulge',
  'pinch',
  'barrel',
  'hourglass',
  'bridgeUp',
  'bridgeDown',
  'bowUp',
  'bowDown',
  'chevronUp',
  'chevronDown',
  'roofUp',
  'roofDown',
  'pennantLeft',
  'pennantRight',
  'perspectiveLeft',
  'perspectiveRight',
  'wave',
  'doubleWave',
  'flagUp',
  'flagDown',
  'slantUp',
  'slantDown',
  'italicRight',
  'italicLeft',
] as const

export type TextTransformKind = (typeof TEXT_TRANSFORM_KINDS)[number]

/** The transforms that set the lettering on an arc. */
const ARC_TRANSFORM_KINDS = [
  'archUp',
  'archDown',
  'circle',
  'circleTop',
  'circleBottom',
] as const satisfies readonly TextTransformKind[]

export type ArcTransformKind = (typeof ARC_TRANSFORM_KINDS)[number]

export const isArcTransformKind = (kind: string): kind is ArcTransformKind =>
  (ARC_TRANSFORM_KINDS as readonly string[]).includes(kind)

export const isBelowMinStitchableHeight = (heightMm: number): boolean => heightMm < MIN_TEXT_HEIGHT_MM

/** Letters as satin columns along their strokes, as satin regions, or as fills with a border around them. */
export const TEXT_SEW_STYLES = ['satinColumns', 'satinBorder', 'fillSatinBorder'] as const

export type TextSewStyle = (typeof TEXT_SEW_STYLES)[number]

const TextSewStyleSchema = z.enum(TEXT_SEW_STYLES)

const TextTransformSchema = z.object({
  kind: z.enum(TEXT_TRANSFORM_KINDS),
  /** Percent of the full effect; 0 counts as "none". */
  intensity: z.number().min(0).max(100),
})

/** A circle in millimetres; angles in degrees clockwise from 12 o'clock. A span of 0 is the whole circle. */
export const TextArcSchema = z.object({
  centerX: z.number(),
  centerY: z.number(),
  radiusMm: z.number().positive(msg('arcRadiusPositive')),
  startDeg: z.number(),
  endDeg: z.number(),
  side: z.enum(['outside', 'inside']),
})
export type TextArc = z.infer<typeof TextArcSchema>

/** A line in millimetres that the lettering follows. */
export const TextPathSchema = z.object({
  points: z.array(PointSchema).min(2, msg('lineMin2')),
  curved: z.boolean().optional(),
  cornerNodes: z.array(z.int().min(0)).optional(),
  cornersExplicit: z.boolean().optional(),
  side: z.enum(['above', 'on', 'below']),
  align: z.enum(['start', 'center', 'end']),
})
export type TextPath = Immutable<z.infer<typeof TextPathSchema>>

/**
 * The size that a word had before it was scaled, and how much of it the word should have now: `x` along its lines, `y` from line
 * to line. Its own height and width don't tell, as they make up for strokes that are kept wide enough to hold thread.
 */
const TextScaledFromSchema = z.object({
  heightMm: z.number().positive(),
  widthPct: z.number().min(TEXT_WIDTH_PCT_MIN).max(TEXT_WIDTH_PCT_MAX).optional(),
  x: z.number().positive(),
  y: z.number().positive(),
  /** How much longer the word was than large letters of its proportions would be. */
  excess: z.number().positive(),
})
export type TextScaledFrom = z.infer<typeof TextScaledFromSchema>

export const TextObjectFieldsSchema = z.object({
  text: z.string().min(1, msg('textEmpty')),
  fontFamily: z.string().min(1, msg('fontFamilyEmpty')),
  /** The file of an installed font, or a built-in face ("quendle://…", "qdlo:…"). */
  fontPath: z.string().min(1, msg('fontPathEmpty')),
  faceIndex: z.int().min(0, msg('faceIndexNonneg')),
  heightMm: z.number().positive(msg('heightPositive')),
  letterSpacingMm: z.number(),
  sewStyle: TextSewStyleSchema,
  color: z.string().min(1, msg('colorEmpty')),
  /** Where the layout is anchored, in document units; not used on an arc or along a line. */
  position: PointSchema,
  /** The style name of an installed font, to find it again on another computer. */
  fontStyle: z.string().optional(),
  lineSpacingPct: z.number().min(50).max(400).optional(),
  alignment: z.enum(['left', 'center', 'right']).optional(),
  rotateDeg: z.number().min(-360).max(360).optional(),
  mirrored: z.boolean().optional(),
  transform: TextTransformSchema.optional(),
  direction: z.enum(['horizontal', 'vertical']).optional(),
  /** Characters without a glyph, and pairs of letters that the transform bends into contact. */
  missingChars: z.array(z.string()).optional(),
  envelopeTouches: z.array(z.string()).optional(),
  wordSpacingMm: z.number().optional(),
  widthPct: z.number().min(TEXT_WIDTH_PCT_MIN).max(TEXT_WIDTH_PCT_MAX).optional(),
  arc: TextArcSchema.optional(),
  path: TextPathSchema.optional(),
  scaledFrom: TextScaledFromSchema.optional(),
  /** Its letters were put into the order from the middle, as on a cap: a single one doesn't tell. */
  fromMiddle: z.boolean().optional(),
})

export interface TextObject extends Immutable<z.infer<typeof TextObjectFieldsSchema>> {
  readonly id: string
}
