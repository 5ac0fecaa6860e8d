// The texts of the main process: menus, message boxes, file dialogs.

import { CATALOGUES } from '../../locales'
import { createLookup } from '../../locales/lookup'
import { type LanguageId, registerSharedI18n, type TextValues } from '../../shared/localisation'

const lookup = createLookup(CATALOGUES)

export const mainT = (key: string, values?: TextValues): string => lookup.t(key, values)

/** A label of the application menu. */
export const mt = (key: string, values?: TextValues): string => mainT(`menu.${key}`, values)

registerSharedI18n(mainT, (key) => lookup.exists(key))

export async function setMainLanguage(language: LanguageId): Promise<void> {
  if (lookup.language !== language) await lookup.changeLanguage(language)
}
