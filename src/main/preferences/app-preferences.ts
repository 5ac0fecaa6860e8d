import type { LanguageId } from '../../shared/localisation'

export interface AppPreferences {
  telemetryEnabled: boolean
  restoreSession: boolean
  language: LanguageId
}

export async function loadAppPreferences(_userDataFolder: string): Promise<AppPreferences> {
  return { telemetryEnabled: true, restoreSession: false, language: 'en' }
}
