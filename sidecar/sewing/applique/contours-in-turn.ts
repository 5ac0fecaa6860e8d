// In which order the contours of an object are sewn when the thread can't be cut between them, and the shortest ways from
// one to the next.
import { type Point, pointBetween } from '../../../src/shared/geometry/point'
import { polylineCrossings, polylineNearest, polylineResampled } from '../../../src/shared/geometry/polyline'
import { type Contour, seamNear, wayAlong } from '../contour'
import { Ground } from '../ground'
import { regionOf } from '../region'
import { Thread } from '../thread'

/** Ways are looked for from so many places of a contour. */
const PLACES = 120

export interface TracedContour {
  contour: Contour
  /** Where sewing it begins and ends. */
  seam: Point
  /** From the seam of the contour before: along that contour, then across. */
  way: Point[]
}

/**
 * @param start where to begin on the outline
 * @param clear how far the seams of the holes keep off corners
 */
export function contoursInTurn(
  outline: Contour,
  start: Point,
  holes: readonly Contour[],
  clear: number,
): TracedContour[] {
  const rings = [outline, ...holes].map(({ points }) => points)
  const ground = holes.length > 0 ? new Ground(regionOf(rings[0], rings.slice(1))) : null
  const left = new Set(holes)
  const traced: TracedContour[] = [{ contour: outline, seam: start, way: [] }]
  while (left.size > 0) {
    const before = traced[traced.length - 1]
    const distance = ({ points }: Contour) => polylineNearest(points, before.seam, true)!.distance
    const contour = [...left].reduce((nearest, one) => (distance(one) < distance(nearest) ? one : nearest))
    left.delete(contour)
    const { seam, from } = shortestBridge(before.contour, contour, clear)
    const across = wayAcross(from, seam, rings, ground!)
    traced.push({
      contour,
      seam,
      way: [...wayAlong(before.contour, before.seam, from), ...across.slice(1)],
    })
  }
  return traced
}

/** The seam of a contour from which the way to the one before is shortest. */
function shortestBridge(before: Contour, contour: Contour, clear: number): { seam: Point; from: Point } {
  const ring = [...contour.points, contour.points[0]]
  const bridges = polylineResampled(ring, PLACES).map((place) => {
    const seam = seamNear(contour, place, clear)
    const { point: from, distance } = polylineNearest(before.points, seam, true)!
    return { seam, from, distance }
  })
  return bridges.reduce((shortest, one) => (one.distance < shortest.distance ? one : shortest))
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
