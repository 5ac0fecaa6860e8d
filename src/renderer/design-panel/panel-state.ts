// How the design panel stands, whichever design is in front.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import { startWidth } from '../sewing/tool-panel/panel-width'
import { useWindowRoom } from '../theme/window-room'
import { storedChoice } from '../tools/stored-choice'

export type DesignPanelTab = 'objects' | 'colours'

interface PanelState {
  readonly width: number
  readonly tab: DesignPanelTab
}

const store = createStore<PanelState>(() => ({ width: startWidth(), tab: 'objects' }))

export const useDesignPanel = (): PanelState => useStore(store)
export const setDesignPanel = (change: Partial<PanelState>): void => store.setState(change)

/** Null until the user has chosen: a narrow window then folds the panel by itself. */
const folding = storedChoice<boolean | null>(
  'quendle.designPanelFolded',
  (text) => (text === null ? null : text === '1'),
  (isFolded) => (isFolded ? '1' : '0'),
)
export const foldPanel = (isFolded: boolean): void => folding.set(isFolded)
export function useIsPanelFolded(): boolean {
  const { isNarrow } = useWindowRoom()
  return folding.use() ?? isNarrow
}

/** Where the thread chart of the design is chosen. */
export function showColours(): void {
  setDesignPanel({ tab: 'colours' })
  foldPanel(false)
}
