import type { AppPreferences } from '../shared/preferences/preferences'
import { push, request } from './operation'

export const preferenceOperations = {
  getPreferences: request<() => AppPreferences>(),
  /** Fields are replaced whole; what can't be is replaced by its default. Answers what came of it. */
  setPreferences: request<(changes: Partial<AppPreferences>) => AppPreferences>(),
  /** After every change, whoever made it. */
  onPreferencesChanged: push<(preferences: AppPreferences) => void>(),
}
