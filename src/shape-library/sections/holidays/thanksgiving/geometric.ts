// Thanksgiving in straight edges.
import { half, k, type Piece, spot } from '../../../drawing'

export const cornStooks = (): Piece[] => {
  const sheaf = half`0 -78, 5 -64, 10 -74, 12 -62, 18 -64, 5 -44, 20 0, 0 0`
    .holed(k`-15 -4, -8 -4, -5 -34`, k`15 -4, 5 -34, 8 -4`, k`-3.5 -4, 3.5 -4, 0 -36`)
    .straight()
  return [sheaf.at(-22, 0), sheaf.at(22, 0, 0, 0.86)]
}

/** Rolled pastry with a leaf cut out of it. */
export const rollingPin = (): Piece[] =>
  [
    k`${Array.from({ length: 24 }, (_, i) => spot(i % 2 ? 27.5 : 30, 15 * i))}`
      .holed(
        k`0 -14, 5 -6, 11 -8, 8 -1, 12 3, 3 4, 0 10, -3 4, -12 3, -8 -1, -11 -8, -5 -6`.at(0, 0, 0, 1.15),
      )
      .at(-18, -36),
    k`-44 -2.2, -30 -2.2, -28 -5.5, 28 -5.5, 30 -2.2, 44 -2.2, 44 2.2, 30 2.2, 28 5.5, -28 5.5, -30 2.2,
      -44 2.2`.at(34, -46, -60),
  ].map((piece) => piece.straight())
