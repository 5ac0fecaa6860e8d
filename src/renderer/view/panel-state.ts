// What the design panel shows, whichever design is in front.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import { storedChoice } from '../preferences/stored-choice'
import { useWindowRoom } from '../theme/window-room'

export type DesignPanelTab = 'objects' | 'colours' | 'text'

const store = createStore<{ tab: DesignPanelTab }>(() => ({ tab: 'objects' }))

export const usePanelTab = (): DesignPanelTab => useStore(store, ({ tab }) => tab)
export const setPanelTab = (tab: DesignPanelTab): void => store.setState({ tab })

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
  setPanelTab('colours')
  foldPanel(false)
}
