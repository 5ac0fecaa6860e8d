// While pictures for print are taken, the canvas has light colours, whatever the window's theme, no grid, and no
// picture to draw after.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'

/** What is printed: the design in its hoop, or the design alone. */
export type Paper = 'inHoop' | 'alone'

const store = createStore<{ paper: Paper | null }>(() => ({ paper: null }))

/** Null while the canvas is for the screen. */
export const usePaper = (): Paper | null => useStore(store, ({ paper }) => paper)
export const setPaper = (paper: Paper | null): void => store.setState({ paper })
