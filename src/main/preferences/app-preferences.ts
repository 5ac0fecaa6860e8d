import { type AppPreferences, sanitizePreferences } from '../../shared/preferences/preferences'
import { settingsFile } from '../disk/settings-file'

const file = settingsFile('preferences.json', sanitizePreferences)

/** The preferences of this run. `setAppPreferences` changes them. */
export let appPreferences: AppPreferences = sanitizePreferences({})

export async function loadAppPreferences(userDataFolder: string): Promise<AppPreferences> {
  appPreferences = await file.load(userDataFolder)
  return appPreferences
}

export function replaceAppPreferences(preferences: AppPreferences) {
  appPreferences = preferences
}

export const saveAppPreferences = file.save
