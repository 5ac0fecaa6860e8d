// The window's appearance: kept in local storage, shown through three attributes of the root element on which the
// whole style keys.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import {
  type Appearance,
  DEFAULT_APPEARANCE,
  parseAppearance,
  sameAppearance,
  toggledBase,
  withAccent,
  withTheme,
} from './appearance'
import { type AccentId, baseOf, type ThemeId } from './themes'

const APPEARANCE_LS_KEY = 'quendle.appearance'

function readAppearance(): Appearance {
  try {
    return parseAppearance(localStorage.getItem(APPEARANCE_LS_KEY))
  } catch {
    return { ...DEFAULT_APPEARANCE }
  }
}

const store = createStore<Appearance>(readAppearance)

export const getAppearance = (): Appearance => store.getState()
export const useAppearance = (): Appearance => useStore(store)

/** Calls back after every change; answers the function that ends the subscription. */
export const onAppearanceChanged = (listener: (appearance: Appearance) => void): (() => void) =>
  store.subscribe(listener)

export function applyAppearance(
  appearance: Appearance,
  root: Pick<Element, 'setAttribute'> = document.documentElement,
): void {
  root.setAttribute('data-theme', baseOf(appearance.theme))
  root.setAttribute('data-ui-theme', appearance.theme)
  root.setAttribute('data-accent', appearance.accent)
}

/** The store's one writer. */
function setAppearance(next: Appearance): void {
  if (sameAppearance(next, getAppearance())) return
  applyAppearance(next)
  try {
    const { theme, accent, lastDark, lastLight } = next
    localStorage.setItem(APPEARANCE_LS_KEY, JSON.stringify({ theme, accent, lastDark, lastLight }))
  } catch {
    // The choice then lasts until the window closes.
  }
  store.setState(next, true)
}

export const setTheme = (id: ThemeId): void => setAppearance(withTheme(getAppearance(), id))
export const setAccent = (id: AccentId): void => setAppearance(withAccent(getAppearance(), id))
export const toggleThemeBase = (): void => setAppearance(toggledBase(getAppearance()))
export const resetAppearance = (): void => setAppearance({ ...DEFAULT_APPEARANCE })
