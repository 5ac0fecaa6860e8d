import { expect, it } from 'vitest'
import { angleVector } from '../../../src/shared/geometry/angle'
import { polylineResampled } from '../../../src/shared/geometry/polyline'
import { isSmallRing } from './small-rings'
import { smoothLine } from './smooth-line'

it.each([
  ['a hexagon', 6, false],
  ['a circle', 60, true],
])('judges %s of 40 pixels by what its sides are', (_, sides, isSmall) => {
  const ring = Array.from({ length: sides + 1 }, (_, i) => {
    const { x, y } = angleVector((360 * i) / sides + 10)
    return { x: 20 * x, y: 20 * y }
  })
  expect(isSmallRing(smoothLine(polylineResampled(ring, 150).slice(0, -1), true, 1))).toBe(isSmall)
})
