// A line that is sewn there and back, with thread beside thread, is as broad as a pen's. Thread doesn't grow with a design: drawn apart, the
// two would be an outline with bare cloth in it.
import { type Box, boxExpanded, pointsBox } from '../../geometry/box'
import { BoxGrid } from '../../geometry/box-grid'
import { SAME_NODE } from '../../geometry/curve-corners'
import { type Point, pointDistance, pointMiddle } from '../../geometry/point'
import { segmentNearestPoint } from '../../geometry/segment'
import { pointTransformed, type Transform } from '../../geometry/transform'
import { vectorBetween, vectorDot, vectorSum, vectorUnit } from '../../geometry/vector'
import { THREAD_WIDTH_BODY } from '../../threads/thread-width'

/** So near is the other thread, round a corner, too. */
const BESIDE = 1.5 * THREAD_WIDTH_BODY
/** It leads back: the cosine between both ways is no more than this. */
const BACK = -0.7
/** So many points of such a line have it beside them. Other lines only meet themselves in places, as in a loop or a sharp corner. */
const LEAST_BESIDE = 0.75

/** A line made larger. Sewn there and back, its middle is where `scale` has it, and its threads are as near to that as before. */
export function broadLineScaled(points: readonly Point[], scale: Transform): Point[] {
  const plain = points.map((point) => pointTransformed(point, scale))
  // A way back ends where the line began.
  if (points.length < 4 || pointDistance(points[0], points.at(-1)!) > SAME_NODE) return plain
  const ring = points.slice(1)
  const back = wayBack(ring)
  if (back.filter(Boolean).length < LEAST_BESIDE * ring.length) return plain
  const scaled = ring.map((point, i) => {
    const middle = pointMiddle(point, back[i] ?? point)
    return vectorSum(pointTransformed(middle, scale), vectorBetween(middle, point))
  })
  return [scaled.at(-1)!, ...scaled]
}

/** The nearest place beside each point where the ring comes back. */
function wayBack(ring: readonly Point[]): (Point | undefined)[] {
  const end = (i: number) => ring[(i + 1) % ring.length]
  const grid = BoxGrid.of(ring.map((point, i) => pointsBox([point, end(i)]) as Box))
  return ring.map((point, i) => {
    const along = vectorUnit(vectorBetween(ring.at(i - 1)!, end(i)))
    return grid
      .meeting(boxExpanded(pointsBox([point])!, BESIDE))
      .filter((at) => vectorDot(along, vectorUnit(vectorBetween(ring[at], end(at)))) < BACK)
      .map((at) => segmentNearestPoint(ring[at], end(at), point))
      .filter((place) => pointDistance(place, point) < BESIDE)
      .sort((a, b) => pointDistance(a, point) - pointDistance(b, point))[0]
  })
}
