// Winter sports in straight edges.
import { box, half, joined, k, layered, type Piece, paned, single } from '../../../drawing'

/** One lies on the other, their tips turned out. */
export const crossedSkis = (): Piece[] => {
  // The openings are straightened on their own, since the outline is straightened before they are
  // cut into it.
  const ski = k`4 -112, 11 -104, 9 -92, 7 -60, 7 60, -7 60, -7 -60, -8 -94, -4 -108`
    .straight()
    .holed(box(-3, -14, 3, 14).straight(), box(-3, 26, 3, 34).straight())
  // The tip leans to one side, so the second ski is mirrored before it is turned the other way.
  // That makes the pair symmetrical and points the tips outwards.
  return layered([ski.turned(30), ski.mirrored().turned(-30)], { gap: 3.4, dropsCutHoles: true })
}

/**
 * The three layers are parted by equal gaps of 3.4: from y -25 to -21.6 and from -14.4 to -11. The
 * foot of the handle reaches 2 units into the top layer, which lets the two join.
 */
export const facetedStone = (): Piece[] => [
  single(
    joined(
      k`-6 -34, -6 -48, -1 -56, 8 -58, 34 -58, 38 -54, 34 -50, 10 -50, 4 -46, 4 -34`,
      half`0 -36, 24 -36, 36 -32, 43 -25, 0 -25`,
    ),
  ),
  paned(half`0 -21.6, 45 -21.6, 45 -14.4, 0 -14.4`),
  paned(half`0 -11, 43 -11, 36 -4, 24 0, 0 0`),
]

/**
 * The lace openings shift 1.4 to the right with each step down, following the lean of the boot:
 * the first spans x -6 to 1, the third -3.2 to 3.8. Boot and blade holder stay 3.4 apart.
 */
export const facetedSkate = (): Piece[] => [
  paned(
    k`-26 -16, -26 -30, -22 -44, -24 -70, 4 -72, 5 -56, 10 -46, 20 -40, 31 -36, 37 -28, 37 -16`,
    ...[-62, -54, -46].map((y, i) => box(-6 + i * 1.4, y - 1.7, 1 + i * 1.4, y + 1.7)),
  ),
  paned(
    k`-28 -12.6, 38 -12.6, 34 -5, 42 -5, 46 -11, 50 -8, 47 1, -33 1, -35 -5, -24 -5`,
    k`-14 -9.4, 22 -9.4, 20 -5, -14 -5`,
  ),
]
