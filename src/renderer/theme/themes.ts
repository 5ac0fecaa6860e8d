// The themes and accents that a user can choose, in the order in which they are offered. Their colours stand in
// palettes.css and accents.css under the same ids; their texts are in the language of the moment they are read.
import { sharedT } from '../../shared/localisation'

export type Base = 'dark' | 'light'

const theme = <Id extends string>(
  id: Id,
  base: Base,
  name: string,
  tag: string,
  blurb: string,
  badge?: string,
) => ({
  id,
  base,
  ...(badge && { badge }),
  get name() {
    return sharedT(`settings.appearance.themes.${id}.name`) ?? name
  },
  get tag() {
    return sharedT(`settings.appearance.themes.${id}.tag`) ?? tag
  },
  get blurb() {
    return sharedT(`settings.appearance.themes.${id}.blurb`) ?? blurb
  },
})

const accent = <Id extends string>(id: Id, name: string, badge?: string) => ({
  id,
  ...(badge && { badge }),
  get name() {
    return sharedT(`settings.appearance.accents.${id}.name`) ?? name
  },
})

export const THEMES = [
  theme('graphite', 'dark', 'Dark', 'Charcoal', 'A neutral charcoal, so thread colours read true'),
  theme('slate', 'dark', 'Slate', 'Dimmed', 'A dimmed blue-grey, softer on the eyes'),
  theme('midnight', 'dark', 'Midnight', 'True black', 'True black, with the most contrast'),
  theme('velvet', 'dark', 'Velvet', 'Deep plum', 'A deep plum, for evening work'),
  theme('ink', 'dark', 'Ink', 'Navy', 'A deep navy blue'),
  theme(
    'linen',
    'light',
    'Linen',
    'Default',
    'A warm white on a soft cream, like the Quendle website',
    'Default',
  ),
  theme('mist', 'light', 'Grey', 'Neutral grey', 'A soft grey, with less glare than white'),
  theme('sage', 'light', 'Sage', 'Green-grey', 'A calm green-grey'),
  theme('lavender', 'light', 'Lavender', 'Soft lilac', 'A soft lilac'),
  theme('porcelain', 'light', 'Porcelain', 'Bright', 'A bright studio white'),
]

export const ACCENTS = [
  accent('sapphire', 'Sapphire', 'Default'),
  accent('teal', 'Teal'),
  accent('emerald', 'Emerald'),
  accent('amber', 'Amber'),
  accent('tangerine', 'Tangerine'),
  accent('crimson', 'Crimson', 'Classic'),
  accent('rose', 'Rose'),
  accent('violet', 'Violet'),
  accent('iris', 'Iris'),
  accent('mono', 'Mono'),
]

export type Theme = (typeof THEMES)[number]
export type Accent = (typeof ACCENTS)[number]
export type ThemeId = Theme['id']
export type AccentId = Accent['id']

export const isThemeId = (value: unknown): value is ThemeId => THEMES.some(({ id }) => id === value)
export const isAccentId = (value: unknown): value is AccentId => ACCENTS.some(({ id }) => id === value)

/** An id that names no theme gives the default one. */
export const themeInfo = (id: unknown): Theme => THEMES.find((entry) => entry.id === id) ?? themeInfo('linen')

export const baseOf = (id: unknown): Base => themeInfo(id).base
