// The themes and accents that a user can choose, in the order in which they are offered. Their colours stand in
// palettes.css and accents.css under the same ids, their texts in the catalogue.
import { t } from '../localisation'

export type Base = 'dark' | 'light'

const theme = <Id extends string>(id: Id, base: Base, badge?: string) => ({
  id,
  base,
  ...(badge && { badge }),
  get name() {
    return t(`settings.appearance.themes.${id}.name`)
  },
  get tag() {
    return t(`settings.appearance.themes.${id}.tag`)
  },
  get blurb() {
    return t(`settings.appearance.themes.${id}.blurb`)
  },
})

const accent = <Id extends string>(id: Id, badge?: string) => ({
  id,
  ...(badge && { badge }),
  get name() {
    return t(`settings.appearance.accents.${id}.name`)
  },
})

export const THEMES = [
  theme('graphite', 'dark'),
  theme('slate', 'dark'),
  theme('midnight', 'dark'),
  theme('velvet', 'dark'),
  theme('ink', 'dark'),
  theme('linen', 'light', 'Default'),
  theme('mist', 'light'),
  theme('sage', 'light'),
  theme('lavender', 'light'),
  theme('porcelain', 'light'),
]

export const ACCENTS = [
  accent('sapphire', 'Default'),
  accent('teal'),
  accent('emerald'),
  accent('amber'),
  accent('tangerine'),
  accent('crimson', 'Classic'),
  accent('rose'),
  accent('violet'),
  accent('iris'),
  accent('mono'),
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
