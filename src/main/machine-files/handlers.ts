import type { machineFileOperations } from '../../bridge/machine-files'
import type { Handlers } from '../../bridge/operation'
import { sidecarErrorText } from '../engine'
import { log } from '../log'
import { designTabs } from '../tabs/open-designs'
import { noteTabDirty } from '../tabs/tab-list'
import { closeUnusedTab } from '../tabs/tab-operations'
import { addRebuiltObjects, openTab } from './import-stitches'
import { readyToWrite } from './ready-to-write'
import { addViewedStitches, closeViewedFile } from './viewed-file'

export const machineFileHandlers: Handlers<typeof machineFileOperations> = {
  editStitchFile: (filePath, tabId) =>
    answered('stitch-edit', filePath, () => addViewedStitches(openTab(tabId), filePath)),
  rebuildStitchDesign: (filePath, tabId) =>
    answered('stitch-rebuild', filePath, () => addRebuiltObjects(filePath, tabId)),
  bringInStitchFile: (tabId) => readyToWrite(openTab(tabId)),
  stitchFileClosed(filePath, tabId) {
    const tab = designTabs.get(tabId)
    if (tab?.viewedFile?.filePath !== filePath) return
    closeViewedFile(tab)
    tab.forgetUnusedName()
    noteTabDirty(tab)
    closeUnusedTab(tab)
  },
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
