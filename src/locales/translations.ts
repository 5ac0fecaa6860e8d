import { mapTexts, type TextTree, type TranslatedLanguage } from '../shared/localisation'
import { keepFrenchSigns } from './french-signs'

/** Brings in the texts of a language when it is chosen. */
export const TRANSLATIONS: Readonly<Record<TranslatedLanguage, () => Promise<TextTree>>> = {
  de: async () => (await import('./de')).de,
  es: async () => (await import('./es')).es,
  pt: async () => (await import('./pt')).pt,
  fr: async () => mapTexts((await import('./fr')).fr, keepFrenchSigns),
}
