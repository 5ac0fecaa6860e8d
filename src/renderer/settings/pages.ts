// The pages of the settings screen, in the order of its list. Their names, descriptions and search words are texts
// under the page's id.
import type { IconName } from '../icons'
import type { Translate } from '../localisation'

export const SETTINGS_PAGES = [
  { id: 'general', icon: 'settings' },
  { id: 'appearance', icon: 'themeLight' },
  { id: 'canvas', icon: 'eye' },
  { id: 'newDesigns', icon: 'blankDesign' },
  { id: 'files', icon: 'folder' },
  { id: 'threadCharts', icon: 'spool' },
  { id: 'shortcuts', icon: 'keyboard' },
  { id: 'about', icon: 'info' },
] as const satisfies readonly { id: string; icon: IconName }[]

export type SettingsPageId = (typeof SETTINGS_PAGES)[number]['id']

const isPageId = (id: unknown): id is SettingsPageId => SETTINGS_PAGES.some((page) => page.id === id)

/** The pages whose words hold every word of the search. */
export function matchingPages(search: string, t: Translate): SettingsPageId[] {
  const terms = search.toLowerCase().match(/[^\s'’]+/g) ?? []
  return SETTINGS_PAGES.flatMap(({ id }) => {
    const words = ['name', 'description', 'keywords'].map((part) => t(`settings.pages.${id}.${part}`))
    const text = words.join(' ').toLowerCase()
    return terms.every((term) => text.includes(term)) ? id : []
  })
}

const SETTINGS_PAGE_LS_KEY = 'quendle.settingsPage'

/** The page that the user chose last. */
export function rememberedPage(): SettingsPageId {
  try {
    const stored = localStorage.getItem(SETTINGS_PAGE_LS_KEY)
    return isPageId(stored) ? stored : 'general'
  } catch {
    return 'general'
  }
}

export function rememberPage(id: SettingsPageId): void {
  try {
    localStorage.setItem(SETTINGS_PAGE_LS_KEY, id)
  } catch {
    // The screen then opens on its first page.
  }
}
