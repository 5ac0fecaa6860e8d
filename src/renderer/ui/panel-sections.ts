// Which titled sections of the side panels stand open, remembered for each section across restarts.

const PANEL_SECTIONS_LS_KEY = 'korvex.toolPanelSections'
const LEFT_PANEL_RESET_LS_KEY = 'korvex.toolPanelSections.leftReset'

/** These were once stored closed by mistake; they start from their defaults one time. */
const LEFT_PANEL_SECTION_IDS = ['transform', 'attributes', 'ties']

type SectionState = Record<string, boolean | undefined>

let panelSectionStateCache: SectionState | null = null

/** The map of section ids to whether they are open; it is read from storage once. */
export function readPanelSectionState(): SectionState {
  if (panelSectionStateCache) return panelSectionStateCache
  try {
    const stored = JSON.parse(localStorage.getItem(PANEL_SECTIONS_LS_KEY) || '{}')
    const state: SectionState = stored && typeof stored === 'object' && !Array.isArray(stored) ? stored : {}
    if (!localStorage.getItem(LEFT_PANEL_RESET_LS_KEY)) {
      for (const id of LEFT_PANEL_SECTION_IDS) delete state[id]
      localStorage.setItem(PANEL_SECTIONS_LS_KEY, JSON.stringify(state))
      localStorage.setItem(LEFT_PANEL_RESET_LS_KEY, '1')
    }
    panelSectionStateCache = state
  } catch {
    panelSectionStateCache = {}
  }
  return panelSectionStateCache
}

export function writePanelSectionState(id: string, open: boolean): void {
  const state = readPanelSectionState()
  state[id] = open
  try {
    localStorage.setItem(PANEL_SECTIONS_LS_KEY, JSON.stringify(state))
  } catch {
    // It then lasts until the window closes.
  }
}
