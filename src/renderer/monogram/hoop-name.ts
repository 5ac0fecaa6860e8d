import type { HoopSize } from '../../shared/document/hoop-size'
import { MONOGRAM_SIZE_PRESETS } from '../../shared/monogram/sizes'
import { plainLen, type UnitSystem } from '../units/lengths'

/** "100×100"; in inches "4×4", as hoops are called there. */
export function hoopName(size: keyof typeof MONOGRAM_SIZE_PRESETS, unit: UnitSystem): string {
  const { width, height }: HoopSize = MONOGRAM_SIZE_PRESETS[size].hoop
  return unit === 'in' ? size.replace('x', '×') : `${plainLen(width, unit)}×${plainLen(height, unit)}`
}
