// What happens where objects overlap.
import * as z from 'zod'

export const OverlapSettingsSchema = z.object({
  /** What later objects cover is left unsewn. */
  autoRemoveOverlap: z.boolean(),
  /** A new block is merged with an overlapping block of its colour. */
  autoMerge: z.boolean(),
})

export type OverlapSettings = z.infer<typeof OverlapSettingsSchema>

export const defaultOverlapSettings = (): OverlapSettings => ({ autoRemoveOverlap: true, autoMerge: false })
