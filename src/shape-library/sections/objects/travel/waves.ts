import { corner, k, type Piece, stroke } from '../../../drawing'

/** Water or sand with a scalloped top: so many crests, this much above the level between them. */
export function waves(
  from: number,
  to: number,
  count: number,
  level: number,
  rise: number,
  foot: number,
): Piece {
  const step = (to - from) / count
  const crests = Array.from({ length: count }, (_, i) => [
    corner({ x: from + i * step, y: level }),
    { x: from + (i + 0.5) * step, y: level - rise },
  ]).flat()
  return k`${crests}, ${to} ${level} c, ${to} ${foot} c, ${from} ${foot} c`
}

const RIPPLE = Array.from({ length: 13 }, (_, i) => ({ x: 11 * i - 66, y: [0, -3, 0, 3][i % 4] }))

/** The water under a bridge or before a city that stands on the line y = 0. */
export const ripples = () => [9, 19].map((y) => stroke(5, RIPPLE).at(0, y))
