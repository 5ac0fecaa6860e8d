// Where a window is so small that its panels have to leave room to the canvas. Style sheets read it off the page: a low
// window has `data-room="low"`, a shallow one `data-shallow`, too, and a narrow one `data-narrow`.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import { getUiZoom } from './ui-zoom'

/** In pixels of the interface: a larger interface leaves fewer of them. */
const LOW_BELOW_PX = 790
/** A panel of some length doesn't fit under the ribbon. */
const SHALLOW_BELOW_PX = 640
/** Two open panels would leave no canvas between them. */
const NARROW_BELOW_PX = 1100

interface WindowRoom {
  readonly isLow: boolean
  readonly isShallow: boolean
  readonly isNarrow: boolean
}

const store = createStore<WindowRoom>(() => ({ isLow: false, isShallow: false, isNarrow: false }))

export const getWindowRoom = (): WindowRoom => store.getState()
export const useWindowRoom = (): WindowRoom => useStore(store)

export function followWindowRoom(): void {
  const measure = () => {
    const zoom = getUiZoom()
    const height = window.innerHeight / zoom
    const isLow = height < LOW_BELOW_PX
    document.documentElement.dataset.room = isLow ? 'low' : 'high'
    const isShallow = height < SHALLOW_BELOW_PX
    document.documentElement.toggleAttribute('data-shallow', isShallow)
    const isNarrow = window.innerWidth / zoom < NARROW_BELOW_PX
    document.documentElement.toggleAttribute('data-narrow', isNarrow)
    store.setState({ isLow, isShallow, isNarrow })
  }
  measure()
  new ResizeObserver(measure).observe(document.body)
}
