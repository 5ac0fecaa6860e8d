// A hedgehog and a ferret.
import { crease, dot, fused, k, type Piece, stroke, taper } from '../../../drawing'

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

/** Long and slinky, its back arched, with a mask over its eyes. */
export const ferret = (): Piece =>
  fused(
    k`26 -50, 30 -58 c, 31 -67, 40 -68, 44 -60 c, 54 -57, 64 -49, 73 -43 c, 74 -37, 66 -33, 54 -31, 45 -26, 39 -16, 40 -6,
      48 -3, 48 0 c, 30 0 c, 26 -10, 18 -18, 0 -20, -18 -20, -22 -12, -20 -5, -12 -3, -12 0 c, -32 0 c, -40 -8,
      -48 -20, -47 -34, -36 -45, -14 -47, 8 -46`,
    stroke(taper(13, 7), k`-40 -32, -56 -26, -70 -14, -86 -8`),
  ).holed(dot(54, -46, 3.2), crease(k`43 -55, 45 -46, 42 -37`, 4.4))
