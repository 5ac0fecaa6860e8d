/*
 * Sews random herringbone blocks and searches the stitches above the under-sewing for long ones
 * that follow neither diagonal and stay uncovered; the helper gives their middles, and for these
 * seeds the list has to be empty.
 */
import { expect, it } from 'vitest'
import { randomBlock } from '../../../bench/sewing/random-objects'
import { angleWithin, vectorAngle } from '../../../src/shared/geometry/angle'
import { type Point, pointDistance, pointMiddle } from '../../../src/shared/geometry/point'
import { polylineNearest } from '../../../src/shared/geometry/polyline'
import { segmentDistance } from '../../../src/shared/geometry/segment'
import { vectorBetween } from '../../../src/shared/geometry/vector'
import { ringPoints } from '../flat-region'
import { sewObject } from '../sew-object'

/** Stitches of a herringbone that lie across its strips, far from every edge, and that no later stitch covers. */
function waysInSight(seed: number): Point[] {
  const shape = randomBlock(seed, 'herringbone')
  const { body, underSewn } = sewObject(shape)
  const needles = ringPoints(body).slice(underSewn)
  return needles.slice(0, -1).flatMap((from, i) => {
    const to = needles[i + 1]
    // 0 on either diagonal, 45 for a level or upright stitch: one at 50° gives 5 and is pattern,
    // one at 80° gives 35 and may be a way.
    const slant = Math.abs((angleWithin(vectorAngle(vectorBetween(from, to)), 180) % 90) - 45)
    const middle = pointMiddle(from, to)
    // The stitch that follows directly is no cover, as it begins where this one ends. Being a
    // function, this long search runs only for stitches that pass the cheaper tests.
    const isCovered = () =>
      needles.slice(i + 2, -1).some((a, k) => segmentDistance(a, needles[i + 3 + k], middle) < 2)
    const isWay =
      pointDistance(from, to) > 15 &&
      slant > 15 &&
      [shape.points, ...(shape.holes ?? [])].every(
        (ring) => polylineNearest(ring, middle, true)!.distance > 8,
      )
    return isWay && !isCovered() ? [middle] : []
  })
}

it.each([
  ['cut by a hole', 264],
  ['with a speck beside its last tile', 118],
  ['with bays', 119],
])('hides the ways between the strips of an area %s', (_, seed) => {
  expect(waysInSight(seed)).toEqual([])
})
