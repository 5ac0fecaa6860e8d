/*
 * Sews small shapes with and without pins and checks where the thread begins, ends and travels.
 * Columns have to meet their pins exactly, while areas and lines with rounded corners have to stop
 * at the curve. The pattern fills are sewn twice, and the plain result serves as the measure for
 * the one with pins or a border, so that a stray thread shows as places far from the plain
 * pattern.
 */
import { expect, it } from 'vitest'
import { sampleBlock, sampleBorder, sampleColumn, sampleLine } from '../../bench/sewing/sample-shapes'
import { outlineOfSize, sampleOutlines } from '../../bench/sewing/samples'
import { flatPointAt, pointList } from '../../src/shared/geometry/flat-points'
import { pointDistance } from '../../src/shared/geometry/point'
import { polylineNearest, polylineResampled } from '../../src/shared/geometry/polyline'
import { sewObject } from './sew-object'
import { SHORTEST_STITCH } from './thread'

/** 2 by 6 mm. */
const bar = sampleColumn({
  points: [
    { x: 0, y: 0 },
    { x: 0, y: 60 },
    { x: 20, y: 60 },
    { x: 20, y: 0 },
  ],
  railSplit: 2,
})

it('starts and ends a column at its pins without a tiny stitch', () => {
  for (const underSew of [true, false]) {
    const sewAttributes = { ...bar.sewAttributes, underSew }
    for (const entryPointIndex of [0, 1, 2, 3]) {
      for (const exitPointIndex of [0, 1, 2, 3]) {
        const { body } = sewObject({ ...bar, sewAttributes, entryPointIndex, exitPointIndex })
        const at = (index: number) => flatPointAt(body, index)
        // The body is a flat list of x and y, so it holds half as many needle points as numbers.
        const last = body.length / 2 - 1
        expect([at(0), at(last)]).toEqual([bar.points[entryPointIndex], bar.points[exitPointIndex]])
        expect(pointDistance(at(0), at(1))).toBeGreaterThanOrEqual(SHORTEST_STITCH)
        expect(pointDistance(at(last - 1), at(last))).toBeGreaterThanOrEqual(SHORTEST_STITCH)
      }
    }
  }
})

it.each([
  ['an area', sampleBlock({ points: bar.points }, 'fill')],
  ['a line', sampleLine({ points: bar.points }, 'running')],
])('no thread of %s leads out to the node of a rounded corner that it is pinned to', (_, shape) => {
  const { body } = sewObject({
    ...shape,
    corners: { shape: 'round', radiusMm: 1 },
    entryPointIndex: 1,
    exitPointIndex: 1,
  })
  const toNode = pointList(body).map((place) => pointDistance(place, bar.points[1]))
  // A curve of radius 10 units passes 10 · (√2 − 1) ≈ 4.1 units from the node. Above 2.5 no needle
  // has gone out to it; below 6 both ends still lie at the curve beside it.
  expect(Math.min(...toNode)).toBeGreaterThan(2.5)
  expect(Math.max(toNode[0], toNode.at(-1)!)).toBeLessThan(6)
})

it.each(['crossStitch', 'stippling'] as const)(
  'no thread of a %s leads to a pin that its pattern does not reach',
  (type) => {
    for (const mm of [12, 22, 45]) {
      const star = sampleBlock(outlineOfSize(sampleOutlines.star, mm), type)
      const pattern = pointList(sewObject(star).body)
      const pinned = pointList(sewObject({ ...star, entryPointIndex: 0, exitPointIndex: 4 }).body)
      // Resampling also measures places between needle points: a long stitch to a pin could
      // otherwise cross open cloth unnoticed.
      const beside = polylineResampled(pinned, 1000).map((place) => polylineNearest(pattern, place)!.distance)
      expect(Math.max(...beside)).toBeLessThan(3)
    }
  },
)

it('a stippling ends beside its border, to which no thread leads through it', () => {
  const circle = sampleBlock(outlineOfSize(sampleOutlines.circle, 40), 'stippling')
  const { borderAttributes } = sampleBorder(sampleOutlines.circle, 'satin')
  const pattern = pointList(sewObject(circle).body)
  const sewn = polylineResampled(pointList(sewObject({ ...circle, borderAttributes }).body), 1000)
  // What remains is the border and whatever thread leads to it. Those places have to stay within
  // 20 units, or 2 mm, of the outline, whereas a thread through the middle would be far deeper.
  const added = sewn.filter((place) => polylineNearest(pattern, place)!.distance > 3)
  const inside = added.map((place) => polylineNearest(circle.points, place, true)!.distance)
  expect(Math.max(...inside)).toBeLessThan(20)
})
