// Templates are design files whose objects begin a new design or join the one in front.
import path from 'node:path'
import { DEFAULT_DOCUMENT_NAME } from '../../shared/document/design-name'
import { fileStem } from '../../shared/document/file-stem'
import { nameText } from '../../shared/document/names'
import { loadQndl } from '../design-file/design-file'
import { appDialog } from '../dialogs/app-dialog'
import { pickFile } from '../dialogs/pick-file'
import { tellFailure } from '../dialogs/tell-failure'
import { toldOpening } from '../dialogs/told-opening'
import { tellOfMissingFonts } from '../lettering/missing-fonts'
import { mainT } from '../localisation'
import { log } from '../log'
import { designTabs } from '../tabs/open-designs'
import { pasteInto, plannedCounts } from '../tabs/paste-into'
import { templatePastePlan } from '../tabs/paste-template'
import { tabsFree } from '../tabs/tab-holds'
import { openInNewTab } from '../tabs/tab-operations'
import { tellOfMissingParts } from './missing-parts'
import { frontSettled } from './open'

const pickTemplate = (title: string) => pickFile('qndl', title, 'templates')

/** Begins a new design with a template. It has no file of its own until it is saved. */
export async function openTemplateAsNewDesign(
  givenPath?: string,
  title = mainT('files.titleStartFromTemplate'),
): Promise<void> {
  const filePath = givenPath ?? (await pickTemplate(title))
  if (!filePath) return
  await frontSettled()
  try {
    const loaded = await toldOpening(filePath, () => loadQndl(filePath))
    // A screen may have been opened while it was read.
    if (!tabsFree()) return
    const tab = openInNewTab(
      {
        label: nameText('untitledFrom', { file: path.basename(filePath) }),
        saveStem: fileStem(filePath),
      },
      {
        fill({ bus }) {
          bus.loadDocument({ ...loaded.design, name: DEFAULT_DOCUMENT_NAME })
          bus.markSaved()
        },
      },
    )
    log.info(`[file] Imported template: ${filePath}`)
    tellOfMissingParts(filePath, loaded)
    void tellOfMissingFonts(loaded.design.textObjects, tab.id)
  } catch (error) {
    const { message } = error as Error
    log.error(`[file] Import Template failed (${filePath}): ${message}`)
    await tellFailure(
      error,
      'dialogs.importTemplateFailedTitle',
      'dialogs.importTemplateFailedMessage',
      filePath,
    )
  }
}

export async function doImportTemplate(givenPath?: string): Promise<void> {
  if (tabsFree()) await openTemplateAsNewDesign(givenPath, mainT('files.titleImportTemplate'))
}

/** Brings a template's objects into the design that is in front now, at the same place relative to the hoop's centre. */
export async function doAddTemplate(givenPath?: string): Promise<void> {
  const target = designTabs.active
  const filePath = givenPath ?? (await pickTemplate(mainT('files.titleAddTemplate')))
  if (!filePath) return
  try {
    const loaded = await toldOpening(filePath, () => loadQndl(filePath))
    const plan = templatePastePlan(loaded.design, target.bus.getState(), Date.now())
    if (!plan) {
      await appDialog({
        type: 'info',
        title: mainT('dialogs.nothingToAddTitle'),
        message: mainT('dialogs.nothingToAddMessage', { file: path.basename(filePath) }),
      })
      return
    }
    if (designTabs.get(target.id) !== target) throw new Error(mainT('errors.designClosed'))
    const result = pasteInto(target, [plan])
    if (!result.ok) throw new Error(result.error)
    log.info(`[file] Added template ${filePath}: ${plannedCounts([plan])}`)
    tellOfMissingParts(filePath, loaded)
    void tellOfMissingFonts(loaded.design.textObjects, target.id)
  } catch (error) {
    const { message } = error as Error
    log.error(`[file] Add template failed (${filePath}): ${message}`)
    await tellFailure(error, 'dialogs.addTemplateFailedTitle', 'dialogs.addTemplateFailedMessage', filePath)
  }
}
