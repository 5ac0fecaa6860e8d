import { dot, half, type Piece } from '../../drawing'

/** A small paw print, to be cut into something: its pad and four toes. */
export const pawMark = (x: number, y: number, scale = 1): Piece[] =>
  [
    half`0 -2, 4 -0.6, 7 3, 5 6, 0 5`,
    ...[
      [-7.5, -6],
      [-3, -10],
      [3, -10],
      [7.5, -6],
    ].map(([across, down]) => dot(across, down, 2.3, 2.8, 3 * across)),
  ].map((piece) => piece.at(x, y, 0, scale))
