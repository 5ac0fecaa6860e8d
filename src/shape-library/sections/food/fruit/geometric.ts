// Fruit in straight edges.
import { arc, half, joined, k, type Piece, paned, placed, rhomb, single, strip } from '../../../drawing'
import { facetedDisc, facetedLeaf } from '../../../kits/motifs'

export const facetedApple = (): Piece[] => [
  paned(
    half`0 -62, 12 -70, 27 -71, 40 -62, 47 -47, 47 -31, 41 -15, 29 -2, 14 3, 0 -2`,
    k`-36 -46, -30 -56, -20 -61, -17 -55, -25 -50, -30 -42`,
  ),
  strip(5, k`0 -66, 5 -88`).straight(),
  facetedLeaf(8.4, -82, -24),
]

export const facetedPear = (): Piece[] => [
  paned(
    half`0 -98, 11 -95, 17 -85, 19 -72, 25 -59, 34 -46, 39 -31, 37 -15, 27 -3, 13 2, 0 2`,
    k`-31 -32, -27 -42, -20 -51, -15 -46, -21 -39, -25 -30`,
  ),
  strip(5, k`0 -102, 4 -120`).straight(),
  facetedLeaf(6, -114, -20),
]

/**
 * The leafy top is shifted up by 6, which takes its middle tip from -54 to -60. That leaves it 2
 * clear of the berry, whose centre starts at -58; unshifted, the two would overlap.
 */
export const facetedStrawberry = (): Piece[] => [
  paned(
    half`0 -58, 16 -62, 32 -56, 36 -40, 28 -20, 14 -6, 0 0`,
    ...placed(rhomb(2.8, 4), k`-20 -44, 0 -46, 20 -44, -11 -30, 11 -30, 0 -15`),
  ),
  paned(half`0 -78, 3 -78, 3 -66, 12 -72, 9 -64, 24 -62, 10 -58, 0 -54`.at(0, -6)),
]

export const facetedCherries = (): Piece[] => {
  // The fruit is drawn about its own origin and moved last. The highlight band follows an outer
  // arc from 190 to 250 and an inner one back from 250 to 190, so its edge doesn't cross itself;
  // radius 22 puts the arcs at 15.84 and 9.68.
  const cherry = (x: number, y: number, radius: number) =>
    paned(
      facetedDisc(radius, 12),
      k`${arc(0.72 * radius, 190, 250, 2)}, ${arc(0.44 * radius, 250, 190, 2)}`,
    ).at(x, y)
  // Both stalks start 2 inside the top of their fruit, so moving a cherry means moving its stalk's
  // first node too.
  return [
    cherry(-24, -22, 22),
    cherry(26, -26, 21),
    single(
      joined(
        strip(4.6, k`-22 -42, -10 -70, 12 -96`),
        strip(4.6, k`28 -45, 24 -72, 10 -98`),
        facetedLeaf(8, -94, 14, 44),
      ),
    ),
  ]
}
