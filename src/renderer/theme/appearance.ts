// The appearance that a user has chosen: a theme, an accent, and the last theme of each base, so that one button can
// swap between light and dark and come back to the favourite of each.
import { type AccentId, baseOf, isAccentId, isThemeId, type ThemeId } from './themes'

export interface Appearance {
  theme: ThemeId
  accent: AccentId
  lastDark: ThemeId
  lastLight: ThemeId
}

export const DEFAULT_APPEARANCE: Appearance = {
  theme: 'linen',
  accent: 'sapphire',
  lastDark: 'graphite',
  lastLight: 'linen',
}

export const withTheme = (appearance: Appearance, id: ThemeId): Appearance => ({
  ...appearance,
  theme: id,
  [baseOf(id) === 'dark' ? 'lastDark' : 'lastLight']: id,
})

export const withAccent = (appearance: Appearance, id: AccentId): Appearance => ({
  ...appearance,
  accent: id,
})

export const toggledBase = (appearance: Appearance): Appearance =>
  withTheme(appearance, baseOf(appearance.theme) === 'dark' ? appearance.lastLight : appearance.lastDark)

export const sameAppearance = (a: Appearance, b: Appearance): boolean =>
  a.theme === b.theme && a.accent === b.accent && a.lastDark === b.lastDark && a.lastLight === b.lastLight

/** Reads a stored record field by field; what names no theme or accent falls back to the default. */
export function parseAppearance(text: string | null | undefined): Appearance {
  const stored = storedFields(text)
  const lastOf = (base: 'dark' | 'light', value: unknown, fallback: ThemeId) =>
    isThemeId(value) && baseOf(value) === base ? value : fallback
  const theme = isThemeId(stored.theme) ? stored.theme : DEFAULT_APPEARANCE.theme
  const appearance: Appearance = {
    theme,
    accent: isAccentId(stored.accent) ? stored.accent : DEFAULT_APPEARANCE.accent,
    lastDark: lastOf('dark', stored.lastDark, DEFAULT_APPEARANCE.lastDark),
    lastLight: lastOf('light', stored.lastLight, DEFAULT_APPEARANCE.lastLight),
  }
  return withTheme(appearance, theme)
}

function storedFields(text: string | null | undefined): Partial<Record<keyof Appearance, unknown>> {
  try {
    return (text && JSON.parse(text)) || {}
  } catch {
    return {}
  }
}
