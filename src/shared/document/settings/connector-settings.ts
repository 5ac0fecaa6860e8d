// How objects are tied off and joined.
import * as z from 'zod'
import { msg } from '../message'
import { TIE_COUNT_RANGE } from './setting-ranges'

const TIE_COUNT_REFUSAL = msg('tieCountRange')
const TRAVEL_REFUSAL = msg('travelThresholdRange')
const TRAVEL_STITCH_REFUSAL = msg('travelStitchLengthRange')

export const ConnectorSettingsSchema = z.object({
  tieIn: z.boolean(),
  tieOff: z.boolean(),
  tieStitchCount: z
    .int()
    .min(TIE_COUNT_RANGE.min, TIE_COUNT_REFUSAL)
    .max(TIE_COUNT_RANGE.max, TIE_COUNT_REFUSAL),
  /** A gap may be crossed by a run under the stitching instead of a trim. */
  travelRuns: z.boolean(),
  /** Longer gaps are always trimmed. */
  travelThresholdMm: z.number().min(0, TRAVEL_REFUSAL).max(50, TRAVEL_REFUSAL),
  travelStitchLengthMm: z.number().min(0.5, TRAVEL_STITCH_REFUSAL).max(5, TRAVEL_STITCH_REFUSAL),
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
