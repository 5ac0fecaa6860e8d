// Water sports in straight edges.
import { k, type Piece, paned } from '../../../drawing'

export const facetedWave = (): Piece =>
  paned(
    k`-60 0, -44 -6, -18 -8, 0 -16, 8 -28, 4 -40, -8 -46, -22 -42, -30 -32, -32 -20, -42 -30, -42 -44,
      -32 -56, -14 -64, 10 -64, 30 -56, 44 -40, 54 -20, 60 0`,
    k`18 -10, 24 -28, 20 -44, 30 -38, 38 -24, 42 -10`,
  )

export const diveFlag = (): Piece =>
  paned(
    k`-32 0, -32 -104, -28 -104, -28 -100, 30 -100, 30 -60, -28 -60, -28 0`,
    k`-22 -94, -9 -94, 24 -72, 24 -66, 11 -66, -22 -88`,
  )

export const boardFromBelow = (): Piece => {
  const sideFin = k`6.2 -22, 11.8 -22, 9 -36`
  return paned(
    k`0 -112, 8 -96, 14 -76, 17.4 -52, 15 -26, 11 -10, 6 0, -6 0, -11 -10, -15 -26, -17.4 -52, -14 -76,
      -8 -96`,
    k`-3.6 -8, 3.6 -8, 0 -24`,
    sideFin,
    sideFin.mirrored(),
    k`-5 -70, 5 -70, 0 -96`,
  )
}
