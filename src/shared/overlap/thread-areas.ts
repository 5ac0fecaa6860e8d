// Where the thread of an object lies on the cloth.
import { LEGACY_BORDER_WIDTH_MM } from '../document/settings/border-attributes'
import { isBandBorder } from '../document/settings/sew-types'
import type { Shape } from '../document/shape'
import { isBlockType, isRegionShape } from '../document/shape-types'
import { regionsGrown } from '../geometry/regions/offset'
import { type Region, regionArea } from '../geometry/regions/region'
import { regionsDifference, regionsUnion, ringRegions } from '../geometry/regions/region-operations'
import { UNITS_PER_MM } from '../geometry/units'
import { sewnHoles, sewnOutline } from '../outlines/shape-outline'

/** The area of a region, sewn or not. */
export const shapeArea = (shape: Shape): Region[] => ringRegions(sewnOutline(shape), sewnHoles(shape))

export const areaOf = (regions: readonly Region[]): number =>
  regions.reduce((sum, region) => sum + regionArea(region), 0)

/** The band of a satin or zigzag border; nothing without one. */
export function bandArea(shape: Shape): Region[] {
  const { borderAttributes: border, type, closed } = shape
  if (!border?.enabled || !closed || !isBlockType(type) || !isBandBorder(border.sewType)) return []
  const half = ((border.widthMm ?? LEGACY_BORDER_WIDTH_MM) / 2) * UNITS_PER_MM
  const outline = ringRegions(sewnOutline(shape))
  return regionsDifference(regionsGrown(outline, half), regionsGrown(outline, -half))
}

/** The body, and the band of a border. */
export const coveredArea = (shape: Shape): Region[] => {
  const isBody =
    shape.closed && isRegionShape(shape.type) && shape.sewAttributes.sewType !== 'notSewn' && !shape.knockdown
  const [body, band] = [isBody ? shapeArea(shape) : [], bandArea(shape)]
  return body.length && band.length ? regionsUnion([...body, ...band]) : [...body, ...band]
}
