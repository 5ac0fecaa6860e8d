// Corners of cords that pass over and under one another.
import { k, rope } from '../../../drawing'
import { trefoil, walk } from '../../../kits/scrolls'
import { roundCorner } from './scroll-corners'

export const celticCorner = () =>
  rope([trefoil(12).at(50, 50, -45), k`124 9, 70 9, 50 11, 39 21, 34 34, 21 39, 11 50, 9 70, 9 124`], {
    width: 4.6,
    ends: 'butt',
    startsUnder: true,
  })

export const doubleLineCorner = () => {
  const outer = walk(14, 6, 0, 90, [-300, 6.5, 3.6]).nodes
  const inner = walk(96, 16, 0, 6, [300, 6.5, 3.6]).nodes
  return rope(
    [
      k`${outer.toReversed()}, ${outer.map(({ x, y }) => ({ x: y, y: x }))}`,
      roundCorner(k`${inner.toReversed()}, 40 16, 28 13, 21 4, 16 -8, 4 -16, -11 -11`),
    ],
    { width: 4 },
  )
}
