// Ribbons tied to a bow, about their knot.
import { both, half, k, type Piece } from '../drawing'

const LOOP = k`3.6 -4.2 c, 9 -10.5, 17 -14.5, 24 -13, 26.6 -7, 25 -1, 19 2.6, 11 2.8`

/** A bow with open loops; its ends hang down, or are tucked in. */
export const tiedBow = (hangs = true): Piece =>
  (hangs
    ? half`0 -3.6, ${LOOP}, 4.6 3.8 c, 9 9, 13 16, 15.4 23 c, 11.8 20.6 c, 8.8 24.6 c, 6.5 17, 2.8 8.4 c, 0 7.6`
    : half`0 -3.6, ${LOOP}, 4.8 3.8 c, 4 6.6, 0 7.4`
  ).holed(both(k`8.4 -4, 12 -8.6, 17.5 -11, 22 -9.4, 22.6 -5, 18.5 -1.2, 12.5 -0.8`))

/** A small bow for cakes, presents and bunches, 34 wide. */
export const smallBow =
  half`0 -3.4, 3.4 -4 c, 8.6 -9.6, 14 -11, 17 -7.4, 15.6 -2.2, 9 0.4, 3.6 2.4 c, 7.6 9.6, 11.2 15.4 c, 7 16.6 c,
    2 6.8 c, 0 6.2`.holed(both(k`7.4 -6.6, 12.6 -8.4, 14.6 -6, 11.2 -3.4`))

/** Only its loops and the knot. */
export const smallLoops =
  half`0 -3.4, 3.4 -4 c, 8.6 -9.6, 14 -11, 17 -7.4, 15.6 -2.2, 9 0.4, 3.6 2.4 c, 0 3`.holed(smallBow.holes)
