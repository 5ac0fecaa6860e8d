import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import { getUiZoom } from '../../theme/ui-zoom'

const USUAL = 300
/** A narrow window leaves most of its width to the canvas. */
const PART_OF_WINDOW = 0.2
/** The buttons at its head need so much to stand in a row. */
const NARROWEST_AT_START = 256

/** For the panel at either side. */
export function startWidth(): number {
  const width = (window.innerWidth / getUiZoom()) * PART_OF_WINDOW
  return Math.round(Math.min(USUAL, Math.max(NARROWEST_AT_START, width)))
}

/** The width of the panel, for as long as the window is open. */
const store = createStore<{ width: number }>(() => ({ width: startWidth() }))

export const usePanelWidth = (): number => useStore(store, ({ width }) => width)
export const setPanelWidth = (width: number): void => store.setState({ width })
