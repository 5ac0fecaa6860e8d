import { appBridge } from '../bridge'
import { captureView } from '../captures/capture'
import { shownTabId } from '../document/open-designs'
import { showNotice } from '../notices/notices'
import { getViewMode } from '../view/view-mode'
import { besideFile, isFileOverObjects } from '../view/viewed-file'
import { exportStem } from './use-export'

/**
 * A picture of the canvas as it stands, where the user wants it. A machine file over the objects of a design is in it only
 * when it belongs to them, as in every other file.
 */
export async function exportView(): Promise<void> {
  if (isFileOverObjects() && !(await appBridge.bringInStitchFile(shownTabId()))) return
  const picture = await (isFileOverObjects() ? besideFile(captureView) : captureView())
  if (!picture) return
  const answer = await appBridge.exportPng(picture, `${exportStem()}-${getViewMode()}.png`)
  if (!answer.ok && !answer.canceled) showNotice({ tool: 'PNG', text: answer.error, kind: 'error' })
}
