// How much of a travel from one object to another lies under what is sewn later.
import { LEGACY_BORDER_WIDTH_MM } from '../document/settings/border-attributes'
import { isBandBorder } from '../document/settings/sew-types'
import type { Shape } from '../document/shape'
import { isRegionShape } from '../document/shape-types'
import type { Point } from '../geometry/point'
import { polylineLength, polylineNearest, polylineResampled } from '../geometry/polyline'
import { ringContains } from '../geometry/ring'
import { UNITS_PER_MM } from '../geometry/units'
import { sewnHoles, sewnOutline } from '../outlines/shape-outline'
import { remembered } from '../remembered'

const SAMPLE = 0.5 * UNITS_PER_MM

interface Cover {
  readonly outline: readonly Point[]
  /** None when only a border is sewn. */
  readonly body: readonly (readonly Point[])[] | null
  /** Half the width of a border along the outline; 0 without one. */
  readonly halfBand: number
}

const coverOf = remembered((shape: Shape): Cover | null => {
  const { type, closed, points, sewAttributes, borderAttributes: border } = shape
  if (!closed || !isRegionShape(type) || points.length < 3) return null
  const isBand = border?.enabled && isBandBorder(border.sewType)
  return {
    outline: sewnOutline(shape),
    body: sewAttributes.sewType === 'notSewn' ? null : sewnHoles(shape),
    halfBand: isBand ? ((border.widthMm ?? LEGACY_BORDER_WIDTH_MM) / 2) * UNITS_PER_MM : 0,
  }
})

const hides = ({ outline, body, halfBand }: Cover, point: Point): boolean =>
  (body !== null && ringContains(outline, point) && !body.some((hole) => ringContains(hole, point))) ||
  (halfBand > 0 && polylineNearest(outline, point, true)!.distance <= halfBand)

/** The share of the way that the objects hide, 0 to 1. In their holes the cloth shows. */
export function hiddenShare(way: readonly Point[], later: readonly Shape[]): number {
  const length = polylineLength(way)
  if (length === 0) return 1
  const covers = later.flatMap((shape) => coverOf(shape) ?? [])
  const places = polylineResampled(way, Math.max(2, Math.ceil(length / SAMPLE)) + 1)
  return places.filter((place) => covers.some((cover) => hides(cover, place))).length / places.length
}

/** Whether the object can hide anything that is sewn before it. */
export const canHide = (shape: Shape): boolean => {
  const cover = coverOf(shape)
  return cover !== null && (cover.body !== null || cover.halfBand > 0)
}
