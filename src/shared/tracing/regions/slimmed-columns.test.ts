import { expect, it } from 'vitest'
import { points } from '../../geometry/point-fixtures'
import { slimmed, withinArea } from './slimmed-columns'

it('ends a stroke a thread before the edge of its area, and where it was cut under a neighbour', () => {
  const stroke = { railA: points(0, 0, 100, 0), railB: points(0, 18, 100, 18) }
  const area = points(0, 0, 130, 0, 130, 18, 0, 18)
  expect(slimmed(stroke, [area])).toEqual({ railA: points(2, 2, 100, 2), railB: points(2, 16, 100, 16) })
})

it('keeps the end of a stroke straight beside another one that lies over its neighbours', () => {
  const drawn = points(0, 0, 20, 0, 20, 80, 100, 80, 100, 100, 0, 100)
  const grown = points(0, 0, 21.25, 0, 21.25, 78.75, 100, 78.75, 100, 100, 0, 100)
  const foot = { railA: points(21, 82, 100, 82), railB: points(21, 98, 100, 98) }
  expect(withinArea(foot, [drawn], [grown])).toEqual(foot)
})

it.each([
  ['an outline leaves what was drawn in it as it is', 20, 18],
  ['a broad ring goes on beneath the outline in it', 40, 43],
])('%s', (_, width, side) => {
  const square = (inset: number) =>
    points(inset, inset, 300 - inset, inset, 300 - inset, 300 - inset, inset, 300 - inset)
  const bar = { railA: points(60, 2, 240, 2), railB: points(60, width - 2, 240, width - 2) }
  const { railB } = withinArea(bar, [square(0), square(width)], [square(0), square(width + 7.5)])
  expect(railB[0].y).toBe(side)
})
