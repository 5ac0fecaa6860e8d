// Christmas in straight edges.
import { blunted, box, fused, k, ngon, type Piece, star } from '../../../drawing'

const pane = (corners: Piece): Piece => k`${blunted(corners.nodes)}`.straight()

export const gingerbreadHouse = (): Piece => {
  const window = (x: number) =>
    [0, 6.1].flatMap((right) =>
      [0, 7.5].map((down) => box(x + right, down - 32, x + right + 3.5, down - 26.5)),
    )
  const drip = (side: 1 | -1, share: number) => {
    const [x, y] = [side * (44 - 44 * share - 5.4), -38 - 46 * share + 5.2]
    return pane(k`${x - 4} ${y - 2.5}, ${x + 4} ${y - 2.5}, ${x} ${y + 3.5}`)
  }
  return k`-36 0, 36 0, 36 -40, 44 -38, 30 -52.6, 30 -74, 20 -74, 20 -63, 0 -84, -44 -38, -36 -40`
    .straight()
    .holed(
      k`-6 -3.5, 6 -3.5, 6 -16, 3 -20, -3 -20, -6 -16`.straight(),
      window(-24),
      window(15),
      k`0 -62, 4 -56, 0 -50, -4 -56`.straight(),
      drip(-1, 0.3),
      drip(-1, 0.52),
      drip(-1, 0.74),
      drip(1, 0.75),
    )
}

export const stockingsOnLine = (): Piece => {
  const places = [
    [-34, 1],
    [0, 1.15],
    [34, 0.95],
  ]
  const hung = (piece: Piece) => places.map(([x, scale]) => piece.at(x, -73 - Math.abs(x) / 6, 0, scale))
  return fused(
    k`-60 -84, 0 -74, 60 -84, 60 -79.5, 0 -69.5, -60 -79.5`.cornered(),
    hung(k`-7 0, 7 0, 7 22, 14 30, 16 36, 10 40, -2 40, -7 34`.cornered()),
  ).holed(hung(box(-4, 7.5, 4, 11.5)))
}

export const doorWithWreath = (): Piece[] => {
  const octagon = (radius: number) => ngon(8, radius, 22.5).at(0, -62)
  return [
    k`-30 0, 30 0, 30 -6, 26 -6, 26 -96, -26 -96, -26 -6, -30 -6`
      .straight()
      .holed(
        box(-18, -32, -4, -12),
        box(4, -32, 18, -12),
        box(-18, -93, -4, -86),
        box(4, -93, 18, -86),
        fused(octagon(19), k`0 -43.5, -12 -36.5, -12 -52, 12 -52, 12 -36.5`.cornered()),
      ),
    fused(octagon(16), k`0 -48, -9 -40, -9 -50`.cornered(), k`0 -48, 9 -50, 9 -40`.cornered()).holed(
      octagon(9.5),
    ),
    octagon(7),
  ]
}

export const cookieTray = (): Piece[] => [
  box(-58, -44, 58, 0).holed(
    [-34, 0, 34].map((x) => box(x - 15, -39, x + 15, -5)),
    box(-55, -30, -52.2, -14),
    box(52.2, -30, 55, -14),
  ),
  star(5, 12.5, 5.4).at(-34, -21),
  k`0 -36, 8 -26, 4 -26, 10 -17, 2 -17, 2 -10, -2 -10, -2 -17, -10 -17, -4 -26, -8 -26`.straight(),
  k`34 -35, 38 -32, 40 -22, 44 -14, 24 -14, 28 -22, 30 -32`.straight(),
]

export const churchInSnow = (): Piece[] => {
  const arch = (x: number, y: number, half: number, high: number) =>
    k`${x - half} ${y}, ${x + half} ${y}, ${x + half} ${y - high}, ${x} ${y - high - 1.4 * half}, ${x - half} ${y - high}`.straight()
  return [
    k`-44 -10, -44 -40, -48 -40, -26 -58, -12 -46, -12 -64, -6 -64, -6 -84, -1.5 -94, -1.5 -98, -4 -98, -4 -101,
      -1.5 -101, -1.5 -104, 1.5 -104, 1.5 -101, 4 -101, 4 -98, 1.5 -98, 1.5 -94, 6 -84, 6 -64, 12 -64, 12 -10`
      .straight()
      .holed(
        arch(-34, -18, 3.5, 12),
        arch(-22, -18, 3.5, 12),
        arch(0, -13.5, 5, 12),
        arch(0, -44, 3, 7),
        k`-26 -50, -22 -46, -26 -42, -30 -46`.straight(),
      ),
    k`-56 0, 56 0, 52 -5, 36 -7, 16 -6.5, -10 -6.5, -34 -6, -52 -4`.straight(),
  ]
}
