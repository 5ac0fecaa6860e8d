// The cat and the dog of the house. They look to the right and stand on the line y = 0.
import { both, crease, dot, half, k, layered, limb, type Piece } from '../../../drawing'
import { catFace } from '../../../kits/animals/cat-heads'
import { forelegs, hindLegs, PUPPY, PUPPY_EAR } from '../../../kits/animals/dogs'

/** It smiles under its whiskers. */
export const headOfCat = (): Piece[] => [
  half`0 -28, 14 -30 c, 22 -44, 36 -60 c, 44 -40, 44 -16, 48 2, 40 21, 23 33, 0 37`.holed(
    both(k`7 2 c, 13 -10, 24 -12, 32 -7 c, 28 5, 17 9`),
    both(k`22 -34 c, 27 -42, 33 -49 c, 37 -39, 37 -30 c`),
    half`0 10.6, 7 10.6, 5 15.4, 2.2 17.6, 3 21.4, 7 22.2, 11 18.4, 14 21, 9 27, 4 26.8, 0 24`,
    both(crease(k`24 16, 39 12`, 4.4), crease(k`23 24, 34 24`, 4.4)),
  ),
  ...both(dot(20, -1.6, 3.2, 5.2)),
]

/** It faces us, its tail beside it. */
export const catSitting = (): Piece[] =>
  layered(
    [
      catFace(0, -88, { scale: 1.04 }),
      k`16 -76, 19 -58, 25 -40, 27 -20, 23 -8, 30 -4, 30 0 c, -24 0 c, ${limb(
        k`-26 -5, -42 -3, -56 -9, -60 -24, -52 -36`,
        7,
        {
          softRoot: true,
        },
      )}, -30 -12, -27 -34, -20 -58, -16 -76`.holed(
        crease(k`3 -6, 3 -32`, 4),
        crease(k`-12 -6, -13 -18, -8 -32`, 4),
      ),
    ],
    { gap: 3.4 },
  )

/** A mongrel: one ear up, the tip of the other folded. */
const MONGREL = k`-15 -5, -13 -11 c, -15 -22, -12 -30 c, -5 -24, -3 -13 c, 2 -21, 9 -22, 12 -16 c, 8 -13,
  5 -9 c, 10 -5, 20 -4 c, 23 -1, 21.6 3, 18 8, 10 10, 4 12, -1 16`

/** From the front, its tongue out. */
export const happyDog = (): Piece[] => [
  half`0 -62, 14 -61, 26 -54, 29 -40, 27 -22, 28 -8, 20 6, 8 12, 0 13`.holed(
    both(dot(14, -34, 4, 4.4)),
    half`0 -28, 7 -26, 17 -18, 21 -6, 14 3, 0 6`,
  ),
  ...both(k`29 -60 c, 42 -62, 54 -48, 58 -28, 52 -14 c, 42 -18, 34 -32, 33 -46`),
  half`0 -22, 8 -22, 9 -17, 4 -12.6, 2.4 -10, 4 -7, 12 -10, 14 -7, 8 -3, 5 -3, 5 1, 0 3`,
]

/**
 * One closed outline makes the whole dog. It runs from the chest out along the raised paw, whose
 * tip reaches x 61, then down the standing foreleg, along the ground at y 0 to the tail, and up
 * the back to -16 -60. There PUPPY is spliced in, so its nodes have to go on from the nape and end
 * near the throat, where the path closes at 26 -56. PUPPY and PUPPY_EAR take the same position,
 * turn and scale; change one without the other and the ear crease slides off the head.
 */
export const pawGiven = (): Piece =>
  k`26 -56, 28 -46, 38 -46, 50 -52, 58 -52, 61 -46, 55 -40, 44 -36, 30 -33, 22 -28, 18 -18, 18 -8, 20 -4.4,
    25 -2.6, 25.4 0 c, 8 0 c, 5 -8, 1 0 c, -24 0 c, -34 -3, -44 -10, -52 -22, -48 -26, -38 -18, -35 -17,
    -36 -30, -28 -46, -16 -60, ${PUPPY.at(20, -84, 0, 1.25)}`.holed(
    dot(22, -85, 2.9, 2.6),
    crease(PUPPY_EAR.at(20, -84, 0, 1.25), 4.2),
    crease(k`-4 -8, -7 -22, -18 -28`, 3.8),
  )

/**
 * MONGREL is spliced into the outline between the back at 22 -64 and the chest at 42 -48. It is
 * only shifted, so its nodes add up plainly: its first, -15 -5, lands on 30 -77 and its last, -1
 * 16, on 44 -56. The eye is a separate cut at 46.6 -73, which is 1.6 -1 in the head's own
 * coordinates, and must be moved by hand whenever the head moves. One forepaw ends at y -6, clear
 * of the ground, while two other feet rest on y 0.
 */
export const trotting = (): Piece =>
  k`37 -30, 46 -22, 50 -16, 46 -10, 42 -6, 38 -9 c, 40 -14, 36 -18, 28 -22, 24 -18, 21 -8, 24 -4.4, 27 -2.6,
    27 0 c, 15 0 c, 13 -10, 12 -24, 2 -26, -8 -28, -14 -32, -12 -22, -4 -14, 2 -6, 6 -3, 5 0 c, -6 0 c,
    -10 -7, -20 -14, -26 -20, -32 -14, -38 -10, -44 -2, -47 1, -54 -2 c, -52 -10, -44 -17, -43 -24, -41 -34,
    -44 -46, -50 -58, -52 -72, -47 -84, -42 -82, -44 -70, -40 -60, -34 -57, -20 -57, -4 -56, 10 -58, 22 -64,
    ${MONGREL.at(45, -72)}, 42 -48, 39 -38`.holed(dot(46.6, -73, 2.4, 2.1))

/** Its ears are too long for it. */
export const puppy = (): Piece =>
  k`${forelegs(24, 8, { tall: 0.72, wide: 1.25 })}, 2 -18.6,
    ${hindLegs(-14, -33, { tall: 0.66, wide: 1.15 }).nodes.slice(1)}, -40 -30, -47 -38, -52 -50, -48 -58,
    -43 -56, -42 -46, -34 -42, -20 -42, -4 -42, 6 -46, ${k`-26 2, -27 -9, -20 -18, -8 -21, 3 -18, 8 -10,
    10 -5, 16 -5, 21 -2 c, 22 4, 18 10, 8 12, -4 14`.at(36, -64)}, 32 -40, 31 -30`.holed(
    dot(38.6, -66, 2.7, 2.5),
    crease(k`25 -78, 29 -68, 28 -56, 21 -51, 14 -57`, 3.8),
  )
