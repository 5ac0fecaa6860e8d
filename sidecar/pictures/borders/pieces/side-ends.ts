// Where two straight sides meet in a corner that is rounded a little, each side ends at a corner of its own. A smooth node there would
// bend the whole side once the area grows, and the small round closes up.
import { type Point, pointDistance } from '../../../../src/shared/geometry/point'
import { vectorBetween, vectorDot, vectorUnit } from '../../../../src/shared/geometry/vector'
import type { DrawnPiece } from './drawn-piece'

/** The round ends within so many node distances of the corner. Each side is so many times as long. */
const ROUNDED_WITHIN = 2.5
const SIDE_LENGTH = 5
/** As cosines. Sides that leave the corner nearly the same way are those of a stroke with a round end. */
const STRAIGHT = 0.995
const ROUND_END = 0.5

export function withSideEnds({ nodes, corners }: DrawnPiece, closed: boolean, nearest: number): DrawnPiece {
  const count = nodes.length
  const at = (i: number): Point | undefined => nodes[closed ? (i + count) % count : i]
  const isCorner = (i: number) => corners[closed ? (i + count) % count : i]
  /** The way of the side that begins a node from the corner; null where it is curved, or the corner isn't rounded. */
  const sideFrom = (corner: number, step: 1 | -1): Point | null => {
    const [end, far, beyond] = [1, 2, 3].map((steps) => at(corner + step * steps))
    if (!end || !far || isCorner(corner + step)) return null
    const round = pointDistance(nodes[corner], end)
    if (round > ROUNDED_WITHIN * nearest || pointDistance(end, far) < SIDE_LENGTH * round) return null
    const way = vectorUnit(vectorBetween(end, far))
    if (isCorner(corner + 2 * step) || !beyond) return way
    return vectorDot(way, vectorUnit(vectorBetween(end, beyond))) > STRAIGHT ? way : null
  }
  const ends = new Set<number>()
  for (let corner = 0; corner < count; corner++) {
    if (!corners[corner]) continue
    const [before, after] = [sideFrom(corner, -1), sideFrom(corner, 1)]
    if (before && after && vectorDot(before, after) < ROUND_END)
      for (const step of [-1, 1]) ends.add((corner + step + count) % count)
  }
  return ends.size
    ? { nodes, corners: corners.map((corner, i) => corner || ends.has(i)) }
    : { nodes, corners }
}
