// Summer in straight edges.
import { box, k, type Piece, placed, rhomb } from '../../../drawing'

export const palmIsland = (): Piece[] => {
  const trunk = [0, 1, 2, 3].map((i) => {
    const [y, wide] = [-16 - 19 * i, 6.6 - 0.8 * i]
    const foot = i ? y : -19.4
    return k`${3 * i - wide} ${foot}, ${3 * i + wide} ${foot}, ${3 * i + 2.2 + wide} ${y - 16},
      ${3 * i + 3.8 - wide} ${y - 16}`
  })
  const frond = ([degrees, length]: readonly [number, number]) =>
    k`7 -1.8, 22 -6, ${length} -1.2, ${length} 1.2, 22 5, 7 1.8`.at(12, -95, degrees)
  return [
    k`-46 0, -34 -12, -10 -17, 16 -17, 38 -12, 52 0`,
    ...trunk,
    ...[
      [-170, 44] as const,
      [-130, 40] as const,
      [-60, 40] as const,
      [-15, 46] as const,
      [25, 40] as const,
    ].map(frond),
  ].map((piece) => piece.straight())
}

export const pineapple = (): Piece[] => [
  k`-14 -86, 14 -86, 26 -70, 28 -40, 22 -12, 10 0, -10 0, -22 -12, -28 -40, -26 -70`
    .straight()
    .holed(
      placed(
        rhomb(4.4, 5.4),
        k`-6 -72, 6 -72, -12 -58, 0 -58, 12 -58, -18 -44, -6 -44, 6 -44, 18 -44, -12 -30, 0 -30, 12 -30, -6 -16, 6 -16`,
      ),
    ),
  k`-12 -90, -26 -112, -8 -100, -6 -126, 2 -104, 10 -128, 12 -100, 28 -114, 14 -90`.straight(),
]

/** Of upright boards, its door shut. */
export const beachHut = (): Piece => {
  const boards = [14, 21.6].flatMap((x) => [box(x, -54, x + 2.8, -12), box(-x - 2.8, -54, -x, -12)])
  return k`-30 -6, -30 -60, -36 -60, 0 -92, 36 -60, 30 -60, 30 -6, 36 -6, 36 0, -36 0, -36 -6`
    .straight()
    .holed(
      rhomb(6).at(0, -71),
      k`-9 -6, -9 -54, 9 -54, 9 -6, 6.2 -6, 6.2 -51.2, -6.2 -51.2, -6.2 -6`,
      box(-3, -46, 3, -38),
      boards,
    )
}
