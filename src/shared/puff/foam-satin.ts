// How satin is set that is to cut through foam.
import type { SewAttributes } from '../document/settings/sew-attributes'
import { DEFAULT_MAX_STITCH_MM } from '../document/settings/stitch-lengths'

/** The least density, in lines a millimetre, and the least pull compensation. */
export const FOAM_DENSITY = 3.9
export const FOAM_PULL_MM = 0.5
/** A longer stitch over foam sags. */
export const FOAM_STITCH_MM = 12

/** Dense, a little wider, and in whole stitches. */
export const foamSatin = (attributes: SewAttributes): SewAttributes => {
  const { density, pullCompensation, maxStitchLengthMm = DEFAULT_MAX_STITCH_MM } = attributes
  return {
    ...attributes,
    density: Math.max(FOAM_DENSITY, density),
    pullCompensation: Math.max(FOAM_PULL_MM, pullCompensation),
    underSew: true,
    underSewPattern: 'center',
    // 0 leaves every stitch whole.
    maxStitchLengthMm: maxStitchLengthMm > 0 ? Math.max(FOAM_STITCH_MM, maxStitchLengthMm) : 0,
  }
}

export function isFoamSatin(attributes: SewAttributes): boolean {
  const set = foamSatin(attributes)
  return (Object.keys(set) as (keyof SewAttributes)[]).every((name) => set[name] === attributes[name])
}
