// An appliqué: a piece of fabric that is placed, tacked down and covered instead of a sewn body.
import * as z from 'zod'
import { msg } from '../message'
import { COMMERCIAL_DENSITY } from './densities'
import { COVER_WIDTH_RANGE_MM, numberWithin } from './setting-ranges'

const APPLIQUE_TACKDOWN_DENSITY = 0.8

/** In the order of their menus. */
export const TACKDOWN_TYPES = ['zigzag', 'running'] as const
export const COVER_TYPES = ['satin', 'eStitch'] as const

export type TackdownType = (typeof TACKDOWN_TYPES)[number]
export type CoverType = (typeof COVER_TYPES)[number]

export const AppliqueAttributesSchema = z.object({
  enabled: z.boolean(),
  /** The run that shows where the fabric goes, stitches per millimetre. */
  placementDensity: numberWithin({ min: 0.2, max: 20 }, 'placementDensityRange'),
  /** The machine stops after the placement run, so that the fabric can be laid. */
  emitStop: z.boolean(),
  tackdownType: z.enum(TACKDOWN_TYPES),
  tackdownDensity: numberWithin({ min: 0.5, max: 20 }, 'tackdownDensityRange'),
  coverType: z.enum(COVER_TYPES),
  coverWidthMm: numberWithin(COVER_WIDTH_RANGE_MM, 'coverWidthRange'),
  /** In the unit of bands: see `BAND_CROSSINGS`. */
  coverDensity: numberWithin({ min: 0.5, max: 20 }, 'coverDensityRange'),
  /** The canvas shows a dashed cut line along the outline. */
  fabricCutMarker: z.boolean(),
  /** A stop after the tack-down, to trim the fabric. Appliqués of older designs have none. */
  trimStop: z.boolean().optional(),
  /** The holes are sewn like the outer edge and cut out of the fabric. */
  traceHoles: z.boolean().optional(),
  /** Shown, never sewn; absent is a pale tint of the thread colour. */
  fabricColor: z
    .string()
    .regex(/^#[0-9a-fA-F]{6}$/, msg('fabricColorHex'))
    .optional(),
})

export type AppliqueAttributes = z.infer<typeof AppliqueAttributesSchema>

/** Of a new one. */
export const defaultAppliqueAttributes = (): AppliqueAttributes => ({
  enabled: true,
  placementDensity: COMMERCIAL_DENSITY.RUNNING,
  emitStop: true,
  tackdownType: 'zigzag',
  tackdownDensity: APPLIQUE_TACKDOWN_DENSITY,
  coverType: 'satin',
  coverWidthMm: 2,
  coverDensity: COMMERCIAL_DENSITY.SATIN_BORDER,
  fabricCutMarker: true,
  trimStop: true,
})

/** The colour an appliqué's fabric is drawn in. */
export function appliqueFabricColor(threadHex: string, attrs: Partial<AppliqueAttributes>): string {
  if (attrs.fabricColor) return attrs.fabricColor
  const digits = /^#?([0-9a-f]{6})$/i.exec(threadHex.trim())?.[1]
  if (!digits) return '#e8e2d4'
  const towardsWhite = (at: number) => {
    const channel = Number.parseInt(digits.slice(at, at + 2), 16)
    return Math.round(channel + (255 - channel) * 0.55)
      .toString(16)
      .padStart(2, '0')
  }
  return `#${towardsWhite(0)}${towardsWhite(2)}${towardsWhite(4)}`
}
