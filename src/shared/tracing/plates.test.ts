import { expect, it } from 'vitest'
import { points } from '../geometry/point-fixtures'
import { widestBendMm } from './plates'

it.each([
  ['a bent stroke as wide as satin', points(0, 0, 66, 0, 66, 334, 400, 334, 400, 400, 0, 400), true],
  [
    'a fork of such strokes',
    points(0, 0, 500, 0, 500, 66, 283, 66, 283, 400, 217, 400, 217, 66, 0, 66),
    true,
  ],
  ['a broader one', points(0, 0, 90, 0, 90, 410, 500, 410, 500, 500, 0, 500), false],
  ['a short bar', points(0, 0, 250, 0, 250, 66, 0, 66), false],
  ['a spoon', points(0, 0, 500, 0, 500, -50, 650, -50, 650, 90, 500, 90, 500, 40, 0, 40), false],
])('tells that %s may be wider where it bends: %#', (_, outline, mayBe) => {
  expect(widestBendMm(outline, [], 7) !== null).toBe(mayBe)
})
