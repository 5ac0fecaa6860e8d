import { untoldDamage } from '../disk/settings-file'
import { mainT } from '../localisation'
import { appDialog, whenAppDialogReady } from './app-dialog'

/** Once after the start, for all of them. */
export async function tellDamagedSettings(): Promise<void> {
  const files = untoldDamage()
  if (!files.length) return
  await whenAppDialogReady()
  await appDialog({
    type: 'warning',
    title: mainT('dialogs.settingsDamagedTitle'),
    message: mainT('dialogs.settingsDamagedMessage'),
    detail: mainT('dialogs.settingsDamagedDetail', { file: files.join(', ') }),
  })
}
