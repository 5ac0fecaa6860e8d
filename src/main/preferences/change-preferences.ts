import { type AppPreferences, applyPreferencesPatch } from '../../shared/preferences/preferences'
import { pushToWindow } from '../bridge'
import { folders } from '../folders'
import { setMainLanguage } from '../localisation'
import { log } from '../log'
import { setTelemetryEnabled } from '../usage-events'
import { appPreferences, replaceAppPreferences, saveAppPreferences } from './app-preferences'

type Follower = (now: AppPreferences, before: AppPreferences) => void

const followers: Follower[] = []

/** Told of every change as soon as it holds, a new language with its texts. */
export function followPreferences(follower: Follower) {
  followers.push(follower)
}

/** The one way to change the preferences: what they govern follows, then they are stored and told to the window. */
export async function setAppPreferences(patch: unknown): Promise<AppPreferences> {
  const before = appPreferences
  const now = applyPreferencesPatch(before, patch)
  replaceAppPreferences(now)

  if (now.telemetryEnabled !== before.telemetryEnabled) setTelemetryEnabled(now.telemetryEnabled)
  if (now.language !== before.language) await setMainLanguage(now.language)
  for (const follower of followers) follower(now, before)
  // Another change may have come meanwhile: what is stored and told is always the newest.
  await saveAppPreferences(folders.userData, appPreferences).catch((error) =>
    log.warn('[prefs] Could not save the preferences:', error.message),
  )
  pushToWindow('onPreferencesChanged', appPreferences)
  return appPreferences
}
