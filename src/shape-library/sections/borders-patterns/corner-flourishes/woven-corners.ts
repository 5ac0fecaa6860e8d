// Corners of cords that pass over and under one another.
import { k, type Node, rope } from '../../../drawing'
import { trefoil, walk } from '../../../kits/scrolls'

export const celticCorner = () =>
  rope([trefoil(12).at(50, 50, -45), k`124 9, 70 9, 50 11, 39 21, 34 34, 21 39, 11 50, 9 70, 9 124`], {
    width: 4.6,
    ends: 'butt',
    startsUnder: true,
  })

/** The outer line cuts the corner; the inner one loops out beyond it. */
export const doubleLineCorner = () => {
  const outer = walk(14, 6, 0, 90, [-300, 6.5, 3.6]).nodes
  const inner = k`${walk(96, 16, 0, 6, [300, 6.5, 3.6]).nodes.toReversed()}, 40 16, 22 14, 8 4, 2 -8, -8 -16`
    .nodes
  const across = (way: readonly Node[]) => way.map(({ x, y }) => ({ x: y, y: x }))
  return rope(
    [k`${outer.toReversed()}, ${across(outer)}`, k`${inner}, -18 -18, ${across(inner).toReversed()}`],
    { width: 4 },
  )
}
