import path from 'node:path'
import { givenDesignName } from '../../shared/document/design-name'
import { safeFileStem } from '../../shared/document/file-stem'
import { isNewerDesignFile, saveQndl } from '../design-file/design-file'
import { desktop } from '../desktop'
import { appDialog } from '../dialogs/app-dialog'
import { DESIGN_FILTER } from '../dialogs/pick-file'
import { fileErrorText } from '../disk/file-error'
import { mainT } from '../localisation'
import { log } from '../log'
import { readyToWrite } from '../machine-files/ready-to-write'
import type { DesignTab } from '../tabs/design-tab'
import { designTabs } from '../tabs/open-designs'
import { announceTabs, noteTabDirty } from '../tabs/tab-list'
import { libraryFolders } from './library-folders'

/** A design is written once at a time, each time as it then is. */
const lastSaves = new WeakMap<DesignTab, Promise<unknown>>()

async function write(tab: DesignTab, filePath: string): Promise<void> {
  // Whatever is changed while the file is being written stays unsaved.
  const { state, mark } = tab.bus.savePoint()
  await saveQndl(filePath, state)
  tab.bus.markSaved(mark)
  tab.autosaver?.noteChange()
  noteTabDirty(tab)
  log.info(`[file] Saved: ${filePath}`)
}

/** Makes it the design's file. When it can't be, the user may choose another; true when the design was saved. */
async function saveTo(tab: DesignTab, filePath: string): Promise<boolean> {
  if (await isNewerDesignFile(filePath)) {
    const choice = await askToReplaceNewer(filePath)
    if (choice !== 'replace') return choice === 'saveAs' && saveTabAs(tab)
  }
  const save = (lastSaves.get(tab) ?? Promise.resolve()).then(() => write(tab, filePath))
  lastSaves.set(
    tab,
    save.catch(() => {}),
  )
  try {
    await save
  } catch (error) {
    log.error(`[file] Save failed (${filePath}): ${(error as Error).message}`)
    return (await askAfterFailure(error)) === 'saveAs' && saveTabAs(tab)
  }
  if (tab.filePath === filePath) return true
  tab.filePath = filePath
  tab.recoveredFrom = null
  tab.untitledNumber = null
  announceTabs()
  return true
}

/** Never is an older version written over a newer one unasked. */
async function askToReplaceNewer(filePath: string): Promise<'saveAs' | 'replace' | 'cancel'> {
  const { response } = await appDialog({
    type: 'warning',
    title: mainT('dialogs.newerDesignTitle'),
    message: mainT('dialogs.replaceNewerMessage', { file: path.basename(filePath) }),
    detail: mainT('dialogs.replaceNewerDetail'),
    buttons: [mainT('dialogs.saveAs'), mainT('dialogs.replace'), mainT('dialogs.cancel')],
    defaultId: 0,
    cancelId: 2,
  })
  return (['saveAs', 'replace'] as const)[response] ?? 'cancel'
}

/** The disk may be full, or gone with the stick that it was: another place can still take the design. */
async function askAfterFailure(error: unknown): Promise<'saveAs' | 'cancel'> {
  const { response } = await appDialog({
    type: 'error',
    title: mainT('dialogs.saveFailedTitle'),
    message: mainT('dialogs.saveFailedMessage'),
    detail: fileErrorText(error),
    buttons: [mainT('dialogs.saveAs'), mainT('dialogs.cancel')],
    defaultId: 0,
    cancelId: 1,
  })
  return response === 0 ? 'saveAs' : 'cancel'
}

/** What Save As suggests: the design's name beside its file, or the file itself. */
export async function saveAsDefaultPath({
  filePath,
  recoveredFrom,
  saveStem,
  bus,
}: DesignTab): Promise<string> {
  const known = filePath ?? recoveredFrom
  const stem = safeFileStem(givenDesignName(bus.documentName()) ?? '')
  if (known && !stem) return known
  const folder = known ? path.dirname(known) : (await libraryFolders()).templatesFolder
  return path.join(folder, `${stem || saveStem}.qndl`)
}

async function saveTabAs(tab: DesignTab): Promise<boolean> {
  if (!(await readyToWrite(tab))) return false
  const filePath = await desktop.chooseSavePath({
    title: mainT('files.titleSaveDesignAs'),
    defaultPath: await saveAsDefaultPath(tab),
    filters: [DESIGN_FILTER],
  })
  if (!filePath) return false
  const holder = designTabs.all().find((other) => other !== tab && other.holdsFile(filePath))
  if (holder) {
    await appDialog({
      type: 'warning',
      title: mainT('dialogs.designIsOpenTitle'),
      message: mainT('dialogs.designIsOpenMessage', { file: path.basename(filePath) }),
      detail: mainT('dialogs.designIsOpenDetail'),
    })
    return false
  }
  return saveTo(tab, filePath)
}

/** Saves the design to its file, or to one that the user chooses; true when it was saved. */
export async function saveTab(tab: DesignTab): Promise<boolean> {
  if (!tab.filePath) return saveTabAs(tab)
  return (await readyToWrite(tab)) && saveTo(tab, tab.filePath)
}

export const doSave = () => saveTab(designTabs.active)
export const doSaveAs = () => saveTabAs(designTabs.active)
