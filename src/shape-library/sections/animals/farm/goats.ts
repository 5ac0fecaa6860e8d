// Goats. They face right and stand on the line y = 0; heads are drawn about their eye.
import { dot, fringe, k, type Piece, slot } from '../../../drawing'

const FORE = k`4.6 -30, 3.4 -17, 2.8 -8, 3.6 -4, 5 0 c, -2.6 0 c, -2.6 -6, -2.4 -16, -3.4 -28`
const HIND = k`9.6 -34, 5 -24, 2 -16, 2.6 -8, 3.4 -4, 5 0 c, -2.8 0 c, -2.6 -6, -4 -14, -6 -19, -4.6 -28`
const FORELEGS = k`${FORE.at(25, 0)}, ${FORE.at(12, 0).nodes.slice(1)}`
/** With the raised tail and the back. */
const HINDQUARTERS = k`${HIND.at(-22, 0)}, ${HIND.at(-34, 0).nodes.slice(2)}, -40 -44, -41 -52, -47 -60,
  -50 -70 c, -43 -69, -37 -63, -28 -62, -14 -59, 2 -59, 16 -62, 27 -67`
const BELLY = k`5 -28, -4 -27, -12 -30`

const EAR = k`-15 -1 c, -22 -1, -30 -3 c, -23 -9, -13 -8 c`
const HORN = k`-14 -15, -21 -22, -31 -25 c, -20 -28, -10 -22, -4 -11 c`
const FACE = k`4 -8, 11 0, 17 6, 20 9 c, 20 15, 15 17, 10 16`
const BEARD = k`8 20, 5 29 c, 1 22, 0 15`

export const goat = (): Piece =>
  k`${FORELEGS}, ${BELLY}, ${HINDQUARTERS}, ${EAR.at(46, -72)}, ${HORN.at(46, -72)}, ${FACE.at(46, -72)},
    ${BEARD.at(46, -72)}, 39 -52, 36 -42, 32 -34`.holed(dot(46, -72, 2.3))

export const billy = (): Piece =>
  k`${FORELEGS}, 8 -27 c, ${fringe(k`8 -27, -14 -28`, 4, 6, { lean: 0.1, belly: 0.6 })}, -14 -28 c,
    ${HINDQUARTERS}, ${EAR.at(46, -72)}, ${k`-14 -17, -24 -27, -36 -28, -44 -21 c, -42 -34, -28 -39, -14 -32,
    -5 -20, -2 -11 c`.at(46, -72)}, ${FACE.at(46, -72)}, ${k`10 22, 8 36 c, 2 28, -1 18`.at(46, -72)}, 41 -48,
    40 -38 c, 36 -40, 35 -30 c, 32 -33`.holed(dot(46.5, -72, 2.3))

/** Its ears hang below its jaw, and its nose is bent. */
export const nubian = (): Piece =>
  k`${FORELEGS}, ${BELLY}, ${HINDQUARTERS}, 34 -80, 39 -85 c, 33 -90, 24 -92 c, 34 -97, 44 -92, 47 -84 c,
    54 -82, 61 -75, 65 -66, 66 -61 c, 65 -55, 59 -54, 53 -57, 50 -58 c, 50 -48, 45 -42, 41 -47, 40 -52 c,
    37 -42, 32 -34`.holed(dot(51, -74, 2.3), slot(k`43 -78, 46 -70, 46.5 -62`))

/** It leaps with all four feet in the air. */
export const kid = (): Piece =>
  k`30 -38, 35 -30, 30 -22, 27 -17, 21 -18 c, 24 -24, 26 -29, 20 -31, 15 -29, 17 -22, 11 -15, 8 -12.5,
    2 -14 c, 6 -20, 9 -26, 5 -32, -6 -34, -16 -34, -24 -28, -32 -19, -38 -13 c, -43 -17 c, -36 -25, -32 -32,
    -36 -34, -42 -28, -50 -23 c, -53 -29 c, -46 -35, -40 -43, -38 -50, -44 -56, -48 -66 c, -40 -65, -34 -60,
    -24 -59, -8 -57, 6 -58, 16 -64, ${k`-17 -2 c, -24 0, -30 5 c, -31 -4, -24 -11, -14 -10 c, -14 -15,
    -13 -20 c, -8 -19, -4 -13 c, 4 -11, 9 -4, 15 2 c, 15 9, 9 12, 2 11, -4 13`.at(35, -63.5)}`
    .turned(-12, 0, -40)
    .holed(dot(29.35, -70.26, 2.2))
