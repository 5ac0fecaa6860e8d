// The window's lookup. Plain modules call `t` at the moment they build a text, so that it is in the language
// of that moment.

import { CATALOGUES } from '../../locales'
import { createLookup } from '../../locales/lookup'
import {
  type LanguageId,
  pseudoResources,
  registerSharedI18n,
  type Translate,
} from '../../shared/localisation'

export const lookup = createLookup({ ...CATALOGUES, pseudo: pseudoResources(CATALOGUES.en) })

export const t: Translate = (key, values) => lookup.t(key, values)

registerSharedI18n(t, (key) => lookup.exists(key))

export function applyLanguage(language: LanguageId): void {
  if (lookup.language !== language) void lookup.changeLanguage(language)
  document.documentElement.lang = language
}
