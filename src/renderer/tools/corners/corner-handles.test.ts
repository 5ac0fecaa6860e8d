/*
 * Checks the arithmetic between radius and depth in both directions, then which corners get a
 * handle and which handles are taken together.
 */
import { expect, it } from 'vitest'
import { sampleShape, square } from '../../../shared/document/design-fixtures'
import { regularRing } from '../../../shared/geometry/point-fixtures'
import { cornerHandles, handleDepth, handlesAt, radiusFromDepth } from './corner-handles'

// At 90° the sine of half the angle is 0.707. For 2 mm, or 20 units, round gives 20 × (1 / 0.707 -
// 1) = 8.28 and bevel 20 × 0.5 / 0.707 = 14.14.
it.each([
  ['round', 2, 8.28],
  ['bevel', 2, 14.14],
  ['sharp', 2, 0],
  ['round', null, 0],
] as const)('the handle of a %s corner of %s mm lies that far inside', (shape, radius, depth) => {
  expect(handleDepth(shape, radius, 90)).toBeCloseTo(depth, 2)
})

// One millimetre of round lies 4.14 units deep, so a depth of 10 gives 2.41, rounded to 2.4; sharp
// counts as round. A negative depth ends at the smallest radius and a huge one at the largest.
it.each([
  ['round', 10, 2.4],
  ['sharp', 10, 2.4],
  ['bevel', 10, 1.4],
  ['round', -3, 0.5],
  ['round', 9999, 25],
] as const)('a %s corner drawn to %s gets a radius', (shape, depth, radius) => {
  expect(radiusFromDepth(shape, depth, 90)).toBe(radius)
})

// The depth of 8.28 runs along the diagonal, which is 5.86 on each axis: hence 6, and 94 on the
// far sides.
it('has a handle at each corner that can be set, and changes those at one place together', () => {
  const block = sampleShape({ corners: { shape: 'round', radiusMm: 2 } })
  expect(
    cornerHandles(block).map(({ node, place }) => [node, Math.round(place.x), Math.round(place.y)]),
  ).toEqual([
    [0, 6, 6],
    [1, 94, 6],
    [2, 94, 94],
    [3, 6, 94],
  ])
  expect(cornerHandles(sampleShape({ textGroupId: 'rose' }))).toEqual([])
  const beside = sampleShape({ id: 'beside', points: square(100, 100) })
  const sharp = sampleShape({ id: 'sharp' })
  const ids = handlesAt([sharp, beside], { x: 104, y: 3 }, 1).map(({ shapeId }) => shapeId)
  expect(ids).toEqual(['sharp', 'beside'])
})

it('has a handle at every corner of a shape with twelve, each of which turns by 30°', () => {
  const shape = sampleShape({ points: regularRing(12, 100) })
  expect(cornerHandles(shape).map(({ node }) => node)).toEqual([...shape.points.keys()])
})
