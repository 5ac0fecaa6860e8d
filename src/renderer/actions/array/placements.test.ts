import { expect, it } from 'vitest'
import { pointTransformed, transformRotation } from '../../../shared/geometry/transform'
import { circularArrayPlacements, gridArrayOffsets, gridCopiesMeet } from './placements'

it.each([
  ['rows and columns from the original on', [2, 3, 40, 30], '400,0 800,0 0,300 400,300 800,300'],
  ['typed halves counted up', [1, 2.5, 10, 10], '100,0 200,0'],
  ['no copies', [1, 1, 40, 40], ''],
] as const)('a grid has %s', (_, [rows, columns, x, y], offsets) => {
  const places = gridArrayOffsets(rows, columns, x, y).map(({ dx, dy }) => `${dx},${dy}`)
  expect(places.join(' ')).toBe(offsets)
})

it.each([
  ['side by side', [2, 3, 40, 12], false],
  ['in a row, wider than their spacing', [1, 2, 39, 12], true],
  ['in a column, which needs no room beside it', [3, 1, 1, 12], false],
  ['in a column, higher than their spacing', [3, 1, 40, 11], true],
] as const)('says whether copies lie on each other: %s', (_, [rows, columns, x, y], expected) => {
  const motif = { minX: 100, minY: 0, maxX: 500, maxY: 120 }
  expect(gridCopiesMeet(gridArrayOffsets(rows, columns, x, y), motif)).toBe(expected)
})

it.each([
  ['evenly all the way round', 8, 360, [45, 90, 135, 180, 225, 270, 315]],
  ['along an arc to its end', 4, 90, [30, 60, 90]],
])('a circle is laid %s', (_, count, spanDeg, expected) => {
  const pivot = { x: 500, y: 500 }
  const motif = { x: 500, y: 100 }
  const degrees = (keepUpright: boolean) =>
    circularArrayPlacements(count, spanDeg, pivot, motif, keepUpright).map((copy) => copy.degrees)
  expect([degrees(false), degrees(true)]).toEqual([expected, expected])
})

it('stands copies upright on the ring', () => {
  const motif = { x: 500, y: 100 }
  const [copy] = circularArrayPlacements(4, 360, { x: 500, y: 500 }, motif, true)
  const turned = pointTransformed(motif, transformRotation(copy.degrees, { x: 500, y: 500 }))
  const upright = pointTransformed(turned, transformRotation(-copy.degrees, copy.uprightPivot))
  expect([upright.x, upright.y].map(Math.round)).toEqual([900, 500])
})
