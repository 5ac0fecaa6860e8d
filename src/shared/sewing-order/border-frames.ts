// An object that is sewn as its border alone frames what lies within it: that is neither over nor under it.
import { LEGACY_BORDER_WIDTH_MM } from '../document/settings/border-attributes'
import { isAppliqueShape, type Shape } from '../document/shape'
import { isBlockType } from '../document/shape-types'
import type { Point } from '../geometry/point'
import { polylineLength, polylineResampled } from '../geometry/polyline'
import { regionsGrown } from '../geometry/regions/offset'
import { type Region, regionContains } from '../geometry/regions/region'
import { ringRegions } from '../geometry/regions/region-operations'
import { ringContains } from '../geometry/ring'
import { UNITS_PER_MM } from '../geometry/units'
import { sewnHoles, sewnOutline } from '../outlines/shape-outline'
import { remembered } from '../remembered'

/** So far from the border, in document units, no stitch of either meets the other. */
const CLEAR = 20
/** Between the places of an outline that are looked at. */
const STEP = 10

/** The cloth within a border that it leaves free; none where fabric is laid. */
const freeWithin = remembered((shape: Shape): readonly Region[] => {
  if (!isBlockType(shape.type) || isAppliqueShape(shape)) return []
  const { widthMm = LEGACY_BORDER_WIDTH_MM, holeBorders } = shape.borderAttributes!
  const border = (widthMm / 2) * UNITS_PER_MM
  return regionsGrown(ringRegions(sewnOutline(shape), holeBorders ? sewnHoles(shape) : []), -border - CLEAR)
})

/** Whether a line, or the outline of an area, lies within such an object and clear of its border. */
export function isFramedBy(frame: Shape, line: readonly Point[]): boolean {
  const regions = freeWithin(frame)
  if (regions.length === 0 || line.length === 0) return false
  const places = polylineResampled(line, Math.ceil(polylineLength(line) / STEP) + 1)
  return regions.some(
    (region) =>
      places.every((place) => regionContains(region, place)) &&
      !region.holes.some(([place]) => ringContains(line, place)),
  )
}
