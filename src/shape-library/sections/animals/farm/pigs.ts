// Pigs. They face right and stand on the line y = 0.
import { crease, dot, fused, half, k, type Piece, slot, stroke, taper } from '../../../drawing'
import { legAt } from '../../../kits/animals/legs'
import { curl, PIG_SNOUT } from '../../../kits/animals/pigs'

/**
 * Both legs go down the right side, across the sole and up the left. The outlines below rely on
 * this node order when they slice off the top of a leg.
 */
const FORE = k`5 -16, 4.4 -8, 5.4 0 c, -4.4 0 c, -4 -8, -4.6 -14`
const HIND = k`7.4 -18, 4.6 -9, 5.2 0 c, -4 0 c, -4 -7, -6 -13, -5.6 -20`
/**
 * Snout and ear are measured from the eye. At 37, -39 the snout ends at 41, -22, from where the
 * outline goes by 36, -18 to the first foreleg.
 */
const SNOUT = k`7 -4, 13 -0.5, 19 -3 c, 22.5 8 c, 16 10, 11 14, 4 17`
const EAR = k`-15 -14 c, -12 -24, -2 -27, 6 -20 c, 2 -13, 0 -10 c`

/**
 * The body is traced from the forelegs back and over the ear to the snout. The curly tail is a
 * separate shape, fused on before the eye is cut. Eye, ear and snout share the point 37, -39 and
 * have to move together.
 */
export const pig = (): Piece =>
  fused(
    k`${legAt(FORE, 26)}, ${legAt(FORE, 12).nodes.slice(1)}, 4 -12, -6 -11, -13 -12,
      ${legAt(HIND, -21).nodes.slice(2)}, ${legAt(HIND, -38).nodes.slice(1)}, -46 -30, -45 -42, -38 -51,
      -24 -56, -4 -57, 12 -55, ${EAR.at(37, -39)}, ${SNOUT.at(37, -39)}, 36 -18`,
    curl(-50, -43),
  ).holed(dot(37, -39, 2.3))

/** Short legs, a big head and a big ear. */
export const piglet = (): Piece =>
  fused(
    k`${legAt(FORE, 19)}, ${legAt(FORE, 5).nodes.slice(1)}, -3 -13, -11 -13, ${legAt(HIND, -17).nodes.slice(1)},
      ${legAt(HIND, -32).nodes.slice(1)}, -41 -26, -40 -38, -32 -47, -18 -50, -4 -49, 6 -52, ${k`-19 -9 c, -23 -16,
        -20 -26 c,
      -11 -23, -6 -16 c, -3 -23, 4 -26 c, 8 -18, 4 -12 c, ${PIG_SNOUT.nodes.slice(1)}`.at(
        32,
        -43,
        0,
        1.08,
      )}, 30 -18`,
    curl(-46, -40),
  ).holed(dot(33, -43, 2.8, 2.6))

/**
 * The belly between the legs swings between -9 and about -6, which gives three hanging bulges. To
 * make room, the second foreleg gives up its top nodes at both ends. The head is written in final
 * coordinates instead of using the shared snout and ear, so changes to those do not reach the sow.
 */
export const sow = (): Piece =>
  fused(
    k`${legAt(FORE, 28)}, ${legAt(FORE, 14).nodes.slice(1, 5)}, 8 -9, 3 -6.5, 0 -9, -5 -6, -9 -9, -14 -6,
      -17 -9, ${legAt(HIND, -25).nodes.slice(2)}, ${legAt(HIND, -42).nodes.slice(2)}, -50 -28, -50 -40,
      -43 -50, -28 -55, -8 -56.5, 10 -55, 22 -52, 28 -51 c, 34 -54, 42 -51, 47 -44, 49 -38 c, 50 -39,
      55 -41 c, 59.5 -31 c, 52 -28, 46 -23, 39 -19`,
    curl(-54, -41),
  ).holed(dot(39, -33, 2.3), slot(k`30 -44, 37 -41, 44 -39`))

/** Its back sags, its belly nearly touches the ground, and its tail hangs straight. */
export const potBellied = (): Piece =>
  fused(
    k`${PIG_SNOUT.at(48, -46, 8, 1.05)}, 40 -20, 37 -14, 38 0 c, 22 0 c, 21 -8, 14 -4, -4 -2, -18 -5, -22 -8, -22 0 c, -38 0 c, -40 -12, -50 -18, -56 -32,
      -54 -48, -44 -58, -30 -60, -14 -54, 2 -53, 16 -60, 26 -66, 38 -66`,
    k`20 -58 c, 16 -72, 18 -84 c, 30 -78, 36 -64 c`,
    k`36 -62 c, 38 -76, 46 -82 c, 53 -74, 52 -58 c`,
    stroke(taper(6, 4.6), k`-50 -52, -62 -46, -64 -32`),
  ).holed(dot(46, -50, 3), crease(k`22 -48, 23 -36, 33 -28`, 4.2))

/**
 * The snout disc sits in a larger hole of the head with the same centre, 0, -23. The radii 13.4 by
 * 10.2 and 9.8 by 6.6 differ by 3.6 both ways, which leaves an even ring. `half` takes the right
 * side of the outline, but the holes are written out for both sides.
 */
export const pigFace = (): Piece[] => [
  half`0 -56, 10 -57, 14 -55 c, 21 -65, 32 -68, 44 -62 c, 42 -53, 32 -45 c, 35 -36, 34 -22, 26 -10, 14 -3,
    0 -1`.holed(dot(13.5, -41, 2.6), dot(-13.5, -41, 2.6), dot(0, -23, 13.4, 10.2)),
  dot(0, -23, 9.8, 6.6)
    .holed(dot(4, -23, 1.7, 2.6), dot(-4, -23, 1.7, 2.6))
    .detail(),
]
