// Numbers and dates as a language writes them. Every number or date that is shown outside a text goes through here.
import type { LanguageId } from './languages'

/** The pseudo-locale writes as English does. */
export const localeOf = (language = 'en'): string => (language === 'pseudo' ? 'en' : language)

/** What stands before the last three digits of whole numbers, and the fewest digits that are parted. */
const THOUSANDS: Readonly<Record<string, readonly [mark: string, digits: number]>> = {
  en: [',', 4],
  de: ['.', 4],
  es: ['.', 5],
  fr: ['\u202f', 4],
  pt: ['.', 4],
}

/** Whole numbers below a million are written here: Intl takes so long to load that every start would wait for it. */
export function writtenNumber(value: number, language?: string): string {
  const thousands = THOUSANDS[localeOf(language)]
  const isPlain = Number.isInteger(value) && value >= 0 && value < (thousands ? 1_000_000 : 1000)
  if (!isPlain) return new Intl.NumberFormat(localeOf(language)).format(value)
  const digits = String(value)
  if (digits.length < 4 || digits.length < thousands[1]) return digits
  return digits.slice(0, -3) + thousands[0] + digits.slice(-3)
}

export const writtenDate = (
  date: Date | number,
  language: string | undefined,
  style: Intl.DateTimeFormatOptions,
): string => new Intl.DateTimeFormat(localeOf(language), style).format(date)

interface Signs {
  decimalMark: string
  /** With the blank before it, where there is one. */
  percent: string
}

const ENGLISH: Signs = { decimalMark: '.', percent: '%' }

/** What Intl writes, too. It takes so long to load that every start would wait for it. */
const SIGNS: Readonly<Record<LanguageId, Signs>> = {
  en: ENGLISH,
  pseudo: ENGLISH,
  de: { decimalMark: ',', percent: '\u00a0%' },
  es: { decimalMark: ',', percent: '\u00a0%' },
  fr: { decimalMark: ',', percent: '\u00a0%' },
  pt: { decimalMark: ',', percent: '%' },
}

let signs = ENGLISH

/** Decimals, shares and units are written as in this language from now on. */
export function writeNumbersAs(language: LanguageId): void {
  signs = SIGNS[language]
}

/** "0.50", or "0,50" where the running language writes it so. */
export const decimalText = (value: number, decimals: number): string => runningMark(value.toFixed(decimals))

/** Numbers as code writes them, with the decimal mark of the running language. */
export const runningMark = (number: string): string => number.replaceAll('.', signs.decimalMark)

/** "12.5%", or "12,5 %" where the running language writes it so. */
export const percentText = (share: number, decimals = 0): string =>
  decimalText(100 * share, decimals) + signs.percent
