import path from 'node:path'
import { fileFormatOf } from '../../shared/machine-files/formats'
import { appDialog } from '../dialogs/app-dialog'
import { tellFailure } from '../dialogs/tell-failure'
import { mainT } from '../localisation'
import { log } from '../log/log'
import { designTabs } from '../tabs/open-designs'
import { tabsFree } from '../tabs/tab-holds'
import { activateTab, openInNewTab } from '../tabs/tab-operations'
import { type LoadedDesign, loadQndl } from './design-file'
import { pickFile } from './pick-file'

/** Opens a design file, or brings its tab to the front. Without a path the user chooses one. */
export async function doOpen(givenPath?: string): Promise<void> {
  if (!tabsFree()) return
  const filePath = givenPath ?? (await pickFile('qndl', mainT('files.titleOpenDesign')))
  if (!filePath) return
  if (bringForward(filePath)) return
  try {
    if (fileFormatOf(filePath)?.read) throw new Error(mainT('files.isStitchFile'))
    const loaded = await loadQndl(filePath)
    // Much may have happened while it was read.
    if (!tabsFree() || bringForward(filePath)) return
    openInNewTab(
      { filePath },
      {
        fill({ bus }) {
          bus.loadDocument(loaded.design)
          bus.markSaved()
        },
      },
    )
    log.info(`[file] Opened: ${filePath}`)
    tellOfDamage(filePath, loaded)
  } catch (error) {
    const { message } = error as Error
    log.error(`[file] Open failed (${filePath}): ${message}`)
    await tellFailure(error, 'dialogs.openFailedTitle', 'dialogs.openFailedMessage')
  }
}

/** Brings the design to the front when its file is open already. */
function bringForward(filePath: string): boolean {
  const open = designTabs.findByPath(filePath)
  if (!open) return false
  log.info(`[file] Already open, brought forward: ${filePath}`)
  return activateTab(open.id)
}

/** Says what of a file could not be read; the file itself stays as it is until the design is saved. */
export function tellOfDamage(filePath: string, { damage }: LoadedDesign) {
  if (!damage) return
  const { objectsLeftOut, settingsReplaced } = damage
  log.warn(
    `[file] Damaged: ${filePath}, ${objectsLeftOut} object(s) left out, settings replaced: ${settingsReplaced}`,
  )
  void appDialog({
    type: 'warning',
    title: mainT('dialogs.designDamagedTitle'),
    message: mainT('dialogs.designDamagedMessage', { file: path.basename(filePath) }),
    detail: [
      objectsLeftOut > 0 && mainT('dialogs.designDamagedObjects', { count: objectsLeftOut }),
      settingsReplaced && mainT('dialogs.designDamagedSettings'),
      mainT('dialogs.designDamagedKept'),
    ]
      .filter(Boolean)
      .join('\n'),
  })
}
