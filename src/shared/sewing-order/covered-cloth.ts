// The cloth that an object covers, with its thread or with fabric.
import { LEGACY_BORDER_WIDTH_MM } from '../document/settings/border-attributes'
import { STEIL_DEFAULT_WIDTH_MM } from '../document/settings/sew-attributes'
import { type Shape, takesBorder } from '../document/shape'
import { isRegionShape } from '../document/shape-types'
import type { Point } from '../geometry/point'
import { polylineSimplified } from '../geometry/polyline-simplified'
import { lineStroked, regionsGrown } from '../geometry/regions/offset'
import { ringRegions } from '../geometry/regions/region-operations'
import { UNITS_PER_MM } from '../geometry/units'
import { hasBandBorder } from '../outlines/corners/corners-in-force'
import { sewnHoles, sewnOutline, sewnPath } from '../outlines/shape-outline'
import { isSeenThroughHoles } from '../overlap/occluder-record'
import { remembered } from '../remembered'

interface CoveredCloth {
  /** Else it is a line. */
  readonly isArea: boolean
  readonly points: readonly Point[]
  readonly holes: readonly (readonly Point[])[]
}

/** So far, in document units, the cloth under a line may be told wrong. */
const ROUGHLY = 1

export const coveredCloth = remembered((shape: Shape): CoveredCloth => {
  const isRegion = isRegionShape(shape.type)
  if (isRegion) return { isArea: true, ...withBorder(shape) }
  const band = isSatinLine(shape) && satinLineArea(shape)
  return band ? { isArea: true, ...band } : { isArea: false, points: sewnPath(shape), holes: [] }
})

/**
 * The band of a border lies half outside the outline. So much of it, in document units, may lie over a neighbour or under it:
 * areas that were drawn side by side with narrow borders are sewn in any order.
 */
const FREE_BORDER = 4

/** A border without a body is drawn on its own, round an area that is sewn in its turn. */
function withBorder(shape: Shape): Pick<CoveredCloth, 'points' | 'holes'> {
  const { sewAttributes, borderAttributes: border } = shape
  const area = { points: sewnOutline(shape), holes: freeHoles(shape) }
  const hasBand = hasBandBorder(shape) && takesBorder(shape) && sewAttributes.sewType !== 'notSewn'
  const half = hasBand ? ((border?.widthMm ?? LEGACY_BORDER_WIDTH_MM) / 2) * UNITS_PER_MM : 0
  if (half <= FREE_BORDER) return area
  const [bordered, plain] = border?.holeBorders ? [area.holes, []] : [[], area.holes]
  const [grown, ...others] = regionsGrown(ringRegions(area.points, bordered), half - FREE_BORDER)
  // In several parts, none of them is all that it covers.
  return grown && !others.length ? { ...grown, holes: [...grown.holes, ...plain] } : area
}

/** Some types sew across the holes of their object. */
const freeHoles = (shape: Shape): readonly (readonly Point[])[] =>
  shape.sewAttributes.sewType === 'notSewn' || isSeenThroughHoles(shape)
    ? sewnHoles(shape).filter((hole) => hole.length >= 3)
    : []

/** A satin that is sewn along a line covers as much as any area. */
export const isSatinLine = ({ type, sewAttributes }: Shape): boolean =>
  !isRegionShape(type) && sewAttributes.sewType === 'steil'

function satinLineArea(shape: Shape) {
  const { widthMm = STEIL_DEFAULT_WIDTH_MM } = shape.sewAttributes
  return lineStroked(polylineSimplified(sewnPath(shape), ROUGHLY), widthMm * UNITS_PER_MM)[0]
}
