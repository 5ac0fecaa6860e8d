// Numbers and dates as a language writes them. Every number or date that is shown outside a text goes through here.

/** The pseudo-locale writes as English does. */
export const localeOf = (language = 'en'): string => (language === 'pseudo' ? 'en' : language)

export const writtenNumber = (value: number, language?: string): string =>
  new Intl.NumberFormat(localeOf(language)).format(value)

export const writtenDate = (
  date: Date | number,
  language: string | undefined,
  style: Intl.DateTimeFormatOptions,
): string => new Intl.DateTimeFormat(localeOf(language), style).format(date)

const decimalMark = (language?: string) => (writtenNumber(0.5, language).includes(',') ? ',' : '.')

/** "%", with a blank before it in some languages. */
const percentSignOf = (language?: string) =>
  new Intl.NumberFormat(localeOf(language), { style: 'percent' }).format(0).replace('0', '')

let mark = '.'
let percentSign = '%'
let narrowBlank = ''

/** Decimals, shares and units are written as in this language from now on. */
export function writeNumbersAs(language: string): void {
  mark = decimalMark(language)
  percentSign = percentSignOf(language)
  narrowBlank = localeOf(language) === 'en' ? '' : '\u00a0'
}

/** The unit after a number in a narrow place: "mm" as in "50mm", which only English writes without a blank. */
export const narrowUnit = (unit: string): string => narrowBlank + unit

/** "0.50", or "0,50" where the running language writes it so. */
export const decimalText = (value: number, decimals: number): string => runningMark(value.toFixed(decimals))

/** Numbers as code writes them, with the decimal mark of the running language. */
export const runningMark = (number: string): string => number.replaceAll('.', mark)

/** "12.5%", or "12,5 %" where the running language writes it so. */
export const percentText = (share: number, decimals = 0): string =>
  decimalText(100 * share, decimals) + percentSign
