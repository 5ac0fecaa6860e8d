// Heads and faces of cats.
import { both, crease, dot, half, k, type Piece, slot } from '../../../drawing'

const NOSE = k`-3.6 -2.4 c, 3.6 -2.4 c, 0 2.6 c`

/** A nose and a mouth for a light muzzle, whose upper edge is there. */
const muzzle = (y: number): Piece => half`0 0, 7 0, 5.4 4.4, 2 6.4, 2 9, 9 10.6, 8.4 14, 0 13`.at(0, y)

/** An M on its forehead, stripes on its cheeks. */
export const tabby = (): Piece[] => [
  half`0 -28, 14 -30 c, 22 -44, 36 -58 c, 44 -40, 44 -16, 48 2, 40 21, 23 33, 0 37`.holed(
    both(dot(18, 0, 5.4, 4.4, -14)),
    half`0 8, 6 8, 12 13, 23 15, 27 21, 19 29, 8 31, 0 31`,
    crease(k`0 -25, 0 -12`, 5.6),
    both(crease(k`10 -26, 9 -14`, 5.6), crease(k`41 3, 32 5`, 5.4), crease(k`39 15, 32 14`, 5.2)),
  ),
  muzzle(12),
]

/** A long wedge with slanting eyes under very large ears. */
export const siameseHead = (): Piece[] => [
  half`0 -28, 11 -30 c, 21 -52, 45 -72 c, 51 -46, 42 -17 c, 41 0, 31 20, 17 36, 8 42, 0 43`.holed(
    both(
      k`23 -38 c, 38 -54, 41 -36, 36 -26`,
      k`7 -3 c, 15 -13, 28 -13 c, 27 -3, 17 3`,
      crease(k`20 20, 28 16`, 3.8),
    ),
    k`-5 18 c, 5 18 c, 0 23.6 c`,
    crease(k`-8 30, 0 33, 8 30`, 3.8),
  ),
  ...both(dot(18, -5.6, 2.6, 4.2).detail()),
]

/** In a ruff, with tufts in its ears. */
export const longhair = (): Piece[] => [
  half`0 -30, 14 -32 c, 24 -46, 41 -60 c, 50 -42, 49 -20 c, 54 -12, 66 -4 c, 58 4, 64 18 c, 54 20, 48 34, 28 44, 12 47, 0 48`.holed(
    both(
      crease(k`36 -47, 35 -37, 39 -29`, 5.4),
      k`9 -6 c, 17 -15, 30 -15 c, 29 -6, 20 0`,
      crease(k`39 10, 50 8`, 4.8),
      crease(k`38 21, 48 23`, 4.8),
    ),
    half`0 9, 6 9, 12 14, 22 16, 25 23, 19 31, 8 34, 0 34`,
  ),
  muzzle(14),
  ...both(dot(20.4, -8, 2.8, 5)),
]

export const face = (): Piece => {
  const ear = k`15 -51 c, 25 -62 c, 27 -44 c`
  return half`0 -54, 10 -56 c, 29 -76 c, 33 -46 c, 38 -34, 44 -21 c, 38 -9, 26 2, 12 7, 0 7.6`.holed(
    both(dot(15, -28, 4.4, 5.6)),
    NOSE.at(0, -13, 0, 1.2),
    ear,
    ear.mirrored(),
  )
}

/** It sits half turned to the viewer, its tail round its feet. */
export const threeQuarter = (): Piece =>
  k`10 -95, 15 -96 c, 25 -108 c, 29 -90 c, 33 -80, 30 -70, 22 -64, 26 -50, 29 -34, 28 -18, 31 -8, 36 -4,
    35 0 c, -20 0 c, -34 -4, -38 -16, -36 -30, -28 -44, -14 -56, -3 -63, -10 -70, -13 -80, -9 -90 c,
    -7 -108 c, 4 -96 c`.holed(
    dot(1, -82, 3.4, 2.6, 16),
    dot(19, -82, 3.4, 2.6, -16),
    NOSE.at(10, -73.4, 0, 0.9),
    slot(k`12 -40, 12 -17`, 2.8),
    slot(k`-24 -9, -4 -6, 16 -8`, 2.8),
  )
