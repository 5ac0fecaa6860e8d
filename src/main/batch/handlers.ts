import path from 'node:path'
import type { batchOperations } from '../../bridge/batch'
import type { Handlers } from '../../bridge/operation'
import { onHeardChange, pushToWindow } from '../bridge'
import { createHalts, type Halts } from '../convert/halts'
import { folders } from '../folders'
import { mainT } from '../localisation'
import { log } from '../log'
import { runBatch } from './run-batch'

/** Of the run that is going. */
let halts: Halts | null = null

// A page that went away left nobody who could stop the run.
onHeardChange((name, heard) => {
  if (name === 'onBatchProgress' && !heard) halts?.cancel()
})

const newLogPath = () =>
  path.join(folders.userData, 'logs', `batch_${new Date().toISOString().replace(/[:.]/g, '-')}.jsonl`)

export const batchHandlers: Handlers<typeof batchOperations> = {
  async batchStart(batch) {
    if (halts) return { ok: false, error: mainT('batch.alreadyRunning') }
    const logPath = newLogPath()
    halts = createHalts()
    try {
      await runBatch(batch, halts, (progress) => pushToWindow('onBatchProgress', progress), logPath)
      return { ok: true }
    } catch (error) {
      const { message } = error as Error
      log.error('[batch] Run failed:', message)
      return { ok: false, error: message }
    } finally {
      halts = null
    }
  },
  batchCancel: () => halts?.cancel(),
}
