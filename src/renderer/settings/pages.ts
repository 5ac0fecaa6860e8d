// The pages of the settings screen, in the order of its list. Their names, descriptions and more words to find them by are
// texts under the page's id.
import type { IconName } from '../icons'
import { type Translate, textsIn } from '../localisation'

interface SettingsPage {
  id: string
  icon: IconName
  /** The groups of texts on it: a setting is found by its own words. */
  shows?: readonly string[]
}

export const SETTINGS_PAGES = [
  { id: 'general', icon: 'settings', shows: ['general', 'units', 'language', 'machine'] },
  { id: 'appearance', icon: 'themeLight', shows: ['appearance'] },
  { id: 'canvas', icon: 'eye', shows: ['canvas'] },
  { id: 'newDesigns', icon: 'blankDesign', shows: ['newDesigns'] },
  { id: 'files', icon: 'folder', shows: ['files'] },
  { id: 'threadCharts', icon: 'spool' },
  { id: 'shortcuts', icon: 'keyboard' },
  { id: 'about', icon: 'info' },
] as const satisfies readonly SettingsPage[]

export type SettingsPageId = (typeof SETTINGS_PAGES)[number]['id']

const isPageId = (id: unknown): id is SettingsPageId => SETTINGS_PAGES.some((page) => page.id === id)

/** What stands beside the settings of a group; hints say too much to find one by. */
const labelsIn = (group: string) =>
  Object.entries(textsIn(`settings.${group}`)).flatMap(([name, text]) => (/hint$/i.test(name) ? [] : text))

/** The pages whose words hold every word of the search. */
export function matchingPages(search: string, t: Translate): SettingsPageId[] {
  const terms = search.toLowerCase().match(/[^\s'’]+/g) ?? []
  return SETTINGS_PAGES.flatMap(({ id, ...page }) => {
    const words = ['name', 'description', 'keywords'].map((part) => t(`settings.pages.${id}.${part}`))
    const labels = 'shows' in page ? page.shows.flatMap(labelsIn) : []
    const text = [...words, ...labels].join(' ').toLowerCase()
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
