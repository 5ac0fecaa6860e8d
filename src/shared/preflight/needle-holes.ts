// Where the needle goes down again and again until the cloth gives way.
import type { FlatPoints } from '../geometry/flat-points'
import type { Point } from '../geometry/point'
import { segmentDistance } from '../geometry/segment'
import { UNITS_PER_MM } from '../geometry/units'
import type { LaidDesign } from '../machine-files/lay-blocks'
import { CLUSTER_EDGE_BAND_MM, CLUSTER_RADIUS_MM, CLUSTER_WARN_POINTS } from './limits'
import { NeedleCells } from './needle-cells'

const RADIUS = CLUSTER_RADIUS_MM * UNITS_PER_MM
const EDGE_BAND = CLUSTER_EDGE_BAND_MM * UNITS_PER_MM

export interface NeedleCluster {
  readonly count: number
  readonly at: Point | null
}
const NO_CLUSTER: NeedleCluster = { count: 0, at: null }

/**
 * The fullest circle round a needle point, among those that lie away from every edge. Only where at least so many points
 * lie close together is it worth to ask how far the edge is.
 */
export function fullestCircle(
  needles: FlatPoints,
  rings: readonly (readonly Point[])[],
  atLeast = CLUSTER_WARN_POINTS,
): NeedleCluster {
  const count = needles.length / 2
  const x = Float64Array.from({ length: count }, (_, i) => needles[i * 2])
  const y = Float64Array.from({ length: count }, (_, i) => needles[i * 2 + 1])
  const cells = new NeedleCells(x, y, count, RADIUS)

  const isInner = new Map<number, boolean>()
  const inner = (i: number) => {
    const known = isInner.get(i) ?? isAwayFromEdges({ x: x[i], y: y[i] }, rings)
    isInner.set(i, known)
    return known
  }

  let fullest = NO_CLUSTER
  for (let i = 0; i < count; i++) {
    if (cells.crowd(i) < atLeast) continue
    const near = cells.near(i)
    if (near.length < atLeast || near.length <= fullest.count || !inner(i)) continue
    const inside = near.filter(inner).length
    if (inside > fullest.count) fullest = { count: inside, at: { x: x[i], y: y[i] } }
  }
  return fullest
}

/** Inside by the even-odd rule, and no edge nearer than the band. */
function isAwayFromEdges(point: Point, rings: readonly (readonly Point[])[], band = EDGE_BAND): boolean {
  let isInside = false
  for (const ring of rings) {
    for (let i = 0, j = ring.length - 1; i < ring.length; j = i++) {
      const a = ring[j]
      const b = ring[i]
      if (segmentDistance(a, b, point) < band) return false
      const crosses = a.y > point.y !== b.y > point.y
      if (crosses && point.x < a.x + ((b.x - a.x) * (point.y - a.y)) / (b.y - a.y)) isInside = !isInside
    }
  }
  return isInside
}

/** The needle goes through one hole when it comes down so near, in steps of the machine. */
export const HOLE_REACH = 1.5
const HOLE_CELL = 5

export interface WornHole {
  readonly count: number
  readonly at: Point
  /** The objects that sew there. */
  readonly blocks: readonly number[]
}

/** The hole that the needle goes through most often, whatever objects sew there; null when none is worn. */
export function wornHole(
  { count, x, y, starts }: Pick<LaidDesign, 'count' | 'starts'> & Record<'x' | 'y', ArrayLike<number>>,
  atLeast = CLUSTER_WARN_POINTS,
): WornHole | null {
  const cells = new NeedleCells(x, y, count, HOLE_CELL)
  let worst: number[] = []
  for (let i = 0; i < count; i++) {
    if (cells.crowd(i) < atLeast) continue
    const near = cells.near(i, HOLE_REACH)
    if (near.length >= atLeast && near.length > worst.length) worst = near
  }
  if (!worst.length) return null
  const isIn = (block: number) => worst.some((i) => i >= starts[block] && i < (starts[block + 1] ?? count))
  return {
    count: worst.length,
    at: { x: x[worst[0]], y: y[worst[0]] },
    blocks: starts.flatMap((_, block) => (isIn(block) ? block : [])),
  }
}
