// Some needle points of a placed photo, by which it is found again however it was moved, resized, turned or mirrored.
import { type Point, pointDistance } from '../geometry/point'
import {
  farCorners,
  pointTransformed,
  type Transform,
  transformInverse,
  transformOfCorners,
} from '../geometry/transform'
import type { PhotoMark } from './placed-records'

/** Farther from where the others tell it to be, a needle point was moved alone, or others were added before it. */
const ASTRAY = 3

/** Three far apart and one more, each with its place in the photo. None for thread that lies on one line. */
export function photoMarks(points: readonly Point[]): PhotoMark[] {
  const corners = farCorners(points)
  return corners ? [...corners, points.length >> 1].map((index) => ({ index, ...points[index] })) : []
}

/** What brings the photo from its own place to where this object of it lies; null when that can't be told. */
export function photoTransform(points: readonly Point[], marks: readonly PhotoMark[] = []): Transform | null {
  const places = marks.map(({ index }) => points[index])
  if (marks.length < 4 || !places.every(Boolean)) return null
  const transform = transformOfCorners(marks, places)
  const isTrue = transform && pointDistance(pointTransformed(marks[3], transform), places[3]) <= ASTRAY
  return isTrue && transformInverse(transform) ? transform : null
}
