// Baking in straight edges.
import { k, ngon, type Piece, paned, placed, spot, star, strip } from '../../../drawing'

const bar = (way: Piece): Piece => strip(3, way)

export const facetedDoughnut = (): Piece[] => [
  paned(ngon(8, 50, 22.5), star(8, 41.5, 36.5)),
  paned(
    star(8, 38, 33),
    ngon(8, 14, 22.5),
    bar(k`-24 -14, -17 -21`),
    bar(k`18 -20, 25 -13`),
    bar(k`-25 12, -19 20`),
    bar(k`16 21, 25 16`),
  ),
]

export const facetedCroissant = (): Piece[] => {
  const thickness = (turn: number) => 9 + 23 * Math.cos((Math.PI * (turn + 90)) / 136)
  return [
    [-158, -130],
    [-130, -104],
    [-104, -76],
    [-76, -50],
    [-50, -22],
  ].map(([start, end]) => {
    const [from, to] = [start + 2.4, end - 2.4]
    return paned(
      k`${[spot(58 - thickness(from), from), spot(58, from), spot(61, (from + to) / 2), spot(58, to), spot(58 - thickness(to), to)]}`,
    )
  })
}

export const facetedPieSlice = (): Piece[] => {
  /** A place on a pie that lies on the table, by its distance from the middle and its direction. */
  const onPie = (radius: number, turn: number, y = 0) => {
    const place = spot(radius, turn, -66)
    const turned = k`${[place]}`.turned(-38).nodes[0]
    return { x: turned.x, y: 0.62 * turned.y - 40 + y }
  }
  const scallops = Array.from({ length: 9 }, (_, i) => onPie(i % 2 ? 105 : 112, 23 - (46 * i) / 8, -6))
  return [
    paned(k`${[onPie(0, 0), onPie(88, -21), onPie(90, -7), onPie(90, 7), onPie(88, 21)]}`),
    paned(k`${[onPie(0, 0, 3.4), onPie(88, 21, 3.4), onPie(88, 21, 15), onPie(0, 0, 15)]}`),
    paned(
      k`${[onPie(94, -22, -6), onPie(96, -7, -6), onPie(96, 7, -6), onPie(94, 22, -6), onPie(94, 22, 15), onPie(112, 23, 15)]},
        ${scallops}`,
    ),
  ]
}

export const facetedMuffin = (): Piece[] => [
  paned(
    k`-41 -40, -37 -58, -21 -71, 0 -75, 21 -71, 37 -58, 41 -40`,
    ...placed(ngon(6, 4.4), k`-21 -52, 3 -61, 20 -49`),
  ),
  paned(
    k`-32 -36, 32 -36, 24 0, -24 0`,
    bar(k`-15.5 -32, -11.5 -4`),
    bar(k`0 -32, 0 -4`),
    bar(k`15.5 -32, 11.5 -4`),
  ),
]

export const facetedLoaf = (): Piece[] => [
  paned(k`-56 0, -16 0, -16 -34, -12 -37, -18 -58, -36 -66, -54 -58, -60 -37, -56 -34`),
  paned(
    k`-12 -1.2, 36 -15, 36 -48, 40 -52, 33 -72, 14 -80, -20 -75, -31 -70.5, -13.5 -62, -7.5 -37.5, -12 -30`,
    bar(k`-4 -40, 32 -50.5`),
  ),
]

export const facetedMacaron = (): Piece[] => {
  const ruffle = Array.from({ length: 11 }, (_, i) => ({ x: 40 - 8 * i, y: i % 2 ? -9 : -5 }))
  const shell = k`-43 -17, -38 -27, -20 -34, 20 -34, 38 -27, 43 -17, 47.5 -14, 47.5 -9, ${ruffle}, -47.5 -9,
    -47.5 -14`
  return [
    paned(shell, k`-28 -24, -12 -28.5, -20 -18`),
    paned(k`-41 -1.8, 41 -1.8, 41 1.8, -41 1.8`),
    paned(shell.flipped()),
  ]
}
