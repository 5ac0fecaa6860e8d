// Design coordinates: tenths of a millimetre, x to the right, y down, the origin at the hoop field's top-left corner.
import * as z from 'zod'

export const PointSchema = z.object({ x: z.number(), y: z.number() })

/** 100 km: what lies farther off is no outline, and lets the sums of a computer overflow. */
export const FARTHEST_UNITS = 1e9

/** A closed contour whose first point is not repeated at the end. */
export const RingSchema = z.array(PointSchema).min(3)

/** Indices into a list of points. */
export const NodeListSchema = z.array(z.int().min(0))
