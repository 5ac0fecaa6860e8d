// What the drawings of tools and of trades share.
import { box, k, type Node, type Piece, slot } from '../drawing'

/** Drawn along the level axis; the lower half is the mirror image of the upper one. */
export const symmetric = (upper: Iterable<Node>): Piece => {
  const nodes = [...upper]
  return k`${nodes}, ${nodes.toReversed().flatMap((node) => (node.y === 0 ? [] : [{ ...node, y: -node.y }]))}`
}

/** A wood chisel, its blade to the right; the ground edge lies apart. */
export const chisel = (): Piece[] => [
  symmetric(k`-64 -5, -60 -9.4, -54 -10 c, -54 -8.4 c, -40 -10.4, -26 -9.6, -16 -7 c`).holed(
    slot(k`-45 0, -25 0`, 3),
  ),
  symmetric(k`-12.6 -8.4 c, -6 -8.4 c, -3 -4 c, 6 -4 c, 12 -5, 17 -9 c, 50 -9 c`),
  box(53, -9, 66, 9),
]
