import type { machineFileOperations } from '../../bridge/machine-files'
import type { Handlers } from '../../bridge/operation'
import { sidecarErrorText } from '../engine-client'
import { log } from '../log/log'
import { addRebuiltObjects, addStitchesAsTheyAre } from './import-stitches'

export const machineFileHandlers: Handlers<typeof machineFileOperations> = {
  editStitchFile: (filePath, tabId) =>
    answered('stitch-edit', filePath, () => addStitchesAsTheyAre(filePath, tabId)),
  rebuildStitchDesign: (filePath, tabId) =>
    answered('stitch-rebuild', filePath, () => addRebuiltObjects(filePath, tabId)),
}

async function answered<T>(tag: string, filePath: string, run: () => Promise<T>) {
  try {
    return { ok: true, ...(await run()) } as const
  } catch (error) {
    const message = sidecarErrorText(error)
    log.error(`[${tag}] Failed for ${filePath}: ${message}`)
    return { ok: false, error: message } as const
  }
}
