/*
 * Lets the window read and change the preferences.
 */
import type { Handlers } from '../../bridge/operation'
import type { preferenceOperations } from '../../bridge/preferences'
import { appPreferences } from './app-preferences'
import { setAppPreferences } from './change-preferences'

export const preferenceHandlers: Handlers<typeof preferenceOperations> = {
  // Read anew at each call, because a change replaces the whole record.
  getPreferences: () => appPreferences,
  setPreferences: setAppPreferences,
}
