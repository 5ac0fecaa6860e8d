// What the settings of an outline round the design go by.
import { isAppliqueShape, type Shape } from '../../../shared/document/shape'
import { isRegionShape } from '../../../shared/document/shape-types'
import { boxContainsBox, boxExpanded, boxHeight, boxWidth, pointsBox } from '../../../shared/geometry/box'
import type { Point } from '../../../shared/geometry/point'
import { ringArea, ringContains } from '../../../shared/geometry/ring'
import { ringInnerPoint } from '../../../shared/geometry/ring-inner-point'
import { shapesBox } from '../../stage/objects/boxes'

/** Decorations may stand out from the letters by this, in document units. */
const BESIDE_LETTERS = 5

/** Lettering, with nothing but decorations inside it. */
export function isLettering(design: readonly Shape[]): boolean {
  const letters = shapesBox(design.filter(({ textGroupId }) => textGroupId))
  if (!letters) return false
  const room = boxExpanded(letters, BESIDE_LETTERS)
  return design.every(({ textGroupId, points }) => textGroupId || boxContainsBox(room, pointsBox(points)!))
}

/** Shares of the design's box that a background takes at least. */
const BACKGROUND_BOX = 0.7
const BACKGROUND_AREA = 0.4

/** The area that everything else is sewn on; null when there is none. */
export function backgroundShape(design: readonly Shape[]): Shape | null {
  const box = design.length >= 2 ? shapesBox(design) : null
  const all = box ? boxWidth(box) * boxHeight(box) : 0
  if (!all) return null
  const isBackground = (shape: Shape) => {
    const { type, closed, points, sewAttributes } = shape
    if (!isRegionShape(type) || !closed || points.length < 3) return false
    if (sewAttributes.sewType === 'notSewn' || isAppliqueShape(shape)) return false
    const own = pointsBox(points)!
    return boxWidth(own) * boxHeight(own) >= BACKGROUND_BOX * all && ringArea(points) >= BACKGROUND_AREA * all
  }
  return design.find(isBackground) ?? null
}

/** Cloth is seen through it. What it shows, such as the name on a badge, would be lost with it. */
export const showsCloth = ({ holes = [] }: Shape, design: readonly Shape[]): boolean =>
  holes.map((hole) => ringInnerPoint(hole)).some((place) => isBare(place, design))

const isBare = (place: Point, design: readonly Shape[]) =>
  !design.some(({ points, holes = [] }) => {
    const isWithin = (ring: readonly Point[]) => ringContains(ring, place)
    return isWithin(points) && !holes.some(isWithin)
  })
