/*
 * Answers the window's menu requests: runs an app action by name, and rebuilds the menu when the
 * reported view mode changes.
 */
import type { menuOperations } from '../../bridge/menu'
import type { Handlers } from '../../bridge/operation'
import { holdKeys } from '../desktop'
import { appActions } from './app-actions'
import { buildMenu } from './application-menu'
import { noteViewMode, shownViewMode } from './view-mode'

export const menuHandlers: Handlers<typeof menuOperations> = {
  async runAppAction(action) {
    // Own keys only: an inherited name such as "toString" gets the error too.
    if (!Object.hasOwn(appActions, action)) return { ok: false, error: `There is no action "${action}".` }
    await holdKeys(Promise.resolve(appActions[action]()))
    return { ok: true }
  },
  sendMenuViewState({ viewMode }) {
    if (viewMode === shownViewMode) return
    noteViewMode(viewMode)
    buildMenu()
  },
}
