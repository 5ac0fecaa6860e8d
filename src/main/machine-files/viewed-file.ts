// A machine file that is only looked at lies over its design as if it were a part of it. Before the design is written
// anywhere, it becomes one.
import path from 'node:path'
import { pushToWindow } from '../bridge'
import { appDialog } from '../dialogs/app-dialog'
import { tellFailure } from '../dialogs/tell-failure'
import { mainT } from '../localisation'
import { log } from '../log'
import type { DesignTab } from '../tabs/design-tab'
import { addStitchesAsTheyAre } from './import-stitches'

/** Several saves, or a save and the user's own choice, bring the same stitches in once. */
const running = new WeakMap<DesignTab, Promise<void>>()

export function addViewedStitches(tab: DesignTab, filePath: string): Promise<void> {
  const adding = running.get(tab) ?? add(tab, filePath).finally(() => running.delete(tab))
  running.set(tab, adding)
  return adding
}

async function add(tab: DesignTab, filePath: string) {
  await addStitchesAsTheyAre(filePath, tab.id)
  if (tab.viewedFile?.filePath !== filePath) return
  tab.viewedFile = null
  pushToWindow('onStitchFileAdded', filePath, tab.id)
}

/** Whether the design may be written now. Where it has objects of its own, the user decides about the file, once. */
export async function bringInViewedFile(tab: DesignTab): Promise<boolean> {
  // Somebody else may be at it.
  await running.get(tab)?.catch(() => {})
  const file = tab.viewedFile
  if (!file || file.isLeftOut) return true
  const { shapes } = tab.bus.getState()
  // Its objects are there already, sewn anew.
  const { rebuiltAs } = file
  if (rebuiltAs && shapes.some(({ id }) => id.startsWith(rebuiltAs))) return true
  if (shapes.length) {
    const answer = await askAboutStitches(file.filePath)
    if (answer === 'cancel') return false
    file.isLeftOut = answer === 'leave out'
    if (file.isLeftOut) return true
  }
  try {
    await addViewedStitches(tab, file.filePath)
    return true
  } catch (error) {
    log.error(`[stitch-edit] Failed for ${file.filePath}: ${(error as Error).message}`)
    await tellFailure(error, 'dialogs.stitchFileFailedTitle', 'dialogs.stitchFileFailedMessage')
    return false
  }
}

async function askAboutStitches(filePath: string): Promise<'add' | 'leave out' | 'cancel'> {
  const { response } = await appDialog({
    type: 'question',
    title: mainT('dialogs.viewedFileTitle'),
    message: mainT('dialogs.viewedFileMessage', { file: path.basename(filePath) }),
    detail: mainT('dialogs.viewedFileDetail'),
    buttons: [mainT('dialogs.addStitches'), mainT('dialogs.leaveOut'), mainT('dialogs.cancel')],
    defaultId: 0,
    cancelId: 2,
  })
  return (['add', 'leave out'] as const)[response] ?? 'cancel'
}
