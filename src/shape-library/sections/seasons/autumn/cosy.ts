// What autumn is dressed in and warmed by.
import {
  arc,
  blade,
  box,
  fused,
  k,
  type Piece,
  placed,
  slot,
  stacked,
  stroke,
  taper,
  twig,
} from '../../../drawing'
import { steam } from '../../../kits/cups'
import { mapleLeaf } from '../../../kits/maple-leaves'

/**
 * The cup's foot reaches y = -9, two units past the saucer's top edge at -11, so the two overlap
 * inside the stack. The steam stays outside the stack and is moved to y = -50, above the rim at
 * -42.
 */
export const teaWithLeaf = (): Piece[] => [
  ...stacked([
    k`-38 -11 c, 38 -11 c, 32 -4.4, 18 -0.4, 14 0 c, -14 0 c, -18 -0.4, -32 -4.4`,
    fused(
      k`-23 -42 c, 23 -42 c, 21 -28, 14 -16, 9 -12.6 c, 9.6 -9 c, -9.6 -9 c, -9 -12.6 c, -14 -16, -21 -28`,
      stroke(4.4, k`19 -37, 30 -36, 33 -28, 27 -21, 13 -18.4`, 'butt'),
    ),
    mapleLeaf(15).at(-38, -16, -28),
  ]),
  ...steam(2, 34).map((wisp) => wisp.at(-1, -50)),
]

export const scarfOnBranch = (): Piece[] => {
  // Both leaves share this one profile, so only length and half width differ between them.
  const leaf = (length: number, half: number) =>
    blade(length, half, k`0.15 0.7, 0.45 1, 0.8 0.6`, { stalk: 3, rib: false })
  // The origin is the middle of the top edge, which sits at y = -1, so each fringe reaches a unit
  // into the scarf's cut end. The two places it is put are the first and last points of the
  // scarf's path and must move with them.
  const tassels = k`-9 -1 c, 9 -1 c, 9.6 12 c, 5.6 12 c, 4.4 3 c, 2.4 13 c, -2.4 13 c, -4.4 3 c, -5.6 12 c,
    -9.6 12 c`
  // At 10.8 wide, a stripe leaves 3.6 units of wool on each side of the 18 wide scarf.
  const stripe = box(-5.4, -1.7, 5.4, 1.7)
  return stacked([
    twig(k`-62 -72, -30 -74, 0 -74, 30 -72, 62 -66`, taper(7, 4), [
      { at: 0.84, side: -1, leaf: leaf(18, 5.4), lean: 72 },
      { at: 0.2, side: -1, leaf: leaf(16, 5), lean: 50 },
    ]),
    fused(
      stroke(
        18,
        k`-11 -14, -11.6 -40, -11 -64, ${arc(12.4, 200, 340, 4, 1.5, -68)}, 14 -64, 15 -48, 14.6 -36`,
        'butt',
      ),
      tassels.at(-11, -14),
      tassels.at(14.6, -36),
    )
      .whole()
      .holed(placed(stripe, k`-11.2 -22, -11.4 -29, -11.2 -52, 14.8 -44, 14.6 -51`)),
  ])
}

/**
 * The leaves stand at x = -24, 4 and 30, which spreads them along a sole that runs from -21 to 34.
 */
export const wellyInLeaves = (): Piece[] =>
  stacked([
    k`-18 -78 c, 8 -78 c, 8 -70 c, 6.4 -40, 9 -24, 20 -16, 30 -12, 34 -6, 33 0 c, -20 0 c, -21 -6 c, -17 -8 c,
      -17.4 -40, -19 -70 c`.holed(
      slot(k`-15.4 -66, 5.4 -66`, 2.6),
      slot(k`-12 -6, -6 -6`),
      slot(k`2 -6, 8 -6`),
    ),
    mapleLeaf(14).at(-24, -6, -30),
    mapleLeaf(13).at(4, 0, 12),
    mapleLeaf(12.6).at(30, -6, 36),
  ])
