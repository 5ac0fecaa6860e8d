// The thread chart that a design's colours are matched to.
import * as z from 'zod'

export const ThreadChartSettingsSchema = z.object({
  chartId: z.string().min(1),
  /** After every change the objects' colours are brought onto the chart's threads. */
  autoMatch: z.boolean(),
})

export type ThreadChartSettings = z.infer<typeof ThreadChartSettingsSchema>

/** For designs without a record of their own: a retired chart, installed only where a user imported one of that name. */
export const defaultThreadChartSettings = (): ThreadChartSettings => ({ chartId: 'isacord', autoMatch: true })
