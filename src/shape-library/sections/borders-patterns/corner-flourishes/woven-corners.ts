// Corners of cords that pass over and under one another.
import { k, rope } from '../../../drawing'
import { trefoil } from '../../../kits/scrolls'

export const celticCorner = () =>
  rope([trefoil(13).at(46, 46, -45), k`126 8, 78 8, 56 10, 42 18, 30 30, 18 42, 10 56, 8 78, 8 126`], {
    width: 6,
    ends: 'butt',
    startsUnder: true,
  })

/** Both lines turn back at the corner, and cross one another there. */
export const doubleLineCorner = () => {
  const line = k`96 4, 40 4, 0 4, -12 6, -19 15.4, -12 24.6, 0 26.6, 40 26.6, 96 26.6`
  return rope([line, k`${line.nodes.map(({ x, y }) => ({ x: y, y: x }))}`], {
    width: 6,
    gap: 3,
    ends: 'butt',
  })
}
