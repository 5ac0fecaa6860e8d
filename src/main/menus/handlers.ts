import type { menuOperations } from '../../bridge/menu'
import type { Handlers } from '../../bridge/operation'
import type { StartViewMode } from '../../shared/preferences/preferences'
import { buildMenu } from './application-menu'

/** How the window shows the design, for the View menu. */
export let shownViewMode: StartViewMode = 'solid'

export const menuHandlers: Handlers<typeof menuOperations> = {
  sendMenuViewState({ viewMode }) {
    if (viewMode === shownViewMode) return
    shownViewMode = viewMode
    buildMenu()
  },
}
