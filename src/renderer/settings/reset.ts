import { DEFAULT_PREFERENCES } from '../../shared/preferences/preferences'
import { resetAppearance } from '../theme/appearance-store'
import { setUnitSystem } from '../units/unit-system'
import { setViewToggle, VIEW_TOGGLES } from '../view/view-toggles'
import { changePreferences } from './use-preference'

/**
 * Everything that the settings hold, but for the interface's size and language, the folders, the charts and the user's word
 * on usage events. Whoever reads no English would not find the way back to their language.
 */
export function resetToDefaults(): void {
  const { telemetryEnabled: _, language: __, ...defaults } = structuredClone(DEFAULT_PREFERENCES)
  changePreferences(defaults)
  for (const toggle of VIEW_TOGGLES) setViewToggle(toggle, true)
  setUnitSystem('mm')
  resetAppearance()
}
