import { expect, it } from 'vitest'
import { regionOf } from '../flat-region'
import { withLevelEdges } from './level-edges'
import { StraightRows } from './row-space'
import { cutRows, regionInRows } from './rows'

const PITCH = 4

/** How many pieces each row through a block has, whose lower edge goes up and down by `off` along the last row. */
function piecesOf(off: number): number[] {
  const edge = Array.from({ length: 21 }, (_, i) => ({ x: 400 - i * 20, y: 40 + (i % 2 ? off : -off) }))
  const region = regionInRows(regionOf([{ x: 0, y: 0 }, { x: 400, y: 0 }, ...edge], []), new StraightRows(0))
  const { first } = cutRows(withLevelEdges(region, PITCH), Float64Array.from([32, 36, 40]))
  return [0, 1, 2].map((row) => first[row + 1] - first[row])
}

it('sews a row whole or not at all where an edge runs along it but for a hair', () => {
  const [before, beside, last] = piecesOf(0.4)
  expect([before, beside]).toEqual([1, 1])
  expect(last).toBeLessThan(2)
  // Teeth that are drawn stay.
  expect(piecesOf(3)[2]).toBe(10)
})
