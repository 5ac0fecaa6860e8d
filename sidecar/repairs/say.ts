import { autofix } from '../../src/locales/en/autofix'
import { sectionTexts, sharedT, type TextValues } from '../../src/shared/localisation'

const english = sectionTexts('autofix', autofix)

/** What a repair has to say. The engine itself knows no other language than English. */
export const say = (key: Parameters<typeof english>[0], values?: TextValues): string =>
  sharedT(`autofix.${key}`, values) ?? english(key, values)

/** Lengths as they are told: "0.3", and "0.05" where one decimal says nothing. */
export const told = (mm: number): string => {
  const rounded = mm < 0.1 ? Math.round(mm * 100) / 100 : Math.round(mm * 10) / 10
  return String(rounded)
}

export const counted = (count: number, one: string, many = `${one}s`): string =>
  `${count} ${count === 1 ? one : many}`

/** ", 2 shapes left as they were"; nothing when all were mended. */
export const leftNote = (count: number, why = ''): string =>
  count ? `; ${counted(count, 'shape')} left as ${count === 1 ? 'it was' : 'they were'}${why}` : ''
