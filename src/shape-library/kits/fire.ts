// Flames and fires of straight edges.
import { fused, half, k, type Piece, strip, without } from '../drawing'

/** Of a candle, of curves; its middle is on the origin. */
export const flame = (size = 0.2): Piece =>
  fused(half`0 -60 c, 10 -34, 26 -8, 28 14, 18 32, 0 37`).scaled(size / 60)

/** One that leans to a side, of a lamp or a torch; from -1 to 1. */
export const blaze = (): Piece =>
  k`0.06 -1, 0.12 -0.62, 0.44 -0.24, 0.62 0.14, 0.6 0.5, 0.38 0.84, 0.1 1, -0.16 1, -0.44 0.84, -0.62 0.48,
    -0.58 0.1, -0.4 -0.18,
    -0.3 0.08, -0.18 -0.14, -0.16 -0.5`

/** A fire of curves with its bright heart, from -0.95 to 0.56. */
export const fire = (): Piece =>
  fused(
    k`3 -57 c, 8 -36, 18 -26, 22 -20, 27 -34 c, 38 -12, 38 14, 22 32, 0 34, -22 32, -38 14, -36 -8, -25 -31 c,
      -20 -18, -14 -14, -8 -30`.holed(half`0 -8 c, 8 2, 14 10, 10 22, 0 25`),
  ).scaled(1 / 60)

/** Two logs, one over the other. */
export const crossedLogs = (across: number, y: number): Piece[] => {
  const way = k`${-across} ${y - 0.2}, ${across} ${y + 0.2}`
  return [strip(0.15, way), ...without(strip(0.15, way).mirrored(), strip(0.31, way))]
}
