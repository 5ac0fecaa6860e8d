// Fish of the open sea.
import { fringe, k, layered, limb, type Piece, stroke, taper } from '../../../drawing'
import { angular, angularEye } from '../../../kits/animals/angular'
import { fishPen } from '../../../kits/pens'
import { leaping, splash } from './poses'

/**
 * The reef, river and shark drawings take their cuts from this same pen, so a change to it in the
 * kit alters eyes and gills there too.
 */
const { slot, dot } = fishPen

/**
 * The line starts at the tip of the bill, x 76, runs along the belly to the tail at x -64 and
 * comes back over the back; y grows downward, so the tall fin on the back reaches -41. The limb
 * has to stand in the list where the belly meets it, between 28 13 and 10 13.6, or the outline
 * would double back. No holes are cut here, because the two marlins below need different ones.
 */
const MARLIN = k`76 -1.4 c, 76 1.8 c, 60 3.6, 48 7, 38 11, 28 13 c, ${limb(
  k`22 12, 14 22,
  2 30`,
  taper(8, 4.4),
)}, 10 13.6 c, -12 10 c, -22 21 c, -26 19 c, -26 6.6 c, -38 4.4, -46 3.4 c, -52 16,
  -60 31 c, -64 30 c, -60 12, -56 0, -60 -12, -64 -30 c, -60 -31 c, -52 -16, -46 -3.4 c, -36 -5, -20 -9,
  -4 -13 c, 4 -17, 10 -26, 12 -40 c, 17 -41 c, 27 -28, 33 -13 c, 44 -9, 54 -4, 62 -2.4`

/**
 * Eye and gill are cut before the leap, so they bend and turn with the body. The drops stay
 * outside it and are placed in the finished picture, at -18 66, -3 72 and -31 75.
 */
export const marlin = (): Piece[] => [
  leaping(MARLIN.holed(dot(40, -3.5, 2), slot(k`31 -7, 27 0, 31 7`))),
  ...splash(-18, 66),
]

/**
 * This one stays level and shares only the outline. The eye's position is written out again here,
 * so whoever moves the head in MARLIN must move the eye in both functions.
 */
export const geometricMarlin = (): Piece =>
  angular(MARLIN, 2).holed(angularEye(40, -3.5, 2.4), k`34 -8, 29.5 2, 33.5 6`.straight())

/** A sail as long as its back. */
export const sailfish = (): Piece =>
  k`76 -1.4 c, 76 1.8 c, 60 3.4, 48 6, 38 9, 30 10.6 c, ${limb(k`25 10, 18 22, 8 34`, taper(5, 4))}, 19 11 c,
    -14 9 c, -22 19 c, -26 17 c, -26 6.6 c, -38 4.4, -48 3.4 c, -54 14, -62 28 c, -66 27 c, -62 10, -58 0,
    -62 -10, -66 -27 c, -62 -28 c, -54 -14, -48 -3.4 c, -38 -5, -30 -7 c, -38 -24 c, -36 -34, -22 -42, -4 -49,
    12 -50, 24 -42, 31 -28, 34 -9 c, 44 -7.6, 54 -4, 62 -2.4`.holed(
    dot(41, -2.4, 1.9),
    slot(k`33 -4, 30 1, 32 6`),
    slot(k`21 -14, 18 -38`),
    slot(k`10 -14, 6 -42`),
    slot(k`-1 -14, -6 -40`),
    slot(k`-12 -13, -18 -35`),
    slot(k`-22 -12, -29 -28`),
  )

/** A thin root, a tail like a new moon, and finlets before it. */
const TUNA = k`62 1, 56 6, 44 13, 30 18, 16 20 c, 2 18, -4 17 c, -12 26, -22 36 c, -24 24, -20 12 c, -25 17 c,
  -28 9 c, -33 13 c, -36 5.6 c, -46 3 c, -54 14, -66 34 c, -63 14, -58 0, -63 -14, -66 -34 c, -54 -14,
  -46 -3 c, -36 -5.6 c, -33 -13 c, -28 -9 c, -25 -17 c, -20 -12 c, -24 -24, -20 -37 c, -10 -28, -2 -18 c,
  4 -19 c, 8 -30 c, 14 -31 c, 26 -20 c, 40 -16, 54 -8`

/**
 * The last slot is the side fin, drawn as a cut inside the body and not as part of the outline.
 */
export const tuna = (): Piece =>
  TUNA.holed(dot(47, -3, 2.4), slot(k`38 -9, 34 1, 37 10`), slot(k`28 2, 14 5, 0 4`))

/**
 * A single triangle stands in for both the gill and the side fin of the round tuna. It is cut
 * after angular has simplified the outline, so its points are used as written.
 */
export const geometricTuna = (): Piece =>
  angular(TUNA, 2).holed(angularEye(46, -4, 2.6), k`36 -6, 21 -1, 29 2.5`.straight())

/** Long and lean, two small fins far apart, the lower jaw before the upper. */
export const barracuda = (): Piece =>
  k`78 4 c, 76 8, 62 9, 46 10, 36 11 c, 28 19 c, 22 18 c, 24 11 c, 0 10.6, -20 9 c, -28 20 c, -34 19 c,
    -34 6.6 c, -50 4.4 c, -58 14, -72 24 c, -65 8, -62 0, -65 -8, -72 -24 c, -58 -14, -50 -4.4 c, -34 -7 c,
    -36 -20 c, -30 -21 c, -20 -9.6 c, 4 -11 c, 2 -23 c, 8 -24 c, 19 -11 c, 36 -10, 52 -8, 72 -3 c`.holed(
    dot(46, -3.6, 1.9),
    slot(k`72 0.6 c, 66.5 4.4 c, 61 0.6 c, 55.5 4.4 c, 50 0.6 c`),
    slot(k`36 -6, 32 0, 36 6`),
  )

/**
 * The eye is already cut here, so the copies in the shoal bring it along. The listed points span x
 * -28 to 27 and y -13 to 10, which is the room each copy needs.
 */
const SARDINE =
  k`27 0, 20 5, 8 7.6, -4 6.4, -15 3.2 c, -26 10 c, -28 9 c, -24 0, -28 -9 c, -26 -10 c, -15 -3.2 c,
    -4 -6.6 c, -3 -12 c, 2 -13 c, 10 -7.6 c, 20 -5`.holed(dot(17, -0.6, 1.9))

/**
 * The rows lie 24 to 26 apart for a fish 23 high, which leaves little to spare: the top one ends
 * at y -27 and the next begins at -26. Side by side the gap is 7, as from x -11 to -4 in the
 * second row. A taller or longer SARDINE would need new positions.
 */
export const sardines = (): Piece[] => [
  SARDINE.at(4, -37),
  SARDINE.at(-38, -13),
  SARDINE.at(24, -12),
  SARDINE.at(-18, 12),
  SARDINE.at(44, 13),
  SARDINE.at(2, 37),
]

/** Teeth like nails, and a lantern before them. */
export const anglerfish = (): Piece[] => [
  k`40 -6 c, 36 -4.2 c, 37 3.1 c, 32 -2.3 c, 27 0 c, 28 7.3 c, 23 2 c, 10 8 c, 28.9 14.3 c, 33.2 8.4 c,
    33.1 15.7 c, 39.9 18 c, 44.2 12 c, 44.1 19.4 c, 46 20 c, 41 31, 27 39, 8 42, -12 39, -28 29, -38 13 c,
    -48 20, -61 22, -66 12, -63 4, -67 -4, -62 -16, -50 -18, -38 -10 c, -33 -22 c, -34 -34 c, -26 -39,
    -16 -32 c, -4 -36, 5 -36 c, ${limb(
      k`9 -35, 10 -50, 20 -61, 34 -64, 47 -57, 54 -45,
    55 -33`,
      [4.8, 4.6, 4.4, 4.4, 4.4, 7, 10],
    )}, 14 -34 c, 28 -27, 36 -16`.holed(dot(18, -17, 2.6), slot(k`-10 4, -20 10, -16 18`, 3.5)),
  ...[-60, 0, 60].map((degrees) => stroke(5, k`14 0, 19 0`).turned(degrees).at(55, -33)),
]

/** Wings in place of fins, on which it sails over the waves. */
export const flyingFish = (): Piece[] =>
  layered(
    [
      k`37 -4 c, 32 -30, 12 -58, -14 -75, -20 -71, -14 -44, 0 -22, 10 -4 c`.holed(
        slot(k`25 -14, 0 -54`, 4.4),
      ),
      k`74 0, 70 6 c, 58 12, 40 16, 18 16, 0 13 c, -12 22, -20 22, -20 8 c, -36 4, -46 4 c, -56 16, -66 30, -78 36 c, -74 20,
        -64 4, -64 0, -70 -8, -78 -20 c, -62 -16, -46 -5 c, -28 -10, 10 -14, 44 -13, 62 -9`.holed(
        dot(57, -2, 2.8),
      ),
      k`36 -8 c, 38 -34, 50 -58, 66 -70, 71 -66, 70 -42, 54 -8 c`,
    ],
    { gap: 4.4 },
  ).map((piece) => piece.turned(-16))

/** A head with two tall fins and no tail. */
export const sunfish = (): Piece =>
  k`53 -4, 53 5, 47 19, 34 33, 16 42, -5 45 c, -8 58, -16 73, -25 82, -33 81, -36 68, -36 52, -37 37 c,
    ${fringe(k`-37 37, -47 20, -50 0, -47 -20, -37 -37`, 5, 5, { style: 'soft' })}, -37 -37 c, -36 -52,
    -36 -68, -33 -81, -25 -82, -16 -73, -8 -58, -5 -45 c, 16 -42, 34 -33, 47 -19`.holed(
    dot(32, -11, 4.4),
    slot(
      k`48 6,
      39 8`,
      3.2,
    ),
    k`11 -4, 11 4, 2 10, -10 9, -14 3, -4 -4`,
  )
