// What the pilgrims wore and sailed in, and what stood on their table.
import {
  around,
  box,
  disc,
  dot,
  fused,
  k,
  layered,
  oval,
  type Piece,
  placed,
  slot,
  stacked,
  stroke,
  taper,
} from '../../../drawing'
import { tallFlame } from '../../../kits/festive'
import { leafFrom } from '../../../kits/plants'

/** Seen from a little above, with its buckle. */
export const pilgrimHat = (): Piece[] =>
  layered(
    [
      box(-12, -6, 12, 20, 2).holed(box(-5, 1, 5, 13)),
      k`-26 -8 c, -10 -3, 10 -3, 26 -8 c, 30 12 c, 14 19, -14 19, -30 12 c`,
      k`-18 -60 c, -6 -64, 6 -64, 18 -60 c, 25 -12 c, 10 -7, -10 -7, -25 -12 c`,
      oval(62, 19, 32).at(0, 15),
    ],
    { gap: 3.4 },
  ).map((piece) => piece.turned(-8))

/** Square sails on three masts, and a high stern. */
export const mayflower = (): Piece[] => {
  // Here x is the middle of the sail and y its top edge. Both sides bend 6 to the right at half
  // height, so the sail looks filled by wind without getting wider: sail(-6, -27, 16, 32) spans
  // -22 to 10 at the top and -16 to 16 at y = -11.
  const sail = (x: number, y: number, half: number, height: number) =>
    k`${x - half} ${y} c, ${x + half} ${y} c, ${x + half + 6} ${y + 0.5 * height}, ${x + half} ${y + height} c,
      ${x - half} ${y + height} c, ${x - half + 6} ${y + 0.5 * height}`
  // The foot at y = 24 is below the deck, so the mast fuses with the hull.
  const mast = (x: number, top: number) => stroke(4.4, k`${x} 24, ${x} ${top}`, 'butt')
  // Hull and masts come first so that the sails cover the masts. Where two sails share a mast, 5
  // is left between them, as from -32 to -27 on the middle one.
  return stacked(
    [
      fused(
        k`-62 -2 c, -36 2 c, -34 16 c, 26 18 c, 30 8 c, 56 6 c, 50 24, 38 46 c, -44 46 c, -56 24`,
        mast(-38, -42),
        mast(-6, -66),
        mast(28, -52),
        stroke(4.4, k`46 12, 74 -12`),
        k`-6 -66 c, -6 -56 c, -22 -61 c`,
      ).holed(placed(box(-3, -3, 3, 3), k`-38 28, -22 29, -6 30, 10 30, 26 29`)),
      sail(-38, -32, 10, 26),
      sail(-6, -52, 12, 20),
      sail(-6, -27, 16, 32),
      sail(28, -42, 10, 18),
      sail(28, -19, 13, 24),
    ],
    { gap: 3 },
  )
}

/** On its stalk, the seeds in rings. */
export const sunflower = (): Piece[] => {
  // The petal lies along the x axis and begins at x = 0, ready to be repeated about the origin.
  const petal = k`0 -4 c, 14 -8, 28 -6, 40 0 c, 28 6, 14 8, 0 4 c`
  // Petals are fused with a disc of 22 to close the middle, and the seed disc of 17 goes on top.
  // The stem starts at -20, close to the flower's centre at -22, so its cut end is hidden.
  return stacked(
    [
      fused(
        stroke(taper(5.4, 7), k`0 -20, 2 20, 0 62`, 'butt'),
        leafFrom(1, 44, -28, 38, 20),
        leafFrom(0, 52, -152, 38, 20),
      ),
      fused(around(14, petal), disc(22, 24)).at(0, -22),
      disc(17, 30)
        .holed(dot(0, 0, 2.4), around(8, dot(0, 0, 2.2), { radius: 9.6 }))
        .at(0, -22),
    ],
    { gap: 3 },
  )
}

/** In a dish with a handle. */
export const candleInDish = (): Piece[] => [
  tallFlame(0, -32, 28, 17),
  ...layered(
    [
      k`-46 34 c, 46 34 c, 40 48, 28 54 c, -28 54 c, -40 48`,
      k`-12 -22 c, -4 -25, 6 -20, 12 -24 c, 12 40 c, -12 40 c`.holed(slot(k`-4 -12, -4 12`, 3.4)),
      stroke(6, k`36 42, 52 44, 62 34, 58 22, 46 22, 38 32`),
    ],
    { gap: 3.4 },
  ),
]

/** Before its tail: a snood hangs over its bill, a wattle below. */
export const turkeyPortrait = (): Piece[] => {
  // The slot runs from 52 to 69, near the tip, where the bird in front does not cover it.
  const feather = k`0 -6 c, 40 -9, 62 -13, 74 -10, 79 0, 74 10, 62 13, 40 9, 0 6 c`.holed(
    slot(k`52 0, 69 0`, 3.2),
  )
  // The bird is first and so in front. The feathers mirror each other about -90, 23 degrees apart
  // on each side, with a wider opening from -124 to -56 behind the head.
  return layered(
    [
      fused(
        k`8 -54, 20 -50, 26 -41 c, 44 -33 c, 27 -30 c, 24 -20, 21 -4, 27 14, 36 32, 38 54 c, -34 54 c, -32 32, -16 14,
          -8 -6, -8 -26, -8 -44`,
        k`20 -31 c, 30 -27, 34 -14, 30 -2, 22 0, 18 -12`,
        stroke(taper(5, 7.4), k`24 -45, 36 -44, 43 -34, 42 -18`),
      ).holed(dot(10, -40, 3), slot(k`-18 40, -6 34, 6 40, 18 34`, 3.4), slot(k`-8 22, 4 18, 14 22`, 3.4)),
      [-170, -147, -124, -56, -33, -10].map((turn) => feather.at(0, 30, turn)),
    ],
    { gap: 3.2 },
  )
}
