// Vegetables in straight edges.
import { box, half, k, type Piece, paned, placed } from '../../../drawing'

/**
 * Root and top are separate pieces with a gap of 4 between y -70 and -74. Both get the same turn,
 * so the gap survives it.
 */
export const facetedCarrot = (): Piece[] =>
  [
    paned(
      half`0 -70, 14 -70, 4 -6, 0 0`,
      k`-9.5 -62, 3 -58, 3 -53, -8.5 -56`,
      k`7.6 -46, -3 -42, -3 -37, 6.4 -40`,
      k`-5.4 -30, 2 -27, 1 -22, -4 -24`,
    ),
    paned(half`0 -114, 5 -86, 13 -106, 21 -100, 4 -74, 0 -74`),
  ].map((piece) => piece.turned(24))

/**
 * The upper edge of the body repeats the zigzag of the cap about 6 to 7 units lower, for instance
 * -67.6 under -75. Move a point on one and its partner must follow, or the even gap is lost.
 */
export const facetedAubergine = (): Piece[] =>
  [
    paned(
      k`-12 -80, -12.0 -83.4, -7.9 -68.9, -0.3 -81.9, 6.3 -67.6, 11.8 -82.8, 12 -80, 18 -64, 27 -44, 32 -24,
        27 -8, 15 0, -2 1, -15 -4, -22 -16, -22 -32, -17 -50`,
      k`9 -62, 14 -60, 21 -44, 24 -28, 17 -32, 12 -46`,
      k`-15 -16, -8 -18, 2 -7, -3 -5, -11 -9`,
    ),
    paned(
      k`-2.6 -112, 2.6 -112, 4 -96, 14 -95, 22 -84, 19 -77, 11 -89, 6 -75, 0 -88, -7 -76, -11 -90, -19 -78,
        -22 -84, -14 -95, -4 -96`,
    ),
  ].map((piece) => piece.turned(-28))

/**
 * The foot of the stalk at y -80.6 sits 3.6 above the dip in the body, so the two stay apart.
 */
export const facetedPepper = (): Piece[] => {
  const pane = k`12 -74, 17 -76, 22 -46, 17 -18, 12 -18, 16 -46`
  return [
    paned(half`0 -77, 14 -84, 31 -86, 45 -68, 43 -36, 34 -6, 24 0, 14 -11, 6 0, 0 0`, pane, pane.mirrored()),
    paned(k`0 -80.6, -13 -87, -4 -93, -2 -105, 9 -114, 15 -109, 6 -101, 5 -93, 13 -87`),
  ]
}

export const facetedCorn = (): Piece[] => {
  // Seven rows of three, 9 apart from y -88 to -34. A kernel is 5.2 by 6, which leaves 3.4 between
  // columns and 3 between rows. Each row is a list of its own, hence the flattening.
  const kernels = Array.from({ length: 7 }, (_, i) =>
    placed(box(-2.6, -3, 2.6, 3), k`-8.6 ${9 * i - 88}, 0 ${9 * i - 88}, 8.6 ${9 * i - 88}`),
  ).flat()
  const husk = k`10 -20, 16 -10, 34 -64, 26 -70`
  return [
    paned(half`0 -104, 8 -104, 16 -92, 16 -34, 8 -24, 0 -24`, ...kernels),
    paned(k`-6 -18, 6 -18, 0 0`),
    paned(husk.mirrored()),
    paned(husk),
  ]
}

export const facetedRadish = (): Piece[] => [
  paned(
    half`0 -66, 13 -68, 28 -57, 30 -40, 20 -23, 4 -14, 2 8, 0 8`,
    k`-22 -50, -11 -60, -17 -34`,
    k`21 -44, 20 -35, 10 -24, 7 -28`,
  ),
  paned(half`0 -116, 10 -102, 5 -86, 17 -106, 30 -102, 25 -84, 5 -70, 0 -70`),
]
