// A hare and a marmot.
import { dot, fused, k, limb, type Piece, slot, stroke } from '../../../drawing'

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

/** It stands up to look out: fat below, its paws before its chest. */
export const marmot = (): Piece =>
  fused(
    k`-16 -84, -14 -94, -8 -99 c, -12 -108, -4 -113, 3 -106 c, 13 -107, 24 -100, 30 -91, 38 -87, 40 -80, 35 -74, 25 -71,
      20 -63 c, 30 -56, 42 -53, 45 -46, 39 -41, 30 -42 c, 36 -30, 36 -14, 31 -7, 41 -5, 45 0 c, -14 0 c, -30 -4, -38 -20, -37 -40, -28 -62`,
    limb(k`-26 -12, -44 -9, -60 -14, -72 -26`, [12, 17, 17, 8], { tip: 'point' }),
  ).holed(dot(18, -90, 3.4), slot(k`-2 -62, 6 -50, 24 -47`, 4.6), slot(k`-14 -24, 0 -32, 14 -24, 17 -9`, 4.6))
