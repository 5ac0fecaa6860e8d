// The cat and the dog of the house. They look to the right and stand on the line y = 0.
import { dot, half, k, limb, type Piece, slot } from '../../../drawing'
import { catHead } from '../../../kits/animals/cat-heads'
import { forelegs, hindLegs, PUPPY, PUPPY_EAR } from '../../../kits/animals/dogs'

export const headOfCat = (): Piece => {
  const head = catHead(46, -40, { scale: 2.1 })
  return k`${head.under}, 16 -10, 24 2 c, 2 8, -22 2 c, -20 -14, -16 -28, ${head.top}`.holed(
    head.eye,
    k`-2 -91 c, 6 -80, 4 -75, -2 -77 c`,
    slot(k`26 -28, 34 -26, 41 -29`, 2.8),
  )
}

export const catSitting = (): Piece => {
  const head = catHead(34, -87, { scale: 1.12 })
  return k`${head.under}, 18 -66, 21 -52, 20 -30, 20 -8, 26 -3, 26 0 c, 10 0 c, 7 -8, 4 0 c, -22 0 c,
    ${limb(k`-28 -5, -44 -6, -55 -16, -54 -32, -44 -40`, 6.4, { softRoot: true })}, -34 -16, -33 -32, -24 -50,
    -10 -64, 0 -74, ${head.top}`.holed(head.eye, slot(k`-2 -8, -4 -24, -14 -32, -22 -28`, 2.8))
}

/** A mongrel: one ear up, the tip of the other folded. */
const MONGREL = k`-15 -5, -13 -11 c, -15 -22, -12 -30 c, -5 -24, -3 -13 c, 2 -21, 9 -22, 12 -16 c, 8 -13,
  5 -9 c, 10 -5, 20 -4 c, 23 -1, 21.6 3, 18 8, 10 10, 4 12, -1 16`

/** From the front, its tongue out. */
export const happyDog = (): Piece =>
  half`0 -63, 11 -62, 17 -59 c, 30 -65, 42 -58, 50 -44, 51 -29, 44 -20 c, 41 -28, 37 -42 c, 34.4 -27, 30 -12,
    22 -5, 11 -1 c, 11 9, 7 16, 0 18`.holed(
    dot(14, -38, 4),
    dot(-14, -38, 4),
    half`0 -30, 6 -30, 7.4 -26, 3.6 -21.6, 0 -20.6`,
    slot(k`-17 -16, -9 -9, 0 -15, 9 -9, 17 -16`, 2.8),
    slot(k`0 2, 0 11`, 2.6),
  )

export const pawGiven = (): Piece =>
  k`26 -56, 28 -46, 38 -46, 50 -52, 58 -52, 61 -46, 55 -40, 44 -36, 30 -33, 22 -28, 18 -18, 18 -8, 20 -4.4,
    25 -2.6, 25.4 0 c, 8 0 c, 5 -8, 1 0 c, -24 0 c, -34 -3, -44 -10, -52 -22, -48 -26, -38 -18, -35 -17,
    -36 -30, -28 -46, -16 -60, ${PUPPY.at(20, -84, 0, 1.25)}`.holed(
    dot(21, -84, 3.2),
    slot(PUPPY_EAR.at(20, -84, 0, 1.25), 2.8),
    slot(k`-4 -8, -7 -22, -18 -28`, 2.8),
  )

export const trotting = (): Piece =>
  k`37 -30, 46 -22, 50 -16, 46 -10, 42 -6, 38 -9 c, 40 -14, 36 -18, 28 -22, 24 -18, 21 -8, 24 -4.4, 27 -2.6,
    27 0 c, 15 0 c, 13 -10, 12 -24, 2 -26, -8 -28, -14 -32, -12 -22, -4 -14, 2 -6, 6 -3, 5 0 c, -6 0 c,
    -10 -7, -20 -14, -26 -20, -32 -14, -38 -10, -44 -2, -47 1, -54 -2 c, -52 -10, -44 -17, -43 -24, -41 -34,
    -44 -46, -50 -58, -52 -72, -47 -84, -42 -82, -44 -70, -40 -60, -34 -57, -20 -57, -4 -56, 10 -58, 22 -64,
    ${MONGREL.at(45, -72)}, 42 -48, 39 -38`.holed(dot(45.6, -72, 2.4))

/** Its ears are too long for it. */
export const puppy = (): Piece =>
  k`${forelegs(24, 8, { tall: 0.72, wide: 1.25 })}, 2 -18.6,
    ${hindLegs(-14, -33, { tall: 0.66, wide: 1.15 }).nodes.slice(1)}, -40 -30, -47 -38, -52 -50, -48 -58,
    -43 -56, -42 -46, -34 -42, -20 -42, -4 -42, 6 -46, ${k`-26 2, -27 -9, -20 -18, -8 -21, 3 -18, 8 -10,
    10 -5, 16 -5, 21 -2 c, 22 4, 18 10, 8 12, -4 14`.at(36, -64)}, 32 -40, 31 -30`.holed(
    dot(37, -65, 3),
    slot(k`25 -78, 29 -68, 28 -56, 21 -51, 14 -57`, 2.8),
  )
