// Summer in straight edges.
import { box, fused, k, type Piece, placed, rhomb } from '../../../drawing'

/**
 * Draws a palm island, a pineapple and a beach hut from straight-edged outlines, with y growing
 * downward. Curves are kept out by calling straight() or cornered() on the outlines, and details
 * are cut as holes.
 */
export const palmIsland = (): Piece[] => {
  const frond = k`0 -4, 16 -13, 36 -10, 52 6, 36 4, 20 3, 0 5`
  const leaves = [frond, frond.at(0, 0, 42, 0.8), frond.at(0, 0, -46, 0.86)].map((leaf) => leaf.cornered())
  // The fronds are mirrored about x = 0 first and then moved to 8 -94, the top of the trunk; the
  // other order would put the copies on the wrong side.
  return [
    k`-50 0, -38 -12, -12 -17, 16 -17, 40 -12, 54 0`.straight(),
    fused(
      k`-8 -21, -6 -38, -8.6 -38, -3 -56, -5.4 -56, 1 -76, -1 -76, 4 -96, 12 -96, 9 -76, 11 -76, 7 -56, 9.4 -56,
        5 -38, 7.4 -38, 6 -21`.cornered(),
      [...leaves, ...leaves.map((leaf) => leaf.mirrored())].map((leaf) => leaf.at(8, -94)),
    ),
  ]
}

export const pineapple = (): Piece[] => [
  k`-14 -86, 14 -86, 26 -70, 28 -40, 22 -12, 10 0, -10 0, -22 -12, -28 -40, -26 -70`
    .straight()
    .holed(
      placed(
        rhomb(4.4, 5.4),
        k`-6 -72, 6 -72, -12 -58, 0 -58, 12 -58, -18 -44, -6 -44, 6 -44, 18 -44, -12 -30, 0 -30, 12 -30, -6 -16, 6 -16`,
      ),
    ),
  k`-12 -90, -26 -112, -8 -100, -6 -126, 2 -104, 10 -128, 12 -100, 28 -114, 14 -90`.straight(),
]

/** Of upright boards, its door shut. */
export const beachHut = (): Piece => {
  const boards = [14, 21.6].flatMap((x) => [box(x, -54, x + 2.8, -12), box(-x - 2.8, -54, -x, -12)])
  // The door's hole is a frame 2.8 wide and open at the bottom, so the panel inside stays joined
  // to the wall.
  return k`-30 -6, -30 -60, -36 -60, 0 -92, 36 -60, 30 -60, 30 -6, 36 -6, 36 0, -36 0, -36 -6`
    .straight()
    .holed(
      rhomb(6).at(0, -71),
      k`-9 -6, -9 -54, 9 -54, 9 -6, 6.2 -6, 6.2 -51.2, -6.2 -51.2, -6.2 -6`,
      box(-3, -46, 3, -38),
      boards,
    )
}
