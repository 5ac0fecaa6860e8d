// Fruit in straight edges.
import { half, k, type Piece, paned, placed, rhomb, spot } from '../../../drawing'

export const facetedApple = (): Piece[] => [
  paned(
    half`0 -74, 14 -82, 30 -80, 42 -66, 47 -46, 43 -24, 31 -7, 15 0, 0 -4`,
    k`-36 -60, -24 -70, -28 -42`,
    k`30 -32, 36 -42, 30 -14, 18 -10`,
  ),
  paned(k`-2.2 -74, 2.2 -74, 6.4 -93, 2.2 -93`),
  paned(k`6.4 -86, 18 -98, 32 -97, 21 -85`),
]

export const facetedPear = (): Piece[] => [
  paned(
    half`0 -96, 10 -95, 14 -80, 18 -64, 32 -46, 37 -26, 30 -8, 16 0, 0 0`,
    k`-10 -82, -1 -86, -10 -60`,
    k`-27 -38, -14 -46, -24 -20`,
    k`24 -24, 29 -32, 22 -8, 12 -8`,
  ),
  paned(k`-2.2 -96, 2.2 -96, 6 -112, 1.8 -112`),
  paned(k`5 -106, 18 -116, 28 -113, 17 -104`),
]

export const facetedStrawberry = (): Piece[] => [
  paned(
    half`0 -58, 16 -62, 32 -56, 36 -40, 28 -20, 14 -6, 0 0`,
    ...placed(rhomb(2.8, 4), k`-20 -44, 0 -46, 20 -44, -11 -30, 11 -30, 0 -15`),
  ),
  paned(half`0 -78, 3 -78, 3 -66, 12 -72, 9 -64, 24 -62, 10 -58, 0 -54`.at(0, -6)),
]

export const facetedCherries = (): Piece[] => {
  const cherry = (x: number, y: number, radius: number) =>
    paned(
      k`0 -0.8, ${[-45, 0, 45, 90, 135, 180, 225].map((turn) => spot(1, turn))}`,
      k`-0.5 -0.45, 0.1 -0.45, -0.1 0.15, -0.55 0.05`,
    ).at(x, y, 0, radius)
  return [
    cherry(-18, -18, 18),
    cherry(20, -22, 17),
    paned(k`-20 -32, 1 -88, 6 -88, 21.7 -35, 18.3 -35, 3.6 -78, -16.6 -32`),
    paned(k`6 -88, 20 -100, 36 -98, 22 -86`),
  ]
}
