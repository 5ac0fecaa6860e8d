// The panel that hangs under a button of the ribbon: one at a time, and none for another design.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'

interface OpenPanel {
  /** The button that it belongs to. */
  readonly opener: Element | null
  /** A panel that was opened with the keyboard gets the focus; else the canvas keeps it. */
  readonly isByKey: boolean
}

const store = createStore<OpenPanel>(() => ({ opener: null, isByKey: false }))

export const usePanelOpener = (): Element | null => useStore(store, ({ opener }) => opener)
export const useIsOpenedByKey = (): boolean => useStore(store, ({ isByKey }) => isByKey)
export const openPanel = (opener: Element | null, isByKey = false): void =>
  store.setState({ opener, isByKey })

/** Leaves another panel open that took the place of this one meanwhile. */
export const closePanel = (opener: Element): void => {
  if (store.getState().opener === opener) openPanel(null)
}
