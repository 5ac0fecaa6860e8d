// The window's copy of the application's preferences. The main process keeps them; a change shows at once and is
// replaced by what the main process made of it.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import { type AppPreferences, DEFAULT_PREFERENCES } from '../../shared/preferences/preferences'
import { appBridge } from '../bridge'
import { applyLanguage } from '../localisation'

/** `loaded` is false while the defaults stand in for the user's. */
const store = createStore<{ preferences: AppPreferences; loaded: boolean }>(() => ({
  preferences: { ...DEFAULT_PREFERENCES },
  loaded: false,
}))

export const getPreferences = (): AppPreferences => store.getState().preferences
export const usePreferences = (): AppPreferences => useStore(store, ({ preferences }) => preferences)

function adopt(preferences: AppPreferences) {
  applyLanguage(preferences.language)
  store.setState({ preferences, loaded: true })
}

/** Rejects when the main process could not take the change, which then holds until the window closes. */
export async function setPreferences(changes: Partial<AppPreferences>): Promise<AppPreferences> {
  const preferences = { ...getPreferences(), ...changes }
  applyLanguage(preferences.language)
  store.setState({ preferences })
  adopt(await appBridge.setPreferences(changes))
  return getPreferences()
}

/** Listens to the main process for the life of the window; answers the function that ends it. */
export function followPreferences(): () => void {
  let heard = false
  const stop = appBridge.onPreferencesChanged((preferences) => {
    heard = true
    adopt(preferences)
  })
  appBridge.getPreferences().then(
    (preferences) => heard || adopt(preferences),
    (error) => console.error('[prefs] The preferences could not be read:', error),
  )
  return stop
}

/** How far an arrow key moves the selection, in document units. */
export const nudgeStepUnits = (shift: boolean): number => getPreferences().nudgeMm * (shift ? 100 : 10)

/** Calls back once the user's preferences have come. Answers the function that gives the wait up. */
export function whenPreferencesLoaded(use: (preferences: AppPreferences) => void): () => void {
  const { preferences, loaded } = store.getState()
  if (loaded) {
    use(preferences)
    return () => {}
  }
  const stop = store.subscribe(({ preferences, loaded }) => {
    if (!loaded) return
    stop()
    use(preferences)
  })
  return stop
}
