// What the drawings of tools and of trades share.
import { k, type Node, type Piece } from '../drawing'

/** Drawn along the level axis; the lower half is the mirror image of the upper one. */
export const symmetric = (upper: Iterable<Node>): Piece => {
  const nodes = [...upper]
  return k`${nodes}, ${nodes.toReversed().flatMap((node) => (node.y === 0 ? [] : [{ ...node, y: -node.y }]))}`
}

/** A wood chisel, its blade to the right. */
export const chisel = (): Piece =>
  symmetric(
    k`-62 0, -60 -5, -52 -6.2, -34 -7.6, -15 -8 c, -15 -6.2 c, -6 -6.2 c, 0 -3.4 c, 2 -6.4 c, 60 -7 c`,
  )
