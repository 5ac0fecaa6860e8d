import type { Handlers } from '../../bridge/operation'
import type { updateOperations } from '../../bridge/updates'
import { quit } from '../shut-down'
import { updates } from '.'
import { updateService } from './update-service'

export const updateHandlers: Handlers<typeof updateOperations> = {
  check: updates.checkForUpdates,
  download: updates.downloadUpdate,
  getState: updates.getState,
  async install() {
    if (updates.getState().status !== 'downloaded') return
    updateService?.restartAfterInstall()
    await quit()
  },
}
