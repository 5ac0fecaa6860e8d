// Sheep. They face right and stand on the line y = 0; heads are drawn about their eye.
import { dot, fused, k, type Piece, slot } from '../../../drawing'
import { wool } from '../../../kits/animals/wool'

/**
 * Used by all four sheep. Its six nodes run down the right side, over the sole and up the left,
 * and the slices below depend on that count.
 */
const LEG = k`4 -22, 3.2 -8, 4.4 0 c, -3.6 0 c, -3 -8, -3.6 -21`

/**
 * The second leg keeps just its middle four nodes. Its last one would fall at 5.4, -21, almost on
 * the start of the woolly belly at 5, -21.
 */
const LEGS = k`${LEG.at(22, 0)}, ${LEG.at(9, 0).nodes.slice(1, 5)}`
/**
 * The legs end at -37.6, -21, right beside the point where the wool of the rump begins, so moving
 * them means moving that wool in the sheep that use them.
 */
const HINDLEGS = k`${LEG.at(-21, 0)}, ${LEG.at(-34, 0).nodes.slice(1)}`
/**
 * Runs from right to left, from behind the forelegs to the front of the hind legs, like the rest
 * of the underside.
 */
const BELLY = wool(k`5 -21, -17 -21`, 2, 4)
const EAR = k`-10 -5 c, -18 -6, -26 -11 c, -17 -16, -7 -13 c`
/**
 * Measured from the eye, as the ear is. The ram leaves out the first node, 4, -10, because its
 * horn ends beside it at 6, -11.
 */
const FACE = k`4 -10, 10 -2, 15 5, 18 8 c, 17.6 14, 12 17, 5 15, -3 14`

/**
 * Goes from the legs up the rump, along the back to the ear, round the face and down the chest.
 * The last wool ends at 27, -22, next to the top of the first foreleg at 26, -22, where the
 * outline closes.
 */
export const sheep = (): Piece =>
  k`${LEGS}, ${BELLY}, ${HINDLEGS}, ${wool(k`-38 -22, -46 -38, -43 -56, -28 -67, -6 -69, 14 -69, 31 -72`, 7)},
    ${EAR.at(48, -69)}, 42 -80, 46 -82, ${FACE.at(48, -69)}, ${wool(k`41 -55, 38 -38, 27 -22`, 3)}`.holed(
    dot(48, -69, 2.3),
  )

/** Its horn winds round its ear. */
export const ram = (): Piece =>
  k`${LEGS}, ${BELLY}, ${HINDLEGS}, ${wool(k`-38 -22, -46 -38, -43 -56, -28 -67, -6 -69, 10 -68, 24 -72`, 7)},
    ${k`-25 -6 c, -26 -15, -20 -24, -10 -27, 0 -22, 6 -11`.at(49, -66.5)},
    ${FACE.at(49, -66.5).nodes.slice(1)}, ${wool(k`41 -52, 38 -37, 27 -22`, 3)}`.holed(
    dot(50.5, -66, 2.3),
    slot(k`-3 -16, -11 -19, -18 -13, -18 -2, -11 4, -4 0, -6 -7, -11 -7`.at(49, -66.5), 2.8),
  )

/** Short wool, and a bare dark face. */
export const suffolk = (): Piece =>
  k`${LEGS}, 4 -22, -17 -22, ${HINDLEGS}, ${wool(
    k`-38 -24, -45 -38, -44 -54, -34 -64, -14 -67, 6 -67, 22 -69, 32 -76`,
    12,
    2.6,
  )}, ${k`-15 -6 c, -22 -5, -31 -7 c, -26 -15, -17 -17, -8 -13 c, -4 -16, 2 -13, 8 -5, 14 4, 19 9 c,
    19 15, 13 19, 6 17, -2 15`.at(47.5, -74)}, ${wool(k`42 -56, 39 -40, 28 -24`, 4, 2.6)}`.holed(
    dot(48, -74, 2.3),
    slot(k`36 -76, 35 -66, 40 -59`, 3),
  )

/** Half done: bare as far as its shoulders, with a tuft on its head. */
export const sheared = (): Piece =>
  fused(
    k`${LEG.at(26, 0)}, ${LEG.at(13, 0).nodes.slice(1)}, 8 -25, ${wool(k`4 -23, -17 -22`, 2, 4)}, ${HINDLEGS},
      ${wool(k`-38 -22, -47 -38, -45 -54, -32 -66, -14 -69, 2 -66, 6 -54`, 7, 6)}, 16 -55, 28 -59, 36 -67,
      ${wool(k`36 -72, 40 -82, 50 -83, 56 -75`, 3, 4.4)}, 60 -71, 67 -63, 70 -59 c, 69.6 -52, 63 -49, 55 -51, 46 -51,
      43 -42, 39 -34, 33 -27`,
    k`40 -72, 30 -76, 18 -72 c, 22 -63, 32 -61, 42 -64`,
  ).holed(dot(52, -67, 2.5))
