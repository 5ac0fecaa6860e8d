import { corner, k, type Piece } from '../../../drawing'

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

/** Under a bridge or before a city that stands on the line y = 0. */
export const river = () => waves(-62, 62, 6, 5.4, 2.8, 13)
