// The pages of the settings screen, in the order of its list. Their names, descriptions and more words to find them by are
// texts under the page's id.
import { LANGUAGE_NAMES, type TextTree } from '../../shared/localisation'
import { EXPORT_FORMATS } from '../../shared/machine-files/formats'
import type { IconName } from '../icons'
import { type Translate, textsIn } from '../localisation'

interface SettingsPage {
  id: string
  icon: IconName
  /** The groups of texts on it: a setting is found by its own words. */
  shows: readonly string[]
}

export const SETTINGS_PAGES = [
  { id: 'general', icon: 'settings', shows: ['general', 'units', 'language', 'machine'] },
  { id: 'appearance', icon: 'themeLight', shows: ['appearance'] },
  { id: 'canvas', icon: 'eye', shows: ['canvas'] },
  { id: 'newDesigns', icon: 'blankDesign', shows: ['newDesigns'] },
  { id: 'files', icon: 'folder', shows: ['files'] },
  { id: 'threadCharts', icon: 'spool', shows: ['threadCharts'] },
  { id: 'shortcuts', icon: 'keyboard', shows: ['shortcuts'] },
  { id: 'about', icon: 'info', shows: ['updates'] },
] as const satisfies readonly SettingsPage[]

export type SettingsPageId = (typeof SETTINGS_PAGES)[number]['id']

const isPageId = (id: unknown): id is SettingsPageId => SETTINGS_PAGES.some((page) => page.id === id)

/** Names that are the same in every language. */
const NAMES: Partial<Record<SettingsPageId, readonly string[]>> = {
  general: Object.values(LANGUAGE_NAMES),
  files: EXPORT_FORMATS.map(({ name }) => name),
}

const HINT = /hint$/i

/** All texts of a group but those whose names are left out. */
const textsOf = (group: TextTree, leftOut?: RegExp): string[] =>
  Object.entries(group).flatMap(([name, text]) => {
    if (leftOut?.test(name)) return []
    return typeof text === 'string' ? text.replaceAll(/\{\{.*?\}\}/g, '') : textsOf(text, leftOut)
  })

/** The pages whose words hold every word of the search. Hints say much: they count where nothing else is found. */
export function matchingPages(search: string, t: Translate): SettingsPageId[] {
  const terms = search.toLowerCase().match(/[^\s'’]+/g) ?? []
  const matching = (leftOut?: RegExp) =>
    SETTINGS_PAGES.flatMap(({ id, shows }) => {
      const words = ['name', 'description', 'keywords'].map((part) => t(`settings.pages.${id}.${part}`))
      const shown = shows.flatMap((group) => textsOf(textsIn(`settings.${group}`), leftOut))
      const text = [...words, ...shown, ...(NAMES[id] ?? [])].join(' ').toLowerCase()
      return terms.every((term) => text.includes(term)) ? id : []
    })
  const found = matching(HINT)
  return found.length ? found : matching()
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
