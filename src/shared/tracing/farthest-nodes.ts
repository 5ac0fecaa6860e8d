// Sizes are read from the nodes of objects. Where a curve of the artwork's edge bulges out between two nodes, a ring 50 mm wide would
// pass for one of 48, so a node stands where it reaches farthest.
import { type Box, boxUnion, pointsBox } from '../geometry/box'
import { cubicAt } from '../geometry/cubic-curve'
import { curvedRingCubics } from '../geometry/curved-outline'
import type { Point } from '../geometry/point'
import type { PlannedObject, PlannedRegion } from './region-objects'

/** So far may a curve reach beyond the nodes, in document units. */
const UNSEEN = 0.3
/** So many places of each curve are looked at. */
const PLACES = 16
/** A node this near along the curve, as a share of it, moves there: two close nodes would dent the curve. */
const NEAR = 0.3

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
  const grown = ({ entry, sewn }: PlannedObject): PlannedObject => ({
    entry: FARTHEST.reduce((kept, far, side) => reaching(kept, far, reached[side]), entry),
    sewn,
  })
  return regions.map(({ objects, whole }) => ({ objects: objects.map(grown), whole: grown(whole) }))
}

export const nodesBox = ({ entry: { points, railA, railB } }: PlannedObject): Box | null =>
  boxUnion([points, railA, railB].map((line) => pointsBox(line ?? [])))

type Entry = PlannedObject['entry']

/** With a node at the farthest place of its curve when that lies beyond what the nodes of the artwork reach. */
function reaching(entry: Entry, far: (point: Point) => number, reached: number): Entry {
  const { type, points, cornerNodes, cornersExplicit } = entry
  if (type !== 'curvedBlock' || !points) return entry
  const curves = curvedRingCubics(points, cornerNodes, cornersExplicit)
  // Nodes that lie on one another are one for the curve.
  if (curves.length !== points.length) return entry
  const best = { node: -1, share: 0, point: points[0], distance: reached + UNSEEN }
  curves.forEach((curve, node) => {
    for (let k = 1; k < PLACES; k++) {
      const point = cubicAt(curve, k / PLACES)
      const distance = far(point)
      if (distance > best.distance) Object.assign(best, { node, share: k / PLACES, point, distance })
    }
  })
  if (best.node < 0) return entry
  const next = (best.node + 1) % points.length
  const near = best.share < NEAR ? best.node : best.share > 1 - NEAR ? next : null
  if (near !== null && !cornerNodes?.includes(near))
    return { ...entry, points: points.with(near, best.point) }
  return {
    ...entry,
    points: points.toSpliced(best.node + 1, 0, best.point),
    ...(cornerNodes && { cornerNodes: cornerNodes.map((node) => (node > best.node ? node + 1 : node)) }),
  }
}
