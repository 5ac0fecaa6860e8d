// Where rows lie far apart, a stitch from one to the next would be seen on the cloth of a notch or a hole: it follows the edge.
import { pointList } from '../../src/shared/geometry/flat-points'
import { type Point, pointBetween, pointDistance, pointMiddle } from '../../src/shared/geometry/point'
import { wayAlong } from './contour'
import type { Ground } from './ground'
import { runningPoints } from './lines/running'
import { ContourIndex } from './patterns/contour-index'
import { areaRings } from './patterns/line-net'
import { RUNNING_STITCH } from './run-stitches'
import type { Thread } from './thread'

/** Thread so near to an edge belongs to it. In document units. */
const BESIDE = 3
/** A stitch is looked at in steps of this length. */
const STEP = 5

/**
 * @param count so many needle points stay as they are
 * @param beyond so far the ends of rows lie beside the edge
 */
export function keepInside(thread: Thread, count: number, ground: Ground, beyond: number): void {
  const contours = new ContourIndex(areaRings(ground.region))
  const isAside = (place: Point) => !contours.isNear(place, BESIDE + beyond)
  /** Of a stretch that no contour crosses. */
  const isSeen = (from: Point, to: Point): boolean => {
    const steps = Math.ceil(pointDistance(from, to) / STEP)
    for (let step = 0; step < steps; step++)
      if (isAside(pointBetween(from, to, step / steps))) return !contours.contains(pointMiddle(from, to))
    return false
  }
  const wayBetween = (from: Point, to: Point): Point[] => {
    const ends = [from, ...contours.crossings(from, to).map(({ point }) => point), to]
    return ends.slice(1).flatMap((end, i) => {
      const begin = ends[i]
      if (!isSeen(begin, end)) return []
      const [leaves, comes] = [begin, end].map((place) => contours.nearest(place)!)
      if (leaves.contour !== comes.contour) return ground.wayBetween(leaves.point, comes.point)
      const edge = { points: contours.contours[leaves.contour], corners: [] }
      return runningPoints(wayAlong(edge, leaves.point, comes.point), false, RUNNING_STITCH)
    })
  }

  const first = Math.max(1, count)
  const sewn = pointList(thread.needles().subarray((first - 1) * 2))
  if (sewn.length < 2) return
  const places: Point[] = []
  let last = sewn[0]
  let isInside = contours.contains(last)
  sewn.slice(1).forEach((to, i) => {
    const wasInside = isInside
    const crosses = contours.crossings(sewn[i], to).length > 0
    if (crosses) isInside = contours.contains(to)
    const isLost = !isInside && isAside(to)
    if (isLost && i < sewn.length - 2) return
    const place = isLost ? contours.nearest(to)!.point : to
    if (crosses || !wasInside || last !== sewn[i]) places.push(...wayBetween(last, place))
    places.push(place)
    last = place
  })
  if (places.some((place, i) => place !== sewn[i + 1])) thread.resew(first, places)
}
