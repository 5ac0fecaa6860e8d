// Thanksgiving in straight edges.
import { both, half, k, type Piece, spot, together } from '../../../drawing'

/** Each is tied at its waist. */
export const cornStooks = (): Piece[] => {
  // Tops, tie and skirt are separate parts with 4 left between them, at -46 to -42 and at -35 to
  // -31. The skirt ends at y = 0.
  const sheaf = [
    half`0 -92, 7 -74, 16 -90, 18 -72, 32 -80, 24 -60, 12 -46, 0 -46`,
    half`0 -42, 14 -42, 14 -35, 0 -35`,
    half`0 -31, 13 -31, 27 0, 0 0`.holed(
      k`-1.6 -24, 1.6 -24, 1.6 -5, -1.6 -5`,
      both(k`7 -22, 10 -22, 16 -5, 12.6 -5`),
    ),
  ].map((piece) => piece.straight())
  // Scaling works from the origin, so the smaller stook still stands at y = 0, while its top drops
  // from -92 to about -75.
  return [...together(sheaf, -30, 0), ...together(sheaf, 32, 0, 0, 0.82)]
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
