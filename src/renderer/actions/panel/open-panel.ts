// The panel that hangs under a button of the ribbon: one at a time, and none for another design.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'

/** The button that it belongs to. */
const store = createStore<{ readonly opener: Element | null }>(() => ({ opener: null }))

export const usePanelOpener = (): Element | null => useStore(store, ({ opener }) => opener)
export const openPanel = (opener: Element | null): void => store.setState({ opener })

/** Leaves another panel open that took the place of this one meanwhile. */
export const closePanel = (opener: Element): void => {
  if (store.getState().opener === opener) openPanel(null)
}
