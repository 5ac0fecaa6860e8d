import { openScreen } from '../open-screens'
import { rememberPage, type SettingsPageId } from './pages'

/** Opens the settings: on a page, or where the user left them. */
export function openSettings(page?: SettingsPageId): void {
  if (page) rememberPage(page)
  openScreen('settings')
}
