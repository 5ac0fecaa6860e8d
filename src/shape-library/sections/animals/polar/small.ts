// A hare and a marmot.
import { both, crease, dot, fused, half, k, layered, limb, type Piece, stroke } from '../../../drawing'

/** Stretched out above the snow. */
export const hare = (): Piece =>
  fused(
    k`70 -56, 69 -49, 60 -46, 50 -44, 40 -36, 24 -30, 4 -30, -14 -30, -30 -24, -42 -28, -46 -42, -38 -56,
      -20 -64, 2 -64, 20 -59, 34 -60, 44 -66, 56 -67, 65 -62`,
    limb(k`44 -62, 30 -70, 14 -75, 0 -74`, [8, 10, 10, 6]),
    limb(k`52 -64, 47 -80, 36 -93, 23 -101`, [8, 10, 10, 6]),
    stroke((share) => 10 - 3 * share, k`36 -40, 52 -32, 68 -32`),
    stroke((share) => 9 - 2.4 * share, k`28 -36, 42 -24, 56 -20`),
    stroke((share) => 18 - 11 * share, k`-26 -40, -42 -26, -54 -22, -74 -10`),
    stroke((share) => 16 - 9 * share, k`-24 -36, -30 -20, -42 -12, -56 0`),
    dot(-46, -50, 7),
  ).holed(dot(56, -57, 2.8))

/** It stands up to look out: fat below, with full cheeks and two long teeth. */
export const marmot = (): Piece[] => {
  const head =
    half`0 -24, 13 -23, 18 -20 c, 22 -27, 31 -25, 30 -16, 26 -10 c, 33 2, 33 14, 22 22, 9 24, 0 24`.holed(
      both(dot(13, -6, 3.1, 3.4)),
      half`0 -1, 7 -1, 20 6, 19 15, 8 20, 0 20`,
    )
  const mouth = [half`0 3, 6 3, 5 7, 2 8.6, 2 9.4, 5 9.4, 5 16 c, 0 16`].map((piece) => piece.at(0, -92))
  const body = fused(
    half`0 -76, 17 -74, 25 -58, 34 -38, 36 -18, 29 -6, 36 -3, 36 0 c, 0 0`,
    limb(k`24 -8, 42 -7, 54 -16, 56 -32`, [12, 17, 17, 7], { tip: 'point' }),
  ).holed(both(crease(k`22 -58, 20 -46, 6 -44`, 4.4)), half`0 -34, 12 -32, 18 -20, 14 -9, 0 -7`)
  return [...layered([head.at(0, -92), body], { gap: 3.8 }), ...mouth]
}
