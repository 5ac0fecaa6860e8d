// How objects are tied off and joined.
import * as z from 'zod'
import { numberWithin, TIE_COUNT_RANGE } from './setting-ranges'

export const ConnectorSettingsSchema = z.object({
  tieIn: z.boolean(),
  tieOff: z.boolean(),
  tieStitchCount: numberWithin(TIE_COUNT_RANGE, 'tieCountRange').int(),
  /** A gap may be crossed by a run under the stitching instead of a trim. */
  travelRuns: z.boolean(),
  /** Longer gaps are always trimmed. */
  travelThresholdMm: numberWithin({ min: 0, max: 50 }, 'travelThresholdRange'),
  travelStitchLengthMm: numberWithin({ min: 0.5, max: 5 }, 'travelStitchLengthRange'),
})

export type ConnectorSettings = z.infer<typeof ConnectorSettingsSchema>

export const defaultConnectorSettings = (): ConnectorSettings => ({
  tieIn: true,
  tieOff: true,
  tieStitchCount: 3,
  travelRuns: true,
  travelThresholdMm: 25,
  travelStitchLengthMm: 2,
})
