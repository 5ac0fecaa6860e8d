import { appBridge } from '../bridge'
import { captureView } from '../captures/capture'
import { showNotice } from '../notices/notices'
import { getViewMode } from '../view/view-mode'
import { exportStem } from './use-export'

/** A picture of the canvas as it stands, where the user wants it. */
export async function exportView(): Promise<void> {
  const picture = await captureView()
  if (!picture) return
  const answer = await appBridge.exportPng(picture, `${exportStem()}-${getViewMode()}.png`)
  if (!answer.ok && !answer.canceled) showNotice({ tool: 'PNG', text: answer.error, kind: 'error' })
}
