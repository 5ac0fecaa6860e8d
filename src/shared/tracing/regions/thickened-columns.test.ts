/*
 * Lays two straight rails a set distance apart, passes the column through columnsThickened and
 * checks that thread holds between the rails that come back, whether or not they had to move.
 */
import { expect, it } from 'vitest'
import { columnHoldsThread } from './column-cover'
import type { PlannedObject } from './region-objects'
import { columnsThickened } from './thickened-columns'

it.each([
  { width: 5, isWidened: true },
  { width: 20, isWidened: false },
])('a column $width units wide is widened: $isWidened', ({ width, isWidened }) => {
  const [railA, railB] = [0, width].map((y) => [0, 50, 100].map((x) => ({ x, y })))
  const column: PlannedObject = {
    entry: { type: 'satinColumn', color: '#ffffff', points: [], railA, railB, closed: true },
    sewn: { role: 'column', outline: [...railA, ...railB.toReversed()] },
  }
  const [{ objects }] = columnsThickened([{ objects: [column], whole: column }])
  const [{ entry }] = objects
  expect(columnHoldsThread(entry.railA!, entry.railB!)).toBe(true)
  // A column that already holds thread comes back as the very same object.
  expect(objects[0] === column).toBe(!isWidened)
})
