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
    k`92 -46 c, 90 -38, 80 -34, 66 -32, 56 -24, 54 -8, 61 0 c, 42 0 c, 39 -14, 32 -22, 14 -32, -6 -36, -18 -30, -22 -16, -18 -6, -10 0 c, -34 0 c, -40 -10,
      -48 -22, -48 -40, -40 -58, -22 -69, 0 -70, 20 -62, 36 -52, 50 -54, 54 -58 c, 55 -67, 64 -69, 68 -60 c, 78 -57, 86 -51`,
    stroke(taper(13, 7), k`-42 -46, -60 -40, -76 -26, -96 -20`),
  ).holed(dot(73, -49, 3), crease(k`61 -58, 66 -46, 62 -36`, 4.4), crease(k`81 -51, 82 -44, 78 -37`, 3.8))
