// What comes of a border when its type changes.
import {
  type BorderSewAttributes,
  defaultBorderSewAttributes,
  FANCY_BORDER_DEFAULT_CORNER,
  FANCY_BORDER_MIN_WIDTH_MM,
  type FancyBorderSewType,
  isFancyBorderSewType,
  MIN_USER_BORDER_WIDTH_MM,
} from '../document/border-attributes'
import type { Immutable } from '../document/immutable'
import { COMMERCIAL_DENSITY } from '../document/sew-attributes'
import type { OfferedBorderType } from './vocabulary'

type Border = Immutable<BorderSewAttributes>

/** What a border starts from where an object has none. */
export const DEFAULT_BORDER: Border = { ...defaultBorderSewAttributes(), enabled: true }

/** The menus' choice of no border. It is never stored: the border is switched off and keeps its settings. */
export const BORDER_NOT_SEWN = '__notSewn'
export type BorderChoice = OfferedBorderType | typeof BORDER_NOT_SEWN

/** The companion runs that a fancy border can do without; the words are in the catalogue under these names. */
export const FANCY_BORDER_HAS_LOCK: Readonly<Partial<Record<FancyBorderSewType, string>>> = {
  ropelock: 'ropelock',
  simOverlock: 'innerLockdownRun',
  pearl: 'innerRail',
  ladder: 'bothRails',
  scallop: 'innerLockdownRun',
}

const DEFAULT_DENSITY: Readonly<Record<string, number>> = {
  triple: COMMERCIAL_DENSITY.TRIPLE,
  satin: COMMERCIAL_DENSITY.SATIN_BORDER,
}

export const borderTypeDefaultDensity = (type: string): number =>
  DEFAULT_DENSITY[type] ?? COMMERCIAL_DENSITY.RUNNING

export const borderMinWidthMm = (type: string): number =>
  isFancyBorderSewType(type) ? FANCY_BORDER_MIN_WIDTH_MM[type] : MIN_USER_BORDER_WIDTH_MM

/** What a border menu shows as chosen. */
export const borderSewTypeValue = (border: Border | null): string =>
  border?.enabled ? border.sewType : BORDER_NOT_SEWN

/** A density that the user set stays; only the old type's default gives way to the new one's. */
function borderTypeDensity({ sewType: old, density }: Border, type: string): number {
  return type !== old && density === borderTypeDefaultDensity(old) ? borderTypeDefaultDensity(type) : density
}

/** The whole border after a choice in its menu. */
export function borderSewTypePatch(current: Border | null, choice: BorderChoice): Border {
  const border = current ?? DEFAULT_BORDER
  if (choice === BORDER_NOT_SEWN) return { ...border, enabled: false }
  return {
    ...border,
    enabled: true,
    sewType: choice,
    density: borderTypeDensity(border, choice),
    widthMm: Math.max(border.widthMm ?? DEFAULT_BORDER.widthMm!, borderMinWidthMm(choice)),
    ...(choice !== border.sewType &&
      isFancyBorderSewType(choice) && { cornerStyle: FANCY_BORDER_DEFAULT_CORNER[choice] }),
  }
}
