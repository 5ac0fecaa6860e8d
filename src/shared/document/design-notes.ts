// The designer's notes; a design without text and without the wish to print them has no record.
import * as z from 'zod'

export const DESIGN_NOTES_MAX_CHARS = 20_000

export const DesignNotesSchema = z.object({
  text: z.string().max(DESIGN_NOTES_MAX_CHARS),
  /** Printed on the design's PDF sheet. */
  inPdf: z.boolean(),
})

export type DesignNotes = z.infer<typeof DesignNotesSchema>
