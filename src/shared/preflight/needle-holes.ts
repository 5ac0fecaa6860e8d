// Where the needle goes down again and again until the cloth gives way.
import type { FlatPoints } from '../geometry/flat-points'
import type { Point } from '../geometry/point'
import { segmentDistance } from '../geometry/segment'
import { UNITS_PER_MM } from '../geometry/units'
import type { LaidDesign } from '../machine-files/lay-blocks'
import { CLUSTER_EDGE_BAND_MM, CLUSTER_RADIUS_MM, CLUSTER_WARN_POINTS } from './limits'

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
  if (count < atLeast) return NO_CLUSTER
  const cells = new Map<number, number[]>()
  const cellOf = (i: number, right = 0, down = 0) =>
    (Math.floor(needles[i * 2 + 1] / RADIUS) + down) * 1e6 + Math.floor(needles[i * 2] / RADIUS) + right
  for (let i = 0; i < count; i++) {
    const cell = cellOf(i)
    const members = cells.get(cell)
    if (members) members.push(i)
    else cells.set(cell, [i])
  }

  const isInner = new Map<number, boolean>()
  const inner = (i: number) => {
    let known = isInner.get(i)
    if (known === undefined) {
      known = isAwayFromEdges({ x: needles[i * 2], y: needles[i * 2 + 1] }, rings)
      isInner.set(i, known)
    }
    return known
  }
  const neighbours = (i: number, counts: (j: number) => boolean) => {
    let near = 0
    for (let down = -1; down <= 1; down++) {
      for (let right = -1; right <= 1; right++) {
        for (const j of cells.get(cellOf(i, right, down)) ?? []) {
          const dx = needles[j * 2] - needles[i * 2]
          const dy = needles[j * 2 + 1] - needles[i * 2 + 1]
          if (dx * dx + dy * dy <= RADIUS * RADIUS && counts(j)) near++
        }
      }
    }
    return near
  }

  let fullest = NO_CLUSTER
  for (let i = 0; i < count; i++) {
    if (neighbours(i, () => true) < atLeast || !inner(i)) continue
    const near = neighbours(i, inner)
    if (near > fullest.count) fullest = { count: near, at: { x: needles[i * 2], y: needles[i * 2 + 1] } }
  }
  return fullest
}

/** Inside by the even-odd rule, and no edge nearer than the band. */
export function isAwayFromEdges(
  point: Point,
  rings: readonly (readonly Point[])[],
  band = EDGE_BAND,
): boolean {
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

/** A needle goes through the same hole when it comes down so near, in steps of the machine. */
const HOLE_REACH = 1

export interface WornHole {
  readonly count: number
  readonly at: Point
  readonly blocks: readonly number[]
}

/** The hole that the needle goes through most often, whatever objects sew there. */
export function wornHole({ count, x, y, starts }: LaidDesign): WornHole | null {
  const keyOf = (column: number, line: number) => line * 65_536 + column
  const holes = new Map<number, number>()
  for (let i = 0; i < count; i++) {
    const key = keyOf(x[i], y[i])
    holes.set(key, (holes.get(key) ?? 0) + 1)
  }
  const near = (atX: number, atY: number) => {
    let sum = 0
    for (let down = -HOLE_REACH; down <= HOLE_REACH; down++) {
      for (let right = -HOLE_REACH; right <= HOLE_REACH; right++)
        sum += holes.get(keyOf(atX + right, atY + down)) ?? 0
    }
    return sum
  }
  let worst = -1
  let most = 0
  for (let i = 0; i < count; i++) {
    if ((holes.get(keyOf(x[i], y[i])) ?? 0) < 2) continue
    const sum = near(x[i], y[i])
    if (sum > most) [worst, most] = [i, sum]
  }
  if (worst < 0) return null
  const isThere = (i: number) =>
    Math.abs(x[i] - x[worst]) <= HOLE_REACH && Math.abs(y[i] - y[worst]) <= HOLE_REACH
  const blocks = starts.flatMap((start, block) => {
    const end = starts[block + 1] ?? count
    for (let i = start; i < end; i++) if (isThere(i)) return block
    return []
  })
  return { count: most, at: { x: x[worst], y: y[worst] }, blocks }
}
