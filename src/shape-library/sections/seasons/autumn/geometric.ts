// Autumn in straight edges.
import { both, k, type Piece, placed, rhomb } from '../../../drawing'

/**
 * Cap and nut are separate pieces with a gap of 5, from y = -56 to -51. The upper row of diamonds
 * is shifted by 8, half the step of 16, so that it falls between the lower ones.
 */
export const acorn = (): Piece[] =>
  [
    k`-3.6 -98, 3.6 -98, 4.6 -86, 20 -82, 34 -70, 38 -56, -38 -56, -34 -70, -20 -82, -4.6 -86`.holed(
      placed(rhomb(5), k`-24 -64, -8 -64, 8 -64, 24 -64, -16 -74.6, 0 -74.6, 16 -74.6`),
    ),
    k`-32 -51, 32 -51, 32 -32, 24 -12, 9 2, 0 10, -9 2, -24 -12, -32 -32`.holed(
      k`-23 -43, -15 -43, -15 -26, -10 -12, -18 -20, -23 -32`,
    ),
  ].map((piece) => piece.straight())

/** Each rib is a pane of its own. */
export const pumpkin = (): Piece[] =>
  [
    k`-12 -70, 12 -70, 17 -36, 12 -2, -12 -2, -17 -36`,
    ...both(
      k`17 -70, 33 -66, 42 -36, 33 -5, 17 -2, 22 -36`,
      k`39 -62, 54 -50, 60 -36, 54 -20, 39 -9, 47 -36`,
    ),
    k`-7 -74, -8 -86, 0 -96, 10 -92, 6 -84, 7 -74`,
    k`12 -80, 22 -94, 42 -96, 34 -82, 20 -76`,
  ].map((piece) => piece.straight())

export const pineCone = (): Piece => {
  // A chevron whose lower edge repeats the upper one 4.6 further down, so its upright thickness is
  // the same for every half width.
  const scale = (x: number, y: number, half: number) =>
    k`${-half} -4, 0 3, ${half} -4, ${half} 0.6, 0 7.6, ${-half} 0.6`.at(x, y)
  // Rows alternate between a scale on the axis and mirrored pairs beside it. In the middle, the
  // centre scale ends at x = 6.6 and its neighbour starts at 16 - 6.6 = 9.4, leaving a bar of 2.8
  // between the holes.
  return k`-3 -112, 3 -112, 3 -104, 16 -98, 26 -82, 30 -60, 26 -36, 14 -14, 0 -6, -14 -14, -26 -36, -30 -60,
    -26 -82, -16 -98, -3 -104`
    .holed(
      scale(0, -92, 8),
      scale(0, -64, 6.6),
      scale(0, -30, 8),
      both(scale(11, -78, 7), scale(16, -62, 6.6), scale(11, -46, 7)),
    )
    .straight()
}
