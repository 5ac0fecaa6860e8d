// Ducks on their webbed feet. They face right and stand on the line y = 0.
import { dot, k, type Piece, slot } from '../../drawing'

/** A leg with its foot. */
export const web = k`2.2 -12, 2.2 -6, 8 -3, 11 0 c, -3.4 0 c, -2.2 -5, -2.2 -12`

export const duck = (): Piece =>
  k`40 -60, 48 -58, 56 -57, 57 -53, 49 -50, 40 -50, 35 -47, 33 -40, 37 -30, 35 -18, 26 -10, 15 -8,
    ${web.at(12, 0).nodes.slice(1)}, ${web.at(-5, 0).nodes.slice(1, -1)}, -14 -10, -27 -17, -36 -28,
    -46 -41 c, -34 -38, -22 -37, -6 -38, 8 -38, 17 -43, 20 -51, 22 -62, 29 -69, 36 -67`.holed(
    dot(32, -60, 2),
    slot(k`-26 -28, -10 -20, 8 -20, 18 -28`),
  )

export const DUCKLING_FRONT = k`30 -52, 36 -50, 43 -49, 43 -45, 36 -42, 29 -41, 27 -37`
export const DUCKLING_BACK = k`-22 -26, -33 -36 c, -22 -36, -8 -36, 4 -36, 10 -42, 9 -52, 15 -61, 23 -63, 29 -59`

export const duckling = (): Piece =>
  k`${DUCKLING_FRONT}, 29 -28, 27 -17, 19 -9, 14 -8, ${web.at(11, 0).nodes.slice(1, -1)},
    ${web.at(-6, 0).nodes.slice(1, -1)}, -10 -10, -16 -15, ${DUCKLING_BACK}`.holed(
    dot(21, -52, 2.3),
    slot(k`-12 -26, -2 -19, 12 -23`),
  )
