// Snakes.
import { dot, fused, half, k, layered, limb, type Piece, placed, slot, stroke } from '../../../drawing'

/** It rears up from its coils, its hood spread; its tail lies beside them. */
export const cobra = (): Piece =>
  fused(
    half`0 -132, 8 -130, 12.6 -122, 11 -114, 13 -108, 24 -102, 31 -90, 29 -74, 20 -60, 13 -50, 12 -36, 13 -22,
      0 -20`,
    half`0 -34, 20 -33, 34 -29, 35 -22, 44 -17, 45 -7, 36 0, 0 0`,
    stroke((share) => 10 - 6 * share, k`32 -6, 50 -4, 62 -10, 66 -20`),
  ).holed(
    dot(6, -121, 2.4),
    dot(-6, -121, 2.4),
    slot(k`17 -95, 21 -86, 16 -72`, 3.2),
    slot(k`-17 -95, -21 -86, -16 -72`, 3.2),
    slot(k`-6 -100, 0 -98, 6 -100`, 3),
    slot(k`-6 -90, 0 -88, 6 -90`, 3),
    slot(k`-6 -80, 0 -78, 6 -80`, 3),
    slot(k`-6 -70, 0 -68, 6 -70`, 3),
    slot(k`-32 -18, -12 -13, 12 -13, 32 -18`, 3),
  )

/** Coiled to strike, with its rattle in the air. */
export const rattlesnake = (): Piece =>
  fused(
    k`-40 -10, -42 -3, -34 0, 26 0, 35 -4, 33 -11, 28 -14, 29 -21, 23 -26, 0 -29, -22 -27, -32 -22, -33 -14`,
    stroke(11, k`0 -24, 16 -34, 18 -46, 4 -54, 2 -66, 14 -74, 32 -72`),
    k`26 -82, 36 -85, 48 -80, 60 -72, 61 -67, 54 -64, 42 -63, 30 -62 c, 27 -68`,
    stroke(3.6, k`58 -68, 68 -66`),
    stroke(3.6, k`67 -66, 74 -70`),
    stroke(3.6, k`67 -66, 73 -61`),
    stroke(7, k`-20 -22, -34 -36, -38 -50`),
    [0, 1, 2, 3].map((i) => dot(-39.6 - i, -52 - 7.4 * i, 6 - 0.9 * i, 4.6)),
  ).holed(dot(44, -75, 2.4), slot(k`-26 -14, -8 -10, 10 -11, 24 -15`, 3), slot(k`-18 -21, 0 -19, 14 -21`, 3))

/** Seen from above. */
export const slithering = (): Piece =>
  fused(
    stroke(
      (share) => 3 + 11 * Math.min(1, 2.6 * share),
      k`-74 -2, -64 -12, -54 -2, -44 14, -28 14, -20 -4, -10 -22, 6 -20, 14 0, 24 16, 38 10, 48 -8`,
      'round',
    ),
    k`40 -8, 41 -18, 47 -28, 54 -36, 62 -36, 66 -28, 64 -17, 58 -8, 48 -4`,
    stroke(4, k`60 -34, 64 -45`),
    stroke(4, k`64 -44, 62 -53`),
    stroke(4, k`64 -44, 72 -50`),
  ).holed(
    dot(51.4, -25, 2.2),
    dot(61, -23, 2.2),
    dot(-33, 15.4, 2.6),
    dot(-16, -14, 2.6),
    dot(0, -22.6, 2.6),
    dot(15.4, 4, 2.6),
    dot(31, 14, 2.6),
  )

/** It lies over a bough in loops and lifts its head. */
export const python = (): Piece[] => {
  // The width function tapers the tail and then holds the body steady: at share 0 the stroke is 6
  // wide, at share 1/3 it reaches 6 + 13 = 19, and `Math.min` keeps it there up to the head. The
  // path therefore has to start at the tail. The head outline overlaps the far end of the stroke,
  // and both prongs of the tongue start at x 105, just inside the stem that ends at 106, so all of
  // it fuses. The spots sit on the body's path by hand-set points; bend the path and they must
  // move too.
  const snake = fused(
    stroke(
      (share) => 6 + 13 * Math.min(1, 3 * share),
      k`-84 52, -88 30, -76 0, -62 -24, -46 -22, -38 4, -28 34, -10 42, 6 30, 12 0, 22 -28, 40 -42, 62 -42`,
    ),
    k`56 -50, 70 -56, 84 -54, 96 -45, 98 -38, 92 -33, 76 -31, 58 -33`,
    stroke(6, k`94 -39, 106 -38`),
    stroke(6, k`105 -38, 115 -45`),
    stroke(6, k`105 -38, 115 -31`),
  ).holed(dot(80, -46, 3.2), placed(dot(0, 0, 4.4), k`-54 -25, -37 6, -10 41, 10 6, 24 -30, 44 -42`))
  // The twig's first point, 76 2, lies inside the bough, so the two fuse without a seam. Its three
  // widths belong to its three points in order: 5 at the root, 14 at the bend, 4 at the tip.
  const bough = fused(
    k`-112 4 c, -60 -2, 0 2, 60 -2, 116 -10 c, 118 2 c, 60 12, 0 16, -60 12, -112 16 c`,
    limb(k`76 2, 88 14, 98 30`, [5, 14, 4], { tip: 'point' }),
  )
  // Layering rather than fusing keeps the loops readable where they cross the bough, since one
  // merged silhouette would swallow them. The snake is listed first because it lies on top.
  return layered([snake, bough], { gap: 5 })
}
