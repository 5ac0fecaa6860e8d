import { expect, it } from 'vitest'
import { meantValue } from './round-values'

it.each([
  ['a round number is held where pixels pass it over', 4.47, 19.8, 0.05, 4.5],
  ['between two of them every step counts', 4.7, 19.8, 0.05, 4.7],
  ['a right angle too', 91, 359, 1, 90],
  ['a fine slider has them all', 0.49, 2, 0.01, 0.49],
])('%s', (_, dragged, range, step, meant) => {
  expect(meantValue(dragged, range, step, 217)).toBeCloseTo(meant)
})
