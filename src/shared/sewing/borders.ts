// What comes of a border when its type changes.
import type { Immutable } from '../document/immutable'
import {
  type BorderSewAttributes,
  defaultBorderSewAttributes,
  MIN_USER_BORDER_WIDTH_MM,
} from '../document/settings/border-attributes'
import { type BorderSewType, borderDensity, fancyBorder } from '../document/settings/sew-types'

type Border = Immutable<BorderSewAttributes>

/** What a border starts from where an object has none. */
export const DEFAULT_BORDER: Border = { ...defaultBorderSewAttributes(), enabled: true }

/** The menus' choice of no border. It is never stored: the border is switched off and keeps its settings. */
export const BORDER_NOT_SEWN = '__notSewn'
export type BorderChoice = BorderSewType | typeof BORDER_NOT_SEWN

export const borderMinWidthMm = (type: BorderSewType): number =>
  fancyBorder(type)?.leastWidthMm ?? MIN_USER_BORDER_WIDTH_MM

/** What a border menu shows as chosen. */
export const borderSewTypeValue = (border: Border | null): string =>
  border?.enabled ? border.sewType : BORDER_NOT_SEWN

/** A density that the user set stays; only the old type's default gives way to the new one's. */
function borderTypeDensity({ sewType: old, density }: Border, type: BorderSewType): number {
  return type !== old && density === borderDensity(old) ? borderDensity(type) : density
}

/** The whole border after a choice in its menu. */
export function borderSewTypePatch(current: Border | null, choice: BorderChoice): Border {
  const border = current ?? DEFAULT_BORDER
  if (choice === BORDER_NOT_SEWN) return { ...border, enabled: false }
  const corner = choice !== border.sewType && fancyBorder(choice)?.corner
  return {
    ...border,
    enabled: true,
    sewType: choice,
    density: borderTypeDensity(border, choice),
    widthMm: Math.max(border.widthMm ?? DEFAULT_BORDER.widthMm!, borderMinWidthMm(choice)),
    ...(corner && { cornerStyle: corner }),
  }
}
