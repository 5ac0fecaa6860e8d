/*
 * Checks sewing time term by term, stitches plus colour changes plus trims, and its printed form.
 */
import { expect, it } from 'vitest'
import { printedDuration, sewTimeSeconds } from './sewing-time'

it.each([
  ['single', false, 600 + 120 + 60],
  ['multi', true, 750 + 16 + 60],
] as const)('estimates the time on a machine with %s needles', (machineType, variance, seconds) => {
  expect(sewTimeSeconds(5000, 2, 10, { spm: 500, variance, machineType })).toBe(seconds)
})

// Minutes are rounded before hours are split off, so 59.7 cannot print as "60 min".
it.each([
  [0.2, '1 min'],
  [59.4, '59 min'],
  [59.7, '1 h 0 min'],
  [119.7, '2 h 0 min'],
  [125.5, '2 h 6 min'],
])('prints %d minutes as %s', (minutes, text) => {
  expect(printedDuration(minutes * 60)).toBe(text)
})
