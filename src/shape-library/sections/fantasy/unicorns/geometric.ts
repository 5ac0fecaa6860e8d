// Unicorns and fairy things of straight edges.
import { arc, both, k, ngon, type Piece, paned, star } from '../../../drawing'

/** The horn, the locks of the mane and the head stand apart. */
export const head = (): Piece[] => [
  paned(
    k`-4 -66, -5 -84, 8 -70, 20 -66, 33 -46, 46 -28, 45 -18, 36 -13, 27 -17, 16 -18, 6 -12, 10 0, -26 0, -22 -26, -14 -50`,
    k`15 -53, 22 -52, 19 -45, 13 -47`,
  ),
  k`9 -74.5, 31 -115, 34.6 -113.4, 20 -70`.straight(),
  k`-8 -70, -17 -53, -40 -50, -30 -68, -10 -80`.straight(),
  k`-18 -50, -25 -27, -50 -26, -39 -46`.straight(),
  k`-26 -24, -30 0, -56 0, -48 -22`.straight(),
]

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
    k`-12 -104, 12 -104, 32 -95, 46 -80, 54 -60, 50 -50, -50 -50, -54 -60, -46 -80, -32 -95`,
    ngon(6, 10).at(1, -82),
    ngon(6, 7.4).at(-28, -70),
    ngon(6, 7.4).at(29, -69),
  ),
  paned(k`-20 -45, 20 -45, 22 -20, 30 0, -30 0, -22 -20`, k`0 -34, 8 -26, 8 -4, -8 -4, -8 -26`),
]

/** Its inner edge lies off the middle, so that it thins towards both tips. */
export const moonAndStar = (): Piece[] => [
  k`${arc(50, 308, 52, 14, 0, -54)}, ${arc(41, 66, 294, 11, 14, -54)}`.straight(),
  star(5, 18, 8).at(26, -54).straight(),
]

/** Turns that lie on one another, each wider than the one above it, between two ears. */
export const horn = (): Piece[] => {
  const reach = (y: number) => 3 + 0.15 * (y + 118)
  const turns = [-118, -97, -77, -57, -37, -17].map((top, i) => {
    const foot = top + (i ? 17.4 : 18.4)
    const [above, below] = [i ? reach(top) : 1.4, reach(foot)]
    return k`${-above} ${top + 6}, ${above} ${i ? top - 6 : top}, ${below + 2.4} ${(top + foot) / 2 - 5},
      ${below} ${foot - 7}, ${-below} ${foot + 5}, ${-below - 2.4} ${(top + foot) / 2 + 5}`.straight()
  })
  const ear = paned(k`26 4, 25 -22, 39 -56, 54 -26, 50 4`, k`34 -3, 33 -20, 39 -38, 46 -24, 43 -3`)
  return [...turns, ...both(ear)]
}
