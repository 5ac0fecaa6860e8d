// Meerkats, bears, a seal, a kangaroo, a crocodile and a tortoise. They face right and stand on the line y = 0.

import { dot, fringe, fused, k, layered, limb, type Piece, slot, stroke } from '../../../drawing'
import { BROWN_BEAR, POLAR_BEAR } from '../../../kits/animals/bears'
import { plated } from '../../../kits/animals/turtle-shells'

/**
 * Body, head and feet without tail, ear or forepaw. Both the lone meerkat and the propped one are
 * fused from it, so a change here shows in the whole family. The feet end on y = 0, which lets a
 * copy be scaled without leaving the ground.
 */
const MEERKAT = k`44 -106 c, 44 -102, 34 -99, 25 -98, 17 -94, 15 -86, 20 -74, 24 -56, 22 -38, 15 -24, 14 -8,
  18 -5, 30 -5, 31 0 c, -2 0 c, -12 -4, -19 -18, -19 -38, -14 -58, -6 -76, 0 -90, -3 -100, -1 -111, 8 -119,
  20 -119, 29 -112`
/**
 * It begins inside the chest at 10 -82 and ends in front of the belly at 31 -64; without that
 * overlap the paw would come loose from the body.
 */
const PAW = stroke(6.6, k`10 -82, 26 -76, 31 -64`)
/**
 * A hole, not a filled patch: it is given to holed() after the parts are fused, so it goes through
 * the finished figure.
 */
const MASK = dot(19, -109, 4.4, 3.4, -10)

/** It stands and looks out. */
export const meerkat = (): Piece =>
  fused(MEERKAT, PAW, dot(-1, -107, 5.4), stroke(6, k`-8 -8, -24 -4, -48 -3`)).holed(
    MASK,
    slot(k`2 -82, 6 -70, 16 -62`, 3),
  )

/** Its tail is a third leg. */
const propped = fused(MEERKAT, PAW, dot(-1, -107, 5.4), stroke(6, k`-12 -30, -24 -18, -28 -3`)).holed(MASK)

/**
 * The two behind use the propped tail because it stays close to the body. The second one's tail
 * ends at 62 - 28 * 0.92, about 36, just clear of the first one's toes at 31; the long tail of the
 * first would reach 62 - 48 * 0.92, about 18, and run into them. The smallest gets whole() and
 * then an eye of its own, set close to where the scaled one would fall: 113 + 19 * 0.62 is about
 * 124.8, against 123.5.
 */
export const meerkatFamily = (): Piece[] => [
  meerkat(),
  propped.at(62, 0, 0, 0.92),
  propped
    .at(113, 0, 0, 0.62)
    .whole()
    .holed(dot(123.5, -67, 2.6, 2.1, -20)),
]

/** It walks with its long neck forwards. */
export const polarBear = (): Piece =>
  k`${POLAR_BEAR.at(60, -46, 12, 1.1)}, 50 -28, 44 -26, 50 -14, 56 -7, 66 -5, 67 0 c, 46 0 c, 40 -8, 32 -20,
    24 -24, 20 -14, 18 -7, 26 -5, 27 0 c, 6 0 c, 4 -10, 4 -22, -4 -24, -16 -24, -14 -14, -14 -7, -6 -5,
    -5 0 c, -26 0 c, -28 -10, -30 -18, -36 -22, -42 -14, -46 -7, -38 -5, -37 0 c, -58 0 c, -61 -10, -56 -22,
    -57 -34, -61 -38 c, -58 -45, -50 -55, -34 -61, -14 -60, 4 -58, 22 -58`.holed(dot(60.6, -46, 2.6))

/** On its hind legs, both forepaws hanging before it. */
export const bearStanding = (): Piece =>
  fused(
    k`${BROWN_BEAR.at(18, -116, -4, 1.3)}, 24 -90, 30 -74, 34 -56, 32 -38, 28 -24, 27 -12, 32 -6, 46 -5, 48 0 c,
      13 0 c, 11 -12, 5 -24 c, 1 -14, 0 -7, 8 -5, 8 0 c, -27 0 c, -31 -14, -35 -34, -36 -54, -33 -78,
      -26 -98, -14 -112`,
    limb(k`8 -88, 34 -90, 52 -84, 58 -68`, [20, 14, 13, 13]),
    limb(k`8 -72, 30 -70, 44 -62, 48 -46`, [18, 14, 13, 13]),
  ).holed(dot(19, -116, 3.2))

/** It rests on its belly and lifts its head. */
export const seal = (): Piece =>
  fused(
    k`62 -74, 62 -67, 54 -62, 44 -60, 40 -48, 38 -32, 32 -16, 20 -6, -4 -3, -28 -4, -46 -8, -58 -4, -74 -8 c,
      -68 -15, -76 -24 c, -60 -24, -48 -20, -30 -26, -10 -34, 4 -46, 14 -62, 22 -78, 34 -87, 47 -86, 56 -80`,
    limb(k`26 -22, 38 -12, 50 -2`, [14, 11, 7]),
    limb(k`8 -12, 2 -2, -12 4`, [13, 10, 6]),
  ).holed(dot(45, -77, 2.8), slot(k`60 -69, 53 -68`, 2.8))

/** Upright, its short arms before it. */
export const kangaroo = (): Piece =>
  fused(
    k`48 -100, 46 -94, 38 -92, 28 -91, 23 -82, 25 -68, 26 -52, 20 -40, 27 -30, 24 -18, 20 -8, 38 -6, 48 -4,
      48 0 c, 0 0 c, -3 -8, -8 -18, -18 -16, -30 -6, -50 -1, -76 0 c, -76 -6 c, -52 -10, -40 -20, -32 -34,
      -26 -52, -14 -66, -2 -78, 5 -92, 10 -102 c, 1 -118, 3 -130 c, 13 -122, 18 -107 c, 18 -122, 25 -132 c,
      30 -120, 26 -106 c, 34 -104, 41 -103`,
    stroke(6.4, k`14 -70, 32 -64, 40 -54`),
  ).holed(dot(29, -99, 2.6), slot(k`-16 -40, 0 -42, 12 -30, 8 -16`, 3.2))

/** Its mouth open, full of teeth. */
export const crocodile = (): Piece =>
  fused(
    k`88 -66, 88 -58 c, 84 -49 c, 78 -54 c, 72 -44 c, 66 -49 c, 60 -39 c, 55 -43 c, 44 -33 c, 56 -29 c,
      60 -36 c, 66 -26 c, 72 -32 c, 77 -23 c, 86 -21, 84 -12, 70 -10, 56 -11, 42 -9, 26 -6, -10 -6, -32 -8,
      -54 -3, -82 -2 c, ${fringe(
        k`-82 -2, -62 -16, -40 -28, -16 -35, 10 -37,
      30 -38`,
        10,
        7,
        { lean: 0.2 },
      )}, 30 -38 c, 34 -44, 36 -54, 45 -56, 52 -52, 62 -56, 74 -64, 80 -70`,
    stroke(11, k`24 -16, 38 -11, 35 -4`),
    stroke(6, k`31 -3, 50 -3`),
    stroke(11, k`-26 -16, -12 -11, -17 -4`),
    stroke(6, k`-20 -3, 0 -3`),
  ).holed(dot(43, -48, 2.8))

/** A high dome of plates over sturdy legs. */
export const tortoise = (): Piece[] => {
  // Drawn 5 units lower than it ends up. The seams and the middle given to plated use these same
  // unshifted coordinates, so all of them must change together.
  const shell = k`50 -20 c, 48 -40, 32 -62, 2 -71, -28 -64, -46 -42, -52 -20 c, -46 -14, 0 -13, 44 -14`
  // Drawn round x = 0 so that one shape serves for both legs. The foot reaches 13 forwards and 11
  // back, which makes it point to the right, and its sole is on y = 0.
  const leg = k`-10 -22, 10 -22, 9 -8, 13 0 c, -11 0 c, -10 -8`
  // The neck starts at 36 -30 and the legs go up to -22, so they pass under the rim of the shell.
  // The last path is the belly, drawn out to the tail tip at -70 -6.
  const body = fused(
    k`36 -30, 48 -34, 56 -46, 64 -56, 76 -59, 87 -53, 91 -43, 86 -36, 72 -35, 64 -26, 54 -14, 36 -8`,
    leg.at(30, 0),
    leg.at(-32, 0),
    k`-40 -26 c, -58 -16, -70 -6 c, -52 -6, -34 -9 c, 36 -9 c, 36 -26 c`,
  ).holed(dot(77, -49, 3))
  // The points go round the middle at 0 -40: front, underneath, back, then over the top, numbered
  // 0 to 5 in that order. as const keeps each entry a tuple of three; without it TypeScript would
  // widen them to plain arrays of numbers.
  const seams = [
    [0, 44, -33],
    [1, 18, -20],
    [2, -18, -20],
    [3, -45, -33],
    [4, -20, -59],
    [5, 22, -60],
  ] as const
  // plated gives several pieces, so each is lifted by 5 on its own, and together they stand as one
  // entry before the body. Lifted, the lower rim lies near -18 while the legs reach up to -22;
  // that overlap is what the gap is taken from.
  return layered(
    [
      plated(shell, { x: 0, y: -40, across: 19, down: 14, wide: 4, seams }).map((piece) => piece.at(0, -5)),
      body,
    ],
    {
      gap: 3.4,
      opening: 2,
    },
  )
}
