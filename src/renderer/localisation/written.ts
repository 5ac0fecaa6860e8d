// Numbers and dates that stand outside a text. Within one, "{{count, number}}" writes them.
import { TRANSLATIONS } from '../../locales/translations'
import { type TranslatedLanguage, writtenDate, writtenNumber } from '../../shared/localisation'
import { lookup } from './window-texts'

export const formatNumber = (value: number): string => writtenNumber(value, lookup.language)

/** A medium date in Portuguese spells out "30 de dez. de 2026", which is cut off on a card: its short one has the year in full. */
export const formatDate = (date: Date, dateStyle: 'medium' | 'long'): string =>
  writtenDate(date, lookup.language, {
    dateStyle: lookup.language === 'pt' && dateStyle === 'medium' ? 'short' : dateStyle,
  })

/** A label as it stands inside a sentence: German nouns keep their capital. */
export const insideSentence = (label: string): string =>
  lookup.language === 'de' ? label : label.toLowerCase()

/** Null while the window is English. */
export const foreignLanguage = (): TranslatedLanguage | null =>
  lookup.language in TRANSLATIONS ? (lookup.language as TranslatedLanguage) : null
