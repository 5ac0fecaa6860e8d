import { mapTexts } from '../shared/localisation'
import { keepFrenchSigns } from './french-signs'
import type { Translations } from './lookup'

/** Brings in the texts of a language when it is chosen. */
export const TRANSLATIONS: Translations = {
  de: async () => (await import('./de')).de,
  es: async () => (await import('./es')).es,
  pt: async () => (await import('./pt')).pt,
  fr: async () => mapTexts((await import('./fr')).fr, keepFrenchSigns),
}
