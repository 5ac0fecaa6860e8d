/*
 * Makes regular rings with a point about every pixel, smooths them and checks that only the round
 * ones count as small.
 */
import { expect, it } from 'vitest'
import { angleVector } from '../../../../src/shared/geometry/angle'
import { polylineLength, polylineResampled } from '../../../../src/shared/geometry/polyline'
import { isSmallRing } from './small-rings'
import { smoothLine } from './smooth-line'

it.each([
  ['a hexagon of 40 pixels', 6, 20, false],
  ['a circle of 40 pixels', 60, 20, true],
  ['a square of 18 pixels', 4, 13, false],
  ['a circle of 18 pixels', 60, 9, true],
])('judges %s by what its sides are', (_, sides, radius, isSmall) => {
  const ring = Array.from({ length: sides + 1 }, (_, i) => {
    const { x, y } = angleVector((360 * i) / sides + 10)
    return { x: radius * x, y: radius * y }
  })
  // The hexagon is 120 pixels round, under the limit of 150, so its straight sides must rule it
  // out.
  expect(
    isSmallRing(smoothLine(polylineResampled(ring, Math.round(polylineLength(ring))).slice(0, -1), true, 1)),
  ).toBe(isSmall)
})
