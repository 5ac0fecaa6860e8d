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

/** Places along the way, each with whether an object hides it. In the holes of objects the cloth shows. */
function hiddenPlaces(way: readonly Point[], later: readonly Shape[]): boolean[] {
  const covers = later.flatMap((shape) => coverOf(shape) ?? [])
  const places = polylineResampled(way, Math.max(2, Math.ceil(polylineLength(way) / SAMPLE)) + 1)
  return places.map((place) => covers.some((cover) => hides(cover, place)))
}

/** The share of the way that the objects hide, 0 to 1. */
export function hiddenShare(way: readonly Point[], later: readonly Shape[]): number {
  if (polylineLength(way) === 0) return 1
  const places = hiddenPlaces(way, later)
  return places.filter(Boolean).length / places.length
}

/** The longest stretch of the way that shows, in document units. */
export function longestShown(way: readonly Point[], later: readonly Shape[]): number {
  const places = hiddenPlaces(way, later)
  let [longest, shown] = [0, 0]
  for (const isHidden of places) {
    shown = isHidden ? 0 : shown + 1
    longest = Math.max(longest, shown)
  }
  return (Math.max(0, longest - 1) * polylineLength(way)) / (places.length - 1)
}

/** Whether the object can hide anything that is sewn before it. */
export const canHide = (shape: Shape): boolean => {
  const cover = coverOf(shape)
  return cover !== null && (cover.body !== null || cover.halfBand > 0)
}
