// The kitchen in straight edges.
import { box, half, joined, k, type Piece, paned, single, strip } from '../../../drawing'
import { facetedDisc } from '../../../kits/motifs'

export const facetedToque = (): Piece[] => {
  // A sliver 3.4 wide that leans outwards as it rises; its mirror image cuts the left pleat, so
  // the two can't drift apart.
  const pleat = k`16 -36, 12.6 -36, 20 -84, 23.4 -84`
  return [
    paned(
      k`-30 -28, -44 -76, -48 -96, -36 -112, -18 -110, -6 -122, 6 -122, 18 -110, 36 -112, 48 -96, 44 -76,
        30 -28`,
      pleat.mirrored(),
      pleat,
    ),
    paned(box(-33, -24, 33, 0)),
  ]
}

/**
 * The handle begins at x 34, inside the disc of 40, so the two join into one outline. Discs of 40,
 * 33 and 29 make a wall of 7 and a gap of 4, and the shared turn keeps them concentric.
 */
export const facetedPan = (): Piece[] =>
  [
    paned(
      single(joined(facetedDisc(40), k`34 -5, 58 -4, 92 -6, 96 0, 92 6, 58 4, 34 5`)),
      facetedDisc(33),
      k`80 -2, 88 -2, 88 2, 80 2`,
    ),
    paned(facetedDisc(29)),
  ].map((piece) => piece.turned(-14))

/**
 * Spout, handle and knob start inside the body, since parts that merely touched might not join
 * into one outline.
 */
export const facetedKettle = (): Piece[] => [
  single(
    joined(
      half`0 -62, 15 -60, 29 -53, 39 -41, 44 -26, 45 -10, 43 0, 0 0`,
      k`36 -32, 48 -37, 56 -50, 66 -46, 61 -31, 52 -19, 38 -11`,
      strip(7, k`-32 -46, -34 -66, -27 -83, -13 -93, 0 -96, 13 -93, 27 -83, 34 -66, 32 -46`),
      k`-6 -58, -6 -68, 6 -68, 6 -58`,
    ),
  ),
]

/**
 * The parts are kept 3.6 apart, from -98 to -94.4 and from -22 to -18.4. Move both edges of a gap
 * together.
 */
export const facetedMill = (): Piece[] => [
  paned(half`0 -132, 5 -131, 7.5 -126, 5 -121, 18 -117, 22 -111, 22 -103, 20 -98, 0 -98`),
  paned(half`0 -94.4, 20 -94.4, 17 -80, 16 -60, 17 -40, 19 -26, 19.5 -22, 0 -22`),
  paned(half`0 -18.4, 20.5 -18.4, 23 -12, 24 -4, 24 0, 0 0`),
]

/**
 * Blade and handle turn about the same point, (10, -34), which preserves the gap of 5 between
 * them.
 */
export const facetedKnife = (): Piece[] =>
  [
    paned(k`-8 -19, -8 -46, 52 -46, 88 -34, 60 -21`),
    paned(
      k`-13 -40, -64 -40, -68 -34, -64 -27, -13 -27`,
      box(-30, -36.5, -25, -31.5),
      box(-50, -36.5, -45, -31.5),
    ),
  ].map((piece) => piece.turned(-18, 10, -34))
