// Puppies: big heads, short legs, floppy ears.
import { crease, dot, k, type Piece } from '../../../drawing'
import { PUPPY, PUPPY_EAR } from '../../../kits/animals/dogs'

/**
 * Head and ear must share the anchor 19 -60, or the ear's crease leaves the head. The eye is
 * written out, 2 right and 1 up from that anchor, so it has to be moved by hand.
 */
export const puppySitting = (): Piece =>
  k`${PUPPY.at(19, -60)}, 14 -38, 15 -26, 14 -10, 17 -4, 22 -2.6, 22 0 c, 7 0 c, 4 -7, 1 0 c, -18 0 c, -28 -2,
    -36 -8, -42 -18, -38 -21, -30 -16, -28 -18, -24 -30, -14 -41`.holed(
    dot(21, -61, 2.6, 2.4),
    crease(PUPPY_EAR.at(19, -60), 3.8),
    crease(k`-6 -6, -8 -16, -16 -19`, 3.6),
  )

/**
 * The ball's radius equals its height above y = 0, so it rests on the ground.
 */
export const puppyWithBall = (): Piece[] => [
  k`${PUPPY.at(30, -40)}, 27 -18, 28 -12, 38 -10, 44 -6, 43 0 c, 8 0 c, 3 -4, -3 0 c, -28 0 c, -38 -4,
    -46 -12, -50 -22, -46 -26, -38 -18, -34 -26, -22 -34, -8 -35`.holed(
    dot(32, -41, 2.6, 2.4),
    crease(PUPPY_EAR.at(30, -40), 3.8),
    crease(k`-5 -7, -10 -15, -19 -18, -26 -13`, 3.8),
  ),
  dot(55, -7, 7).detail(),
]
