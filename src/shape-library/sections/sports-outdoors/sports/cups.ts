// Trophies on their feet.
import { blade, both, dot, fused, half, k, type Piece, slot, star, stroke, twig } from '../../../drawing'
import { LEAF } from '../../../kits/food'

/**
 * Moved only after it is built about its own centre, so x and y are the middle of the star.
 */
const starAt = (x: number, y: number, outer: number, inner: number) => star(5, outer, inner).at(x, y)

/**
 * The star reaches at least 12.6 below its centre, to y -83.4, and so overlaps the stem that
 * begins at -84. The small star uses the same centre and has to follow if the large one moves.
 */
export const starTrophy = () =>
  fused(
    half`0 -84, 4.4 -84 c, 4.4 -68 c, 10.5 -66 c, 10.5 -60 c, 6 -58 c, 5.4 -40, 6 -24 c, 23 -24 c, 23 -13 c,
      32 -13 c, 32 0 c, 0 0`,
    starAt(0, -96, 28, 12.6),
  ).holed(starAt(0, -96, 8, 4.6), slot(k`-15 -6.6, 15 -6.6`, 3))

/** Standing on the origin. */
const cup = half`0 -103, 27 -104 c, 26 -84, 17 -64, 5 -54 c, 5 -26 c, 12 -18, 22 -12 c, 22 0 c, 0 0`

/** A branch of laurel: where its leaves grow on the stem, on the outside only or on both sides. */
export const laurel = (
  stem: Iterable<{ x: number; y: number }>,
  places: readonly number[],
  leaf: Piece,
  isOneSided = false,
) =>
  twig(
    stem,
    4,
    places.map((at, i) => ({ at, side: isOneSided || i % 2 ? 1 : -1, leaf, lean: 46, bend: 6 })),
    { top: leaf, topScale: 1.1 },
  )

export const laurelLeaf = (length: number, width: number): Piece =>
  blade(length, width, LEAF, { rib: false, foot: 2.4 })

export const laurelCup = () => {
  // Drawn for the left side, with both adding the right. The numbers are positions along the stem
  // as shares of its length, and the last argument puts the leaves on one side instead of
  // alternating.
  const branch = laurel(
    k`-30 -4, -40 -14, -48 -30, -52 -48, -51 -66, -47 -84, -40 -100, -33 -110`,
    [0.14, 0.3, 0.46, 0.62, 0.78],
    laurelLeaf(21, 5.6),
    true,
  )
  return [cup.holed(slot(k`-20.6 -97, 0 -94.4, 20.6 -97`)), ...both(branch)]
}

/**
 * Handles are fused with the body before the slots are cut; their ends lie inside it, at x 22 and
 * 17.
 */
export const liddedUrn = () =>
  fused(
    half`0 -118, 12 -116, 22 -110, 24 -107 c, 27 -107 c, 27 -101 c, 24 -100 c, 24 -84, 16 -66, 6 -57 c,
      6 -46 c, 10 -38, 24 -32 c, 24 -12 c, 30 -12 c, 30 0 c, 0 0`,
    dot(0, -123, 6.4),
    stroke(5, k`0 -120, 0 -116`, 'butt'),
    both(stroke(4.6, k`22 -97, 36 -100, 44 -90, 42 -77, 33 -69, 17 -69.6`, 'butt')),
  ).holed(slot(k`-14 -90, 14 -82`, 2.8), slot(k`-15 -6, 15 -6`, 3))

export const podiumCups = () => {
  // The given scales are relative to 0.4: 1.25 becomes 0.5, so the cup of 104 stands 52 high. Each
  // y is 4 above its step, for instance -50 over -46, which keeps cup and podium apart.
  const small = (x: number, y: number, scale: number) => cup.at(x, y, 0, 0.4 * scale)
  return [
    k`-60 -32 c, -21 -32 c, -21 -46 c, 21 -46 c, 21 -22 c, 60 -22 c, 60 0 c, -60 0 c`.holed(
      starAt(0, -24, 11, 5.4),
      slot(k`-21 -4, -21 -27`, 2.4),
      slot(k`21 -4, 21 -18`, 2.4),
    ),
    small(0, -50, 1.25),
    small(-40, -36, 1.05),
    small(40, -26, 0.95),
  ]
}
