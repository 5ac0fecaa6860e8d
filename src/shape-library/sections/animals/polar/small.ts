// A hare and a marmot.
import { crease, dot, fused, k, layered, limb, type Piece, stroke, taper } from '../../../drawing'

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

/** It stands up in its burrow to look out, its paws before its chest. */
export const marmot = (): Piece[] => {
  // The arm melts into the chest when fused, so the crease is cut afterwards, just below the arm,
  // to show it again. The body ends in a flat base from 30 0 to -30 0.
  const body = fused(
    k`-12 -106, -2 -114, 12 -115, 24 -109, 34 -103, 37 -96, 33 -90, 25 -86, 21 -79, 24 -66, 29 -48, 31 -30, 30 0 c,
      -30 0 c, -32 -28, -28 -54, -20 -78, -17 -94`,
    dot(-8, -110, 5.6, 6),
    stroke(taper(13, 10), k`4 -72, 22 -66, 36 -59, 39 -48`),
  ).holed(dot(16, -101, 3.2), crease(k`-6 -77, 2 -63, 18 -54`, 4.6))
  // Its upper edge lies near y = -15 across the middle and its foot at 18, so it covers the flat
  // base of the body at y = 0. The sharp points rise above that edge.
  const mound = k`-70 18 c, -64 2, -54 -7 c, -60 -14, -62 -23 c, -54 -19, -50 -14 c, -48 -22, -43 -29 c, -40 -20, -41 -11 c, -20 -15,
    0 -16, 20 -15, 42 -10 c, 43 -17, 49 -24 c, 51 -16, 50 -11 c, 56 -15, 63 -17 c, 61 -9, 57 -4 c, 66 4, 70 18 c`
  // The mound comes first because it is in front; the other way round, the marmot's straight base
  // would show.
  return layered([mound, body], { gap: 4 })
}
