// The kitchen in straight edges.
import { box, half, k, ngon, type Piece, paned } from '../../../drawing'

export const facetedToque = (): Piece[] => {
  const pleat = k`16 -36, 12.6 -36, 20 -84, 23.4 -84`
  return [
    paned(
      k`-30 -28, -44 -76, -48 -96, -36 -112, -18 -110, -6 -122, 6 -122, 18 -110, 36 -112, 48 -96, 44 -76,
        30 -28`,
      pleat.mirrored(),
      pleat,
    ),
    paned(box(-33, -24, 33, 0)),
  ]
}

export const facetedPan = (): Piece[] => [
  paned(ngon(8, 42, 22.5), ngon(8, 34.6, 22.5)).at(-16, -50),
  paned(ngon(8, 30.6, 22.5)).at(-16, -50),
  paned(k`25.4 -55, 76.4 -64, 78.4 -55, 26.9 -46`, k`64.4 -61.6, 71 -62.6, 71.6 -57.6, 65 -56.6`),
]

export const facetedKettle = (): Piece[] => [
  paned(k`-44 0, -46 -20, -30 -52, -12 -60, 12 -60, 30 -52, 38 -38, 58 -62, 64 -58, 46 -22, 46 0`),
  paned(k`-28 -64, -10 -96, 10 -96, 28 -64, 20 -64, 6 -88, -6 -88, -20 -64`),
]

export const facetedMill = (): Piece[] => [
  paned(half`0 -132, 5 -131, 7.5 -126, 5 -121, 18 -117, 22 -111, 22 -103, 20 -98, 0 -98`),
  paned(half`0 -94.4, 20 -94.4, 17 -80, 16 -60, 17 -40, 19 -26, 19.5 -22, 0 -22`),
  paned(half`0 -18.4, 20.5 -18.4, 23 -12, 24 -4, 24 0, 0 0`),
]

export const facetedKnife = (): Piece[] =>
  [
    paned(k`-8 -19, -8 -46, 52 -46, 88 -34, 60 -21`),
    paned(
      k`-13 -40, -64 -40, -68 -34, -64 -27, -13 -27`,
      box(-30, -36.5, -25, -31.5),
      box(-50, -36.5, -45, -31.5),
    ),
  ].map((piece) => piece.turned(-18, 10, -34))
