// Several kinds of vegetables together.
import { blade, box, fringe, fused, half, k, layered, type Piece } from '../../../drawing'
import { dimpled, LEAF, leaning, wickerBasket } from '../../../kits/food'
import { foodPen } from '../../../kits/pens'
import { floret } from './greens'

const { slot } = foodPen

/** It stands on its tip. */
const smallCarrot = (): Piece => {
  const leaf = blade(24, 4.6, LEAF, { stalk: 8, foot: 1.8, rib: false })
  // The leaves start at y -55, just under the crown at -56, so that they fuse with the root. Outer
  // leaves lean by a fifth of their turn, 6 degrees for 30.
  return fused(
    half`0 -56, 6 -55, 8 -50, 6.5 -30, 3.4 -10, 0 -2 c`,
    [-30, 0, 30].map((turn) => leaning(leaf, turn / 5).at(0, -55, turn)),
  )
}

/**
 * The basket leads the list, so it hides the lower parts of the vegetables behind it.
 */
export const vegetableBasket = (): Piece[] =>
  layered([
    wickerBasket(),
    dimpled(15).at(-22, -52),
    half`0 -36 c, 8 -40, 17 -37, 21 -24, 18 -6, 13 0, 8 -3 c, 4 0, 0 0`.at(16, -40, 10),
    floret(14, 4, 7.4, 200, 320).at(3, -72),
    smallCarrot().at(-33, -16, -20),
    smallCarrot().at(38, -16, 20),
  ])

export const vegetableCrate = (): Piece[] => {
  // These boxes are cut out of the crate; what remains between them is the woodwork, with uprights
  // 5 wide and edges of 8 at the sides.
  const slats = [-31, -15].flatMap((y) => [
    box(-48, y - 2.6, -18, y + 2.6),
    box(-13, y - 2.6, 13, y + 2.6),
    box(18, y - 2.6, 48, y + 2.6),
  ])
  // The crate stands in front, so the carrot tips that reach below its rim are covered.
  return layered([
    box(-56, -44, 56, 0).holed(slats),
    k`-40 -40 c, ${fringe(k`-40 -40, -42 -62, -26 -78, -8 -74, 2 -54, 0 -40`, 4, 5, { style: 'soft' })},
      0 -40 c`.holed(slot(k`-30 -60, -22 -54`, 2.6), slot(k`-14 -64, -12 -54`, 2.6)),
    smallCarrot().at(22, -10, 10),
    smallCarrot().at(40, -12, 24),
  ])
}
