/*
 * Checks that the rails get their words from where they lie halfway along, in the order of the
 * rails. The ends of the arch are all level; its halfway points (50, 0) and (50, 20) tell upper
 * from lower.
 */
import { expect, it } from 'vitest'
import { encodeSatinColumn } from '../../../shared/document/satin-column'
import { points } from '../../../shared/geometry/point-fixtures'
import { columnSides } from './column-sides'

it.each([
  ['level', points(0, 0, 100, 0), points(0, 10, 50, 10, 100, 10), ['upper', 'lower']],
  ['level, begun below', points(0, 10, 100, 10), points(0, 0, 100, 0), ['lower', 'upper']],
  ['upright', points(10, 0, 10, 100), points(0, 0, 0, 100), ['lineTwo', 'lineOne']],
  ['an arch', points(0, 50, 50, 0, 100, 50), points(20, 50, 50, 20, 80, 50), ['upper', 'lower']],
])('names the rails of a column by where they lie: %s', (_, railA, railB, words) => {
  expect(columnSides(encodeSatinColumn(railA, railB))).toEqual(words)
})
