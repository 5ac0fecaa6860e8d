// Donkeys, mules and draught horses. They face right and stand on the line y = 0.
import { crease, dot, fringe, k, type Piece, slot } from '../../../drawing'

/**
 * These points are separate from the cattle's legs of the same name, but they are also cut by
 * index.
 */
const FORE = k`5 -32, 3.8 -18, 3 -8, 4 -4.6, 5.4 0 c, -3 0 c, -2.8 -6, -2.6 -17, -3.6 -30`
const HIND = k`10 -36, 5.6 -25, 2.4 -17, 2.8 -8, 3.8 -4.6, 5.4 0 c, -3 0 c, -2.8 -6, -4 -14, -6.4 -19, -5 -29`
const FORELEGS = k`${FORE.at(25, 0)}, ${FORE.at(11, 0).nodes.slice(1)}`
/**
 * The far leg drops its first two points, so the line goes from the near leg's back to the far
 * one's hock and leaves a notch between them.
 */
const HINDLEGS = k`${HIND.at(-22, 0)}, ${HIND.at(-37, 0).nodes.slice(2)}`
const TAIL = k`-42 -46, -44 -52, -46.5 -44, -47.5 -32, -46 -22, -49 -12 c, -53.5 -22, -52 -34, -51.5 -46,
  -49 -57, -43 -63`
/**
 * The outline stops at 14 -63, at the foot of the neck. The donkey goes on from there with its
 * mane, so the fringe must start at that same point.
 */
const DONKEY_BODY = k`${FORELEGS}, 4 -28, -5 -28, -13 -31, ${HINDLEGS}, ${TAIL}, -34 -65, -18 -63, 0 -62,
  14 -63`

/** Long ears, from the mane to the forehead. */
const EARS = k`-15 -12, -17 -15 c, -24 -22, -28 -31, -26 -40 c, -17 -34, -11 -25, -9 -16 c, -9 -26, -6 -35,
  1 -41 c, 6 -33, 4 -21, -1 -12 c`
/**
 * Ears and muzzle are drawn about the eye and meet at the forehead: EARS ends at -1 -12 and this
 * goes on from 6 -7. Give both the same placement, or the forehead breaks.
 */
const MUZZLE = k`6 -7, 12 0, 17 5, 22 8, 24 14, 21 21, 14 23, 8 20, 2 17, -5 18`

/**
 * The mane's end, 29 -80, is repeated as a corner just before the ears begin.
 */
export const donkey = (): Piece =>
  k`${DONKEY_BODY}, ${fringe(k`14 -63, 22 -69, 29 -80`, 4, 3.4, { style: 'soft' })}, 29 -80 c,
    ${EARS.at(44.5, -71.5)}, ${MUZZLE.at(44.5, -71.5)}, 39 -46, 36 -38, 31 -34`.holed(dot(45, -71.5, 2.3))

/** Ears as long as its face, and a pale muzzle. */
export const donkeyHead = (): Piece[] => [
  k`-34 14 c, ${fringe(k`-34 14, -28 -10, -18 -32, -6 -48`, 5, 4, { style: 'soft' })}, -6 -48 c, -18 -58, -25 -74, -21 -94 c, -6 -84, -1 -72, 2 -54 c,
    11 -72, 19 -85, 31 -92 c, 33 -74, 28 -58, 17 -49 c, 28 -42, 38 -32, 45 -23 c, 39 -16, 34 -9, 31 0 c, 25 -6, 18 -9, 13 -9 c, 11 0, 14 10, 20 18 c, 0 24,
    -20 22`.holed(
    dot(18, -36, 3.2),
    crease(k`-14 -80, -8 -70, -4 -58`, 4.6),
    crease(k`23 -79, 18 -68, 13 -58`, 4.6),
  ),
  k`48.6 -19 c, 57 -12, 62 -2, 60 8, 51 15, 41 13, 34 4 c, 37 -4, 42 -12`
    .holed(dot(52, 0, 3, 3.8, 30))
    .at(2, 1.6),
]

/**
 * DONKEY_BODY can't be reused here because the outline leaves the back between x = -30 and 8 to go
 * round a load that rises to -82. The muzzle is the donkey's at 1.08 times its size, but the ears
 * are the mule's own, and both are placed at 47 -76.
 */
export const mule = (): Piece =>
  k`${FORELEGS}, 4 -28, -5 -28, -13 -31, ${HINDLEGS}, ${TAIL}, -34 -65, -30 -66 c, -30 -77 c, -29 -80.5,
    -26 -82 c, 4 -82 c, 7 -80.5, 8 -77 c, 8 -66 c, 17 -66, 24 -73, 31 -81, 34 -86, ${k`-13 -14 c, -19 -20,
    -22 -26, -21 -33 c, -11 -29, -8 -22, -7 -16 c, -6 -25, -3 -32, 3 -36 c, 7 -28, 4 -20,
    0 -12 c`.at(47, -76)}, ${MUZZLE.scaled(1.08).at(47, -76)}, 40 -52, 36 -43, 31 -35`.holed(
    dot(47.5, -75.5, 2.3),
    slot(k`-25 -69, 3 -69`),
  )

/**
 * The foot spreads from -9 to 10 just above the ground, while the plain foreleg's is 8.4 wide.
 * That spread is the long hair.
 */
const FEATHERED_FORE = k`6 -34, 5 -22, 5 -15, 8 -8, 10 -2, 9 0 c, -7 0 c, -9 -4 c, -6 -10, -4 -16, -4 -22,
  -5 -32`
/**
 * The shire drops this leg's front top both times, since the line already arrives from the belly
 * or from the other hind leg.
 */
const FEATHERED_HIND = k`12 -38, 7 -27, 4.6 -18, 5 -14, 8 -8, 10 -2, 9 0 c, -7 0 c, -9 -4 c, -7 -9, -5 -14,
  -6 -20, -6 -28`

/** Long hair hangs over its hooves. */
export const shire = (): Piece =>
  k`${FEATHERED_FORE.at(29, 0)}, ${FEATHERED_FORE.at(8, 0).nodes.slice(1)}, 0 -29, -8 -30,
    ${FEATHERED_HIND.at(-24, 0).nodes.slice(1)}, ${FEATHERED_HIND.at(-44, 0).nodes.slice(1)}, -53 -42,
    -54 -52, -58 -44, -61 -30, -60 -12 c, -68 -28, -67 -48, -62 -60, -54 -68, -40 -71, -24 -68, -6 -66,
    8 -68 c, ${fringe(k`8 -68, 18 -76, 27 -88, 40 -100`, 4, 5, { style: 'soft' })}, 40 -100 c, ${k`-6 -16 c,
    -6 -24, -3 -29 c, 2 -24, 5 -17, 11 -10, 18 0, 22 8, 23 14, 20 19, 14 19, 8 15, 0 12`.at(47.5, -84)},
    46 -62, 46 -50, 38 -40`.holed(dot(48.5, -84, 2.3))
