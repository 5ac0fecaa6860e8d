// The texts of the main process: menus, message boxes, file dialogs.
import { en } from '../locales'
import { createLookup } from '../locales/lookup'
import { TRANSLATIONS } from '../locales/translations'
import type { ProblemName } from '../shared/engine/problems'
import { type LanguageId, registerSharedI18n, sharedT, type TextValues } from '../shared/localisation'

const lookup = createLookup(en, TRANSLATIONS, process.platform === 'darwin')

export const mainT = (key: string, values?: TextValues): string => lookup.t(key, values)

/** What went wrong, or null for a problem that no catalogue knows: a newer engine may send one. */
export const problemText = (name: ProblemName, values?: TextValues): string | null =>
  sharedT(`problems.${name}`, values)

/** A label of the application menu. */
export const mt = (key: string, values?: TextValues): string => mainT(`menu.${key}`, values)

// As soon as this is loaded: texts are asked for before anything is started.
registerSharedI18n(mainT, (key) => lookup.exists(key))

export const mainLanguage = () => lookup.language as LanguageId

export async function setMainLanguage(language: LanguageId): Promise<void> {
  if (lookup.language !== language) await lookup.changeLanguage(language)
}
