import { corner, fringe, k, type Piece } from '../../drawing'

/** Soft locks of wool along a way, with both of its ends. */
export const wool = (way: Piece, locks: number, height = 4.4): Piece => {
  const [first, last] = [way.nodes[0], way.nodes[way.nodes.length - 1]].map(corner)
  return k`${[first]}, ${fringe(way, locks, height, { style: 'soft' })}, ${[last]}`
}

/** A ball of it round the origin. */
export const pompom = (across: number, down: number, locks = 11): Piece =>
  k`${Array.from({ length: locks }, (_, i) => {
    const spot = (share: number, reach: number) => {
      const turn = (2 * Math.PI * (i + share)) / locks
      return { x: reach * across * Math.cos(turn), y: reach * down * Math.sin(turn) }
    }
    return [{ ...spot(0, 0.9), corner: true as const }, spot(0.25, 1.02), spot(0.5, 1.06), spot(0.75, 1.02)]
  }).flat()}`
