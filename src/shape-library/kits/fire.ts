// Flames and fires of straight edges.
import { k, kite, type Piece, strip, without } from '../drawing'

/** Of a candle; its middle is on the origin. */
export const flame = (size = 0.2): Piece => kite(0.55 * size, size, 0.6 * size, 0.62)

/** A fire with its bright heart, from -0.95 to 0.56. */
export const fire = (): Piece =>
  k`0.04 -0.95, 0.16 -0.56, 0.36 -0.3, 0.42 -0.56, 0.6 -0.06, 0.56 0.3, 0.3 0.56, -0.3 0.56, -0.56 0.26, -0.58 -0.1, -0.4 -0.5,
    -0.26 -0.26, -0.14 -0.52`.holed(k`0.02 -0.12, 0.2 0.16, 0.16 0.34, -0.16 0.34, -0.2 0.14`)

/** Two logs, one over the other. */
export const crossedLogs = (across: number, y: number): Piece[] => {
  const way = k`${-across} ${y - 0.2}, ${across} ${y + 0.2}`
  return [strip(0.15, way), ...without(strip(0.15, way).mirrored(), strip(0.31, way))]
}
