// Arrows, bows and keys.
import { beneath, both, each, figure, k, kite, rect, rhomb, strip, trapezoid } from '../../../drawing'
import { gemHeart, loveArrow, pierced } from '../../../kits/holidays'

export const ARROWS = [
  figure('valArrowStraight', 'Love arrow', () => loveArrow(k`-0.9 0.5, 0.9 -0.5`)),
  figure('valArrowsCrossed', 'Crossed arrows', () => {
    const front = loveArrow(k`-0.9 0.62, 0.9 -0.62`)
    return [front, loveArrow(k`-0.9 -0.62, 0.9 0.62`).flatMap((piece) => beneath(piece, ...front))]
  }),
  figure('valArrowPierce', 'Pierced heart', () =>
    pierced(gemHeart(0.72, 0.74, 22).at(0, 0.06), k`-0.95 0.55, 0.95 -0.55`),
  ),
  figure('valBowArrow', 'Bow & arrow', () => [
    strip(0.1, k`0.34 -0.9, -0.24 -0.5, -0.4 0, -0.24 0.5, 0.34 0.9`),
    strip(0.075, k`0.34 -0.9, 0.34 0.9`),
    loveArrow(k`0.1 0, 0.92 0`),
  ]),
  figure('valQuiver', 'Quiver', () => [
    trapezoid(0.3, 0.24, 0.42)
      .at(0, 0.48)
      .holed(gemHeart(0.14, 0.14, 12).at(0, 0.5)),
    rect(0.36, 0.07).at(0, -0.06),
    each([-0.2, 0, 0.2], (x) => [
      strip(0.07, k`${x} -0.1, ${1.8 * x} -0.6`),
      k`-0.12 0.1, -0.12 -0.2, 0 -0.1, 0.12 -0.2, 0.12 0.1, 0 0.2`.at(1.9 * x, -0.66, 60 * x),
    ]),
  ]),
  figure('valCupidHeart', 'Winged heart', () => [
    gemHeart(0.44, 0.48, 20).at(0, 0.1),
    both(
      k`0.38 0.32, 0.54 0.02, 0.5 -0.2, 0.66 -0.4, 1 -0.52, 0.95 -0.3, 0.83 -0.2, 0.91 -0.16, 0.83 0.02,
        0.71 0.08, 0.79 0.14, 0.69 0.28, 0.5 0.36`,
    ),
  ]),
  figure('valBowKnot', 'Bow', () => [
    both(
      k`0.1 -0.02, 0.5 -0.5, 0.92 -0.36, 0.86 0.04, 0.5 0.2, 0.62 -0.06`,
      k`0.06 0.14, 0.28 0.5, 0.46 0.9, 0.28 0.8, 0.2 0.95, -0.02 0.36`,
    ),
    kite(0.17, 0.18, 0.2).at(0, 0.02),
  ]),
  figure('valHeartKey', 'Heart & key', () => [
    gemHeart(0.44, 0.44, 18).at(0, -0.52).holed(rhomb(0.1, 0.11).at(0, -0.52)),
    rect(0.09, 0.5).at(0, 0.34),
    rect(0.13, 0.065).at(0.2, 0.58),
    rect(0.13, 0.065).at(0.2, 0.78),
  ]),
]
