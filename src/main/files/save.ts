import path from 'node:path'
import { givenDesignName } from '../../shared/document/design-name'
import { safeFileStem } from '../../shared/document/file-stem'
import { desktop } from '../desktop'
import { appDialog } from '../dialogs/app-dialog'
import { tellFailure } from '../dialogs/tell-failure'
import { mainT } from '../localisation'
import { log } from '../log/log'
import type { DesignTab } from '../tabs/design-tab'
import { designTabs } from '../tabs/open-designs'
import { announceTabs, noteTabDirty } from '../tabs/tab-list'
import { libraryFolders } from '../user-library/library-folders'
import { saveQndl } from './design-file'
import { DESIGN_FILTER } from './pick-file'

/** A design is written once at a time, each time as it then is. */
const lastSaves = new WeakMap<DesignTab, Promise<unknown>>()

function performSave(tab: DesignTab, filePath: string): Promise<boolean> {
  const save = (lastSaves.get(tab) ?? Promise.resolve()).then(() => write(tab, filePath))
  lastSaves.set(
    tab,
    save.catch(() => {}),
  )
  return save
}

async function write(tab: DesignTab, filePath: string): Promise<boolean> {
  // Whatever is changed while the file is being written stays unsaved.
  const { state, mark } = tab.bus.savePoint()
  try {
    await saveQndl(filePath, state)
  } catch (error) {
    const { message } = error as Error
    log.error(`[file] Save failed (${filePath}): ${message}`)
    await tellFailure(error, 'dialogs.saveFailedTitle', 'dialogs.saveFailedMessage')
    return false
  }
  tab.bus.markSaved(mark)
  tab.autosaver?.noteChange()
  noteTabDirty(tab)
  log.info(`[file] Saved: ${filePath}`)
  return true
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

export async function saveTabAs(tab: DesignTab): Promise<boolean> {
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
  if (!(await performSave(tab, filePath))) return false
  tab.filePath = filePath
  tab.recoveredFrom = null
  tab.untitledNumber = null
  announceTabs()
  return true
}

/** Saves the design to its file, or to one that the user chooses; true when it was saved. */
export const saveTab = (tab: DesignTab): Promise<boolean> =>
  tab.filePath ? performSave(tab, tab.filePath) : saveTabAs(tab)

export const doSave = () => saveTab(designTabs.active)
export const doSaveAs = () => saveTabAs(designTabs.active)
