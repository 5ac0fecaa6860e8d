import { corner, fringe, k, type Piece } from '../../drawing'

/** Soft locks of wool along a way, with both of its ends. */
export const wool = (way: Piece, locks: number, height = 4.4): Piece => {
  const [first, last] = [way.nodes[0], way.nodes[way.nodes.length - 1]].map(corner)
  return k`${[first]}, ${fringe(way, locks, height, { style: 'soft' })}, ${[last]}`
}
