// The chart thread that an object's colour is matched to.
import * as z from 'zod'
import { threadName } from '../threads/chart'
import type { ChartThread } from '../threads/chart-thread'
import { msg } from './message'

export const ThreadInfoSchema = z.object({
  chart: z.string().min(1, msg('chartIdEmpty')),
  code: z.string().min(1, msg('threadCodeEmpty')),
  name: z.string().min(1, msg('threadNameEmpty')),
  /** The thread counts only while this equals the object's colour. */
  rgb: z.string().min(1, msg('threadRgbEmpty')),
  /** Distance between the colour matched from and the thread, in CIE Lab. */
  deltaE: z.number().min(0).optional(),
  matchedFrom: z.string().min(1).optional(),
})

export type ThreadInfo = z.infer<typeof ThreadInfoSchema>

/** The record that an object carries for a thread that was picked for it. */
export const pinnedThread = (thread: ChartThread): ThreadInfo => ({
  chart: thread.chart,
  code: thread.code,
  name: threadName(thread),
  rgb: thread.hex,
  deltaE: 0,
})
