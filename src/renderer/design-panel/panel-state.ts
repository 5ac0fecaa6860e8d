// How the design panel stands, whichever design is in front.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import { storedSwitch } from '../tools/stored-choice'

export type DesignPanelTab = 'objects' | 'colours'

interface PanelState {
  readonly width: number
  readonly tab: DesignPanelTab
}

const store = createStore<PanelState>(() => ({ width: 300, tab: 'objects' }))

export const useDesignPanel = (): PanelState => useStore(store)
export const setDesignPanel = (change: Partial<PanelState>): void => store.setState(change)

/** Remembered, for those who work on a small screen. */
export const isPanelFolded = storedSwitch('quendle.designPanelFolded')
