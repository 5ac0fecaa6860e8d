// What Palm Sunday and Easter morning are told by.
import { both, fused, k, type Piece, slot, stacked, stroke, taper } from '../../../drawing'
import { leafFrom } from '../../../kits/plants'

/** Folded of palm, between two fronds. */
export const palmCross = (): Piece[] => {
  // The rib of the frond. The leaf roots below are written out by hand to lie close to it, so a
  // change here means changing them too.
  const way = k`0 8, 18 4, 36 -10, 46 -32`
  // Leaves go in pairs, one to either side of the rib, and close up towards the tip: the angles
  // are -118 and 14 at the first root, 132 degrees apart, and -94 and -28 at the fourth, 66 apart.
  // A single leaf finishes the end of the rib.
  const frond = fused(
    stroke(taper(5, 3.6), way),
    [12, 23, 33, 41].flatMap((x, i) => [
      leafFrom(x, [6, 1, -7, -18][i], -118 + 8 * i, 24 - i, 8),
      leafFrom(x, [6, 1, -7, -18][i], 14 - 14 * i, 24 - i, 8),
    ]),
    leafFrom(45, -29, -76, 22, 8),
  )
  // A slanting crease centred on x and y. It reaches 5 to either side while the upright is 8 wide
  // on either side, so the cut stays inside and doesn't sever the strip.
  const fold = (x: number, y: number, lean = 1) =>
    slot(k`${x - 5 * lean} ${y + 3}, ${x + 5 * lean} ${y - 3}`, 2.8)
  return stacked(
    [
      ...both(frond),
      fused(
        k`0 -96 c, 8 -84 c, 8 20 c, -8 20 c, -8 -84 c`,
        k`-42 -54 c, -32 -62 c, 32 -62 c, 42 -54 c, 32 -46 c, -32 -46 c`,
        k`-13 -67 c, 13 -67 c, 13 -41 c, -13 -41 c`,
      ).holed(slot(k`-7 -48, 7 -60`, 2.8), fold(0, -78), fold(0, -30), fold(0, -16), fold(0, -2)),
    ],
    { gap: 3 },
  )
}

/** Three crosses stand above the open doorway. */
export const emptyTomb = (): Piece[] => {
  // The post starts 4 below the foot so that it sinks into the hill and fuses with it. With foot
  // -44 and height 30 it runs from -40 up to -74, and the arms cross at -44 - 21.6 = -65.6.
  const cross = (x: number, foot: number, height: number, arm: number) => [
    stroke(4.6, k`${x} ${foot + 4}, ${x} ${foot - height}`, 'butt'),
    stroke(4.4, k`${x - arm} ${foot - 0.72 * height}, ${x + arm} ${foot - 0.72 * height}`, 'butt'),
  ]
  // The stone overlaps the hill and comes last, so it lies in front with a gap cleared round it.
  // It starts at x 9, right of the doorway, which ends near -0.6, and so leaves the opening
  // uncovered.
  return stacked([
    fused(
      k`-56 0 c, -52 -14, -44 -27, -30 -38, -12 -45, 4 -46, 22 -42, 38 -33, 50 -18, 56 0 c`,
      cross(-6, -44, 30, 9),
      cross(-27, -37, 22, 7),
      cross(15, -42, 22, 7),
    ).holed(k`-17 -4 c, -17.6 -18, -14 -26, -9 -28.5, -4 -26, -0.6 -18, -1 -4 c`, slot(k`-44 -15, -36 -24`)),
    k`12 0 c, 9 -10, 12 -21, 18 -27, 25 -28.5, 34 -26, 41 -18, 43 -8, 40 0 c`.holed(
      slot(k`20 -19, 27 -11`, 2.8),
      slot(k`31 -9, 35 -4.5`, 2.8),
    ),
  ])
}
