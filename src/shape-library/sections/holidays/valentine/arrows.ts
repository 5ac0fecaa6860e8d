// Arrows, bows and keys.
import {
  beneath,
  both,
  design,
  figure,
  heart,
  k,
  kite,
  rect,
  rhomb,
  slot,
  stroke,
  together,
} from '../../../drawing'
import { fullHeart, loveArrow, pierced } from '../../../kits/holidays'
import { bowAndArrow } from './tokens'

/**
 * Figures are drawn in coordinates of about -1 to 1, designs in tens of units, so numbers can't be
 * carried from one kind to the other. In the quiver x places, spreads and turns each arrow: 11
 * puts the arrow's end at 18.7, -34 with a turn of 11, while 0 takes the extra 8 and stands higher
 * at 0, -42.
 */
export const ARROWS = [
  figure('valArrowStraight', 'Love arrow', () => loveArrow(k`-0.9 0.5, 0.9 -0.5`)),
  figure('valArrowsCrossed', 'Crossed arrows', () => {
    // Kept in a variable because it is used twice: drawn as it is, and handed to beneath as the
    // cover for the other arrow.
    const front = loveArrow(k`-0.9 0.62, 0.9 -0.62`)
    // The second arrow is the first one mirrored, so they cross at the origin. Its pieces are cut
    // one at a time, and flatMap flattens the lists that come back.
    return [front, loveArrow(k`-0.9 -0.62, 0.9 0.62`).flatMap((piece) => beneath(piece, ...front))]
  }),
  figure('valArrowPierce', 'Pierced heart', () =>
    pierced(fullHeart(0.72, 0.74).at(0, 0.06), k`-0.95 0.55, 0.95 -0.55`),
  ),
  design('valBowArrow', 'Bow & arrow', 'bow, arrow, cupid, love', bowAndArrow),
  design('valQuiver', 'Quiver', 'quiver, arrows, cupid', () =>
    together(
      [
        k`-17 -16 c, 17 -16 c, 14 56 c, 0 62, -14 56 c`.holed(
          heart().at(0, 16, 0, 10),
          slot(k`-10 -6, 10 -6`, 4),
          slot(k`-8 42, 8 42`, 4),
        ),
        ...[-11, 0, 11].flatMap((x) => [
          stroke(4.5, k`${x} -14, ${1.8 * x} -40`),
          k`0 -4 c, 7 -12 c, 7 -30 c, 0 -22 c, -7 -30 c, -7 -12 c`.at(1.7 * x, -34 - (x ? 0 : 8), x),
        ]),
        stroke(5, k`15 -8, 42 14, 13 48`),
      ],
      0,
      0,
      18,
    ),
  ),
  figure('valCupidHeart', 'Winged heart', { soft: true }, () => [
    fullHeart(0.44, 0.48).at(0, 0.1),
    both(
      k`0.38 0.32, 0.54 0.02, 0.5 -0.2, 0.66 -0.4, 1 -0.52, 0.95 -0.3, 0.83 -0.2, 0.91 -0.16, 0.83 0.02,
        0.71 0.08, 0.79 0.14, 0.69 0.28, 0.5 0.36`,
    ),
  ]),
  figure('valBowKnot', 'Bow', { soft: true }, () => [
    both(
      k`0.1 -0.02, 0.5 -0.5, 0.92 -0.36, 0.86 0.04, 0.5 0.2, 0.62 -0.06`,
      k`0.06 0.14, 0.28 0.5, 0.46 0.9, 0.28 0.8, 0.2 0.95, -0.02 0.36`,
    ),
    kite(0.17, 0.18, 0.2).at(0, 0.02),
  ]),
  figure('valHeartKey', 'Heart & key', () => [
    fullHeart(0.44).at(0, -0.52).holed(rhomb(0.1, 0.11).at(0, -0.52)),
    rect(0.09, 0.5).at(0, 0.34),
    rect(0.13, 0.065).at(0.2, 0.58),
    rect(0.13, 0.065).at(0.2, 0.78),
  ]),
]
