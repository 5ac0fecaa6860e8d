// While pictures for print are taken, the canvas has light colours, whatever the window's theme.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'

const store = createStore<{ isPaper: boolean }>(() => ({ isPaper: false }))

export const useIsPaper = (): boolean => useStore(store, ({ isPaper }) => isPaper)
export const setPaper = (isPaper: boolean): void => store.setState({ isPaper })
