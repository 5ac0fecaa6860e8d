import { expect, it } from 'vitest'
import { withoutLoneRows } from './lone-rows'

const sewn = (rows: readonly string[], kept = '') => {
  const columns = rows[0].length
  const labels = Uint8Array.from(rows.join(''), Number)
  const keeps = Float32Array.from(labels, (_, cell) => Number(kept[cell % columns] === 'k'))
  withoutLoneRows(labels, keeps, { columns, longest: 3, furthest: 2, shortestRun: 2 })
  return rows.map((_, row) => labels.subarray(row * columns, (row + 1) * columns).join(''))
}

it.each([
  {
    what: 'a ladder of short rows becomes one area',
    given: ['00000000', '00111000', '00000000', '00111000', '00000000'],
    wanted: ['00000000', '00000000', '00000000', '00000000', '00000000'],
  },
  {
    what: 'rows that take turns over a long way stay: they are a shade',
    given: ['00000000', '01111110', '00000000', '01111110', '00000000'],
    wanted: ['00000000', '01111110', '00000000', '01111110', '00000000'],
  },
  {
    what: 'an edge has no teeth, and stays slanted',
    given: ['11100000', '11111000', '11100000', '11111000', '11111000'],
    wanted: ['11100000', '11100000', '11100000', '11111000', '11111000'],
  },
  {
    what: 'a lid that is a single row stays',
    given: ['00000000', '00111000', '00000000'],
    kept: '   kk   ',
    wanted: ['00000000', '00111000', '00000000'],
  },
])('$what', ({ given, kept, wanted }) => {
  expect(sewn(given, kept)).toEqual(wanted)
})
