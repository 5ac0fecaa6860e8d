import { arc, box, each, k, ngon, type Piece, paned, spot } from '../../../drawing'

export const geoStartLights = () => [
  k`-60 -110, 60 -110, 60 0, 54 0, 54 -96, -54 -96, -54 0, -60 0`.straight(),
  ...each([-40, -20, 0, 20, 40], (x) =>
    paned(
      box(x - 8, -93.6, x + 8, -54),
      [-83, -64.6].map((y) => ngon(8, 4.6, 22.5).at(x, y)),
    ),
  ),
]

export const geoHelmet = () =>
  paned(
    k`-22 0, -32 -14, -32 -38, -20 -54, 2 -58, 24 -52, 33 -38, 32 -24, 34 -10, 18 0`,
    k`0 -40, 22 -42, 28 -28, 6 -26`,
    k`-24 -12, -20 -14, -6 -44, -10 -42`,
  )

const geoWheel = (x: number, radius: number, hub: number): Piece =>
  paned(ngon(8, radius, 22.5), ngon(8, hub, 22.5)).at(x, -radius)

export const geoCar = () => [
  k`-62 -40, -48 -40, -48 -34, -52 -34, -51 -31, -26 -32, -14 -39, -2 -39, 12 -30, 44 -26.6, 64 -17, 66 -6,
    ${arc(12.4, -8, -172, 6, 40, -10)}, ${arc(14.4, -8, -172, 6, -38, -12)}, -58 -12, -57 -34, -62 -34`
    .straight()
    .holed(k`-12 -34, -4 -34, 2 -28, -12 -28`.straight()),
  geoWheel(-38, 12, 4),
  geoWheel(40, 10, 3.6),
]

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
