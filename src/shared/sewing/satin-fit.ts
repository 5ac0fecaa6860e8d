// The under-sew that suits a satin region: a zigzag helps only where the satin is wide; under a narrow one it would lay a
// second satin, so that one gets a run through its middle.
import { COMMERCIAL_DENSITY } from '../document/settings/densities'
import { defaultSewAttributes, type SewAttributes } from '../document/settings/sew-attributes'
import { isSewnInRows, type SewType } from '../document/settings/sew-types'
import { isBlockType, type ShapeType } from '../document/shape-types'
import type { Point } from '../geometry/point'
import { UNITS_PER_MM } from '../geometry/units'
import { type OutlineRecord, sewnOutline } from '../outlines/shape-outline'
import { inscribedRadius } from './inscribed-radius'

export const SATIN_ZIGZAG_UNDERLAY_MIN_WIDTH_MM = 5

/** The outline of a region, with what tells its curve. */
export type RegionGeometry = Omit<OutlineRecord, 'type'>

/** Whether a band of this width lies in the region somewhere, its holes respected. */
export function regionHoldsBandMm(
  outline: readonly Point[],
  holes: readonly (readonly Point[])[] | undefined,
  widthMm: number,
): boolean {
  const radius = (widthMm * UNITS_PER_MM) / 2
  return inscribedRadius(outline, holes, undefined, radius) > radius
}

/** The pattern of under-sew for a satin; null for an outline that is none yet. */
function satinUnderSew(type: ShapeType, geometry: RegionGeometry): 'zigzag' | 'center' | null {
  const ring = sewnOutline({ ...geometry, type })
  if (ring.length < 3) return null
  const isWide = regionHoldsBandMm(ring, geometry.holes, SATIN_ZIGZAG_UNDERLAY_MIN_WIDTH_MM)
  return isWide ? 'zigzag' : 'center'
}

/** Settings of a region that is made as a satin. What a user or a caller has already set stays. */
export function fitSatinRegion(
  attributes: SewAttributes,
  type: ShapeType,
  geometry: RegionGeometry,
): SewAttributes {
  if (!isBlockType(type) || attributes.sewType !== 'satin') return attributes
  const { density, underSewPattern } = defaultSewAttributes(type)
  const isUntouched =
    attributes.density === density && attributes.underSew && attributes.underSewPattern === underSewPattern
  const fitted = isUntouched ? satinUnderSew(type, geometry) : null
  return fitted ? { ...attributes, density: COMMERCIAL_DENSITY.SATIN, underSewPattern: fitted } : attributes
}

/** What to lay over a region's settings when it is switched from rows to satin. */
export function satinSwitchUnderlay(
  {
    sewType: old,
    underSew,
    underSewPattern,
  }: Pick<SewAttributes, 'sewType' | 'underSew' | 'underSewPattern'>,
  sewType: SewType,
  type: ShapeType,
  geometry: RegionGeometry,
): Partial<SewAttributes> {
  const isSwitch = isBlockType(type) && sewType === 'satin' && old !== 'satin'
  if (!isSwitch || !isSewnInRows(old) || !underSew) return {}
  if (underSewPattern !== defaultSewAttributes(type).underSewPattern) return {}
  return satinUnderSew(type, geometry) === 'center' ? { underSewPattern: 'center' } : {}
}
