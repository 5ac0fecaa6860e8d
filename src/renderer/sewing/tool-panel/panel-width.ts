// The widths of the panels at either side of the editor.
import { useSyncExternalStore } from 'react'
import { useStore } from 'zustand'
import { createStore, type StoreApi } from 'zustand/vanilla'
import { getUiZoom, useUiZoom } from '../../theme/ui-zoom'

/** A narrow window leaves most of its width to the canvas, so that its tools stand in one row. */
const PART_OF_WINDOW = 0.18
/** Without this much, words in the panel are cut. */
const NARROWEST_AT_START = 264

const followWindow = (changed: () => void) => {
  window.addEventListener('resize', changed)
  return () => window.removeEventListener('resize', changed)
}

function usualWidth(widest: number): number {
  const width = (window.innerWidth / getUiZoom()) * PART_OF_WINDOW
  return Math.round(Math.min(widest, Math.max(NARROWEST_AT_START, width)))
}

interface PanelState {
  /** What the user has dragged it to, for as long as the window is open. */
  readonly chosen: number | null
  /** What it has at most until then. */
  readonly widest: number
}

export const createPanelWidth = (widest: number): StoreApi<PanelState> =>
  createStore<PanelState>(() => ({ chosen: null, widest }))

/** Follows the window until the user drags the edge of the panel. */
export function usePanelWidth(panel: StoreApi<PanelState>): [width: number, set: (width: number) => void] {
  useUiZoom()
  const { chosen, widest } = useStore(panel)
  const usual = useSyncExternalStore(followWindow, () => usualWidth(widest))
  return [chosen ?? usual, (width) => panel.setState({ chosen: width })]
}
