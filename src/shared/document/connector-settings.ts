// How objects are tied off and joined.
import * as z from 'zod'
import { msg } from './message'

const TIE_COUNT_RANGE = msg('tieCountRange', 'Tie stitch count must be 1-8')
const TRAVEL_RANGE = msg('travelThresholdRange', 'Travel threshold must be 0-50 mm')
const TRAVEL_STITCH_RANGE = msg('travelStitchLengthRange', 'Travel stitch length must be 0.5-5 mm')

export const ConnectorSettingsSchema = z.object({
  tieIn: z.boolean(),
  tieOff: z.boolean(),
  tieStitchCount: z.int().min(1, TIE_COUNT_RANGE).max(8, TIE_COUNT_RANGE),
  /** A gap may be crossed by a run under the stitching instead of a trim. */
  travelRuns: z.boolean(),
  /** Longer gaps are always trimmed. */
  travelThresholdMm: z.number().min(0, TRAVEL_RANGE).max(50, TRAVEL_RANGE),
  travelStitchLengthMm: z.number().min(0.5, TRAVEL_STITCH_RANGE).max(5, TRAVEL_STITCH_RANGE),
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
