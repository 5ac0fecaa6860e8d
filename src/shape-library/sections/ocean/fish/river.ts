// Fish of rivers and ponds.
import { both, crease, fused, half, k, limb, type Piece, stroke, taper } from '../../../drawing'
import { fishPen } from '../../../kits/pens'
import { leaping, splash, swimming } from './poses'

/**
 * dot also accepts a second radius and an angle after the first radius; the flecks of the pike are
 * ovals of 2.1 by 1.7 turned by -20.
 */
const { slot, dot } = fishPen

/** Round fins, and a veil of a tail. */
const KOI = half`0 -70, 9 -68, 15 -60, 18 -48, 19 -36 c, 30 -30, 41 -17, 43 -4, 36 -3, 27 -8, 19.4 -18 c, 19 -2, 16 12, 13 20 c, 21 25, 25 34,
  22 40, 15 38, 9 33 c, 6.4 42, 6 48 c, 14 56, 23 70, 25 86, 19 88, 9 80, 0 68`

/**
 * The fish is drawn upright with its head at the top, and swimming lays it on its side before
 * bending it. Only the width is scaled, so the widest point goes from 43 to about 53. Barbels,
 * eyes and patches are added after that and are therefore given in the widened measure. The
 * barbels reach beyond the body, so they are fused to it, while the patches are cut as holes.
 */
export const koi = (): Piece =>
  swimming(
    fused(KOI.scaled(1.24, 1), both(stroke(5.4, k`8 -66, 18 -74, 27 -72`))).holed(
      both(dot(12, -55, 3)),
      k`-13 -38, -2 -46, 11 -42, 15 -31, 7 -22, -2 -25, -11 -27`,
      k`-11 -8, 2 -16, 13 -6, 10 9, 1 18, -4 8`,
    ),
    240,
    -50,
  )

/** Two koi follow each other round a circle. */
export function koiPair(): Piece[] {
  // The radius of the bend, 58, and the shift upward by 58 belong together: they put the centre of
  // the curve at the origin. Change one without the other and the body no longer follows the
  // circle on which the pair swims.
  const fish = swimming(
    KOI.scaled(0.8, 1).holed(
      dot(7.4, -54, 2.2),
      dot(-7.4, -54, 2.2),
      k`-7 -36, 0 -42, 8 -34, 7 -16, 2 -4, -3 -14, -8 -24`,
    ),
    58,
    0,
  ).at(0, -58)
  // The half turn comes after the shift, so it swings the second koi to the opposite side, around
  // 0 58. Turned before being shifted, it would only face the other way in the same place.
  return [fish, fish.turned(180)]
}

/** A straight tail, and a small fat fin before it. */
const TROUT = k`62 1, 58 5, 48 10, 36 14, 24 15 c, 16 25 c, 10 24 c, 11 15 c, -4 14, -8 13 c, -16 23 c, -22 22 c, -22 11 c, -38 6,
  -46 5.6, -54 10, -64 17 c, -62 0, -64 -17 c, -54 -10, -46 -5.6, -38 -7 c, -42 -14 c, -36 -16 c, -28 -9 c, -16 -13,
  -12 -14 c, -14 -26 c, -8 -28 c, 4 -24, 12 -16 c, 28 -15, 44 -11, 56 -5`

/**
 * The slot for the mouth starts at 58 2, just inside the outline, so it remains a closed hole and
 * does not split the snout. The small dots are the spots; they lie between the gill and the root
 * of the tail, clear of both.
 */
export const trout = (): Piece =>
  TROUT.holed(
    dot(49, -3, 2.2),
    slot(k`58 2, 50 4, 44 3`),
    slot(k`37 -8, 33 0, 37 8`),
    dot(24, -7, 1.8),
    dot(14, -1, 1.8),
    dot(8, -9, 1.8),
    dot(-2, -2, 1.8),
    dot(-10, -8, 1.8),
    dot(-20, -2, 1.8),
    dot(-30, -3, 1.8),
  )

/** Its jaws are hooked. */
export const salmon = (): Piece[] => [
  leaping(
    k`67 2, 65 7 c, 58 3, 48 3 c, 56 9, 62 13 c, 58 16, 46 17, 36 17, 26 19 c, 17 30 c, 11 28 c, 12 19 c, -2 17, -8 16 c, -18 27 c,
      -23 25 c, -22 12 c, -36 7, -46 6, -56 14, -68 22 c, -62 8, -62 -8, -68 -22 c, -56 -14, -46 -6, -38 -8 c, -43 -15 c,
      -37 -17 c, -28 -11 c, -18 -15, -12 -17 c, -15 -29 c, -9 -31 c, 4 -27, 12 -19 c, 28 -18, 44 -14, 58 -7`.holed(
      dot(46, -5, 2.2),
      slot(k`36 -10, 31 0, 35 10`, 3.4),
      dot(20, -9, 1.8),
      dot(10, -5, 1.8),
      dot(0, -10, 1.8),
      dot(-12, -6, 1.8),
    ),
    80,
    -48,
  ),
  ...splash(-62, 38),
]

/**
 * The taper is slight, from 4.6 to 4, so the tips stay thick enough to be cut or printed small.
 * Two whiskers enter the outline of the catfish under the head, at its start; the third belongs to
 * the top and comes near the end, after the back.
 */
const whisker = (way: Piece) => limb(way, taper(4.6, 4))

/** A broad flat head with whiskers, a long fin below the tail. */
export const catfish = (): Piece =>
  k`60 1, 58 7 c, ${whisker(k`54 9, 62 18, 64 32`)}, 50 12 c, 47 13.4 c, ${whisker(k`42 14.6, 42 27, 33 38`)}, 37 16 c,
    30 18 c, 20 30 c, 13 29 c, 12 18 c, -2 16 c, -16 23, -36 19, -42 6.4 c, -50 13, -66 18 c, -60 0, -66 -18 c, -50 -13,
    -42 -6.4 c, -26 -10, -4 -14 c, -8 -28 c, -2 -30 c, 8 -24, 16 -17 c, 30 -17, 42 -14 c, ${whisker(k`47 -13, 58 -24, 74 -22`)},
    52 -9.6 c, 57 -5`.holed(dot(44, -3, 2), slot(k`32 -10, 27 1, 31 11`))

/** The bill of a duck, and the fins far back. */
export const pike = (): Piece =>
  k`74 -1, 73 5, 62 7, 50 8, 40 11.4, 28 12 c, 18 21 c, 12 19 c, 12 12 c, -14 11, -24 9 c, -28 20, -40 22, -44 16, -42 5.6 c,
    -50 5, -58 12, -70 17 c, -65 0, -70 -17 c, -58 -12, -50 -5, -42 -5.6 c, -46 -18, -40 -24, -28 -22, -22 -10 c, 0 -12, 26 -12,
    42 -9, 52 -5.2, 64 -4`.holed(
    dot(45, -2.6, 1.9),
    slot(k`68 1, 56 1.6, 50 3.6`),
    slot(k`35 -7, 31 0, 35 7`),
    dot(22, -5, 2.1, 1.7, -20),
    dot(12, 3, 2.1, 1.7, -20),
    dot(2, -5, 2.1, 1.7, -20),
    dot(-8, 3, 2.1, 1.7, -20),
    dot(-18, -4, 2.1, 1.7, -20),
  )

/** A bucket of a mouth, spines and a soft fin on its back. */
export const bass = (): Piece =>
  leaping(
    k`62 -12 c, 60 -7 c, 50 -3, 44 2 c, 52 9, 60 16 c, 58 21 c, 46 24, 34 24, 24 24 c, 16 35 c, 10 34 c, 8 24 c, -8 21 c, -18 31,
      -27 27, -27 13 c, -38 8, -46 8, -56 15, -67 20 c, -62 0, -67 -20 c, -56 -15, -46 -8, -36 -9, -27 -13 c, -31 -27, -22 -34,
      -10 -31, -6 -22 c, -2 -34 c, 3 -26 c, 8 -39 c, 13 -28 c, 19 -40 c, 24 -28 c, 30 -34 c, 36 -22 c, 50 -18`.holed(
      dot(42, -10, 2.2),
      slot(k`32 -12, 27 2, 32 15`),
      slot(k`22 -4, 2 -6, -24 -2`),
    ),
    85,
    -50,
  )

/** A bulldog's jaw full of teeth on a round body. */
export const piranha = (): Piece =>
  k`51 -8 c, 47 -2 c, 36 -2, 26 2 c, 31 10 c, 36 4 c, 39 13 c, 44 6 c, 47 14 c, 52 8 c, 55 19, 48 26 c, 34 31, 20 32 c, 8 35, -4 35 c, -10 44, -26 39, -34 10 c, -40 7 c, -50 16,
    -64 24 c, -57 0, -64 -24 c, -50 -16, -40 -7 c, -32 -12, -22 -22 c, -30 -40 c, -22 -46, -6 -44, 6 -34 c, 22 -33, 38 -25, 47 -14`.holed(
    dot(32, -14, 3.2),
    crease(k`14 -21, 7 -4, 14 16`, 4),
  )
