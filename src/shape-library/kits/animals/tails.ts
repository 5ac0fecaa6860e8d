// Tails with rings.
import type { Point } from '../../../shared/geometry/point'
import { k, type Piece, slot } from '../../drawing'
import { placeOn, pointOff } from '../../drawing/words/ways'

/** Rings across a tail, at shares of its way. They stop short of its edges, so that it stays one piece. */
export const tailRings = (
  way: Iterable<Point>,
  width: number,
  shares: readonly number[],
  thickness = 4,
): Piece[] =>
  shares.map((share) => {
    const { point, out } = placeOn([...way], share)
    const reach = width / 2 - 3.2
    return slot(k`${[pointOff(point, out, reach), pointOff(point, out, -reach)]}`, thickness)
  })
