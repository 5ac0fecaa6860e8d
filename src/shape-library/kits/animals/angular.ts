import { k, type Piece } from '../../drawing'

/** A curved outline with straight edges: its corners stay, and of the other nodes one in so many. */
export const angular = (outline: Piece, every: number, first = 0): Piece =>
  k`${outline.nodes.filter((node, i) => node.corner || i % every === first)}`.straight()

/** An eye among straight edges. */
export const angularEye = (x: number, y: number, size: number): Piece =>
  k`${-size} 0, 0 ${-0.8 * size}, ${size} 0, 0 ${0.8 * size}`.at(x, y)
