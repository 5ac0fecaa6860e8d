/*
 * Checks that outlineChange finds the transform again from the nodes alone, and answers null when
 * no single transform carries all of them.
 */
import { expect, it } from 'vitest'
import {
  pointsTransformed,
  transformMove,
  transformRotation,
  transformScale,
  transformSequence,
} from '../../../shared/geometry/transform'
import { outlineChange } from './outline-change'

const line = [
  { x: 10, y: 20 },
  { x: 60, y: 70 },
]
const area = [...line, { x: 20, y: 90 }, { x: 11, y: 40 }]

it.each([
  ['moved', line, transformMove(30, -5)],
  ['turned', line, transformRotation(35, { x: 4, y: 9 })],
  ['moved', area, transformMove(30, -5)],
  ['mirrored and stretched', area, transformScale(-2, 0.5, { x: 7, y: 7 })],
  ['turned and scaled', area, transformSequence(transformRotation(35), transformScale(1.5, 3))],
])('an outline that was %s takes its stitches along', (_, before, transform) => {
  const change = outlineChange(before, pointsTransformed(before, transform))!
  for (const [key, value] of Object.entries(transform))
    expect(change[key as keyof typeof change]).toBeCloseTo(value, 6)
})

it('an outline with another node, or another place of one, does not', () => {
  const [first, ...others] = area
  // Three nodes always fit some transform, so the fourth decides: moving the first would carry
  // (11, 40) about 16 units off, yet it stayed.
  expect(outlineChange(area, [{ x: 0, y: 0 }, ...others])).toBeNull()
  expect(outlineChange(area, [first, first, ...others])).toBeNull()
  // Coinciding nodes span nothing, so the division gives NaN, which is never below the tolerance.
  expect(outlineChange([first, first], line)).toBeNull()
})
