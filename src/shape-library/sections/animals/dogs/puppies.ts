// Puppies: big heads, short legs, floppy ears.
import { dot, k, type Piece, slot } from '../../../drawing'

/** A round head about its eye, from the nape to the throat. */
const HEAD = k`-24 0, -25 -9, -19 -17, -8 -20, 2 -17, 7 -10, 9 -5, 14 -5, 18 -2 c, 19 4, 15 9, 6 11, -4 13`
const EAR = k`-9 -13, -6 -4, -7 6, -13 10, -19 5`

export const puppySitting = (): Piece =>
  k`${HEAD.at(19, -60)}, 14 -38, 15 -26, 14 -10, 17 -4, 22 -2.6, 22 0 c, 7 0 c, 4 -7, 1 0 c, -18 0 c, -28 -2,
    -36 -8, -42 -18, -38 -21, -30 -16, -28 -18, -24 -30, -14 -41`.holed(
    dot(20, -60, 2.9),
    slot(EAR.at(19, -60), 2.8),
    slot(k`-6 -6, -8 -16, -16 -19`, 2.8),
  )

export const puppyWithBall = (): Piece[] => [
  k`${HEAD.at(30, -40)}, 27 -18, 28 -12, 38 -10, 44 -6, 43 0 c, 8 0 c, 3 -4, -3 0 c, -28 0 c, -38 -4, -46 -12,
    -50 -22, -46 -26, -38 -18, -34 -26, -22 -34, -8 -35`.holed(
    dot(31, -40, 2.9),
    slot(EAR.at(30, -40), 2.8),
    slot(k`-5 -7, -10 -15, -19 -18, -26 -13`, 2.8),
  ),
  dot(55, -7, 7).detail(),
]
