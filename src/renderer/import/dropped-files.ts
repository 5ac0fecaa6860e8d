import { appBridge } from '../bridge'
import { t } from '../localisation'
import { closeIfShown, type EditorNotice, showNotice } from '../notices/notices'

let isHandingOver = false
/** What was said of the files before. */
let told: EditorNotice | null = null

/** Hands files to the main process, which opens the first that it can use, and tells how many others were skipped. */
export async function openDroppedFiles(files: readonly unknown[]): Promise<void> {
  if (isHandingOver) return
  isHandingOver = true
  closeIfShown(told)
  try {
    const paths = (await window.desktop!.filePaths(files)).filter(Boolean)
    if (!paths.length) return refuse(t('app.canvasArea.dropCarriedNoFilePath'))
    const answer = await appBridge.dropFiles(paths)
    if (!answer.handled) {
      const { error } = answer
      return refuse(
        error
          ? t('app.canvasArea.couldNotImportFileError', { error })
          : t('app.canvasArea.nothingDropCanImportedImage'),
      )
    }
    const { name, ignored } = answer
    if (!ignored.length) return
    const text = t('app.canvasArea.othersSkipped', { name, count: ignored.length })
    // The file may come in a tab of its own, or under a screen: what was skipped is read when that is closed.
    tell(text, 'ok', null)
  } catch (error) {
    console.error('[app] The dropped files could not be handed over:', error)
  } finally {
    isHandingOver = false
  }
}

const refuse = (text: string) => tell(text, 'refused')

function tell(text: string, kind: EditorNotice['kind'], tabId?: null): void {
  told = { tool: t('app.importChooserModal.import'), text, kind }
  showNotice(told, tabId)
}
