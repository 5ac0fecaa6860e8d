// The widths of the panels at either side of the editor.
import { useSyncExternalStore } from 'react'
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import { getUiZoom, useUiZoom } from '../../theme/ui-zoom'

const USUAL = 300
/** A narrow window leaves most of its width to the canvas, so that its tools stand in one row. */
const PART_OF_WINDOW = 0.18
/** Without this much, words in the panel are cut. */
const NARROWEST_AT_START = 264

const followWindow = (changed: () => void) => {
  window.addEventListener('resize', changed)
  return () => window.removeEventListener('resize', changed)
}

function usualWidth(): number {
  const width = (window.innerWidth / getUiZoom()) * PART_OF_WINDOW
  return Math.round(Math.min(USUAL, Math.max(NARROWEST_AT_START, width)))
}

/** What the user has dragged it to, for as long as the window is open. */
export const createPanelWidth = () => createStore<{ chosen: number | null }>(() => ({ chosen: null }))
type PanelWidth = ReturnType<typeof createPanelWidth>

/** Follows the window until the user drags the edge of the panel. */
export function usePanelWidth(panel: PanelWidth): [width: number, set: (width: number) => void] {
  useUiZoom()
  const usual = useSyncExternalStore(followWindow, usualWidth)
  const chosen = useStore(panel, (state) => state.chosen)
  return [chosen ?? usual, (width) => panel.setState({ chosen: width })]
}
