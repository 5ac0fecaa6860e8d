// How letters are sewn unless the user says otherwise.
import { COMMERCIAL_DENSITY } from '../settings/densities'
import { defaultSewAttributes, type SewAttributes } from '../settings/sew-attributes'
import type { TextSewStyle } from '../text-object'

/** Lower letters leave no room for an underlay. */
const UNDERLAY_FROM_HEIGHT_MM = 8

/** A letter's satin column. */
export const columnAttributes = (heightMm: number): SewAttributes => ({
  ...defaultSewAttributes('satinColumn'),
  density: COMMERCIAL_DENSITY.SATIN_LETTERING,
  underSew: heightMm >= UNDERLAY_FROM_HEIGHT_MM,
})

/** A letter that is a region. */
export const regionAttributesForStyle = (sewStyle: TextSewStyle): SewAttributes => ({
  ...defaultSewAttributes('straightBlock'),
  ...(sewStyle === 'fillSatinBorder'
    ? { sewType: 'fill', density: COMMERCIAL_DENSITY.FILL }
    : { sewType: 'satin', density: COMMERCIAL_DENSITY.SATIN }),
})
