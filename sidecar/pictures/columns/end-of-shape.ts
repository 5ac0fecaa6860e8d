// Where a column's rails end: at the two corners of a blunt end, or together at the tip of a round or pointed one.
import { type Point, pointDistance } from '../../../src/shared/geometry/point'
import { segmentDistance } from '../../../src/shared/geometry/segment'
import {
  type Vector,
  vectorBetween,
  vectorCross,
  vectorDot,
  vectorLength,
  vectorUnit,
} from '../../../src/shared/geometry/vector'

/** An edge faces the way that the shape runs when it leans from its square by less than about 50 degrees. */
const FACES = 0.62
/** The front of a blunt end takes up so much of the width, and is so straight, in its own widths. */
const LEAST_WIDTH = 0.5
const STRAIGHT_WITHIN = 0.15
/** Where there are no sides behind the front, it is one itself. */
const SIDES = 0.08
/** Rounded corners belong to the front as far as they run much as it does, within 25 degrees. */
const RUNS_ALONG = 0.9

/** Nodes of an outline that runs round the end, from one side to the other; the shape comes to it along `way`. */
export const railEnds = (outline: readonly Point[], way: Vector): [number, number] =>
  bluntFront(outline, way) ?? tipOf(outline, way)

/** The node that lies farthest out. */
function tipOf(outline: readonly Point[], way: Vector): [number, number] {
  const places = outline.map((point) => vectorDot(point, way))
  const tip = places.indexOf(Math.max(...places))
  return [tip, tip]
}

/** The two corners of an end that is cut off; null when the sides run together instead. */
function bluntFront(outline: readonly Point[], way: Vector): [number, number] | null {
  const last = outline.length - 1
  const across = vectorBetween(outline[0], outline[last])
  const side = Math.sign(vectorCross(way, across)) || 1
  const edges = outline.slice(1).map((point, i) => vectorUnit(vectorBetween(outline[i], point)))
  const stretch = (belongs: (edge: Vector) => boolean): [number, number] => {
    const belong = edges.map(belongs)
    return [belong.indexOf(true), belong.lastIndexOf(true) + 1]
  }

  const [from, to] = stretch((edge) => side * vectorCross(way, edge) > FACES)
  if (from < 0) return null
  const [left, right] = [outline[from], outline[to]]
  const width = pointDistance(left, right)
  const sides = [pointDistance(outline[0], left), pointDistance(right, outline[last])]
  if (Math.min(...sides) < SIDES * width) return null
  const bulge = Math.max(...outline.slice(from, to + 1).map((point) => segmentDistance(left, right, point)))
  if (width < LEAST_WIDTH * vectorLength(across) || bulge > STRAIGHT_WITHIN * width) return null
  const front = vectorUnit(vectorBetween(left, right))
  return stretch((edge) => vectorDot(edge, front) > RUNS_ALONG)
}
