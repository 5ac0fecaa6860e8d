// Appliqués made of outlines: a plain run shows where the fabric goes, and a band along the same edge holds it there.
import { isBandBorder } from '../document/settings/sew-types'
import { isAppliqueShape, type Shape } from '../document/shape'
import { type Box, pointsBox } from '../geometry/box'

/** The edges of what follows one line lie this near to each other, in document units. */
const SAME_EDGE = 10

const SIDES = ['minX', 'minY', 'maxX', 'maxY'] as const

/** An object of which nothing but its border is sewn. */
export const isOutlineOnly = (shape: Shape): boolean =>
  shape.sewAttributes.sewType === 'notSewn' &&
  shape.borderAttributes?.enabled === true &&
  !isAppliqueShape(shape)

/**
 * The objects before which the machine stops for fabric, by their places in sewing order. One stop is enough for all fabric
 * whose place is shown by then, unless each piece is laid by itself.
 */
export function fabricStops(shapes: readonly Shape[], isEachByItself = false): ReadonlySet<number> {
  const stops = new Set<number>()
  let shown: (Box | null)[] = []
  shapes.forEach((shape, place) => {
    if (!isOutlineOnly(shape)) return
    const { sewType } = shape.borderAttributes!
    if (sewType === 'running') shown.push(pointsBox(shape.points))
    else if (shown.length && isBandBorder(sewType)) {
      const edge = pointsBox(shape.points)
      if (!shown.some((line) => isSameEdge(line, edge))) return
      stops.add(place)
      shown = isEachByItself ? shown.filter((line) => !isSameEdge(line, edge)) : []
    }
  })
  return stops
}

const isSameEdge = (one: Box | null, other: Box | null): boolean =>
  one !== null && other !== null && SIDES.every((side) => Math.abs(one[side] - other[side]) <= SAME_EDGE)
