// Which nodes of a curve are corners, where its drawing doesn't say it: those that turn much, unless they are steps of a
// coarsely drawn arc.
import { radians, turnAngle } from '../../../shared/geometry/angle'
import { cornerFlags, distinctNodes } from '../../../shared/geometry/curve-corners'
import { type Point, pointDistance } from '../../../shared/geometry/point'

/** How a shape may be stretched: as drawn, and as a click places a wide one. Corners are corners in either. */
export const SQUARE: readonly Stretch[] = [{ x: 1, y: 1 }]
export const WIDE: readonly Stretch[] = [...SQUARE, { x: 1.3, y: 0.8 }]

export interface Stretch {
  readonly x: number
  readonly y: number
}

/** Steps of an arc turn less than this, in degrees, one about as much as the next. */
export const MOST_ARC_TURN = 60
const LEAST_NEIGHBOUR_TURN = 5
const MOST_UNEVEN = 3
/** By how much smoothing may move a step of an arc, in the frame from -1 to 1. */
const MOST_MOVED = 1 / 60

export function foundCorners(ring: readonly Point[], stretches: readonly Stretch[] = SQUARE): number[] {
  const kept = distinctNodes(ring, true, 1e-9)
  if (kept.length < 3) return []
  const found = stretches.map((stretch) => {
    const nodes = stretched(
      kept.map((index) => ring[index]),
      stretch,
    )
    const isSharp = cornerFlags(nodes, true, null, false)
    const turns = ringTurns(nodes)
    return nodes.map((_, i) => isSharp[i] && !isArcStep(nodes, turns, i))
  })
  return kept.filter((_, i) => found.some((corners) => corners[i]))
}

export const stretched = (ring: readonly Point[], { x, y }: Stretch): Point[] =>
  ring.map((point) => ({ x: point.x * x, y: point.y * y }))

export const ringTurns = (ring: readonly Point[]): number[] =>
  ring.map((node, i) =>
    turnAngle(ring[(i + ring.length - 1) % ring.length], node, ring[(i + 1) % ring.length]),
  )

function isArcStep(nodes: readonly Point[], turns: readonly number[], i: number): boolean {
  const count = nodes.length
  const before = (i + count - 1) % count
  const after = (i + 1) % count
  const turn = turns[i]
  const neighbours = [turns[before], turns[after]]
  if (!neighbours.every((other) => other * turn > 0 && Math.abs(other) < MOST_ARC_TURN)) return false
  const sizes = neighbours.map(Math.abs)
  if (Math.abs(turn) >= MOST_ARC_TURN || Math.min(...sizes) < LEAST_NEIGHBOUR_TURN) return false
  if (Math.abs(turn) > MOST_UNEVEN * Math.max(...sizes)) return false
  const edge = Math.min(pointDistance(nodes[before], nodes[i]), pointDistance(nodes[i], nodes[after]))
  return (edge / 2) * Math.tan(radians(Math.abs(turn)) / 4) <= MOST_MOVED
}
