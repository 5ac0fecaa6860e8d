// What a newer version put into a design and this one can't read. It stays in the design with its place, and returns there
// once a version reads the file that knows it.
import * as z from 'zod'
import type { Immutable } from './immutable'

export const LaterRecordSchema = z.object({
  /** The list of the design that it belongs to. */
  list: z.string(),
  /** The version of the file that it came in. */
  formatVersion: z.number(),
  /** The id of the record that it followed; null for the first. */
  after: z.string().nullable(),
  record: z.record(z.string(), z.unknown()),
})

export type LaterRecord = Immutable<z.infer<typeof LaterRecordSchema>>
