import type { Shape } from '../document/shape'
import { isBlockType } from '../document/shape-types'
import { boxesMeet, boxHeight, boxWidth, pointsBox } from '../geometry/box'

/** Only of two areas one can be a hole in the other. */
const areTwoAreas = (shapes: readonly Shape[]): boolean =>
  shapes.length === 2 && shapes.every(({ type }) => isBlockType(type))

/** Two areas that lie apart: punched, the smaller one would be gone and the larger one whole. */
export function areApart(shapes: readonly Shape[]): boolean {
  const [first, second] = shapes.map(({ points }) => pointsBox(points))
  return areTwoAreas(shapes) && !(first && second && boxesMeet(first, second))
}

/** Which of two areas is cut out of the other: the smaller one. Null for anything but two areas that meet. */
export function punchHolePair(
  shapes: readonly Shape[],
): { outerShapeId: string; innerShapeId: string } | null {
  if (!areTwoAreas(shapes) || areApart(shapes)) return null
  const [first, second] = shapes
  const size = ({ points }: Shape) => {
    const box = pointsBox(points)
    return box ? boxWidth(box) * boxHeight(box) : 0
  }
  const [outer, inner] = size(second) > size(first) ? [second, first] : [first, second]
  return { outerShapeId: outer.id, innerShapeId: inner.id }
}
