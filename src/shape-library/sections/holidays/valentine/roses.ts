// Roses in curves: they stand on the origin and point up.
import { fused, half, k, type Piece, slot, stacked, stroke } from '../../../drawing'
import { openRose, roseBloom, spiral } from '../../../kits/blossoms'
import { lyingLeaf } from '../../../kits/foliage'
import { softHeart } from '../../../kits/holidays'

/**
 * The side flips x: -1 puts the point at -5.6 and the base at 1.5. The base lies beyond the origin
 * so that it sinks into the stem when fused.
 */
const thorn = (side: 1 | -1): Piece => k`${-1.5 * side} -3.6 c, ${5.6 * side} 2.4 c, ${-1.5 * side} 3.6 c`

/**
 * Built upright and turned as a whole at the end, so the positions inside are those of a standing
 * rose. The bloom at 0, -66 ends near 65.6, -6.9.
 */
export const roseLaidDown = (): Piece =>
  fused(
    roseBloom.at(0, -66, 0, 0.62),
    stroke(4.4, k`0 -62, -1.5 -30, 0 14`, 'round', 'butt'),
    lyingLeaf(22, 7).at(-1, -34, -145),
    lyingLeaf(20, 6.4).at(1, -44, -35),
    lyingLeaf(19, 6.2).at(-0.6, -14, -35),
    thorn(-1).at(-1.8, -20),
    thorn(1).at(0.4, -30),
  ).turned(84)

/**
 * The stem reaches y -50, 6 below the rim at -56, and the vase stacked in front hides its end.
 */
export const roseInVase = (): Piece[] =>
  stacked([
    fused(
      roseBloom.at(0, -94, 0, 0.68),
      stroke(4.4, k`0 -92, -1 -72, 0 -50`, 'round', 'butt'),
      lyingLeaf(21, 7).at(0.5, -66, -35),
      thorn(-1).at(-1.6, -76),
    ),
    half`0 -56, 6.4 -56 c, 6.4 -52.6 c, 4.8 -50, 4.8 -44, 8 -36, 16 -24, 17 -12, 12 0 c, 0 0`.holed(
      slot(k`-5 -30, -10 -22, -11 -13`, 3),
    ),
  ])

/** Roses on a wreath of leaves. */
export const heartOfRoses = (): Piece[] => {
  const rose = openRose(14).holed(slot(spiral(2.4, 9, -40, 1.15, 9), 2.4))
  // Each row is x, y and turn for one leaf.
  const leaves = [
    [-8, -36, -120],
    [-50, -36, -150],
    [-43, 2, 170],
    [-16, 33, 130],
    [12, 38, 50],
    [43, -2, 10],
    [42, -44, -45],
    [18, -44, -100],
  ].map(([x, y, turn]) => lyingLeaf(17, 5.6).at(x, y, turn))
  // The heart is hollowed before the leaves are fused on, so leaf tips may reach into the opening
  // without being clipped. The roses come later in the list and lie in front, each with a
  // clearance of 2.7.
  return stacked(
    [
      fused(softHeart(56).holed(softHeart(38).at(0, 6)), leaves),
      ...[
        [-25, -43, 10],
        [-47, -20, -10],
        [-38, 9, 20],
        [47, -17, 0],
      ].map(([x, y, turn]) => rose.at(x, y, turn)),
    ],
    { gap: 2.7 },
  )
}

/**
 * Shared by the standing rose and the bud, so that both stems keep the same width of 5.
 */
const sprig = (way: Piece): Piece => stroke(5, way, 'round', 'butt')

/** Upright, with its thorns. */
export const roseOnStem = (): Piece =>
  fused(
    roseBloom.at(0, -62, 0, 0.86),
    sprig(k`0 -58, 2 -30, 0 0, -2 34`),
    lyingLeaf(36, 12).at(1, 4, -30),
    lyingLeaf(34, 11).at(0, -10, -152),
    thorn(-1).at(-1, 16),
    thorn(1).at(3, -28),
  )

/** Still closed, between its sepals. */
export const roseBud = (): Piece[] => [
  ...stacked(
    [
      half`0 -88 c, 10 -80, 19 -64, 19 -44, 11 -30, 0 -28`.holed(slot(k`7 -74, -5 -64, -8 -52, 0 -40`, 3.2)),
      fused(
        half`0 -32, 10 -34, 20 -42, 32 -50 c, 28 -34, 18 -24, 7 -18, 0 -16`,
        sprig(k`0 -24, -1 0, 1 40`),
        lyingLeaf(34, 11).at(0, 14, -38),
        lyingLeaf(30, 10).at(0, 2, -146),
      ),
    ],
    { gap: 3.2 },
  ),
]
