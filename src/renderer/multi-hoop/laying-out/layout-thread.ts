/*
 * Works layouts out in a worker and hands each result to the callback that came with the wish. The
 * design is posted once at the start and later messages carry a setup and a choice, so a thread
 * serves one design and another design needs a new thread.
 */
import type { MultiHoopDesignInput } from '../../../bridge/multi-hoop'
import type { MultiHoopLayout } from '../../../shared/document/multi-hoop-layout'
import { newestOnly } from '../../../shared/newest-only'
import type { HoopChoice, LayoutSetup } from '../hoop-choices'
import type { LayoutMessage } from './layout-worker'

const WORKER_ADDRESS = 'layout-worker.js'

export interface LayoutWish {
  readonly setup: LayoutSetup
  readonly choice: HoopChoice
  /** With nothing when it could not be worked out. */
  readonly told: (layout?: MultiHoopLayout | null) => void
}

export interface LayoutThread {
  /** While a layout is worked out, only the newest wish waits. */
  readonly layOut: (wish: LayoutWish) => void
  readonly end: () => void
}

export function startLayoutThread(design: MultiHoopDesignInput): LayoutThread {
  const worker = new Worker(WORKER_ADDRESS)
  const send = (message: LayoutMessage) => worker.postMessage(message)
  send({ design })
  return {
    layOut: newestOnly(
      ({ setup, choice, told }) =>
        new Promise((resolve) => {
          // Answers carry no number to match them by, so these handlers may be replaced here only
          // because newestOnly waits for the promise before it starts the next wish.
          worker.onmessage = ({ data }: MessageEvent<MultiHoopLayout | null>) => {
            told(data)
            resolve()
          }
          // An error has to resolve as well, or the waiting wish would never start.
          worker.onerror = ({ message }) => {
            console.error('[multi-hoop] a layout could not be worked out:', message)
            told()
            resolve()
          }
          send({ setup, choice })
        }),
    ),
    end: () => worker.terminate(),
  }
}
