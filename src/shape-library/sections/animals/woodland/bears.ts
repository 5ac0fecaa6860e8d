// Brown bears. They face right and stand on the line y = 0.
import { both, dot, fused, half, k, type Piece, slot } from '../../../drawing'
import { BEAR_CUB, BROWN_BEAR, bearForelegs, bearHindLegs } from '../../../kits/animals/bears'

/** A hump over its shoulders. */
export const walking = (): Piece =>
  k`${BROWN_BEAR.at(56, -58, 8, 1.1)}, 46 -32, 50 -16, 54 -7, 64 -5, 65 0 c, 44 0 c, 38 -8, 32 -22, 26 -26,
    20 -14, 18 -7, 26 -5, 27 0 c, 6 0 c, 4 -10, 6 -24, -4 -26, -16 -26, -14 -16, -16 -7, -8 -5, -7 0 c,
    -27 0 c, -29 -10, -31 -20, -36 -24, -42 -14, -46 -7, -38 -5, -37 0 c, -57 0 c, -60 -10, -54 -24, -55 -38,
    -59 -42 c, -55 -50, -46 -57, -30 -60, -14 -60, 0 -66, 12 -74, 24 -74`.holed(dot(56.8, -58, 2.6))

/** It sits like a teddy bear. */
export const sitting = (): Piece =>
  fused(
    k`${BROWN_BEAR.at(22, -88, 0, 1.2)}, 24 -64, 30 -50, 30 -32, 26 -22, 40 -18, 52 -18, 58 -24, 64 -20,
      65 -6, 60 0 c, -20 0, -38 -6, -42 -24, -38 -48, -28 -68, -14 -84`,
    k`14 -62, 26 -58, 38 -46, 46 -38, 46 -31, 38 -30, 26 -36, 14 -44`,
  ).holed(
    dot(23, -88, 2.9),
    slot(k`2 -60, 6 -48, 14 -40, 25 -39`, 3.2),
    slot(k`-14 -24, 4 -28, 18 -20, 26 -12`, 3.2),
  )

/** On all fours, with a large head. */
export const cub = (): Piece =>
  k`${BEAR_CUB.at(40, -60, 0, 1.4).nodes.slice(2)}, ${bearForelegs(28, 2, { tall: 0.95, foot: 8 }).nodes.slice(1)}, -8 -23,
    -14 -23, ${bearHindLegs(-20, -45, { tall: 0.95, foot: 8 })}, -56 -38, -53 -52, -42 -61, -24 -67,
    -4 -70`.holed(dot(42, -60, 3.6))

/** From the front, with a light muzzle. */
export const head = (): Piece[] => [
  half`0 -92, 16 -90, 26 -84 c, 28 -98, 40 -103, 50 -97, 53 -86, 48 -76, 41 -71 c, 48 -56, 46 -38, 34 -24,
    18 -14, 0 -12`.holed(
    both(dot(19, -60, 3.7), dot(41, -85, 5, 4.6, 35)),
    half`0 -55, 13 -53, 23 -44, 24 -31, 14 -21, 0 -20`,
  ),
  half`0 -49, 10 -49, 8 -42, 2.4 -39, 2.4 -35, 8 -32, 12 -35, 14 -32, 8 -27, 0 -28`,
]
