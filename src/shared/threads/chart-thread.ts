// A thread that the user picked out of a chart.
import type { ThreadInfo } from '../document/thread-info'
import { type ThreadChartId, threadName } from './chart'

export interface ChartThread {
  readonly hex: string
  readonly chart: ThreadChartId
  readonly code: string
  readonly name: string
}

/** The record that an object carries for a thread that was picked for it. */
export const pinnedThread = (thread: ChartThread): ThreadInfo => ({
  chart: thread.chart,
  code: thread.code,
  name: threadName(thread),
  rgb: thread.hex,
  deltaE: 0,
})
