// Rosettes as prizes have them: a ring of pleats, and the swallow tails that hang behind it.
import { around, corner, k, type Piece, slot, spot } from '../drawing'

/** Pleats about the origin: round at their ends, or pointed. */
export function pleats(count: number, radius: number, ends: 'round' | 'pointed' = 'round'): Piece {
  const node = (i: number, share: number, reach: number) =>
    spot(reach * radius, (360 * (i + share)) / count - 90)
  const edge = Array.from({ length: count }, (_, i) => [
    corner(node(i, 0, 0.9)),
    ...(ends === 'pointed'
      ? [corner(node(i, 0.5, 1))]
      : [node(i, 0.25, 0.98), node(i, 0.5, 1), node(i, 0.75, 0.98)]),
  ])
  return k`${edge.flat()}`.holed(around(count, slot(k`${0.6 * radius} 0, ${0.8 * radius} 0`)))
}

/** It hangs from the origin and leans to the left by so many degrees. */
export const swallowTail = (length: number, width: number, degrees = 0): Piece =>
  k`${-width / 2} 0 c, ${width / 2} 0 c, ${width / 2 + 1} ${length} c, 0 ${length - width / 2} c,
    ${-width / 2 - 1} ${length} c`.turned(degrees)
