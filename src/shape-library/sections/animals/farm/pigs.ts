// Pigs. They face right and stand on the line y = 0.
import { dot, fused, half, k, type Piece, slot } from '../../../drawing'
import { legAt } from '../../../kits/animals/legs'
import { curl, PIG_SNOUT } from '../../../kits/animals/pigs'

const FORE = k`5 -16, 4.4 -8, 5.4 0 c, -4.4 0 c, -4 -8, -4.6 -14`
const HIND = k`7.4 -18, 4.6 -9, 5.2 0 c, -4 0 c, -4 -7, -6 -13, -5.6 -20`
const SNOUT = k`7 -4, 13 -0.5, 19 -3 c, 22.5 8 c, 16 10, 11 14, 4 17`
const EAR = k`-15 -14 c, -12 -24, -2 -27, 6 -20 c, 2 -13, 0 -10 c`

export const pig = (): Piece =>
  fused(
    k`${legAt(FORE, 26)}, ${legAt(FORE, 12).nodes.slice(1)}, 4 -12, -6 -11, -13 -12,
      ${legAt(HIND, -21).nodes.slice(2)}, ${legAt(HIND, -38).nodes.slice(1)}, -46 -30, -45 -42, -38 -51,
      -24 -56, -4 -57, 12 -55, ${EAR.at(37, -39)}, ${SNOUT.at(37, -39)}, 36 -18`,
    curl(-50, -43),
  ).holed(dot(37, -39, 2.3))

/** Short legs, a big head and a big eye. */
export const piglet = (): Piece =>
  fused(
    k`${legAt(FORE, 19, { tall: 0.8 })}, ${legAt(FORE, 5, { tall: 0.8 }).nodes.slice(1)}, -4 -9.5, -10 -10,
      ${legAt(HIND, -13, { tall: 0.8 }).nodes.slice(2)}, ${legAt(HIND, -30, { tall: 0.8 }).nodes.slice(2)},
      -38 -22, -38 -34, -31 -43, -18 -46, -4 -45, 8 -47, ${k`-20 -12 c, -19 -24, -10 -30, 5 -30 c, 2 -21,
      -3 -14 c, ${PIG_SNOUT}`.at(32, -37)}, 29 -15`,
    curl(-42, -35),
  ).holed(dot(32, -37, 2.5))

export const sow = (): Piece =>
  fused(
    k`${legAt(FORE, 28)}, ${legAt(FORE, 14).nodes.slice(1, 5)}, 8 -9, 3 -6.5, 0 -9, -5 -6, -9 -9, -14 -6,
      -17 -9, ${legAt(HIND, -25).nodes.slice(2)}, ${legAt(HIND, -42).nodes.slice(2)}, -50 -28, -50 -40,
      -43 -50, -28 -55, -8 -56.5, 10 -55, 22 -52, 28 -51 c, 34 -54, 42 -51, 47 -44, 49 -38 c, 50 -39,
      55 -41 c, 59.5 -31 c, 52 -28, 46 -23, 39 -19`,
    curl(-54, -41),
  ).holed(dot(39, -33, 2.3), slot(k`30 -44, 37 -41, 44 -39`))

/** Its belly nearly touches the ground; its tail is straight. */
export const potBellied = (): Piece =>
  k`${legAt(FORE, 25, { tall: 0.8 }).nodes.slice(2)}, ${legAt(FORE, 12, { tall: 0.8 }).nodes.slice(1, 5)},
    6 -6, 0 -2.5, -8 -1.8, -15 -4, ${legAt(HIND, -23, { tall: 0.8 }).nodes.slice(1, 5)}, -31 -9,
    ${legAt(HIND, -39, { tall: 0.8 }).nodes.slice(1)}, -45 -26, -47 -36, -50 -30, -51 -20, -54 -12 c, -57 -20,
    -55 -32, -51 -42, -44 -48, -32 -50, -16 -46, 0 -44, 12 -48, 18 -50 c, 17 -58, 20 -64 c, 28 -60, 30 -52 c,
    37 -48, 40 -42, 43 -41, 47 -45 c, 51 -34 c, 46 -30, 42 -24, 40 -14, 33 -9`.holed(dot(33, -39, 2))

export const pigFace = (): Piece[] => [
  half`0 -56, 10 -57, 14 -55 c, 21 -65, 32 -68, 44 -62 c, 42 -53, 32 -45 c, 35 -36, 34 -22, 26 -10, 14 -3,
    0 -1`.holed(dot(13.5, -41, 2.6), dot(-13.5, -41, 2.6), dot(0, -23, 13.4, 10.2)),
  dot(0, -23, 9.8, 6.6)
    .holed(dot(4, -23, 1.7, 2.6), dot(-4, -23, 1.7, 2.6))
    .detail(),
]
