import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'

/** The width of the panel, for as long as the window is open. */
const store = createStore<{ width: number }>(() => ({ width: 300 }))

export const usePanelWidth = (): number => useStore(store, ({ width }) => width)
export const setPanelWidth = (width: number): void => store.setState({ width })
