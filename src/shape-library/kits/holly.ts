// Holly of curves: a leaf grows to the right from the origin.
import { dot, k, type Piece, placed } from '../drawing'

/** Three spines on each side. */
export const hollyLeaf = (length: number, half: number): Piece => {
  const edge =
    k`0.1 0.34, 0.26 1 c, 0.35 0.6, 0.45 0.56, 0.54 1 c, 0.62 0.56, 0.7 0.48, 0.8 0.8 c, 0.88 0.36`.scaled(
      length,
      half,
    )
  return k`0 0 c, ${edge.scaled(1, -1)}, ${length} 0 c, ${edge.nodes.toReversed()}`
}

export const berries = (places: Piece, size = 4.4): Piece[] => placed(dot(0, 0, size), places)
