// The spacing of the canvas grid, in the unit that the user chose it in.
import { isRecord } from '../document/is-record'

const GRID_UNITS = ['mm', 'cm', 'in'] as const
export type GridUnit = (typeof GRID_UNITS)[number]

export const GRID_UNIT_MM: Readonly<Record<GridUnit, number>> = { mm: 1, cm: 10, in: 25.4 }

export interface GridSize {
  value: number
  unit: GridUnit
}

export const DEFAULT_GRID_SIZE: Readonly<GridSize> = { value: 10, unit: 'mm' }
const GRID_SIZE_MIN_MM = 1
const GRID_SIZE_MAX_MM = 254
/** 10 in are 254 mm, but not to the last digit that a computer keeps. */
const TOLERANCE_MM = 1e-6

export const gridSizeMm = ({ value, unit }: GridSize): number => value * GRID_UNIT_MM[unit]

export function sanitizeGridSize(raw: unknown): GridSize {
  if (!isRecord(raw) || typeof raw.value !== 'number') return { ...DEFAULT_GRID_SIZE }
  const unit = GRID_UNITS.find((known) => known === raw.unit)
  if (!unit) return { ...DEFAULT_GRID_SIZE }
  const size = { value: Math.round(raw.value * 1000) / 1000, unit }
  const mm = gridSizeMm(size)
  const isUsable = mm >= GRID_SIZE_MIN_MM - TOLERANCE_MM && mm <= GRID_SIZE_MAX_MM + TOLERANCE_MM
  return isUsable ? size : { ...DEFAULT_GRID_SIZE }
}
