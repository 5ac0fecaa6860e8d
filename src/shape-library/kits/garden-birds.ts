// Small birds that perch, without their legs. They look to the right; what they sit on lies at y = 0.
import { dot, k, type Piece, slot } from '../drawing'
import { patch } from './birds'

/** A round breast, set off from the rest. */
export const robinBody = (): Piece =>
  k`48 -60 c, 39 -55 c, 41 -42, 36 -26, 22 -13, 4 -9, -12 -14, -20 -21 c, -46 -16 c, -50 -25 c, -28 -38,
    -18 -52, -6 -66, 10 -76, 26 -75, 37 -67 c`.holed(
    dot(26, -64, 2.8),
    slot(k`33 -57, 22 -53, 17 -42, 20 -29, 29 -24`, 3),
    slot(k`6 -48, 4 -34, -8 -26, -22 -27`, 3),
  )

/** A white cheek and a stripe through its eye. */
export const blueTitBody = (): Piece =>
  k`42 -51 c, 35 -47 c, 35 -36, 30 -22, 16 -12, 2 -11, -8 -15 c, -36 6 c, -43 -2 c, -18 -32, -10 -46, 0 -60,
    12 -68, 24 -67, 33 -60, 36 -54 c`.holed(
    patch(32, -48, 13, -46, 8),
    slot(k`8 -58, 20 -56.6, 32 -55`, 2.6),
    slot(k`6 -42, 2 -30, -8 -22, -20 -14`, 3),
  )

/** A pointed crest, a stout bill, a long tail. */
export const cardinalBody = (): Piece =>
  k`47 -66 c, 38 -57 c, 36 -46, 32 -28, 20 -14, 6 -11, -6 -14, -12 -20 c, -34 22 c, -46 18 c, -24 -32,
    -14 -50, -2 -66, 4 -80, -6 -102 c, 14 -96, 30 -86, 38 -74 c`.holed(
    dot(25, -70, 2.6),
    slot(k`36 -74, 32 -66, 33 -58`, 2.8),
    slot(k`10 -56, 6 -40, -6 -28, -18 -20`, 3),
  )
