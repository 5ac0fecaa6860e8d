// Helmets of knights and Normans.
import { dot, fused, half, k, type Piece, placed, slot } from '../../../drawing'

export const greatHelm = (): Piece =>
  half`0 -95, 24 -94 c, 30 -86 c, 33 -62, 34.5 -36, 33 -10 c, 18 -2, 0 0`.holed(
    slot(k`-25 -77, 0 -81, 25 -77`, 3),
    slot(k`-28 -64, -5 -58`, 4.4),
    slot(k`28 -64, 5 -58`, 4.4),
    placed(dot(0, 0, 1.9), k`18 -35, 18 -41.4, 18 -28.6, 11.6 -35, 24.4 -35`),
  )

/** Its visor is drawn out to a snout; a feather sweeps back from its crown. */
export const bascinet = (): Piece =>
  fused(
    k`2 -92 c, 12 -86, 18 -76, 20 -68, 32 -60, 46 -46 c, 38 -37, 24 -32 c, 26 -18, 32 -2 c, 0 2, -30 -1 c, -28 -18,
      -30 -40, -27 -62, -16 -80`,
    k`4 -88 c, 0 -100, -12 -110, -28 -109, -40 -98, -45 -80, -42 -62 c, -38 -70, -37 -74 c, -33 -68, -32 -66 c,
      -31 -76, -29 -82 c, -25 -78, -23 -76 c, -20 -84, -8 -84`,
  ).holed(
    slot(k`15 -63, 30 -55`, 3.6),
    placed(dot(0, 0, 1.8), k`31 -45, 24 -42, 25 -49`),
    slot(k`9 -82, 1 -68, 2 -50, 12 -35`, 3),
    slot(k`-24 -24, 0 -20, 20 -24`, 3),
  )

export const nasalHelm = (): Piece =>
  half`0 -100 c, 12 -89, 23 -72, 27 -52 c, 31 -52 c, 31 -37 c, 22 -40, 12 -39, 5.4 -33 c, 5 -20, 4 -13, 0 -12`.holed(
    slot(k`-28 -48.4, 0 -45.4, 28 -48.4`, 2.8),
    placed(dot(0, 0, 1.9), k`-21 -42.6, 21 -42.6, -9 -41, 9 -41`),
    slot(k`-5 -86, -13 -72, -17 -58`, 2.8),
  )
