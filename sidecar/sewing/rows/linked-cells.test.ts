import { expect, test } from 'vitest'
import { rowCells } from './cells'
import { linkCells, withoutSmallParts } from './linked-cells'
import { StraightRows } from './row-space'

test('cells find each other past specks that are left out', () => {
  // Two parts on two rows, and between them a speck on either row.
  const rows = {
    space: new StraightRows(0),
    v: Float64Array.of(0, 3),
    first: Int32Array.of(0, 2, 4),
    from: Float64Array.of(0, 40, 45, 60),
    to: Float64Array.of(30, 41, 46, 90),
    atHole: new Uint8Array(4),
  }
  const cells = withoutSmallParts(rowCells(rows), rows)
  linkCells(cells, rows)
  expect(cells.map(({ links }) => links.map(({ cell }) => cell))).toEqual([[1], [0]])
})
