// Fast food in straight edges.
import { half, k, ngon, type Piece, paned, placed, rhomb } from '../../../drawing'

const hexagon = (x: number, y: number, radius: number): Piece => ngon(6, radius, 0).at(x, y)

export const facetedBurger = (): Piece[] => {
  const teeth = Array.from({ length: 8 }, (_, i) => [
    { x: 49 - 14 * i, y: -31 },
    { x: 42 - 14 * i, y: -36 },
  ])
    .flat()
    .slice(0, -1)
  return [
    paned(
      half`0 -98, 26 -94, 44 -82, 54 -62, 56 -47, 0 -47`,
      placed(rhomb(3.6, 2.4), k`-24 -76, 4 -86, 28 -72, -6 -62`),
    ),
    paned(k`-58 -43, 58 -43, 58 -36, ${teeth}, -58 -36`),
    paned(k`-58 -27, 58 -27, 53 -13, -53 -13`),
    paned(k`-54 -10, 54 -10, 50 -2, 42 2, -42 2, -50 -2`),
  ]
}

export const facetedPizza = (): Piece[] => [
  paned(k`-44 -98, 44 -98, 0 0`, hexagon(-14, -78, 6.4), hexagon(14, -72, 5.6), hexagon(0, -48, 5)),
  paned(k`-50 -112, 50 -112, 46 -101, -46 -101`),
]

export const facetedFries = (): Piece[] => {
  const rim = (x: number) => -57.4 - (12 * Math.abs(x)) / 44
  const fries = [
    [-30, 26, -5],
    [-18, 40, -2],
    [-6, 34, 0],
    [6, 46, 1],
    [18, 36, 3],
    [30, 30, 6],
  ].map(([x, height, lean]) => {
    const [left, right, top] = [x - 3.6, x + 3.6, rim(x) - height]
    return paned(k`${left} ${rim(left)}, ${right} ${rim(right)}, ${right + lean} ${top},
      ${left + lean} ${top}`)
  })
  return [paned(k`-44 -66, 0 -54, 44 -66, 30 0, -30 0`), ...fries]
}

export const facetedHotDog = (): Piece[] => [
  paned(
    k`-60 -31, -54 -40, -30 -45, 30 -45, 54 -40, 60 -31, 52 -25, 30 -29, -30 -29, -52 -25`,
    [-24, -4, 16].map((x) => k`${x - 1} -33, ${x + 3} -33, ${x + 6} -41, ${x + 2} -41`),
  ),
  paned(k`-48 -23.5, 48 -23.5, 44 -7, 34 0, -34 0, -44 -7`),
  paned(k`-44 -47.6, 44 -47.6, 38 -56, -38 -56`),
]

export const facetedCheese = (): Piece[] => [
  paned(
    k`-50 -46, 56 -42, 56 0, -50 0`,
    hexagon(-30, -24, 8),
    hexagon(4, -16, 10),
    hexagon(36, -27, 6),
    hexagon(-10, -35, 4),
  ),
  paned(k`-50 -50, -38 -82, -14 -92, 56 -46`, hexagon(-16, -66, 7)),
]
