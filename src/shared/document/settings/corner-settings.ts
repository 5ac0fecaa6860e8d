// How the stitches shape an object's corners. Which nodes are corners is told by the geometry of the outline.
import * as z from 'zod'
import { msg } from '../message'

export const CORNER_SHAPES = ['sharp', 'round', 'bevel'] as const
export type CornerShape = (typeof CORNER_SHAPES)[number]

/** How a satin or zigzag band turns a corner. */
export const CORNER_STYLES = ['auto', 'mitred', 'autoTurn', 'lapped', 'open'] as const
export type CornerStyle = (typeof CORNER_STYLES)[number]

export const CORNER_RADIUS_MIN_MM = 0.5
export const CORNER_RADIUS_MAX_MM = 25

export const CornerSettingsSchema = z.object({
  shape: z.enum(CORNER_SHAPES),
  /** Null is Auto: the radius follows the width of the object's band. */
  radiusMm: z
    .number()
    .min(CORNER_RADIUS_MIN_MM, msg('cornerRadiusMin'))
    .max(CORNER_RADIUS_MAX_MM, msg('cornerRadiusMax'))
    .nullable(),
  style: z.enum(CORNER_STYLES).optional(),
})

export type CornerSettings = z.infer<typeof CornerSettingsSchema>

/**
 * As an object keeps it. A radius that was scaled with the object may be one that can't be set: the nearest that can counts, until
 * the object has its old size again.
 */
export const KeptCornersSchema = CornerSettingsSchema.extend({ radiusMm: z.number().nullable() })

/** The setting of one corner node. A satin column's nodes are the stations of its rail A. */
export const NodeCornerSettingsSchema = KeptCornersSchema.extend({ node: z.int().min(0) })

export type NodeCornerSettings = z.infer<typeof NodeCornerSettingsSchema>
