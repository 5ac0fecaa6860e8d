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
    k`22 -56, 28 -68, 31 -73 c, 30 -82, 40 -85, 44 -76 c, 56 -74, 67 -65, 76 -59 c, 78 -52, 69 -47, 55 -45, 46 -40, 39 -28, 38 -12,
      40 -4, 48 -3, 48 0 c, 30 0 c, 26 -10, 19 -19, 4 -22, -14 -20, -18 -12, -16 -5, -8 -3, -8 0 c, -30 0 c, -40 -8,
      -48 -22, -46 -38, -34 -50, -14 -52, 6 -48`,
    stroke(taper(15, 8), k`-38 -34, -56 -28, -72 -16, -90 -12`),
  ).holed(dot(55, -61, 3.4), crease(k`43 -71, 45 -61, 42 -51`, 4.4))
