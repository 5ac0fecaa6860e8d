// Unicorns and fairy things of straight edges.
import { arc, k, type Piece, paned, star } from '../../../drawing'

/** The mane runs down the neck in steps. */
export const head = (): Piece =>
  paned(
    k`6 -112, 13 -76, 25 -62, 41 -38, 44 -30, 42 -23, 34 -20, 24 -25, 10 -30, 3 -22, -2 0, -34 0, -28 -16, -36 -24,
      -24 -36, -31 -46, -16 -54, -19 -66, -5 -68, -5 -80, 3 -72`,
    k`5 -58, 19 -55, 10 -45`,
    k`-12 -46, -1 -38, -14 -26`,
    k`-3 -28, -10 -7, -21 -7`,
  )

export const wand = (): Piece[] => [
  star(5, 26, 11)
    .at(14, -70)
    .straight()
    .holed(star(5, 11, 5).at(14, -70)),
  k`-48 -4, -2 -52, 5 -46, -40 2, -45 2, -48 -1`.straight(),
]

export const wings = (): Piece[] => {
  const right = [
    paned(k`4 -62, 10 -96, 28 -120, 40 -126, 44 -104, 38 -80, 20 -62`, k`14 -72, 20 -96, 36 -114, 34 -84`),
    paned(k`4 -56, 20 -54, 34 -46, 38 -30, 30 -12, 24 -10, 10 -32`, k`14 -45, 30 -40, 26 -20`),
  ]
  return [...right, ...right.map((piece) => piece.mirrored())]
}

export const rainbow = (): Piece[] =>
  [56, 43, 30].map((radius) =>
    k`${arc(radius + 5, 180, 360, 6, 0, -4)}, ${arc(radius - 5, 360, 180, 6, 0, -4)}`.straight(),
  )

export const toadstool = (): Piece[] => [
  paned(
    k`-16 -90, 16 -90, 40 -72, 50 -52, -50 -52, -40 -72`,
    k`-6 -82, 8 -82, 10 -74, -5 -72`,
    k`-30 -72, -20 -74, -16 -62, -30 -60`,
    k`18 -72, 28 -71, 31 -61, 19 -60`,
  ),
  paned(k`-16 -47, 16 -47, 20 0, -20 0`, k`0 -32, 6 -24, 6 -5, -6 -5, -6 -24`),
]

export const moonAndStar = (): Piece[] => [
  k`${arc(48, 300, 60, 8, 0, -54)}, ${arc(40, 117, 243, 6, 18, -54)}`.straight(),
  star(5, 17, 7.4).at(28, -58).straight(),
]

export const horn = (): Piece =>
  paned(
    k`0 -112, 17 0, -17 0`,
    k`-10.4 -14, 9 -24, 8 -31, -9.4 -21`,
    k`-7.4 -38, 5.8 -45, 5 -52, -6.4 -45`,
    k`-4.2 -62, 2.8 -66, 2.2 -72, -3.2 -68.6`,
  )
