// The size of the interface: a factor for everything but the design canvas, kept in local storage.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import { percentText } from '../../shared/localisation'
import { appBridge } from '../bridge'

export const UI_ZOOM_STEPS = [0.8, 0.9, 1, 1.1, 1.25, 1.5, 1.75] as const
export const UI_ZOOM_DEFAULT = 1

const UI_ZOOM_LS_KEY = 'quendle.uiZoom'

const clampUiZoom = (zoom: number) => Math.min(UI_ZOOM_STEPS.at(-1)!, Math.max(UI_ZOOM_STEPS[0], zoom))

/** A stored text that is no number gives the standard size. */
function parseUiZoom(text: string | null): number {
  const zoom = text?.trim() ? Number(text) : Number.NaN
  return Number.isFinite(zoom) ? clampUiZoom(zoom) : UI_ZOOM_DEFAULT
}

function readUiZoom(): number {
  try {
    return parseUiZoom(localStorage.getItem(UI_ZOOM_LS_KEY))
  } catch {
    return UI_ZOOM_DEFAULT
  }
}

const store = createStore<{ zoom: number }>(() => ({ zoom: readUiZoom() }))

export const getUiZoom = (): number => store.getState().zoom
export const useUiZoom = (): number => useStore(store, ({ zoom }) => zoom)
/** Tells of another size before anything is laid out in it. */
export const onUiZoom: (listener: () => void) => () => void = store.subscribe

/** "125%" */
export const uiZoomLabel = (zoom: number): string => percentText(zoom)

/**
 * How many device pixels a pixel of the design canvas has. The zoom is one of the style, which the browser leaves out
 * of its own ratio, and the canvas undoes it.
 */
export const designPixelRatio = (): number => window.devicePixelRatio || 1

/** Zooms the page, and tells the canvas by how much, so that it can undo the zoom. */
export function applyUiZoom(): void {
  const zoom = getUiZoom()
  const { style } = document.documentElement
  style.zoom = String(zoom)
  style.setProperty('--ui-zoom', String(zoom))
  style.setProperty('--ui-zoom-inv', String(1 / zoom))
}

export function setUiZoom(wanted: number): void {
  const zoom = clampUiZoom(wanted)
  if (zoom === getUiZoom()) return
  store.setState({ zoom })
  applyUiZoom()
  appBridge.setUiZoom(zoom)
  try {
    localStorage.setItem(UI_ZOOM_LS_KEY, String(zoom))
  } catch {
    // The size then lasts until the window closes.
  }
}
