import type { DesignTabInfo } from '../../bridge/tabs'
import { appBridge } from '../bridge'
import { t } from '../localisation'
import { showNotice } from '../notices/notices'
import { renameStartText } from './tab-name'

/** A design has a name of its own, beside that of its file. Who looks for the new one on the disk is told. */
export async function renameDesign({ id, filePath }: DesignTabInfo, name: string): Promise<void> {
  if (!(await appBridge.renameTab(id, name)) || !filePath || !name) return
  const file = filePath.split(/[\\/]/).at(-1)!
  if (renameStartText(file) === name) return
  showNotice({ tool: t('app.app.rename'), text: t('designTabs.fileKeepsName', { file }), kind: 'ok' }, id)
}
