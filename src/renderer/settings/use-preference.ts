import type { AppPreferences } from '../../shared/preferences/preferences'
import { setPreferences, usePreferences } from '../preferences/preferences'

/** A change shows at once. One that can't be kept holds until the window closes. */
export function changePreferences(changes: Partial<AppPreferences>): void {
  setPreferences(changes).catch((error) => console.error('[prefs] The change could not be kept:', error))
}

/** `const [toolTips, setToolTips] = usePreference('toolTips')` */
export function usePreference<K extends keyof AppPreferences>(
  name: K,
): [AppPreferences[K], (value: AppPreferences[K]) => void] {
  const { [name]: value } = usePreferences()
  return [value, (next) => changePreferences({ [name]: next })]
}
