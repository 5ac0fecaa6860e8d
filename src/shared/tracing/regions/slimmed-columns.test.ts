import { expect, it } from 'vitest'
import { points } from '../../geometry/point-fixtures'
import { slimmed } from './slimmed-columns'

it('ends a stroke a thread before the edge of its area, and where it was cut under a neighbour', () => {
  const stroke = { railA: points(0, 0, 100, 0), railB: points(0, 18, 100, 18) }
  const area = points(0, 0, 130, 0, 130, 18, 0, 18)
  expect(slimmed(stroke, [area])).toEqual({ railA: points(2, 2, 100, 2), railB: points(2, 16, 100, 16) })
})
