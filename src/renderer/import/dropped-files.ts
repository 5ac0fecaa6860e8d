import type { DropKind } from '../../bridge/import'
import { appBridge } from '../bridge'
import { t } from '../localisation'
import { showNotice } from '../notices/notices'

const OPENING: Record<DropKind, string> = {
  image: 'app.canvasArea.openingImportScreen',
  svg: 'app.canvasArea.importingVectorArtwork',
  template: 'app.canvasArea.openingAsTemplate',
  stitchFile: 'app.canvasArea.openingStitchViewer',
}

let isHandingOver = false

/** Hands files to the main process, which opens the first that it can use, and tells which that is. */
export async function openDroppedFiles(files: readonly unknown[]): Promise<void> {
  if (isHandingOver) return
  isHandingOver = true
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
    const { kind, name, ignored } = answer
    const { length: count } = ignored
    const text = count ? t('app.canvasArea.othersSkipped', { name, count }) : name
    // The file may come in a tab of its own, or under a screen: what was skipped is read when that is closed.
    showNotice({ tool: t(count ? 'app.importChooserModal.import' : OPENING[kind]), text, kind: 'ok' }, null)
  } catch (error) {
    console.error('[app] The dropped files could not be handed over:', error)
  } finally {
    isHandingOver = false
  }
}

const refuse = (text: string) =>
  showNotice({ tool: t('app.importChooserModal.import'), text, kind: 'refused' })
