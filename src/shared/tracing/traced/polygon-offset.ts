// Moves an outline outward or inward without changing its number of nodes, so that what is known of a node by its index,
// such as which are corners, stays true.
import { type Point, pointDistance } from '../../geometry/point'
import { ringArea, ringIsClockwise, ringLength } from '../../geometry/ring'
import {
  type Vector,
  vectorBetween,
  vectorCross,
  vectorDot,
  vectorLength,
  vectorRight,
  vectorScaled,
  vectorSum,
  vectorUnit,
} from '../../geometry/vector'

/** A sharp tip moves at most so many times as far as the sides beside it. */
const MITRE_LIMIT = 4
/** The widest loop that is looked for, in edges. */
const LOOP_SPAN = 12

/**
 * The ring grown by a distance, or shrunk by a negative one, whichever way it runs. `shares` says how much of the distance the
 * edge behind each node goes.
 */
export function offsetPolygon(
  points: readonly Point[],
  distance: number,
  shares?: readonly number[],
): Point[] {
  if (points.length < 3 || !distance) return points.map(({ x, y }) => ({ x, y }))
  const toRight = ringIsClockwise(points) ? -distance : distance
  const moved = points.map((point, i) => {
    const before = vectorUnit(vectorBetween(neighbour(points, i, -1, Math.abs(distance)), point))
    const after = vectorUnit(vectorBetween(point, neighbour(points, i, 1, Math.abs(distance))))
    if (!shares) return vectorSum(point, cornerMove(before, after, toRight))
    const [last, own] = [shares[(i + points.length - 1) % points.length], shares[i]].map(
      (share) => share * toRight,
    )
    return vectorSum(
      point,
      last === own ? cornerMove(before, after, own) : unevenMove(before, after, last, own),
    )
  })
  return withoutLoops(moved, Math.abs(distance))
}

/** The next node that is not nearer than the reach: zigzags smaller than the offset itself don't turn it. */
function neighbour(points: readonly Point[], i: number, step: 1 | -1, reach: number): Point {
  const count = points.length
  const at = (steps: number) => points[(i + step * steps + count) % count]
  for (let steps = 1; steps <= count / 2; steps++) {
    if (pointDistance(points[i], at(steps)) >= reach) return at(steps)
  }
  return at(1)
}

/** Along the bisector of a corner, so far that both sides move to their right by the distance. */
function cornerMove(before: Vector, after: Vector, distance: number): Vector {
  const right = vectorRight(before)
  const sum = vectorSum(right, vectorRight(after))
  const isStill = !vectorLength(before) || !vectorLength(after) || vectorLength(sum) < 1e-9
  if (isStill) return { x: 0, y: 0 }
  const bisector = vectorUnit(sum)
  const halfTurn = vectorDot(bisector, right)
  return vectorScaled(bisector, distance / Math.max(1 / MITRE_LIMIT, halfTurn))
}

/** Sides that are so nearly one line don't cross at a corner. */
const NEARLY_STRAIGHT = 0.3

/** So that the side before the corner moves to its right by one distance, and the side after it by another. */
function unevenMove(before: Vector, after: Vector, byBefore: number, byAfter: number): Vector {
  const [one, other] = [vectorRight(before), vectorRight(after)]
  const turn = vectorCross(one, other)
  if (Math.abs(turn) < NEARLY_STRAIGHT) return cornerMove(before, after, (byBefore + byAfter) / 2)
  return {
    x: (byBefore * other.y - byAfter * one.y) / turn,
    y: (byAfter * one.x - byBefore * other.x) / turn,
  }
}

/**
 * Draws the narrow loops that an offset leaves in tight corners together to the point where they cross. A wider one is no loop of
 * an offset: what an outline hardly opens round closes, and its inside stays.
 */
function withoutLoops(points: readonly Point[], distance: number): Point[] {
  const ring = [...points]
  const count = ring.length
  const span = Math.min(LOOP_SPAN, Math.floor(count / 2) - 1)
  for (let i = 0; i < count; i++) {
    for (let edges = span; edges >= 2; edges--) {
      const j = i + edges
      const crossing = properCrossing(ring[i], ring[(i + 1) % count], ring[j % count], ring[(j + 1) % count])
      if (!crossing) continue
      const loop = [crossing, ...Array.from({ length: edges }, (_, k) => ring[(i + 1 + k) % count])]
      if (ringArea(loop) > distance * ringLength(loop)) continue
      for (let k = i + 1; k <= j; k++) ring[k % count] = crossing
      break
    }
  }
  return ring
}

/** Where two edges cross, both of them between their ends. */
function properCrossing(a: Point, b: Point, c: Point, d: Point): Point | null {
  const ab = vectorBetween(a, b)
  const cd = vectorBetween(c, d)
  const ac = vectorBetween(a, c)
  const cross = vectorCross(ab, cd)
  if (Math.abs(cross) < 1e-12) return null
  const isBetween = (share: number) => share > 1e-9 && share < 1 - 1e-9
  const share = vectorCross(ac, cd) / cross
  return isBetween(share) && isBetween(vectorCross(ac, ab) / cross)
    ? vectorSum(a, vectorScaled(ab, share))
    : null
}
