import type { MultiHoopDesignInput } from '../../../bridge/multi-hoop'
import type { MultiHoopLayout } from '../../../shared/document/multi-hoop-layout'
import type { HoopChoice, LayoutSetup } from '../hoop-choices'
import type { LayoutMessage } from './layout-worker'

const WORKER_ADDRESS = 'layout-worker.js'

type Told = (layout: MultiHoopLayout | null) => void

export interface LayoutThread {
  /** While a layout is worked out, only the newest wish waits. */
  layOut(setup: LayoutSetup, choice: HoopChoice, told: Told): void
  end(): void
}

export function startLayoutThread(design: MultiHoopDesignInput): LayoutThread {
  const worker = new Worker(WORKER_ADDRESS)
  const send = (message: LayoutMessage) => worker.postMessage(message)
  let running: Told | null = null
  let waiting: { readonly message: LayoutMessage; readonly told: Told } | null = null

  const goOn = () => {
    running = waiting?.told ?? null
    if (waiting) send(waiting.message)
    waiting = null
  }
  worker.onmessage = ({ data }: MessageEvent<MultiHoopLayout | null>) => {
    const told = running
    goOn()
    told?.(data)
  }
  worker.onerror = ({ message }) => {
    console.error('[multi-hoop] a layout could not be worked out:', message)
    goOn()
  }

  send({ design })
  return {
    layOut(setup, choice, told) {
      waiting = { message: { setup, choice }, told }
      if (!running) goOn()
    },
    end: () => worker.terminate(),
  }
}
