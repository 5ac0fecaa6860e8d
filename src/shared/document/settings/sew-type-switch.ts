// The density that changes with the sew type. One that the user set stays; only the old type's default gives way.
import { COMMERCIAL_DENSITY, SPIRAL_DEFAULT_DENSITY } from './densities'
import type { SewAttributes } from './sew-attributes'
import { isOpenFill, isSewnInRows, type SewType } from './sew-types'

type Current = Pick<SewAttributes, 'sewType' | 'density'>

/** What to lay over the attributes when a body switches to or from a spiral. */
export function spiralSwitchDefaults(
  { sewType: old, density }: Current,
  sewType: SewType,
): Partial<SewAttributes> {
  if (sewType === 'spiral' && old !== 'spiral') return { density: SPIRAL_DEFAULT_DENSITY }
  return old === 'spiral' && sewType !== 'spiral' && density === SPIRAL_DEFAULT_DENSITY
    ? { density: COMMERCIAL_DENSITY.FILL }
    : {}
}

/** Rows and open patterns have one default: a pattern is as large in what was a satin as beside it. */
const isFilled = (type: SewType): boolean => isSewnInRows(type) || isOpenFill(type)

/** The same for satin; laid over after the spiral's. */
export function satinSwitchDefaults(
  { sewType: old, density }: Current,
  sewType: SewType,
): Partial<SewAttributes> {
  if (sewType === 'satin') {
    return old !== 'satin' && isFilled(old) ? { density: COMMERCIAL_DENSITY.SATIN } : {}
  }
  return old === 'satin' && sewType !== 'spiral' && isFilled(sewType) && density === COMMERCIAL_DENSITY.SATIN
    ? { density: COMMERCIAL_DENSITY.FILL }
    : {}
}
