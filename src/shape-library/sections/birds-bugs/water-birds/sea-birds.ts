// Birds of the coast and the open sea.
import { both, crease, dot, fused, half, k, layered, type Piece, slot, stroke } from '../../../drawing'
import { inFlight, plumes, RAISED_WING, ripples } from '../../../kits/birds'

/** A white face, a white front; fish hang from its bill on both sides. */
export const puffin = (): Piece[] => {
  // Its back edge bulges to x = 31 where the head bulges to x = 29, so the gap between the two
  // follows the curve of the face.
  const bill = k`27 -91 c, 44 -92, 58 -82, 65 -68 c, 50 -64, 38 -64, 27 -67 c, 31 -79`.holed(
    crease(k`40 -86, 43 -78, 40 -70`, 4),
  )
  // Drawn hanging from its mouth at 0, 0 with the tail at y = 43, so placing it means naming the
  // point where the bill holds it. At a scale of 0.86 it is about 37 long.
  const fish = k`0 0 c, 8 8, 9 22, 4 32 c, 11 43 c, 0 40, -11 43 c, -4 32 c, -9 22, -8 8`.holed(dot(0, 10, 2))
  // Face and front are holes in the dark body. One foot is drawn, mirrored, and the pair shifted 4
  // to the right to stand under the body.
  const body = fused(
    k`26 -92 c, 29 -79, 24 -66 c, 36 -52, 38 -32, 30 -14, 18 -6, -4 -6, -18 -12, -38 2 c, -43 -6 c, -31 -24, -27 -44,
      -19 -60,
      -15 -78, -6 -92, 8 -99, 17 -97`,
    both(k`3 -9 c, 16 -10 c, 25 0 c, 1.6 0 c`).map((foot) => foot.at(4, 0)),
  ).holed(
    k`-6 -79, 3 -89, 13 -89, 19 -80, 15 -69, 4 -67, -4 -72`,
    k`8 -57, 22 -56, 31 -42, 30 -24, 20 -12, 6 -13, -2 -26, 0 -44`,
  )
  // Order is depth: the bill covers the upper ends of the fish, and the body lies behind both. The
  // pupil stands free inside the face hole.
  return [
    ...layered([bill, [fish.at(51, -62, 8, 0.86), fish.at(64, -65, -26, 0.8)], body], { gap: 3.6 }),
    dot(9, -78, 3.6).detail(),
  ]
}

/**
 * Unlike in the larger puffin, the bill belongs to the body outline, and two slots mark it off
 * instead of a gap.
 */
export const cutePuffin = (): Piece[] => [
  fused(
    k`24 -94 c, 46 -92, 64 -70 c, 48 -62, 30 -62 c, 38 -46, 38 -24, 26 -10, 6 -6, -14 -8, -26 -18 c, -46 -8 c,
      -50 -18, -42 -40, -28 -56 c, -30 -74, -22 -92, -4 -102, 14 -100`,
    both(k`3 -9 c, 18 -10 c, 27 0 c, 1.6 0 c`).map((foot) => foot.at(6, 0)),
  ).holed(
    k`-14 -74, -8 -88, 6 -93, 18 -86, 22 -74, 16 -63, 2 -59, -10 -64`,
    k`4 -50, 22 -53, 31 -42, 31 -26, 21 -13, 4 -12, -9 -22, -8 -40`,
    slot(k`30 -89, 34 -78, 32 -67`, 3.4),
    slot(k`42 -84, 45 -77, 43 -69`, 3.4),
  ),
  dot(7, -76, 5.4).detail(),
]

/**
 * Legs start at y = -22 inside the belly and end at y = 0 inside the post, whose top is at y = -2;
 * both overlaps are needed for one connected piece.
 */
export const gullOnPost = (): Piece =>
  fused(
    k`58 -68, 58 -61 c, 50 -62, 40 -60 c, 36 -50, 36 -38, 28 -26, 14 -18, -2 -18, -18 -22, -66 -26 c,
      -68 -34 c, -34 -40, -10 -46, 6 -52, 14 -66, 20 -76, 32 -79, 42 -74, 46 -70`,
    k`-16 -2 c, 26 -2 c, 25 52 c, -15 52 c`,
    [0, 12].flatMap((x) => [stroke(4, k`${x} -22, ${x} 0`), stroke(4, k`${x - 3} -2.4, ${x + 8} -2.4`)]),
  ).holed(
    dot(33, -69, 2.4),
    slot(k`14 -44, 4 -30, -16 -27, -38 -30`, 3.2),
    slot(k`-10 14, 5 17, 20 14`, 3.2),
    slot(k`-10 24, 5 27, 20 24`, 3.2),
  )

/** Its head drawn back between its shoulders, its bill a bag. */
export const pelicanFlying = (): Piece[] =>
  inFlight(
    k`104 -20 c, 92 -2, 74 8, 58 4, 49 -8, 44 0, 30 8, 8 12, -16 10, -34 6, -54 9 c, -57 -6 c, -30 -10, -4 -14,
      16 -16, 26 -20,
      32 -32, 42 -37, 52 -34, 58 -26 c, 80 -24`.holed(
      dot(46, -28, 2.4),
      crease(k`60 -16, 74 -15, 90 -16`, 4),
    ),
    RAISED_WING.at(6, -13, -12, 1.1),
    RAISED_WING.at(28, -12, 24, 0.9),
  )

/** It holds its wings out to dry. */
export const cormorant = (): Piece[] => {
  // The trailing edge, from 64, -38 to 12, -20, is broken into five feathers that all get the same
  // size, 8.
  const wing = k`4 -58, 16 -62, 30 -72, 44 -76, 55 -70, 62 -56, 66 -42, ${plumes(
    k`64 -38, 40 -28,
    12 -20`,
    5,
    () => 8,
  )}, 6 -18`
  // Bird and rock stay two pieces: the body ends at y = 0 and the rock begins at y = 4. The neck
  // reaches down to y = -52, past the body's top at y = -62, so those two fuse.
  return [
    fused(
      k`-8 -52, -9 -64, -14 -76, -14 -90, -6 -100, 6 -102, 14 -97, 32 -97, 36 -90 c, 31 -86 c, 30 -91, 14 -90, 4 -86,
        2 -76, 8 -64,
        9 -52`,
      half`0 -62, 9 -58, 14 -44, 15 -28, 10 -14, 9 -2 c, 0 0`,
      both(wing),
    ).holed(dot(2, -94, 2.3), both(crease(k`17 -46, 30 -54, 44 -58`, 4.4))),
    k`-26 4 c, 26 4 c, 38 16, 46 30 c, -46 30 c, -38 14`.holed(crease(k`-10 13, 8 15, 18 22`, 4.4)),
  ]
}

/**
 * The adult stands on y = 0 and faces right, towards the chick.
 */
const EMPEROR = k`28 -92 c, 16 -88 c, 12 -82, 18 -70, 22 -52, 24 -30, 20 -10, 26 0 c, -18 0 c, -30 -1 c,
  -20 -10, -24 -30, -24 -52, -18 -72, -8 -84, -8 -94, 0 -102, 12 -101, 18 -95 c`
/**
 * Cut out as a hole, so it has to stay inside EMPEROR: at y = -30 it ends at x = 16, the outline
 * at x = 24.
 */
const EMPEROR_FRONT = k`4 -74, 11 -68, 15 -52, 16 -30, 11 -12, 0 -10, -6 -22, -5 -44, -2 -62`

/**
 * No layering is used, so the gap between the birds lies in the coordinates: the adult's foot ends
 * at x = 26 and the chick's starts at x = 32.
 */
export const emperorAndChick = (): Piece[] => [
  EMPEROR.holed(dot(8, -94, 2.2), EMPEROR_FRONT),
  k`28 -34 c, 33 -40, 40 -46, 50 -44, 56 -36, 54 -28, 60 -18, 58 -6, 52 0 c, 32 0 c, 28 -8, 30 -20,
    34 -28 c`.holed(k`35 -33, 38 -40, 46 -40, 48 -34, 44 -28, 38 -28`),
  dot(41, -34.6, 2.4).detail(),
]

/**
 * Half outlines start and end on x = 0. Eyes and bill are solid pieces inside the face hole, and
 * flat() is needed because the mirrored eyes arrive as an array.
 */
export const emperorGeometric = (): Piece[] =>
  [
    half`0 -108, 13 -105, 23 -94, 22 -78, 32 -66, 44 -34, 45 -20, 35 -29, 33 -10, 22 0, 0 0`
      .straight()
      .holed(
        half`0 -91, 7 -97, 16 -93, 16 -81, 9 -73, 0 -68`,
        half`0 -62, 13 -61, 23 -46, 23 -20, 12 -8, 0 -8`,
      ),
    both(k`8.6 -89, 12 -85, 8.6 -81, 5.4 -85`.straight()),
    half`0 -83, 4.4 -79, 0 -71`.straight(),
  ].flat()

/**
 * Face and belly are one opening from y = -73 to y = -9. The eyes reach from x = 5.4 to 12.6 on
 * each side, which leaves the middle free for the bill.
 */
export const babyPenguin = (): Piece[] =>
  [
    fused(
      half`0 -84, 16 -82, 28 -70, 30 -54, 27 -46, 36 -36, 42 -20, 38 -16, 31 -22, 30 -10, 18 -2, 0 -2`,
      both(k`3 -6 c, 20 -6 c, 25 -1, 22 3, 8 3, 3 0`),
    ).holed(half`0 -66, 8 -73, 18 -70, 21 -58, 16 -48, 22 -36, 22 -20, 14 -10, 0 -9`),
    both(dot(9, -60, 3.6)),
    k`-4.6 -53 c, 4.6 -53 c, 0 -45 c`,
  ].flat()

/** Its long bill goes first into the water. */
export const kingfisherDiving = (): Piece[] => {
  // Drawn level, with the bill pointing right, and tilted only when it is placed.
  const bird =
    k`94 2 c, 48 -9 c, 40 -21, 26 -27, 13 -26 c, 3 -36 c, 0 -25 c, -11 -33 c, -12 -22 c, -28 -20, -44 -12, -66 -11 c,
      -64 8 c, -44 10, -26 18, 0 21, 26 20, 42 14, 49 9 c`.holed(
      dot(31, -9, 3.8),
      k`11 -14 c, 17 -2, 13 11 c, 3 9, 2 -4`,
      crease(k`-10 -9, -22 5, -46 3`, 4.6),
    )
  // Turning by 62 degrees and then shifting brings the bill tip from 94, 2 to about 34, 66. The
  // splashes spread evenly to both sides of x = 34 and the ripples lie at y = 80, so a new angle
  // or position means moving them too.
  return [
    bird.turned(62).at(-8, -18),
    ripples(-22, 86, 80, 4),
    ...[k`10 68, 0 58`, k`58 68, 68 58`, k`66 72, 82 66`, k`2 72, -14 66`].map((way) => stroke(5, way)),
  ]
}

/** The longest wings of all. */
export const albatross = (): Piece =>
  half`0 -36 c, 4 -30, 7 -22, 12 -18, 34 -24, 58 -21, 90 -4, 94 4, 86 6, 62 -6, 38 -7, 14 -2, 9 8, 11 24 c,
    0 27`.turned(-8)
