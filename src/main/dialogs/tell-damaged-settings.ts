import { untoldDamage } from '../disk/settings-file'
import { mainT } from '../localisation'
import { oldSettingsFolder } from '../settings-folder'
import { appDialog, whenAppDialogReady } from './app-dialog'

/** Once after the start, for all of them. */
export async function tellDamagedSettings(): Promise<void> {
  const files = untoldDamage()
  if (oldSettingsFolder) await tell('settingsForeign', oldSettingsFolder)
  if (files.length) await tell('settingsDamaged', files.join(', '))
}

async function tell(what: 'settingsForeign' | 'settingsDamaged', file: string) {
  await whenAppDialogReady()
  await appDialog({
    type: 'warning',
    title: mainT(`dialogs.${what}Title`),
    message: mainT(`dialogs.${what}Message`),
    detail: mainT(`dialogs.${what}Detail`, { file }),
  })
}
