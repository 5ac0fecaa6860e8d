// Numbers and dates that stand outside a text. Within one, "{{count, number}}" writes them.
import { TRANSLATIONS } from '../../locales/translations'
import { type TranslatedLanguage, writtenDate, writtenNumber } from '../../shared/localisation'
import { lookup } from './window-texts'

export const formatNumber = (value: number): string => writtenNumber(value, lookup.language)

export const formatDate = (date: Date, dateStyle: 'medium' | 'long'): string =>
  writtenDate(date, lookup.language, { dateStyle })

/** A label as it stands inside a sentence: German nouns keep their capital. */
export const insideSentence = (label: string): string =>
  lookup.language === 'de' ? label : label.toLowerCase()

/** Null while the window is English. */
export const foreignLanguage = (): TranslatedLanguage | null =>
  lookup.language in TRANSLATIONS ? (lookup.language as TranslatedLanguage) : null
