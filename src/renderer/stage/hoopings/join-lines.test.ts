import { expect, it } from 'vitest'
import { grid } from '../../../shared/multi-hoop/layout-fixtures'
import { joinLines, joinNear } from './join-lines'

const layout = grid(2, 2)

it('finds joins where the split has led them, and straight ones until then', () => {
  const joinsX = [
    [
      [950, 0],
      [950, 900],
      [850, 900],
      [850, 1800],
    ],
  ] as const
  const split = { joinsX, joinsY: [], marks: [] }
  const nearest = (x: number, y: number, known: typeof split | null) =>
    joinNear(joinLines(layout, known), { x, y }, 20)
  expect(nearest(910, 100, null)).toMatchObject({ axis: 'x', index: 0 })
  expect(nearest(910, 100, split)).toBeNull()
  expect(nearest(940, 100, split)).toMatchObject({ axis: 'x', index: 0 })
  expect(nearest(100, 910, split)).toMatchObject({ axis: 'y', index: 0 })
  // Where two are as near, the one between columns is taken.
  expect(nearest(900, 900, null)).toMatchObject({ axis: 'x' })
})
