// The window's lookup. Plain modules call `t` at the moment they build a text, so that it is in the language
// of that moment.

import { en, TRANSLATIONS } from '../../locales'
import { createLookup } from '../../locales/lookup'
import {
  type LanguageId,
  pseudoResources,
  registerSharedI18n,
  type Translate,
} from '../../shared/localisation'

export const lookup = createLookup(en, { ...TRANSLATIONS, pseudo: async () => pseudoResources(en) })

export const t: Translate = (key, values) => lookup.t(key, values)

registerSharedI18n(t, (key) => lookup.exists(key))

let chosen: LanguageId = 'en'

/** Texts change once those of the language are there. */
export function applyLanguage(language: LanguageId): void {
  if (language !== chosen) void lookup.changeLanguage(language)
  chosen = language
  document.documentElement.lang = language
}
