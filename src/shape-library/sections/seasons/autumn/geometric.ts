// Autumn in straight edges.
import { both, k, type Piece, placed, rhomb } from '../../../drawing'

export const acorn = (): Piece[] =>
  [
    k`-3 -92, 3 -92, 3 -84, 22 -78, 32 -62, -32 -62, -22 -78, -3 -84`.holed(
      placed(rhomb(4.6), k`-18 -70, -6 -72, 6 -72, 18 -70`),
    ),
    k`-27 -57, 27 -57, 24 -30, 10 -10, 0 -4, -10 -10, -24 -30`.holed(
      both(k`4 -52, 21 -52, 19.6 -31, 11 -18, 4 -16`),
    ),
  ].map((piece) => piece.straight())

export const pumpkin = (): Piece[] =>
  [
    k`-4 -66, -2 -76, 4 -82, 8 -78, 4 -72, 4 -66, 22 -68, 40 -58, 48 -36, 42 -14, 24 -2, 0 -4, -24 -2,
      -42 -14, -48 -36, -40 -58, -22 -68`.holed(
      both(k`6 -60, 20 -60, 20 -9, 7 -10`, k`26 -58, 36 -52, 40 -36, 36 -20, 28 -12`),
    ),
    k`8 -76, 24 -88, 30 -84, 22 -78`,
  ].map((piece) => piece.straight())

export const pineCone = (): Piece => {
  const scale = (x: number, y: number, half: number) =>
    k`${-half} -4, 0 3, ${half} -4, ${half} 0.6, 0 7.6, ${-half} 0.6`.at(x, y)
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
