// What castles are built of.
import { k, type Node, type Piece } from '../drawing'

/** The top of a wall from left to right, with its merlons. */
export const battlement = (from: number, to: number, y: number, count: number, height = 8): Node[] => {
  const step = (to - from) / (2 * count - 1)
  return Array.from({ length: 2 * count - 1 }, (_, i) => {
    const top = i % 2 ? y : y - height
    return [
      { x: from + i * step, y: top, corner: true as const },
      { x: from + (i + 1) * step, y: top, corner: true as const },
    ]
  }).flat()
}

/** An opening with a round head on a level sill. */
export const archway = (x: number, y: number, half: number, height: number): Piece =>
  k`${x - half} ${y} c, ${x - half} ${y - height + half}, ${x - 0.7 * half} ${y - height + 0.29 * half},
    ${x} ${y - height}, ${x + 0.7 * half} ${y - height + 0.29 * half}, ${x + half} ${y - height + half}, ${x + half} ${y} c`
