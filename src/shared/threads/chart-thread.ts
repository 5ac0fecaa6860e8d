// A thread that the user picked out of a chart.
import type { ThreadChartId } from './chart'

export interface ChartThread {
  readonly hex: string
  readonly chart: ThreadChartId
  readonly code: string
  readonly name: string
}
