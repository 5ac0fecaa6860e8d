// How the canvas draws the design.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import { START_VIEW_MODES } from '../../shared/preferences/preferences'
import { whenPreferencesLoaded } from '../preferences/preferences'
import type { ViewMode } from '../stage/looks'

export const VIEW_MODES = START_VIEW_MODES
export type { ViewMode }

const store = createStore<{ mode: ViewMode }>(() => ({ mode: 'solid' }))

export const getViewMode = (): ViewMode => store.getState().mode
export const useViewMode = (): ViewMode => useStore(store, ({ mode }) => mode)
export const setViewMode = (mode: ViewMode): void => {
  if (mode !== getViewMode()) store.setState({ mode })
}
export const onViewModeChanged = (listener: (mode: ViewMode) => void): (() => void) =>
  store.subscribe(({ mode }) => listener(mode))

let hasStarted = false

/** The canvas starts as the user prefers it. */
export const followStartView = (): (() => void) =>
  whenPreferencesLoaded(({ startView }) => {
    if (!hasStarted) setViewMode(startView)
    hasStarted = true
  })
