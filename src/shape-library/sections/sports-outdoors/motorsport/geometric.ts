import { behind, box, each, k, ngon, type Piece, paned, spot, strip } from '../../../drawing'
import { facetedDisc } from '../../../kits/motifs'

export const geoStartLights = () => [
  k`-60 -110, 60 -110, 60 0, 54 0, 54 -96, -54 -96, -54 0, -60 0`.straight(),
  ...each([-40, -20, 0, 20, 40], (x) =>
    paned(
      box(x - 8, -93.6, x + 8, -54),
      [-83, -64.6].map((y) => ngon(8, 4.6, 22.5).at(x, y)),
    ),
  ),
]

export const geoHelmet = (): Piece[] => [
  paned(
    k`-30 -2, -38 -14, -42 -30, -40 -46, -32 -60, -19 -70, -3 -75, 13 -73, 27 -66, 37 -54, 41 -44, 4 -44,
      -2 -38, -2 -26, 4 -20, 45 -14, 42 -2, 34 4, -20 4`,
    strip(4, k`-30 -40, -24 -52, -14 -60`),
    strip(3.4, k`24 -8, 34 -6`),
  ),
  paned(k`6 -40, 43 -40, 47 -31, 46 -18, 7 -24, 2 -28, 2 -36`),
]

const geoWheel = (x: number, radius: number): Piece =>
  paned(facetedDisc(radius), facetedDisc(0.36 * radius, 10)).at(x, -radius)

export const geoCar = (): Piece[] => {
  const wheels = [geoWheel(-42, 16), geoWheel(48, 14.4)]
  const body =
    k`-74 -46, -50 -46, -50 -38, -57 -38, -56 -31, -36 -32, -22 -44, -9 -44, -3 -33, 4 -31, 10 -36, 15 -36,
      18 -30, 42 -26, 64 -18, 82 -9, 82 -3, -64 -5, -66 -30, -65 -38, -74 -38`.straight()
  return [...wheels, ...behind(body, wheels, { gap: 3, least: 30 }).map((piece) => piece.straight())]
}

export const geoFlag = () => [
  k`-50 2, -50 -110, -54 -110, -47.8 -122, -41.6 -110, -45.6 -110, -45.6 2`.straight(),
  ...Array.from({ length: 20 }, (_, i) => [Math.floor(i / 4), i % 4])
    .filter(([column, row]) => (column + row) % 2 === 0)
    .map(([column, row]) =>
      k`1.2 1.2, 15.8 1.6, 15.8 15.4, 1.2 13.8`
        .straight()
        .at(-42 + 17 * column, -104 + 15 * row + 2 * column),
    ),
]

export const geoChainring = () => {
  const teeth = Array.from({ length: 24 }, (_, i) => 15 * i).flatMap((a) => [
    spot(44, a),
    spot(51, a + 4),
    spot(51, a + 9),
    spot(44, a + 13),
  ])
  const spiders = [-90, -18, 54, 126, 198].map(
    (a) => k`${[spot(16, a - 20), spot(34, a - 26), spot(36, a), spot(34, a + 26), spot(16, a + 20)]}`,
  )
  return paned(k`${teeth}`, ngon(8, 6, 22.5), spiders)
}
