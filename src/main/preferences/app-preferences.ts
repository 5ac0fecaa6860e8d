import { LANGUAGE_NAMES } from '../../shared/localisation'
import { type AppPreferences, sanitizePreferences } from '../../shared/preferences/preferences'
import { settingsFile } from '../disk/settings-file'

const file = settingsFile('preferences.json', (stored) =>
  stored === undefined ? null : sanitizePreferences(stored),
)

/** The preferences of this run. `setAppPreferences` changes them. */
export let appPreferences: AppPreferences = sanitizePreferences({})

/** `languages` are those of the system, the most wished one first. Until the user has set anything, they choose. */
export async function loadAppPreferences(
  userDataFolder: string,
  languages: () => Promise<readonly string[]> = async () => [],
): Promise<AppPreferences> {
  appPreferences =
    (await file.load(userDataFolder)) ?? sanitizePreferences({ language: spokenLanguage(await languages()) })
  return appPreferences
}

/** The first that has a catalogue. */
const spokenLanguage = (languages: readonly string[]): string | undefined =>
  languages.map((language) => language.split('-')[0].toLowerCase()).find((id) => id in LANGUAGE_NAMES)

export function replaceAppPreferences(preferences: AppPreferences) {
  appPreferences = preferences
}

export const saveAppPreferences = file.save
