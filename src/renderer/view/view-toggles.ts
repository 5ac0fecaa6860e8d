// What the canvas shows and does besides the design. It belongs to the computer, and is kept in local storage.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'

/** Where each toggle is stored: "0" for off, anything else for on. */
const STORED_AS = {
  rulers: 'korvex.showRulers',
  grid: 'korvex.showGrid',
  /** Dragged objects snap; Alt suspends it. */
  snap: 'korvex.snapEnabled',
  /** The hoopings of a multi-hoop design and their joins. */
  hoopings: 'korvex.showHoopings',
} as const

export type ViewToggle = keyof typeof STORED_AS
type ViewToggles = { readonly [T in ViewToggle]: boolean }

export const VIEW_TOGGLES = Object.keys(STORED_AS) as ViewToggle[]

function isOn(toggle: ViewToggle): boolean {
  try {
    return localStorage.getItem(STORED_AS[toggle]) !== '0'
  } catch {
    return true
  }
}

const store = createStore<ViewToggles>(
  () => Object.fromEntries(VIEW_TOGGLES.map((toggle) => [toggle, isOn(toggle)])) as unknown as ViewToggles,
)

export const getViewToggles = (): ViewToggles => store.getState()
export const useViewToggles = (): ViewToggles => useStore(store)

export function setViewToggle(toggle: ViewToggle, on: boolean): void {
  if (store.getState()[toggle] === on) return
  try {
    localStorage.setItem(STORED_AS[toggle], on ? '1' : '0')
  } catch {
    // It then lasts until the window closes.
  }
  store.setState({ [toggle]: on })
}
