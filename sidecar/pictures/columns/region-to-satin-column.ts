// The engine method "regionToSatinColumn": one satin column over all of an area.
import { type Point, pointDistance } from '../../../src/shared/geometry/point'
import { polylineLength } from '../../../src/shared/geometry/polyline'
import { ringSimplified } from '../../../src/shared/geometry/polyline-simplified'
import { regionArea } from '../../../src/shared/geometry/regions/region'
import { ringRegions } from '../../../src/shared/geometry/regions/region-operations'
import { ringArea, ringLength } from '../../../src/shared/geometry/ring'
import { sewnOutline } from '../../../src/shared/outlines/shape-outline'
import type { SatinColumnAnswer, SatinColumnRequest } from '../../../src/shared/tracing/traced/region-columns'
import { listParam, recordParam } from '../../protocol/params'
import { sectionedRails } from './rails'
import { shapeSections } from './sections'

export function regionToSatinColumn(params: SatinColumnRequest): SatinColumnAnswer {
  const points = listParam(params, 'points')
  const shape = recordParam(params, 'shape', {})
  const ring = singleRing(sewnOutline({ ...shape, points }))
  const columns = ring ? shapeSections(evenRing(ring)).map(sectionedRails) : []
  if (!columns.length) return { ok: false }
  const { railA, railB } = columns.reduce((best, other) => (other.cost < CHEAPER * best.cost ? other : best))
  return Math.max(polylineLength(railA), polylineLength(railB)) < SHORTEST_COLUMN
    ? { ok: false }
    : { ok: true, railA, railB, paired: true }
}

/** A column across the first one costs clearly less, or single nodes would decide how a disc lies. */
const CHEAPER = 0.95
/** A column has a length, in document units. */
const SHORTEST_COLUMN = 5
/** What else an outline that crosses itself may hold, as a share of its area. */
const LEFT_OVER = 0.02

/** The outline without crossings; null for one that holds several areas, or runs round one. */
function singleRing(outline: readonly Point[]): readonly Point[] | null {
  const areas = ringRegions(outline).sort((a, b) => regionArea(b) - regionArea(a))
  const [largest, ...others] = areas
  if (!largest) return null
  const rest = [...others.map(regionArea), ...largest.holes.map(ringArea)].reduce(
    (sum, area) => sum + area,
    0,
  )
  return rest > LEFT_OVER * regionArea(largest) ? null : largest.points
}

/** A long thin shape has more: its nodes lie no farther apart than half its width. More than these take seconds. */
const FEWEST_NODES = 300
const MOST_NODES = 1200
/** Nodes on one line are moved off it by this, in document units: no triangle is flat then. */
const OFF_THE_LINE = 1e-3

/** The ring with nodes so near to each other that every part of it is crossed from node to node. */
function evenRing(points: readonly Point[]): Point[] {
  const ring = ringSimplified(points, 0.2)
  const length = ringLength(ring)
  const halfWidth = ringArea(ring) / length
  const step = Math.max(length / MOST_NODES, Math.min(length / FEWEST_NODES, halfWidth))
  return ring.flatMap((from, i) => {
    const to = ring[(i + 1) % ring.length]
    const count = Math.max(1, Math.ceil(pointDistance(from, to) / step))
    return Array.from({ length: count }, (_, part) => {
      const share = part / count
      const off = (4 * share * (1 - share) * OFF_THE_LINE * count) / (pointDistance(from, to) || 1)
      const [dx, dy] = [to.x - from.x, to.y - from.y]
      return { x: from.x + dx * share + dy * off, y: from.y + dy * share - dx * off }
    })
  })
}
