// What feet wear in winter.
import { dot, fused, half, k, type Piece, stroke } from '../../../drawing'

/**
 * Draws footwear as pairs, from one shoe built round the origin and then moved and tilted to
 * either side. For the skates, boots, laces and knot are fused first and the eyelets cut last.
 */
export const skatesByTheirLaces = (): Piece => {
  const parts = [
    k`-10 -40 c, 6 -40 c, 6.6 -30, 12 -18, 22 -12, 25 -7, 24 -4 c, -12 -4 c, -12.6 -14, -10.4 -30`,
    stroke(3.6, k`-14 4, 20 4, 26 2, 28 -2.4`),
    stroke(4, k`-7 -6, -7 4`, 'butt'),
    stroke(4, k`14 -7, 14 4`, 'butt'),
  ]
  const eyelets = [dot(2, -33, 1.9), dot(5, -25, 1.9)]
  // Boots and eyelets both pass through here, so the holes land on the boots; the left copy is
  // mirrored before it is moved.
  const pair = (pieces: readonly Piece[]) => [
    ...pieces.map((piece) => piece.mirrored().at(-26, -24, 18)),
    ...pieces.map((piece) => piece.at(26, -24, -18)),
  ]
  return fused(
    pair(parts),
    stroke(3.2, k`0 -104, -6 -82, -11.6 -57`, 'round', 'butt'),
    stroke(3.2, k`0 -104, 6 -82, 11.6 -57`, 'round', 'butt'),
    dot(0, -106, 4.8),
  ).holed(pair(eyelets))
}

export const snowshoes = (): Piece[] => {
  // Strips left between the four holes form the webbing: the two middle holes end at x -2 and 2,
  // which leaves a bar of 4.
  const shoe = half`0 -62, 10 -60.6, 17 -53, 20 -40, 20 -24, 18 -8, 13 8, 7 22, 0 36 c`.holed(
    k`-11 -51, -5 -55.4, 5 -55.4, 11 -51, 15 -42 c, -15 -42 c`,
    k`-15.6 -37 c, -2 -37 c, -2 -14 c, -14.6 -14 c, -16 -24`,
    k`2 -37 c, 15.6 -37 c, 16 -24, 14.6 -14 c, 2 -14 c`,
    k`-13 -9 c, 13 -9 c, 9 6, 4 16, 0 22 c, -4 16, -9 6`,
  )
  return [shoe.at(-23, 0, -12), shoe.at(23, 0, 12)]
}
