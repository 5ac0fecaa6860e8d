// Numbers and dates that stand outside a text. Within one, "{{count, number}}" writes them.
import { writtenDate, writtenNumber } from '../../shared/localisation'
import { lookup } from './window-texts'

export const formatNumber = (value: number): string => writtenNumber(value, lookup.language)

export const formatDate = (date: Date, dateStyle: 'medium' | 'long'): string =>
  writtenDate(date, lookup.language, { dateStyle })

/** A label as it stands inside a sentence: German nouns keep their capital. */
export const insideSentence = (label: string): string =>
  lookup.language === 'de' ? label : label.toLowerCase()
