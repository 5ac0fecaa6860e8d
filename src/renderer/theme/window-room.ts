// Where a window is so small that its panels have to leave room to the canvas. Style sheets read it off the page: a low
// window has `data-room="low"`, a shallow one `data-shallow`, too, a narrow one `data-narrow`, and one that
// is narrower still `data-slim`, too.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import { getUiZoom } from './ui-zoom'

/** In pixels of the interface: a larger interface leaves fewer of them. */
const LOW_BELOW_PX = 790
/** A panel of some length doesn't fit under the ribbon. */
const SHALLOW_BELOW_PX = 640
/** Two open panels would leave no canvas between them. */
const NARROW_BELOW_PX = 1100
/** The menus and the application's name would leave no room to the name of a design. */
const SLIM_BELOW_PX = 760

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
    const width = window.innerWidth / zoom
    const isNarrow = width < NARROW_BELOW_PX
    document.documentElement.toggleAttribute('data-narrow', isNarrow)
    document.documentElement.toggleAttribute('data-slim', width < SLIM_BELOW_PX)
    store.setState({ isLow, isShallow, isNarrow })
  }
  measure()
  new ResizeObserver(measure).observe(document.body)
}
