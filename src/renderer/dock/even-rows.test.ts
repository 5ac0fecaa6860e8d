import { expect, it } from 'vitest'
import { evenWidth } from './even-rows'

it.each([
  ['all in one row', [100, 50, 50], 300, 200],
  ['a last one alone', [100, 100, 100, 100], 350, 200],
  ['one that is longer than all others', [300, 50, 50, 50], 420, 300],
  ['three rows', [60, 60, 60, 60, 60, 60], 130, 120],
])('shares out %s', (_, widths, width, even) => {
  expect(evenWidth(widths, width)).toBe(even)
})
