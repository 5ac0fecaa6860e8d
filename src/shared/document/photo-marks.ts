// Some needle points of a placed photo, by which it is found again however it was moved, resized, turned or mirrored.
import { type Point, pointDistance } from '../geometry/point'
import {
  pointsTransformed,
  pointTransformed,
  type Transform,
  transformInverse,
  transformSequence,
} from '../geometry/transform'
import { vectorBetween, vectorCross } from '../geometry/vector'
import type { PhotoMark } from './placed-records'

/** Farther from where the others tell it to be, a needle point was moved alone, or others were added before it. */
const ASTRAY = 3

/** Three far apart and one more, each with its place in the photo. None for thread that lies on one line. */
export function photoMarks(points: readonly Point[]): PhotoMark[] {
  if (points.length < 3) return []
  const [first] = points
  const second = farthest(points, (point) => pointDistance(first, point))
  const along = vectorBetween(first, points[second])
  const third = farthest(points, (point) => Math.abs(vectorCross(along, vectorBetween(first, point))))
  if (!third) return []
  return [0, second, third, points.length >> 1].map((index) => ({ index, ...points[index] }))
}

function farthest(points: readonly Point[], distance: (point: Point) => number): number {
  let [found, most] = [0, 0]
  points.forEach((point, index) => {
    const far = distance(point)
    if (far > most) [found, most] = [index, far]
  })
  return found
}

/** What brings the photo from its own place to where this object of it lies; null when that can't be told. */
export function photoTransform(points: readonly Point[], marks: readonly PhotoMark[] = []): Transform | null {
  const places = marks.map(({ index }) => points[index])
  if (marks.length < 4 || !places.every(Boolean)) return null
  const own = transformInverse(throughCorners(marks))
  const transform = own && transformSequence(own, throughCorners(places))
  const isTrue = transform && pointDistance(pointTransformed(marks[3], transform), places[3]) <= ASTRAY
  return isTrue && transformInverse(transform) ? transform : null
}

/** The marks of the same object with other needle points. */
export function photoMarksAgain(
  before: readonly Point[],
  marks: readonly PhotoMark[] | undefined,
  now: readonly Point[],
): PhotoMark[] {
  const transform = photoTransform(before, marks)
  const back = transform && transformInverse(transform)
  return back ? photoMarks(pointsTransformed(now, back)) : []
}

/** Brings the corners of a unit square's first half to the first three points. */
const throughCorners = ([first, second, third]: readonly Point[]): Transform => ({
  a: second.x - first.x,
  b: second.y - first.y,
  c: third.x - first.x,
  d: third.y - first.y,
  e: first.x,
  f: first.y,
})
