// Goats. They face right and stand on the line y = 0; heads are drawn about their eye.
import { dot, fringe, fused, k, limb, type Piece, slot } from '../../../drawing'

/**
 * Legs are traced down the right side, along the sole on y = 0 and up the left side. Outlines that
 * use them therefore run from the front legs back to the hind ones.
 */
const FORE = k`4.6 -30, 3.4 -17, 2.8 -8, 3.6 -4, 5 0 c, -2.6 0 c, -2.6 -6, -2.4 -16, -3.4 -28`
const HIND = k`9.6 -34, 5 -24, 2 -16, 2.6 -8, 3.4 -4, 5 0 c, -2.8 0 c, -2.6 -6, -4 -14, -6 -19, -4.6 -28`
/**
 * The second leg drops its first node. That node would sit at 16.6, -30, close to the end of the
 * first leg at 21.6, -28, and crowd the notch between them.
 */
const FORELEGS = k`${FORE.at(25, 0)}, ${FORE.at(12, 0).nodes.slice(1)}`
/** With the raised tail and the back. */
const HINDQUARTERS = k`${HIND.at(-22, 0)}, ${HIND.at(-34, 0).nodes.slice(2)}, -40 -44, -41 -52, -47 -60,
  -50 -70 c, -43 -69, -37 -63, -28 -62, -14 -59, 2 -59, 16 -62, 27 -67`
/**
 * Bridges the last node of the forelegs at 8.6, -28 and the first of the hindquarters at -12.4,
 * -34, so it has to run from right to left.
 */
const BELLY = k`5 -28, -4 -27, -12 -30`

/**
 * Ear, horn, face and beard are open runs measured from the eye at 0, 0. They must be placed at
 * the same point, and their end nodes are joined to whatever comes next in the outline.
 */
const EAR = k`-15 -1 c, -22 -1, -30 -3 c, -23 -9, -13 -8 c`
const HORN = k`-14 -15, -21 -22, -31 -25 c, -20 -28, -10 -22, -4 -11 c`
const FACE = k`4 -8, 11 0, 17 6, 20 9 c, 20 15, 15 17, 10 16`
const BEARD = k`8 20, 5 29 c, 1 22, 0 15`

/**
 * One closed outline: forelegs, belly, hind legs, tail and back, then the head from ear to beard.
 * The last three nodes go down the throat to the top of the first foreleg, so the order of the
 * runs cannot change.
 */
export const goat = (): Piece =>
  k`${FORELEGS}, ${BELLY}, ${HINDQUARTERS}, ${EAR.at(46, -72)}, ${HORN.at(46, -72)}, ${FACE.at(46, -72)},
    ${BEARD.at(46, -72)}, 39 -52, 36 -42, 32 -34`.holed(dot(46, -72, 2.3))

/**
 * Shares legs, back, ear and face with the plain goat, but has a fringe for a belly and its own
 * horn and beard. The fringe's two end points are repeated around it as nodes of the outline, so a
 * change to one needs the same change to the other.
 */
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
  fused(
    k`${EAR.scaled(1, 1.1).at(38, -76, -8)}, ${k`-13 -14, -15 -20, -19 -25 c, -11 -25, -6 -19, -4 -12 c`.at(
      38,
      -76,
      -8,
    )},
      ${FACE.at(38, -76, -8)}, 40 -60, 36 -48, 28 -38, 14 -34, -2 -34, -18 -37, -30 -42, -38 -50, -39 -58, -45 -66,
      -46 -76 c, -38 -74, -33 -66, -24 -63, -8 -62, 8 -64, 20 -70, 26 -78`,
    limb(k`26 -48, 42 -40, 40 -24`, [16, 8, 6.4]),
    limb(k`18 -42, 30 -28, 24 -13`, [16, 8, 6.4]),
    limb(k`-28 -52, -42 -38, -56 -37, -69 -31`, [20, 10, 7, 6.4]),
    limb(k`-20 -48, -28 -28, -39 -20, -47 -9`, [20, 10, 7, 6.4]),
  ).holed(dot(38.4, -76, 2.6, 2.3))
