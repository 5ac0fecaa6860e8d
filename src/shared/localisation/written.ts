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
