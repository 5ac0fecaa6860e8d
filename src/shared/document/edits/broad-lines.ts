// A line that is sewn there and back, with thread beside thread, is as broad as a pen's. Thread doesn't grow with a design: drawn apart, the
// two would be an outline with bare cloth in it.
import { type Box, boxExpanded, pointsBox } from '../../geometry/box'
import { BoxGrid } from '../../geometry/box-grid'
import { type Point, pointDistance, pointMiddle } from '../../geometry/point'
import { segmentNearestPoint } from '../../geometry/segment'
import { pointTransformed, type Transform } from '../../geometry/transform'
import { vectorBetween, vectorDot, vectorSum, vectorUnit } from '../../geometry/vector'
import { THREAD_WIDTH_BODY } from '../../threads/thread-width'

/** So near is the other thread, round a corner, too. */
const BESIDE = 1.5 * THREAD_WIDTH_BODY
/** Thread lies beside a place of a line, not before or behind it: so much of the way there may lead along the line. */
const MOST_ALONG = 0.7

/** A closed line made larger: its middle is where `scale` has it, and its threads are as near to that as before. */
export function broadLineScaled(points: readonly Point[], scale: Transform): Point[] {
  const end = (i: number) => points[(i + 1) % points.length]
  const grid = BoxGrid.of(points.map((point, i) => pointsBox([point, end(i)]) as Box))
  return points.map((point, i) => {
    const along = vectorUnit(vectorBetween(points.at(i - 1)!, end(i)))
    const isBeside = (place: Point) =>
      Math.abs(vectorDot(along, vectorUnit(vectorBetween(point, place)))) < MOST_ALONG
    const beside = grid
      .meeting(boxExpanded(pointsBox([point])!, BESIDE))
      .filter((at) => at !== i && at !== (i || points.length) - 1)
      .map((at) => segmentNearestPoint(points[at], end(at), point))
      .filter((place) => pointDistance(place, point) < BESIDE && isBeside(place))
      .sort((a, b) => pointDistance(a, point) - pointDistance(b, point))[0]
    if (!beside) return pointTransformed(point, scale)
    const middle = pointMiddle(point, beside)
    return vectorSum(pointTransformed(middle, scale), vectorBetween(middle, point))
  })
}
