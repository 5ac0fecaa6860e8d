// Whether the window is so low that its height belongs to the canvas. Style sheets read it off the page, which then has
// `data-room="low"`.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import { getUiZoom } from './ui-zoom'

/** In pixels of the interface: a larger interface leaves fewer of them. */
const LOW_BELOW_PX = 790

const store = createStore<{ isLow: boolean }>(() => ({ isLow: false }))

export const useIsLowWindow = (): boolean => useStore(store, ({ isLow }) => isLow)

export function followWindowRoom(): void {
  const measure = () => {
    const isLow = window.innerHeight / getUiZoom() < LOW_BELOW_PX
    document.documentElement.dataset.room = isLow ? 'low' : 'high'
    store.setState({ isLow })
  }
  measure()
  new ResizeObserver(measure).observe(document.body)
}
