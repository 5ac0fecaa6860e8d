import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import { startWidth } from '../sewing/tool-panel/panel-width'

const store = createStore<{ width: number }>(() => ({ width: startWidth() }))

export const usePanelWidth = (): number => useStore(store, ({ width }) => width)
export const setPanelWidth = (width: number): void => store.setState({ width })
