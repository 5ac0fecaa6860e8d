import { behind, corner, k, type Node, type Piece } from '../../../drawing'

interface Swell {
  readonly height?: number
  readonly depth?: number
}

/** A strip of sea from x to x: so many crests that rise to y. */
export function sea(
  from: number,
  to: number,
  y: number,
  crests: number,
  { height = 3, depth = 6 }: Swell = {},
): Piece {
  const step = (to - from) / crests
  const trough = (i: number) => corner({ x: from + i * step, y: y + height })
  const waves = Array.from({ length: crests }, (_, i): Node[] => [
    trough(i),
    { x: from + (i + 0.25) * step, y: y + 0.3 * height },
    { x: from + (i + 0.5) * step, y },
    { x: from + (i + 0.75) * step, y: y + 0.3 * height },
  ])
  const bottom = y + height + depth
  return k`${waves.flat()}, ${[trough(crests)]}, ${to} ${bottom} c, ${from} ${bottom} c`
}

/** A hull whose keel the waves hide. */
export const afloat = (hull: Piece, water: Piece): Piece[] => [...behind(hull, [water]), water]
