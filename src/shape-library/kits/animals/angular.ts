import { Piece } from '../../drawing/piece'

/** A curved outline with straight edges: its corners stay, and of the other nodes one in so many. */
export const angular = (outline: Piece, every: number, first = 0): Piece =>
  new Piece(outline.nodes.filter((node, i) => node.corner || i % every === first)).straight()

/** An eye among straight edges. */
export const angularEye = (x: number, y: number, size: number): Piece =>
  new Piece([
    { x: x - size, y },
    { x, y: y - 0.8 * size },
    { x: x + size, y },
    { x, y: y + 0.8 * size },
  ]).straight()
