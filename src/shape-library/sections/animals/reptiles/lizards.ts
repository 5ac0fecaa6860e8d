// Lizards. They face right and stand on the line y = 0.
import { both, dot, fused, half, k, limb, type Piece, slot, spot, stroke } from '../../../drawing'

/** Toes that spread on the ground. */
const foot = (x: number, size = 9): Piece[] =>
  [k`0 -4, ${size} -2.2`, k`0 -4, ${size * 0.6} -2.2`, k`0 -4, -3 -2.2`].map((way) =>
    stroke(4.4, way).at(x, 0),
  )

/**
 * The chameleon's perch. Its upper edge lies between about -21 and -27, so the legs, which end at
 * y = -22, run into it and fuse. Raise or lower the two together, or the animal floats.
 */
const BOUGH = k`-64 -24 c, -30 -21, 10 -22, 70 -27 c, 72 -16 c, 40 -11, 0 -10, -62 -13 c`

/** A casque, eyes that turn, and a tail like a spring. */
export const chameleon = (): Piece[] => {
  // Shared by the eye hole and the pupil, so the two move together. The mouth slot and the outline
  // of the head have their own numbers and do not follow.
  const eye = { x: 39, y: -60 }
  // The pupil is returned as a second piece, because inside the fused one the eye hole would
  // remove it. It sits 0.6 forward of the centre, leaving 6.2 - 0.6 - 2.8 = 2.8 clear in front and
  // 4 behind. The tail narrows from 12 to 4.4 as it coils, which helps to keep its turns apart.
  return [
    fused(
      k`66 -52, 62 -46, 50 -44, 40 -42, 26 -36, 8 -33, -12 -36, -26 -42, -32 -50, -26 -58, -14 -68, 0 -74,
        12 -74 c, 18 -78, 22 -90 c, 32 -84, 42 -76, 52 -68, 62 -58`,
      stroke(6.6, k`20 -42, 30 -34, 26 -22`),
      stroke(6.6, k`-14 -42, -4 -32, -12 -22`),
      stroke(
        (share) => 12 - 7.6 * share,
        k`-24 -50, -42 -48, -56 -36, -62 -14, -54 4, -38 10, -24 2, -22 -0, -24 -2`,
      ),
      BOUGH,
    ).holed(dot(eye.x, eye.y, 6.2), slot(k`62 -51.4, 56 -49.6, 49 -49`, 2.8)),
    dot(eye.x + 0.6, eye.y, 2.8),
  ]
}

/** Spines along its back, and a dewlap. */
export const iguana = (): Piece =>
  fused(
    k`74 -50, 73 -44, 62 -41, 57 -40, 57 -28, 48 -18 c, 42 -26, 38 -32, 26 -20, 6 -14, -14 -14, -30 -15,
      -46 -9, -62 -6, -78 -12, -86 -26, -80 -38, -72 -34, -75 -26, -70 -20, -60 -19, -48 -24, -40 -32 c,
      -40 -42 c, -32 -37 c, -29 -48 c, -21 -41 c, -17 -53 c, -9 -45 c, -5 -57 c, 3 -47 c, 8 -61 c, 14 -50 c,
      20 -65 c, 26 -53 c, 34 -68 c, 38 -57 c, 46 -69 c, 49 -61 c, 58 -62, 66 -58`,
    stroke(8.4, k`28 -26, 38 -14, 34 -4`),
    foot(35, 12),
    stroke(7.4, k`12 -18, 10 -4`),
    foot(11, 8),
    stroke(9.4, k`-20 -24, -6 -16, -14 -4`),
    foot(-13, 12),
    stroke(8, k`-32 -20, -38 -4`),
    foot(-37, 8),
  ).holed(dot(59, -52, 2.6), dot(48, -42, 3.4), slot(k`-55 -17, -57 -9.6`, 3.2))

/** It runs on its hind legs, its jaws and its collar open. */
export const frilled = (): Piece =>
  fused(
    k`${Array.from({ length: 12 }, (_, i) => [
      { ...spot(36, 30 * i, 22, -80), corner: true as const },
      spot(29, 30 * i + 15, 22, -80),
    ]).flat()}`,
    k`24 -92, 40 -98, 56 -94, 74 -88 c, 74 -82 c, 50 -80 c, 70 -70 c, 66 -65 c, 48 -66, 30 -68`,
    k`30 -62, 30 -46, 20 -34, 4 -24, -12 -22, -34 -26, -56 -38, -84 -60 c, -56 -54, -34 -50, -16 -52, -2 -62,
      6 -72`,
    stroke(5.4, k`24 -44, 40 -38, 46 -28`),
    stroke(8.4, k`6 -34, 20 -22, 10 -11, 20 -3`),
    stroke(5.4, k`18 -3, 34 -3`),
    stroke(8.4, k`-8 -30, -18 -16, -36 -12`),
    stroke(5.4, k`-35 -12, -44 0`),
  ).holed(
    dot(42, -89, 2.7),
    [-150, -110, 150, 110, -190 + 10].map((degrees) =>
      slot(k`${[spot(17, degrees, 22, -80), spot(28, degrees, 22, -80)]}`, 3.2),
    ),
  )

/** Heavy, with a loose throat and a forked tongue. */
export const komodo = (): Piece =>
  fused(
    k`80 -52, 78 -46, 64 -42, 54 -39, 46 -30, 34 -22, 20 -14, 0 -12, -18 -13, -32 -12, -48 -5, -64 -2, -84 -4,
      -98 -16, -102 -28 c, -92 -20, -80 -16, -66 -20, -52 -30, -36 -40, -16 -44, 4 -43, 20 -44, 36 -51,
      50 -60, 62 -62, 73 -58`,
    stroke(4.8, k`77 -49, 88 -47`),
    stroke(4.8, k`87 -47, 97 -53`),
    stroke(4.8, k`87 -47, 96 -39`),
    stroke(11, k`26 -28, 40 -18, 36 -5`),
    foot(38, 13),
    stroke(10, k`12 -18, 10 -5`),
    foot(11, 10),
    stroke(13, k`-24 -28, -8 -18, -16 -5`),
    foot(-14, 13),
    stroke(11, k`-38 -20, -46 -5`),
    foot(-45, 10),
  ).holed(dot(62, -53, 2.7), slot(k`32 -43, 39 -34, 34 -25`, 4))

/** Flat and round, with a crown of horns; seen from above. */
export const horned = (): Piece => {
  // The legs and toes of one side only. Toes start just short of the end of their leg, at 36 -47
  // for a leg that ends at 36 -48, so the strokes overlap. It is a flat list of pieces, which lets
  // the mirroring below treat each stroke alike.
  const right = [
    stroke(7, k`16 -34, 32 -38, 36 -48`),
    stroke(4.4, k`36 -47, 30 -56`),
    stroke(4.4, k`36 -47, 38 -58`),
    stroke(4.4, k`36 -47, 46 -53`),
    stroke(7.4, k`16 0, 34 0, 40 10`),
    stroke(4.4, k`39 9, 50 12`),
    stroke(4.4, k`39 9, 46 20`),
    stroke(4.4, k`39 9, 37 21`),
  ]
  // The legs start at x = 16, well inside the spiny edge, so both sets fuse with the body. The
  // holes are cut last and pass through everything fused. Those off the middle line are written in
  // pairs with x and -x, so a change to one needs the same change to its partner.
  return fused(
    half`0 -72, 8 -70, 13 -62, 23 -64 c, 18 -55, 25 -52 c, 16 -46, 19 -40, 31 -34 c, 25 -28, 35 -22 c, 28 -17,
      36 -10 c, 28 -6, 33 3 c, 24 5, 25 13 c, 14 12, 9 20, 6 34, 0 50 c`,
    k`4 -48 c, 8 -54 c, 12 -50 c, 10 -44`,
    right,
    right.map((piece) => piece.mirrored()),
  ).holed(
    dot(7, -60, 2.4),
    dot(-7, -60, 2.4),
    dot(10, -29, 3.8, 2.9),
    dot(-10, -29, 3.8, 2.9),
    dot(11, -11, 3.8, 2.9),
    dot(-11, -11, 3.8, 2.9),
    dot(0, -42, 3.2, 2.6),
    dot(0, -20, 3.4, 2.8),
    dot(0, 3, 3.4, 2.8),
  )
}

/** A fat tail and spots. */
export const leopardGecko = (): Piece => {
  // Four toes, spread evenly to both sides of the direction the foot points. A front foot at -70
  // degrees gets toes at -132, -92, -48 and -8. Each is 11 long and starts at the point given,
  // which lies inside the end of the leg.
  const toes = (x: number, y: number, degrees: number) =>
    [-62, -22, 22, 62].map((turn) => stroke(4.4, k`0 0, 11 0`).at(x, y, degrees + turn))
  // Legs, feet and eyes are given for one side and doubled by both. The tail is not mirrored: it
  // starts inside the body, swells to 21 at 8 30 and curls off to one side. The spots are single
  // too, and the last two, at 4 18 and 14 32, lie on the tail below the end of the body at y = 8,
  // so they have to move if the tail does.
  return fused(
    half`0 -84, 9 -81, 17 -68, 16 -57, 9 -49, 13 -38, 16 -18, 11 0, 0 8`,
    both(stroke(7.4, k`8 -38, 26 -36, 34 -48`), toes(34, -49, -70)),
    both(stroke(7.4, k`8 -4, 25 -3, 33 12`), toes(33, 13, 60)),
    limb(k`0 -4, 0 14, 8 30, 24 42, 46 40`, [14, 19, 21, 16, 5]),
  ).holed(
    both(dot(9.4, -67, 3.6, 4.4, 14)),
    [
      [0, -48],
      [-6, -34],
      [6, -28],
      [-6, -18],
      [5, -10],
      [-1, 3],
      [4, 18],
      [14, 32],
    ].map(([x, y]) => dot(x, y, 2.8)),
  )
}

/** A large head and round cheeks on a twig. */
export const youngChameleon = (): Piece[] => [
  fused(
    k`62 -60, 60 -50, 48 -45, 34 -45, 24 -38, 10 -34, -8 -36, -16 -44, -14 -56, -4 -64, 8 -66, 12 -72 c,
      16 -84, 28 -92, 38 -88 c, 48 -84, 52 -74, 58 -66`,
    stroke(7, k`18 -42, 26 -32, 24 -20`),
    stroke(7, k`-4 -42, 2 -32, 0 -20`),
    stroke(
      (share) => 11 - 6 * share,
      k`-10 -46, -30 -50, -44 -38, -46 -20, -34 -8, -22 -14, -23 -25, -30 -26`,
    ),
    k`-16 -23 c, 20 -22, 46 -24 c, 47 -14 c, 20 -12, -16 -13 c`,
  ).holed(dot(36, -66, 8), slot(k`57 -54, 50 -51, 42 -51`, 2.8)),
  dot(38, -66, 3.8),
]
