// Butterflies: each has wings of its own shape.
import { disc, half, k, type Piece, placed, slot, stroke } from '../../../drawing'
import { winged } from '../../../kits/butterflies'

/**
 * Opening points of a right half, from the top of the head to the shoulder, spliced into the
 * outlines below. They must come first, and what follows has to go on from (4.6, -28). blue writes
 * its own, since its head starts at y -36 instead of -40.
 */
const HEAD = k`0 -40, 2.6 -38.5, 3.4 -33, 4.6 -28`
/** From where the hind wing meets the body to the tip of the abdomen. */
const abdomen = (tail: number) => k`4.4 20, 3.4 ${tail - 9}, 2 ${tail - 3}, 0 ${tail}`

/**
 * Puts one disc of the given radius on every point of places: three points give three discs. The
 * result is an array, so it sits as a nested list among the marks. The callers give points for the
 * right wings only, with x above 0.
 */
const spots = (radius: number, places: Piece): Piece[] => placed(disc(radius, 12), places)

/**
 * Runs head, fore wing, the notch at (46, -8) and (45, -3), hind wing, then back to the body at
 * (5.4, 14). abdomen(49.5) closes it with (4.4, 20), (3.4, 40.5), (2, 46.5) and (0, 49.5). The
 * template is evaluated as the module loads, so HEAD and abdomen have to be defined above it.
 */
const MONARCH = half`${HEAD}, 14 -36, 32 -50, 52 -59, 66 -60, 72 -54, 70 -43, 62 -30, 54 -18, 46 -8 c,
  45 -3 c, 52 6, 54 18, 48 32, 36 43, 23 46, 13 39, 5.4 14 c, ${abdomen(49.5)}`
/**
 * Right side only: five cells in the fore wing, two in the hind wing. The strips left between them
 * are the dark veins, so cells must not touch. Near x 24 the fifth ends at y -7.4 and the sixth
 * begins at -3, which leaves about 4.4 units where the wings meet.
 */
const MONARCH_CELLS = [
  k`11 -28, 24 -39, 40 -48, 44 -44, 34 -32, 18 -22`,
  k`48 -51, 60 -54.6, 65 -51, 60 -44, 50 -43`,
  k`47 -39, 58 -40, 54 -30, 42 -30`,
  k`39 -26.6, 50 -26, 44 -14, 34 -16`,
  k`12 -17, 22 -20, 28 -13, 36 -9.6, 24 -7.4, 12 -8.4`,
  k`11 -3, 26 -3, 41 2, 46 10, 34 15, 18 12, 11 7`,
  k`13 13, 28 20, 47 16, 44 28, 34 37, 23 40, 16 33`,
]
/**
 * Shared by cabbageWhite and flightPath, so a new outline changes both. The abdomen ends at y 45,
 * passing through y 36 and 42.
 */
const CABBAGE_WHITE = half`${HEAD}, 18 -38, 38 -49, 54 -52, 62 -46, 60 -32, 53 -18, 45 -6 c, 44 -1 c, 51 8,
  51 20, 43 33, 29 40, 15 37, 5.4 13 c, ${abdomen(45)}`
/**
 * The three radii differ, which is why spots(), with its one radius for all, is not used. The
 * first two lie on the fore wing, the third, at y 7, on the hind wing.
 */
const CABBAGE_SPOTS = [disc(3, 16).at(40, -32), disc(2.6, 14).at(36, -18), disc(2.8, 14).at(34, 7)]

/**
 * monarchInFlight calls this and reshapes the result: points left of the middle have x multiplied
 * by 0.72, so -72 becomes -51.84, and then the whole is turned by -18. Changes to the outline or
 * the cells therefore reach both designs.
 */
export const monarch = () => winged(MONARCH, { marks: MONARCH_CELLS })

/** Its hind wings end in tails. */
export const swallowtail = () =>
  winged(
    half`${HEAD}, 20 -42, 44 -57, 71 -62 c, 67 -46, 58 -28, 50 -12, 45 -4 c, 44 1 c, 51 9, 51 19, 46 25 c,
      46 33, 39 39 c, 36 46, 37 56, 41 66, 39 73.5, 33 70, 29 58, 27 48 c, 20 50, 13 44, 5.4 14 c,
      ${abdomen(49.5)}`,
    {
      marks: [
        k`12 -28, 29 -43, 41 -48, 26 -18`,
        k`35 -17, 48 -49, 61 -53, 55 -36, 46 -17`,
        k`11 -9, 28 -10, 41 -3, 44 8, 32 10, 14 7`,
        k`13 13, 30 16, 38 19, 36 29, 28 37, 19 36`,
        spots(2.4, k`43 17`),
        spots(2.2, k`24 43`),
      ],
    },
  )

/** Broad wings, nearly all of one colour. */
export const morpho = () =>
  winged(
    half`${HEAD}, 16 -38, 38 -52, 56 -56, 68 -52, 72 -42, 68 -28, 60 -14, 53 -4 c, 52 1 c, 59 10, 59 24,
      49 38, 33 48, 18 47, 9 36, 5.4 14 c, ${abdomen(49)}`,
    {
      marks: [
        k`11 -28, 22 -36, 40 -46, 55 -50, 64 -44, 62 -30, 54 -16, 46 -7, 24 -9, 12 -14`,
        k`12 -4, 28 -4, 46 0, 53 12, 51 25, 41 35, 27 42, 17 38, 12 18`,
      ],
    },
  )

/**
 * The fore wing reaches x 80.5 but the hind wing only 39, so nearly all the width lies above the
 * notch at y -6 to -1. Two marks go to the fore wing and one to the hind wing.
 */
export const birdwing = () =>
  winged(
    half`${HEAD}, 20 -38, 46 -50, 70 -54, 79 -53, 80.5 -46, 72 -35, 56 -21, 42 -10, 34 -6 c, 33 -1 c, 39 8,
      39 22, 31 34, 19 39, 10 33, 5.4 12 c, ${abdomen(50)}`,
    {
      marks: [
        k`14 -28, 40 -42.6, 66 -49, 68 -44, 46 -31, 24 -19`,
        k`27 -16, 46 -27, 52 -24, 38 -12, 28 -9`,
        k`12 -2, 26 -3, 33 9, 32 21, 25 29, 16 28, 11 14`,
      ],
    },
  )

/**
 * The hind wing's rim is scalloped: points marked c, such as (53, 20) and (47, 32), are the inward
 * corners, and those between, such as (54, 28), bulge out. The three spots follow that rim. The
 * first, at (46, 19), is about 7 from the nearest corner, so with its radius of 2.6 some 4.4 units
 * of wing remain.
 */
export const paintedLady = () =>
  winged(
    half`${HEAD}, 18 -40, 40 -53, 58 -58, 68 -55, 69 -46, 61 -37, 60 -26, 52 -12, 46 -6 c, 45 -1 c, 53 5,
      57 13, 53 20 c, 54 28, 47 32 c, 46 39, 38 41 c, 34 47, 26 45 c, 20 49, 12 43 c, 9 32, 5.4 14 c,
      ${abdomen(49.5)}`,
    {
      marks: [
        k`44 -50, 58 -53, 62 -49, 50 -44`,
        k`12 -27, 28 -41, 37 -45, 39 -39, 28 -29, 18 -21`,
        k`35 -24, 47 -36, 55 -35, 50 -22, 39 -14`,
        k`12 -6, 30 -8, 42 -2, 46 8, 30 12, 14 10`,
        spots(2.6, k`46 19, 39 28, 29 35`),
      ],
    },
  )

/** Four eyes on ragged wings. */
export const peacock = () =>
  winged(
    half`${HEAD}, 18 -42, 40 -54, 58 -57, 66 -52 c, 61 -44, 64 -35 c, 55 -25, 52 -13, 48 -6 c, 47 -1 c, 56 8,
      57 20, 52 28 c, 47 32, 48 41 c, 37 41, 24 46, 13 40, 5.4 14 c, ${abdomen(49)}`,
    {
      eyes: [
        [48, -42, 8, 3.8],
        [38, 16, 8.5, 4],
      ],
      marks: [k`13 -27, 30 -42, 36 -40, 33 -30, 20 -20`],
    },
  )

/**
 * Adds a patch near the wing tip to the shared spots. flightPath passes CABBAGE_SPOTS alone, so
 * its smaller butterfly goes without that patch.
 */
export const cabbageWhite = () =>
  winged(CABBAGE_WHITE, { marks: [CABBAGE_SPOTS, k`47 -47, 56 -47, 58 -40, 55 -33, 49 -39`] })

/** Small, with many dots along the rim. */
export const blue = () =>
  winged(
    half`0 -36, 2.6 -34.5, 3.4 -30, 4.6 -25, 16 -36, 34 -45, 48 -47, 57 -41, 56 -28, 50 -14, 43 -5 c, 42 0 c,
      49 8, 49 20, 42 31, 28 38, 15 35, 5.4 12 c, ${abdomen(41)}`,
    {
      marks: [
        spots(2.8, k`27 -26, 24 8`),
        spots(2.2, k`43 7, 43.6 15, 40.4 23, 34 29, 26 32, 18 30`),
        spots(2.2, k`49 -38, 49 -29, 45 -20, 39.6 -12`),
      ],
    },
  )

/** Long narrow wings with stripes. */
export const zebra = () =>
  winged(
    half`${HEAD}, 22 -38, 48 -49, 66 -53, 75.5 -49, 72 -39, 58 -27, 44 -15, 37 -9 c, 36 -4 c, 49 2, 56 11,
      50 22, 35 29, 20 28, 10 20, 5.4 6 c, ${abdomen(46)}`,
    {
      marks: [
        k`14 -27, 38 -39, 55 -44.4, 54 -41, 38 -31.6, 21 -21`,
        k`24 -15, 42 -26, 58 -35, 56 -30, 42 -19.6, 29 -11.4`,
        k`12 -4, 28 -1, 42 6, 46 13, 32 10, 14 6`,
      ],
    },
  )

/** A large eye on each hind wing. */
export const owl = () =>
  winged(
    half`${HEAD}, 18 -39, 38 -49, 54 -50, 64 -44, 63 -30, 58 -14, 55 -5 c, 54 0 c, 61 12, 59 28, 49 42, 33 51,
      18 52, 10 40, 6 12 c, ${abdomen(49)}`,
    {
      eyes: [[34, 21, 10, 5]],
      marks: [k`14 -27, 32 -40, 48 -44, 57 -39, 50 -33, 34 -29, 22 -19`, spots(2.8, k`50 -18`)],
    },
  )

/** Clear panes in thin frames. */
export const glasswing = () =>
  winged(
    half`${HEAD}, 20 -38, 44 -50, 62 -54, 69 -48, 64 -35, 53 -22, 43 -10 c, 42 -5 c, 50 4, 50 17, 41 29,
      27 36, 14 33, 5.4 12 c, ${abdomen(46)}`,
    {
      marks: [
        k`12 -26.6, 27 -37, 38 -42, 36 -32, 24 -20, 13 -15`,
        k`45 -44.4, 57 -47.6, 61.6 -45, 57 -35, 46.6 -23, 38 -14, 28.6 -15, 42 -30`,
        k`12 -7, 30 -8, 41 0, 45 11, 37 24, 26 31, 17 28, 11 12`,
      ],
    },
  )

/** Like a leaf: every wing has a point. */
export const brimstone = () =>
  winged(
    half`${HEAD}, 18 -41, 40 -52, 54 -53, 66 -56 c, 63 -45, 61 -30, 53 -14, 46 -6 c, 45 -1 c, 49 9, 57 20 c,
      47 27, 37 39, 23 45, 12 39, 5.4 14 c, ${abdomen(46)}`,
    { marks: [spots(2.8, k`36 -28, 30 13`), slot(k`15 -30, 32 -43, 50 -47.6`, 2.6)] },
  )

/** Its edges are as if torn; large pale fields keep the wings light. */
export const comma = () =>
  winged(
    half`${HEAD}, 18 -40, 38 -54, 54 -57, 66 -52 c, 67 -42, 60 -37 c, 65 -30, 62 -22 c, 54 -20, 50 -12, 44 -6 c,
      43 -1 c, 52 2, 60 8 c, 60 16, 54 20 c, 58 28, 54 35 c, 46 35, 42 40 c, 36 48, 28 48 c, 18 47, 10 36, 5.4 14 c,
      ${abdomen(46)}`,
    {
      marks: [
        k`13 -27, 26 -39, 38 -46, 42 -42, 36 -30, 24 -20, 14 -16`,
        k`48 -48, 58 -48, 56 -36, 50 -24, 40 -14, 30 -13, 42 -30`,
        k`12 -7, 28 -7, 42 2, 50 12, 44 26, 32 38, 22 38, 14 22`,
      ],
    },
  )

/** Spotted all over. */
export const fritillary = () =>
  winged(
    half`${HEAD}, 18 -40, 40 -53, 57 -57, 67 -52, 68 -42, 63 -28, 54 -14, 47 -6 c, 46 -1 c, 55 8, 56 22,
      47 36, 32 44, 17 42, 5.4 14 c, ${abdomen(46)}`,
    {
      marks: [
        spots(
          2.4,
          k`61 -46, 59 -37, 55 -28, 49.6 -19.6, 43 -12, 50 -48, 47 -38, 42 -28.6, 36 -20, 37 -45, 32 -35,
            25 -26`,
        ),
        spots(2.4, k`49 9, 49 19, 44.4 28, 37 35, 28 38, 37 4, 36 15, 30 25, 21 31`),
      ],
    },
  )

/** Seen from one side, so that the far wings look narrower. */
export const monarchInFlight = () =>
  monarch().map((piece) => piece.moved(({ x, y }) => ({ x: x < 0 ? 0.72 * x : x, y })).turned(-18))

/** It has fluttered here. */
export const flightPath = (): Piece[] => {
  // A point on the trail: a straight line from (-76, 56), rising to the right, with one sine wave
  // of height 11 laid over it as t goes from 0 to 1. At t 0.02 it gives about (-74.6, 56.3). This
  // local at is not the at method of the pieces.
  const at = (t: number) => ({ x: -76 + 68 * t, y: 56 - 52 * t + 11 * Math.sin(2 * Math.PI * t) })
  // Six dashes, each through four points. A dash covers 0.075 of t and the next begins 0.16 after
  // the last one began, so the gaps are 0.085. The last point has t 0.895, near (-15, 3), which
  // ends the trail short of the butterfly placed at (36, -26).
  return [
    ...winged(CABBAGE_WHITE, { marks: CABBAGE_SPOTS }).map((piece) => piece.at(36, -26, 20, 0.92)),
    ...[0, 1, 2, 3, 4, 5].map((i) =>
      stroke(
        3.6,
        [0.02, 0.045, 0.07, 0.095].map((t) => at(t + 0.16 * i)),
      ),
    ),
  ]
}
