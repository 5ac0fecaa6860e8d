/*
 * Feeds made-up bands to isZigzag: one that passes and four that each break a rule.
 */
import { expect, it } from 'vitest'
import { isZigzag } from './zigzag'

/** A band, 25 units wide, through places 50 units apart. */
const band = (heights: readonly number[], width = 25) => {
  const rail = (aside: number) => heights.map((y, i) => ({ x: i * 50, y: y + aside }))
  return { railA: rail(-width / 2), railB: rail(width / 2) }
}

// At a width of 25 only a swing above 3.75 units counts, so 2 is too little; 80 up over 50 along
// is too steep.
it.each([
  ['waves with corners', band([0, 15, 0, 15, 0, 15]), true],
  ['a bow', band([0, 15, 25, 25, 15, 0]), false],
  ['a straight band that was drawn by hand', band([0, 1, 0, 2, 0, 1]), false],
  ['lightning', band([0, 80, 0, 80, 0, 80]), false],
  ['a thin line', band([0, 15, 0, 15, 0, 15], 8), false],
])('%s: %s', (_, column, expected) => {
  expect(isZigzag(column)).toBe(expected)
})
