// How the design panel stands, whichever design is in front.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import { startWidth } from '../sewing/tool-panel/panel-width'
import { getUiZoom } from '../theme/ui-zoom'
import { storedChoice } from '../tools/stored-choice'

export type DesignPanelTab = 'objects' | 'colours'

interface PanelState {
  readonly width: number
  readonly tab: DesignPanelTab
}

const store = createStore<PanelState>(() => ({ width: startWidth(), tab: 'objects' }))

export const useDesignPanel = (): PanelState => useStore(store)
export const setDesignPanel = (change: Partial<PanelState>): void => store.setState(change)

/** In a narrower window, in pixels of the interface, two open panels would leave no canvas between them. */
const BOTH_PANELS_FROM = 1100
const isNarrow = () => window.innerWidth / getUiZoom() < BOTH_PANELS_FROM

/** Remembered, for those who work on a small screen. */
export const isPanelFolded = storedChoice(
  'quendle.designPanelFolded',
  (text) => (text === null ? isNarrow() : text === '1'),
  (isFolded) => (isFolded ? '1' : '0'),
)

/** Where the thread chart of the design is chosen. */
export function showColours(): void {
  setDesignPanel({ tab: 'colours' })
  isPanelFolded.set(false)
}
