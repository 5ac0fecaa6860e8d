// In which order the contours of an object are sewn when the thread can't be cut between them, and the shortest ways from
// one to the next.
import { type Point, pointBetween, pointDistance } from '../../../src/shared/geometry/point'
import { polylineCrossings, polylineNearest } from '../../../src/shared/geometry/polyline'
import { type Contour, wayAlong } from '../contour'
import { Ground } from '../ground'
import { regionOf } from '../region'
import { Thread } from '../thread'

const MOST_NODES = 200

export interface TracedContour {
  contour: Contour
  /** Where sewing it begins and ends. */
  seam: Point
  /** From the seam of the contour before: along that contour, then across. */
  way: Point[]
}

/** @param seamOf where to begin on a contour, best near a place */
export function contoursInTurn(
  outline: Contour,
  holes: readonly Contour[],
  seamOf: (contour: Contour, near?: Point) => Point,
): TracedContour[] {
  const rings = [outline, ...holes].map(({ points }) => points)
  const ground = holes.length > 0 ? new Ground(regionOf(rings[0], rings.slice(1))) : null
  const left = new Set(holes)
  const traced: TracedContour[] = [{ contour: outline, seam: seamOf(outline), way: [] }]
  while (left.size > 0) {
    const before = traced[traced.length - 1]
    let best: { contour: Contour; from: Point; to: Point; distance: number } | null = null
    for (const contour of left) {
      const bridge = shortestBridge(before.contour.points, contour.points)
      if (!best || bridge.distance < best.distance) best = { contour, ...bridge }
    }
    const { contour, to } = best!
    left.delete(contour)
    const seam = seamOf(contour, to)
    const from = polylineNearest(before.contour.points, seam, true)!.point
    traced.push({
      contour,
      seam,
      way: [
        ...wayAlong(before.contour, before.seam, from),
        ...wayAcross(from, seam, rings, ground!).slice(1),
      ],
    })
  }
  return traced
}

/** Straight across when no contour is in the way. */
function wayAcross(from: Point, to: Point, rings: readonly (readonly Point[])[], ground: Ground): Point[] {
  const between = [pointBetween(from, to, 0.01), pointBetween(from, to, 0.99)]
  if (rings.every((ring) => polylineCrossings(between, ring, true).length === 0)) return [from, to]
  const thread = new Thread()
  thread.to(from.x, from.y)
  ground.runTo(thread, to.x, to.y)
  const needles = thread.needles()
  return Array.from({ length: thread.count }, (_, i) => ({ x: needles[i * 2], y: needles[i * 2 + 1] }))
}

/** The nearest places of two contours, looked for from the nodes of both. */
function shortestBridge(one: readonly Point[], other: readonly Point[]) {
  let best = { from: one[0], to: other[0], distance: pointDistance(one[0], other[0]) }
  for (const from of nodesOf(one)) {
    const { point, distance } = polylineNearest(other, from, true)!
    if (distance < best.distance) best = { from, to: point, distance }
  }
  for (const to of nodesOf(other)) {
    const { point, distance } = polylineNearest(one, to, true)!
    if (distance < best.distance) best = { from: point, to, distance }
  }
  return best
}

/** No more nodes than it takes to find a short way. */
function nodesOf(ring: readonly Point[]): readonly Point[] {
  const every = Math.ceil(ring.length / MOST_NODES)
  return every > 1 ? ring.filter((_, i) => i % every === 0) : ring
}
