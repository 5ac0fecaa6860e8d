import { expect, it } from 'vitest'
import { removeLoneRows } from './lone-rows'
import { rowRuns } from './row-runs'

const [SKIN, SHADE, HAIR] = [0, 1, 2]
const [COLUMNS, ROWS, LONGEST] = [40, 9, 10]
const cell = (row: number, column: number) => row * COLUMNS + column

/** Rows of shade in a cheek whose right end is hair. */
function sewn(...shades: readonly (readonly [row: number, from: number, length: number])[]) {
  const labels = new Uint8Array(COLUMNS * ROWS).map((_, at) => (at % COLUMNS < 30 ? SKIN : HAIR))
  for (const [row, from, length] of shades) labels.fill(SHADE, cell(row, from), cell(row, from + length))
  const skin = Float32Array.from(labels, (_, at) => (at % COLUMNS < 30 ? 1 : 0))
  const steps = (one: number, other: number) => 15 * Math.abs(one - other)
  removeLoneRows(labels, COLUMNS, rowRuns(labels, COLUMNS, 4), LONGEST, steps, skin)
  return shades.map(([row, from]) => labels[cell(row, from)])
}

it.each([
  [
    'a short row by itself goes to the skin beside it',
    [
      [0, 5, 6],
      [4, 5, 6],
    ],
    [SKIN, SKIN],
  ],
  [
    'rows that touch are shade',
    [
      [4, 5, 6],
      [5, 8, 6],
    ],
    [SHADE, SHADE],
  ],
  ['a long one is, too', [[8, 5, 12]], [SHADE]],
  ['strands of hair stay', [[4, 32, 6]], [SHADE]],
] as const)('%s', (_, shades, threads) => {
  expect(sewn(...shades)).toEqual(threads)
})
