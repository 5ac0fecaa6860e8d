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
    k`-6 -98 c, 6 -90, 16 -80, 20 -69, 34 -60, 50 -46 c, 40 -37, 24 -31 c, 26 -18, 34 -2 c, 0 3, -34 -2 c, -27 -18,
      -29 -40, -28 -62, -20 -82`,
    k`-2 -92 c, 0 -106, -10 -117, -26 -117, -42 -106, -49 -88, -48 -68 c, -43 -77, -41 -82 c, -38 -76, -36 -74 c,
      -34 -86, -32 -90 c, -28 -87, -25 -85 c, -22 -93, -14 -92`,
  ).holed(
    slot(k`13 -65, 33 -54.6`, 3.8),
    placed(dot(0, 0, 1.9), k`36 -46, 29 -43, 22 -40`),
    slot(k`8 -84, -4 -72, -7 -56, -1 -42, 12 -33`, 3),
    slot(k`-23 -24, 0 -20, 20 -24`, 3),
  )

/** The edge of its band arches over both eyes. */
export const nasalHelm = (): Piece =>
  half`0 -100 c, 9 -93, 20 -82, 27 -66, 29 -48 c, 31.5 -48 c, 32 -28 c, 28 -27 c, 23 -33, 15 -34, 9 -31, 6.4 -25 c,
    5.6 -10, 4.6 -6, 0 -5`.holed(
    slot(k`-27 -43.4, 0 -41, 27 -43.4`, 2.8),
    placed(dot(0, 0, 1.9), k`-26 -36.4, 26 -36.4, -9 -37, 9 -37`),
    slot(k`-8 -83, -17 -71, -20 -55`, 3),
  )
