/*
 * Checks that zigzagLine carries what rounding to the grid takes from one stitch over into the
 * next, so widths average out.
 */
import { expect, it } from 'vitest'
import { zigzagLine } from './zigzag'

it.each([0.21, 0.25, 0.28])(
  'is %s mm wide to each side on the whole, though machines sew on a grid',
  (width) => {
    const sides = zigzagLine(0, 50, 0, 3, () => width)
      .slice(1, -1)
      .map(({ y }) => Math.round(Math.abs(y) * 10) / 10)
    expect(sides.reduce((sum, side) => sum + side, 0) / sides.length).toBeCloseTo(width, 2)
  },
)
