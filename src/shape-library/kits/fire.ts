// Flames and fires of straight edges.
import { k, type Piece, strip, without } from '../drawing'

/** Of a candle; its middle is on the origin. */
export const flame = (size = 0.2): Piece =>
  k`0 -1, 0.34 -0.3, 0.5 0.07, 0.44 0.41, 0.22 0.6, -0.22 0.6, -0.44 0.41, -0.5 0.07, -0.34 -0.3`.scaled(size)

/** One that leans to a side, of a lamp or a torch; from -1 to 1. */
export const blaze = (): Piece =>
  k`0.06 -1, 0.12 -0.62, 0.44 -0.24, 0.62 0.14, 0.6 0.5, 0.38 0.84, 0.1 1, -0.16 1, -0.44 0.84, -0.62 0.48,
    -0.58 0.1, -0.4 -0.18,
    -0.3 0.08, -0.18 -0.14, -0.16 -0.5`

/** A fire with its bright heart, from -0.95 to 0.56. */
export const fire = (): Piece =>
  k`0.04 -0.95, 0.16 -0.56, 0.36 -0.3, 0.42 -0.56, 0.6 -0.06, 0.56 0.3, 0.3 0.56, -0.3 0.56, -0.56 0.26,
    -0.58 -0.1, -0.4 -0.5,
    -0.26 -0.26, -0.14 -0.52`.holed(k`0.02 -0.12, 0.2 0.16, 0.16 0.34, -0.16 0.34, -0.2 0.14`)

/** Two logs, one over the other. */
export const crossedLogs = (across: number, y: number): Piece[] => {
  const way = k`${-across} ${y - 0.2}, ${across} ${y + 0.2}`
  return [strip(0.15, way), ...without(strip(0.15, way).mirrored(), strip(0.31, way))]
}
