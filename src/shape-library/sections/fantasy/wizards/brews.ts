// Potions, a cauldron and a crystal ball.
import {
  both,
  disc,
  dot,
  fringe,
  fused,
  half,
  k,
  layered,
  type Piece,
  slot,
  star,
  stroke,
  taper,
} from '../../../drawing'

/** Wider at its top, its foot at the place. */
const cork = (x: number, y: number, across: number): Piece =>
  k`${-across / 2} 0 c, ${-across / 2 - 1} -9 c, ${across / 2 + 1} -9 c, ${across / 2} 0 c`.at(x, y)

/**
 * Only the right side is written, from the top middle to the bottom middle, and half adds the
 * left. Holes come afterwards and need both sides. The cork's foot at -107.4 leaves 3.4 above the
 * neck at -104.
 */
export const roundFlask = () => [
  half`0 -104, 14 -104 c, 14 -97 c, 9 -97 c, 9 -74, 13 -65, 26 -54, 31 -34, 26 -13, 14 -2, 0 0`.holed(
    slot(k`-24 -41, -16 -44, -8 -41, 0 -38, 8 -41, 16 -44, 24 -41`, 3.2),
    dot(-9, -24, 3.4),
    dot(7, -28, 3),
    dot(3, -13, 2.6),
  ),
  cork(0, -107.4, 13).scaled(1, 1),
  dot(17, -114, 3.8).detail(),
  dot(22, -125, 3).detail(),
]

/**
 * The three stand side by side, and their bodies meet at about x = -22 and 22.
 */
export const potions = () => {
  const round = half`0 -64, 8 -64 c, 8 -59 c, 5.4 -58 c, 5.4 -48, 12 -42, 21 -32, 22 -18, 16 -5, 0 0`.holed(
    slot(k`-15 -25, -8 -28, 0 -25, 8 -22, 15 -25`, 3),
    dot(-5, -13, 2.6),
    dot(6, -12, 2.2),
  )
  // Drawn about x = 0 and then moved, because half mirrors there. The slot is cut after the move
  // and so uses final coordinates.
  const tall = half`0 -78, 7 -78 c, 7 -73 c, 4.6 -72 c, 4.6 -60, 12 -52, 12 -3, 10 0 c, 0 0`
    .at(-34, 0)
    .holed(slot(k`-42 -30, -30 -30`, 3))
  const square = half`0 -58, 8 -58 c, 8 -53 c, 5.4 -52 c, 5.4 -44 c, 15 -40 c, 15 0 c, 0 0`
    .at(37, 0)
    .holed(slot(k`30 -20, 46 -20`, 3))
  // Each cork repeats its bottle's x and sits 3.4 above its neck: -64 gives -67.4, -78 gives -81.4
  // and -58 gives -61.4.
  return [layered([round, tall, square]), cork(0, -67.4, 8), cork(-34, -81.4, 6.4), cork(37, -61.4, 8)]
}

/**
 * All three legs start inside the pot, so fusing leaves no seam; the outer pair is one stroke and
 * its mirror image. The brew reaches down to y = -70, behind the rim that spans -76 to -66.
 */
export const cauldron = () => [
  layered([
    fused(
      half`0 -76, 44 -76 c, 44 -66 c, 37 -64 c, 45 -42, 38 -20, 20 -9, 0 -8`,
      stroke(taper(8, 6.4), k`0 -12, 0 -3`),
      both(stroke(taper(9, 6.4), k`24 -18, 33 -3`)),
    ).holed(slot(k`-31 -56, -35 -42, -30 -28`, 3.4)),
    k`-36 -70 c, -36 -80 c, ${fringe(k`-36 -80, -18 -86, 0 -88, 18 -86, 36 -80`, 5, 6, { style: 'soft' })},
      36 -80 c, 36 -70 c`,
  ]),
  dot(-14, -101, 5).detail(),
  dot(8, -107, 4).detail(),
  dot(-4, -117, 3.2).detail(),
]

/**
 * The ball spans y -88 to -24 and sinks into the stand, whose cup is at -40 in the middle and
 * whose claws rise to -58. Its star and highlight are cut after it is placed.
 */
export const crystalBall = () =>
  layered([
    half`0 -40 c, 5 -33, 12 -28, 22 -34, 28 -43, 34 -58 c, 37 -40, 30 -26, 16 -17, 15 -12, 25 -7, 29 0 c,
      0 0`.holed(slot(k`-16 -6, 16 -6`, 3)),
    disc(31, 32)
      .at(0, -56)
      .holed(slot(k`-22 -60, -17 -72, -7 -78`, 3), star(4, 10, 3.6).at(8, -66)),
  ])
