// The units in which a user sees and types lengths. Designs and settings stay in millimetres whatever is shown.
import type { HoopSize } from '../../shared/document/hoop-size'
import { decimalText, runningMark } from '../../shared/localisation'

export const UNIT_SYSTEMS = ['mm', 'cm', 'in'] as const

export type UnitSystem = (typeof UNIT_SYSTEMS)[number]

export const UNIT_SUFFIX: Record<UnitSystem, string> = { mm: 'mm', cm: 'cm', in: 'in' }
export const UNIT_DECIMALS: Record<UnitSystem, number> = { mm: 1, cm: 2, in: 2 }
/** One step of an arrow key in a field. */
export const UNIT_STEP: Record<UnitSystem, number> = { mm: 1, cm: 0.1, in: 0.05 }

const MM_PER_UNIT: Record<UnitSystem, number> = { mm: 1, cm: 10, in: 25.4 }

export const isUnitSystem = (value: unknown): value is UnitSystem =>
  UNIT_SYSTEMS.includes(value as UnitSystem)

export const fromMm = (mm: number, unit: UnitSystem): number => mm / MM_PER_UNIT[unit]
export const toMm = (value: number, unit: UnitSystem): number => value * MM_PER_UNIT[unit]

const fixed = (mm: number, unit: UnitSystem, decimals = UNIT_DECIMALS[unit]) =>
  decimalText(fromMm(mm, unit), decimals)

/** "12.3 mm"; without suffix "12.3". */
export const formatLen = (mm: number, unit: UnitSystem, { suffix = true } = {}): string =>
  fixed(mm, unit) + (suffix ? ` ${UNIT_SUFFIX[unit]}` : '')

/** "100.0 × 50.0 mm" */
export const formatSize = (widthMm: number, heightMm: number, unit: UnitSystem): string =>
  `${fixed(widthMm, unit)} × ${fixed(heightMm, unit)} ${UNIT_SUFFIX[unit]}`

/** "50", "1.97": without zeros at the end. */
export const plainLen = (mm: number, unit: UnitSystem, decimals = UNIT_DECIMALS[unit]): string =>
  runningMark(String(Math.round(fromMm(mm, unit) * 10 ** decimals) / 10 ** decimals))

/** "3.4 in", beside a length in another unit. */
export const inchText = (mm: number): string => `${plainLen(mm, 'in')}\u00a0in`

/** "100 × 100 mm", as hoops are called. */
export const formatHoop = ({ width, height }: HoopSize, unit: UnitSystem): string =>
  `${plainLen(width, unit)} × ${plainLen(height, unit)} ${UNIT_SUFFIX[unit]}`

/** "100×50 mm", for narrow places. */
export function formatSizeCompact(widthMm: number, heightMm: number, unit: UnitSystem): string {
  const decimals = unit === 'mm' ? 0 : undefined
  return `${fixed(widthMm, unit, decimals)}×${fixed(heightMm, unit, decimals)}\u00a0${UNIT_SUFFIX[unit]}`
}

/** The distances that labelled ruler ticks may have, in millimetres. */
const TICK_LADDER_MM: Record<UnitSystem, readonly number[]> = {
  mm: [1, 2, 5, 10, 20, 50, 100, 200, 500],
  cm: [1, 5, 10, 50, 100, 500],
  in: [1 / 16, 1 / 8, 1 / 4, 1 / 2, 1, 2, 6, 12].map((inches) => inches * 25.4),
}

/** The smallest distance of the ladder that is at least `minPx` pixels long; the largest when none is. */
export const tickStepMm = (unit: UnitSystem, pxPerMm: number, minPx: number): number =>
  TICK_LADDER_MM[unit].find((step) => step * pxPerMm >= minPx) ?? TICK_LADDER_MM[unit].at(-1)!

export const tickLabel = (mm: number, unit: UnitSystem): string => plainLen(mm, unit, 3)
