import type { OutputConfig } from '../../bridge/export'
import { isRecord } from '../../shared/document/is-record'
import { pushToWindow } from '../bridge'
import { desktop } from '../desktop'
import { appDialog } from '../dialogs/app-dialog'
import { about } from '../dialogs/subjects'
import { settingsFile } from '../disk/settings-file'
import { folders } from '../folders'
import { mainT } from '../localisation'
import { log } from '../log'

const file = settingsFile('output.json', (stored): OutputConfig => {
  const outputFolder = isRecord(stored) ? stored.outputFolder : null
  return { outputFolder: typeof outputFolder === 'string' ? outputFolder : null }
})

/** Where exports go unless the user says otherwise. */
export let outputConfig: OutputConfig = { outputFolder: null }

export async function loadOutputConfig(userDataFolder: string): Promise<void> {
  outputConfig = await file.load(userDataFolder)
}

/** The user chooses the default folder of exports. */
export async function doSetOutputFolder(showConfirmation = true): Promise<void> {
  const outputFolder = await desktop.chooseFolder({
    ...(await about('exports')),
    title: mainT('files.titleSelectOutputFolder'),
    defaultPath: outputConfig.outputFolder ?? undefined,
  })
  if (!outputFolder) return
  outputConfig = { outputFolder }
  await file
    .save(folders.userData, outputConfig)
    .catch((error) => log.warn('[output] Could not save the output folder:', error.message))
  pushToWindow('onOutputConfigChanged', outputConfig)
  log.info(`[output] Default output folder set: ${outputFolder}`)
  if (!showConfirmation) return
  await appDialog({
    type: 'info',
    title: mainT('dialogs.outputFolderSetTitle'),
    message: mainT('dialogs.outputFolderSetMessage'),
    detail: outputFolder,
  })
}
