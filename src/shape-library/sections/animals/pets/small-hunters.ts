// A hedgehog and a ferret.
import { crease, dot, k, type Piece } from '../../../drawing'

/** The tips of spines on an oval back, from one angle to another. */
const spines = (count: number): Piece =>
  k`${Array.from({ length: 2 * count + 1 }, (_, i) => {
    const turn = ((186 + (112 * (i - (i % 2 ? 0.5 : 0))) / (2 * count)) * Math.PI) / 180
    const reach = i % 2 ? 9 : 0
    return { x: (42 + reach) * Math.cos(turn), y: -12 + (32 + reach) * Math.sin(turn), corner: true as const }
  })}`

export const hedgehog = (): Piece =>
  k`${spines(9)}, 27 -40 c, 29 -49, 38 -48, 39 -39 c, 50 -33, 60 -24, 70 -19 c, 74 -14, 70 -9, 58 -8, 48 -8, 44 -6,
    48 0 c, 30 0 c, 28 -6,
    -8 -6, -8 0 c, -26 0 c, -28 -6, -38 -8`.holed(
    dot(50, -24, 3, 2.7),
    crease(k`24 -38, 31 -28, 27 -14`, 4.4),
    [
      [-20, -34],
      [-2, -38],
      [-12, -20],
      [8, -24],
    ].map(([x, y]) => crease(k`${x - 2} ${y - 5}, ${x + 2} ${y + 5}`, 4)),
  )

export const ferret = (): Piece =>
  k`22 -37, 24 -44, 31 -46, 35 -40 c, 44 -38, 53 -32, 62 -25, 63 -20, 55 -17, 44 -16, 36 -12, 36 -4, 42 -3,
    42 0 c, 28 0 c, 24 -6, 18 -13, 14 -6, 18 -3, 18 0 c, 6 0 c, 3 -8, 0 -14, -14 -17, -28 -16, -26 -8, -20 -3,
    -20 0 c, -32 0 c, -36 -6, -40 -8, -42 -4, -38 -3, -38 0 c, -50 0 c, -54 -10, -64 -8, -78 -6, -92 -10 c,
    -84 -18, -70 -22, -58 -24, -50 -34, -36 -41, -20 -40, -4 -34, 10 -33`.holed(dot(47, -27, 2.4))
