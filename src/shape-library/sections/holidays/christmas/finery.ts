// Bows, baubles, trees and what keeps the ears warm.
import {
  arc,
  around,
  both,
  box,
  fused,
  half,
  k,
  layered,
  lowPoly,
  type Piece,
  places,
  slot,
  star,
  strip,
  stroke,
  zigzag,
} from '../../../drawing'
import { ruffled, sparkle } from '../../../kits/festive'

/** With open loops and swallowtails. */
export const ribbonBow = (): Piece[] =>
  layered(
    [
      box(-9, -12, 9, 11, 5),
      both(
        k`4 -4 c, 20 -22, 42 -34, 58 -28, 64 -8, 58 14, 42 18, 20 10, 4 4 c`.holed(
          k`18 -4, 32 -15, 46 -20, 53 -14, 54 -4, 50 6, 40 7, 28 3`,
        ),
      ),
      both(k`0 2 c, 14 10, 30 30, 44 52 c, 32 50 c, 26 62 c, 16 38, 0 22 c`),
    ],
    { gap: 3.2 },
  )

/** Shelves of branches under a star. */
export const steppedTree = (): Piece[] => [
  star(5, 13, 6).at(0, -57),
  ...[10, 20, 30, 40].map((reach, i) => stroke(18, k`${-reach} ${23 * i - 32}, ${reach} ${23 * i - 32}`)),
  box(-7, 50, 7, 64, 2),
]

/** One ribbon that goes to and fro, under a star. */
export const zigzagTree = (): Piece[] => {
  const turns = k`-12 -34, 20 -26, -26 -8, 34 1, -40 22, 48 32`.nodes
  return [
    star(5, 13, 6).at(2, -54),
    fused(turns.slice(1).map((to, i) => stroke(10, k`${[turns[i], to]}`))),
    box(-7, 42, 7, 62, 2),
  ]
}

/** Cut like a gem, in its cap. */
export const facetedBauble = (): Piece[] => [
  lowPoly(
    places`t 0 -48, tr 29 -38, r 47 -14, s 47 14, br 29 38, b 0 48, bl -29 38, m -47 14, l -47 -14, tl -29 -38,
      ul -21 -13, ur 21 -13, d 0 23`,
    't tr r s br b bl m l tl',
    't ur ul, t tr ur, tr r ur, r s ur, s d ur, s br d, br b d, t tl ul, tl l ul, l m ul, m d ul, m bl d, bl b d, ul ur d',
    { rim: 4, wall: 4, sharpest: 20 },
  ),
  box(-10, -64, 10, -51, 2),
]

/** Fluffy, on a double band. */
export const earmuffs = (): Piece[] =>
  layered(
    [
      both(ruffled(21, 11, 4).at(42, 22).holed(slot(k`34 14, 42 11, 50 16`, 3.2))),
      stroke(8, k`${arc(42, 180, 360, 10, 0, 8)}`, 'butt'),
    ].flat(),
    { gap: 3.2 },
  )

/** A plum that glitters with sugar. */
export const sugarPlum = (): Piece[] => [
  ...layered(
    [
      k`3 -38 c, 12 -54, 32 -60, 50 -54 c, 42 -38, 22 -32`,
      fused(
        k`-4 -30 c, 12 -38, 34 -28, 42 -4, 38 26, 16 46, -8 48, -34 34, -44 8, -38 -18, -22 -32`,
        stroke(5, k`-3 -24, -4 -40, -12 -54`),
      ).holed(slot(k`-2 -20, 12 -4, 14 18, 4 36`, 3.6), slot(k`-30 8, -28 -8, -20 -18`, 3.6)),
    ],
    { gap: 3 },
  ),
  sparkle(-50, -42, 13),
  sparkle(57, -16, 10),
  sparkle(50, 42, 13),
]

/** A crystal with a star in the middle and on each arm. */
export const starFlake = (): Piece =>
  fused(
    star(12, 26, 17).curved(),
    around(6, stroke(6, k`0 0, 56 0`, 'butt')),
    around(6, sparkle(58, 0, 13, 0, 0.42)),
  ).holed(star(6, 12, 6))

/** A drop that hangs on its cap, with a line of zigzag. */
export const dropBauble = (): Piece[] => [
  half`0 -42, 16 -38, 29 -24, 31 -6, 22 18, 8 46, 0 60 c`.holed(
    strip(4, zigzag(22, 4, 6).at(0, -10)).straight(),
    strip(4, zigzag(14, 4, 4).at(0, 12)).straight(),
  ),
  box(-9, -57, 9, -45, 3),
]
