// What hangs over doors and hearths, in curves.
import { vectorAngle } from '../../../../shared/geometry/angle'
import {
  both,
  disc,
  fused,
  k,
  type Piece,
  placed,
  slot,
  spot,
  stacked,
  stroke,
  taper,
} from '../../../drawing'
import { splineWay } from '../../../drawing/lines/spline'
import { placeOn } from '../../../drawing/words/ways'
import { smallBow } from '../../../kits/ribbons'

/** Two leaves on each side of its berries, tied to a bow. */
export const mistletoe = (): Piece[] => {
  // The leaf starts at the origin and points right, so a later turn swings it about its stalk end.
  const leaf = k`0 0 c, 12 -5, 28 -9, 44 -9, 54 -5, 57 1, 53 7, 42 9, 26 7, 11 4`.holed(
    slot(k`24 0, 44 0`, 2.8),
  )
  // The same two placed leaves stand here twice, once to be fused with the stem and once to give
  // their vein slots back as holes. Change a place, angle or scale in both, or the slots will miss
  // their leaves.
  return stacked(
    [
      fused(stroke(5, k`0 -52, 0 -14`), both(leaf.at(0, -16, 22), leaf.at(0, -14, 66, 0.94))).holed(
        both(leaf.at(0, -16, 22), leaf.at(0, -14, 66, 0.94)).flatMap(({ holes }) => holes),
      ),
      placed(disc(8.4, 18), k`-9 -12, 9 -12, 0 3`),
      smallBow.at(0, -50, 0, 1.5),
    ].flat(),
    { gap: 3 },
  )
}

/** Of fir, between two bows. */
export const swag = (): Piece[] => {
  // Only the right half is drawn. It starts at x 0, so the mirrored half meets it in the middle.
  const way = splineWay(k`0 16, 22 12, 42 -4, 58 -32`, 1)
  // The half steps put needles at 1/16, 3/16 and so on up to 15/16 of the way, so none sits on the
  // mirror line, where it would double with its reflection.
  const needles = Array.from({ length: 8 }, (_, i) => {
    const { point, ahead } = placeOn(way, (i + 0.5) / 8)
    const along = vectorAngle(ahead)
    // Even steps get a needle on either side and odd ones a single needle, which makes 12 for each
    // half. The angles are added to the heading, so both must be in degrees.
    const asides = i % 2 ? [58] : [-58, 58]
    return asides.map((aside) =>
      stroke(taper(6, 4.6), k`${[point, spot(17, along + aside, point.x, point.y)]}`),
    )
  })
  return stacked([fused(both(stroke(10, way), ...needles)), ...both(smallBow.whole().at(60, -36, 0, 1.35))], {
    gap: 3.2,
  })
}
