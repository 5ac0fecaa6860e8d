import { expect, it } from 'vitest'
import type { Lab } from '../../../src/shared/threads/colour'
import { withoutStripes } from './striped-skin'
import { rowsOf } from './test-rows'

const SIZE = 16
const LIGHT: Lab = { L: 82, a: 12, b: 14 }

/** Light skin on the left and another thread on the right, with rows of both taking turns between. */
const comb = Uint8Array.from({ length: SIZE ** 2 }, (_, cell) => {
  const [column, row] = [cell % SIZE, Math.floor(cell / SIZE)]
  return column < 3 || (column < 9 && row % 2 === 0) ? 0 : 1
})

const sewn = (other: Lab, isSkin = true) => {
  const labels = comb.slice()
  const photo = { ...rowsOf(SIZE, () => LIGHT), cellMm: 0.4, rowMm: 0.4 }
  withoutStripes(labels, photo, new Uint8Array(labels.length).fill(Number(isSkin)), [LIGHT, other])
  return labels
}

it('lets two shades of skin meet along one edge', () => {
  const labels = sewn({ L: 62, a: 16, b: 18 })
  const changes = Array.from({ length: SIZE - 8 }, (_, i) => {
    const row = labels.subarray((i + 4) * SIZE, (i + 5) * SIZE)
    return [row.indexOf(1), row.lastIndexOf(0) + 1]
  })
  for (const [first, last] of changes) expect(first).toBe(last)
  const edges = changes.map(([first]) => first)
  expect(Math.max(...edges) - Math.min(...edges)).toBeLessThanOrEqual(1)
})

it('keeps dark rows, and what is no skin', () => {
  expect(sewn({ L: 20, a: 5, b: 5 })).toEqual(comb)
  expect(sewn({ L: 62, a: 16, b: 18 }, false)).toEqual(comb)
})
