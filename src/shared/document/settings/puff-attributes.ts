// Puff: a satin sewn over foam for a raised look.
import * as z from 'zod'
import { numberWithin } from './setting-ranges'

export const PuffAttributesSchema = z.object({
  enabled: z.boolean(),
  foamMm: numberWithin({ min: 1, max: 10 }, 'foamRange'),
  foamColor: z.string().min(1),
  /** A short satin across each open end of a column. */
  capEnds: z.boolean(),
  /** The machine stops before the first puff object of the design, so that the foam can be laid. */
  foamStop: z.boolean(),
  /** A running stitch around the outline that cuts the foam. */
  perforate: z.boolean(),
})

export type PuffAttributes = z.infer<typeof PuffAttributesSchema>

export const defaultPuffAttributes = (threadColor?: string | null): PuffAttributes => ({
  enabled: true,
  foamMm: 3,
  foamColor: threadColor ?? '#ffffff',
  capEnds: true,
  foamStop: true,
  perforate: false,
})
