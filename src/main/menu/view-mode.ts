import type { StartViewMode } from '../../shared/preferences/preferences'

/** How the window shows the design, for the View menu. */
export let shownViewMode: StartViewMode = 'solid'

export function noteViewMode(mode: StartViewMode) {
  shownViewMode = mode
}
