import type { Shape } from '../document/shape'
import { isBlockType } from '../document/shape-types'
import { boxHeight, boxWidth, pointsBox } from '../geometry/box'

/** Which of two areas is cut out of the other: the smaller one. Null for anything but two areas. */
export function punchHolePair(
  shapes: readonly Shape[],
): { outerShapeId: string; innerShapeId: string } | null {
  if (shapes.length !== 2 || !shapes.every(({ type }) => isBlockType(type))) return null
  const [first, second] = shapes
  const size = ({ points }: Shape) => {
    const box = pointsBox(points)
    return box ? boxWidth(box) * boxHeight(box) : 0
  }
  const [outer, inner] = size(second) > size(first) ? [second, first] : [first, second]
  return { outerShapeId: outer.id, innerShapeId: inner.id }
}
