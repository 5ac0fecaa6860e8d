// Ducks on their webbed feet. They face right and stand on the line y = 0.
import { crease, dot, k, type Piece } from '../../drawing'

/** A leg with its foot. */
export const web = k`2.2 -12, 2.2 -6, 8 -3, 11 0 c, -3.4 0 c, -2.2 -5, -2.2 -12`

/** A white ring round its neck, and a curl on its tail. */
export const duck = (): Piece =>
  k`42 -62, 49 -61, 58 -60, 59 -55, 50 -52, 41 -51, 36 -46, 35 -40, 39 -30, 37 -18, 27 -10, 15 -8,
    ${web.at(12, 0).nodes.slice(1)}, ${web.at(-5, 0).nodes.slice(1, -1)}, -14 -10, -28 -17, -38 -28, -48 -39, -54 -47 c,
    -46 -48, -42 -46, -43 -54 c, -36 -51, -32 -43, -20 -42, -4 -41, 10 -41, 17 -46, 19 -54, 21 -65, 28 -72, 36 -71,
    41 -67`.holed(
    dot(33, -62, 2.3),
    crease(k`-30 -31, -14 -20, 6 -19, 20 -29`, 4.2),
    crease(k`20 -45, 27 -43, 33 -45`, 3.4),
  )

/** A short bill, from the forehead to the throat. */
export const DUCKLING_FRONT = k`33 -57 c, 38 -55, 46 -55, 46 -50, 39 -47, 31 -46, 29 -41`
/** From a stub of a tail to the crown. */
export const DUCKLING_BACK = k`-23 -28, -28 -37, -33 -46 c, -24 -44, -14 -41, -2 -41, 6 -45, 5 -55, 9 -66, 18 -71,
  28 -68,
  33 -61`

export const duckling = (): Piece =>
  k`${DUCKLING_FRONT}, 31 -32, 29 -19, 20 -10, 14 -8, ${web.at(11, 0).nodes.slice(1, -1)},
    ${web.at(-6, 0).nodes.slice(1, -1)}, -10 -10, -17 -17, ${DUCKLING_BACK}`.holed(
    dot(20, -57, 2.7),
    crease(k`-14 -30, -4 -20, 8 -20, 16 -29`, 3.8),
  )
