// Sizes are read from the nodes of objects. Where a curve of the artwork's edge bulges out between two nodes, a ring 50 mm wide would
// pass for one of 48, so a node stands where it reaches farthest.
import { type Box, boxUnion, pointsBox } from '../../geometry/box'
import { type CubicCurve, cubicAt } from '../../geometry/cubic-curve'
import { curvedRingCubics } from '../../geometry/curved-outline'
import type { Point } from '../../geometry/point'
import { segmentDistance } from '../../geometry/segment'
import type { PlannedObject, PlannedRegion } from '../regions/region-objects'

/** So far may a curve reach beyond the nodes, in document units. */
const UNSEEN = 0.3
/** So many places of each curve are looked at. */
const PLACES = 16
/** So far may the curve leave where it was, in document units. */
const MOST_OFF = 0.5
/** A corner so near along the curve stands for the farthest place, as a share of the way to the next node. */
const NEAR = 0.3
/** Where moving all nodes between two corners would change the outline, only so many to either side do, or there are more. */
const FEW_NODES = 3

const FARTHEST: readonly ((point: Point) => number)[] = [
  ({ x }) => -x,
  ({ x }) => x,
  ({ y }) => -y,
  ({ y }) => y,
]

export function withFarthestNodes(regions: readonly PlannedRegion[]): readonly PlannedRegion[] {
  const box = boxUnion(regions.flatMap(({ objects }) => objects.map(nodesBox)))
  if (!box) return regions
  const corners = [
    { x: box.minX, y: box.minY },
    { x: box.maxX, y: box.maxY },
  ]
  const reached = FARTHEST.map((far) => Math.max(...corners.map(far)))
  const grown = ({ entry, sewn }: PlannedObject): PlannedObject => ({ entry: reaching(entry, reached), sewn })
  return regions.map(({ objects, whole }) => ({ objects: objects.map(grown), whole: grown(whole) }))
}

export const nodesBox = ({ entry: { points, railA, railB } }: PlannedObject): Box | null =>
  boxUnion([points, railA, railB].map((line) => pointsBox(line ?? [])))

type Entry = PlannedObject['entry']

/**
 * With nodes at the farthest places of its curve when those lie beyond what the nodes of the artwork reach. The others slide along the
 * curve, so that all stay evenly spread: one node added between two others would dent it.
 */
function reaching(entry: Entry, reached: readonly number[]): Entry {
  const { type, points, cornerNodes, cornersExplicit } = entry
  if (type !== 'curvedBlock' || !points) return entry
  const curves = curvedRingCubics(points, cornerNodes, cornersExplicit)
  // Nodes that lie on one another are one for the curve.
  if (curves.length !== points.length) return entry
  const farthest = FARTHEST.map((far, side) => farthestPlace(curves, far, reached[side] - UNSEEN))
  const isUnseen = farthest.some((place, side) => place && place.distance > reached[side] + UNSEEN)
  if (!isUnseen) return entry

  const corners = cornerNodes ?? []
  const isAtCorner = (place: number) => corners.some((node) => between(place, node, points.length) < NEAR)
  const stations = farthest.flatMap((place) => (place && !isAtCorner(place.at) ? [place.at] : []))
  const far = points
    .map((_, node) => node)
    .filter((node) => stations.every((place) => between(place, node, points.length) > FEW_NODES))
  for (const { fixed, more } of [
    { fixed: corners, more: 1 },
    { fixed: [...corners, ...far], more: 1 },
    { fixed: [...corners, ...far], more: 2 },
  ]) {
    const places = spread([...new Set([...fixed, ...stations])], points.length, more)
    const moved = {
      ...entry,
      points: places.map((place) => curveAt(curves, place)),
      ...(cornerNodes && { cornerNodes: corners.map((node) => places.indexOf(node)) }),
    }
    if (keepsCurve(curves, places, moved)) return moved
  }
  return entry
}

/** Places along a ring are counted in nodes: 2.5 lies halfway from the third to the fourth. */
const curveAt = (curves: readonly CubicCurve[], place: number): Point => {
  const node = Math.floor(place)
  return cubicAt(curves[(node + curves.length) % curves.length], place - node)
}

/** How many nodes lie between two places, the shorter way round. */
const between = (a: number, b: number, count: number): number =>
  Math.min(Math.abs(a - b), count - Math.abs(a - b))

function farthestPlace(curves: readonly CubicCurve[], far: (point: Point) => number, least: number) {
  let best: { at: number; distance: number } | null = null
  for (let step = 0; step < curves.length * PLACES; step++) {
    const distance = far(curveAt(curves, step / PLACES))
    if (distance > (best?.distance ?? least)) best = { at: step / PLACES, distance }
  }
  return best
}

/** Places at all the fixed ones, and evenly between them, about as many as there were nodes, or more of them where they moved. */
function spread(fixed: readonly number[], count: number, more: number): number[] {
  const sorted = [...fixed].sort((a, b) => a - b)
  return sorted.flatMap((from, i) => {
    const to = i + 1 < sorted.length ? sorted[i + 1] : sorted[0] + count
    const isKept = Number.isInteger(from) && Number.isInteger(to)
    const steps = isKept ? to - from : Math.max(1, Math.round((to - from) * more))
    return Array.from({ length: steps }, (_, k) => from + ((to - from) * k) / steps)
  })
}

/** Whether the curve through the moved nodes runs where the old one did. */
function keepsCurve(old: readonly CubicCurve[], places: readonly number[], moved: Entry): boolean {
  const curves = curvedRingCubics(moved.points ?? [], moved.cornerNodes, moved.cornersExplicit)
  if (curves.length !== places.length) return false
  return curves.every((curve, i) => {
    const from = places[i]
    const to = i + 1 < places.length ? places[i + 1] : places[0] + old.length
    return [0.25, 0.5, 0.75].every((share) => {
      const at = from + (to - from) * share
      const [before, after] = [curveAt(old, at - 0.1 * (to - from)), curveAt(old, at + 0.1 * (to - from))]
      return segmentDistance(before, after, cubicAt(curve, share)) <= MOST_OFF
    })
  })
}
