import { expect, it } from 'vitest'
import type { Point } from '../../../shared/geometry/point'
import { ribbonPoints } from './ribbon-points'

const HALF_WIDTH = 10

/** A triangle whose tip points up at the origin; its other corners are blunt enough for a canvas. */
const tipped = (halfDegrees: number): Point[] => {
  const half = 100 * Math.tan((halfDegrees * Math.PI) / 180)
  return [
    { x: 0, y: 0 },
    { x: half, y: 100 },
    { x: -half, y: 100 },
  ]
}

it.each([
  [45, 0],
  [18, 0],
  [10, 1],
])('finishes the point of a corner of twice %i degrees, if it must: %i', (halfDegrees, count) => {
  const ring = tipped(halfDegrees)
  for (const points of [ribbonPoints(ring, HALF_WIDTH), ribbonPoints(ring.toReversed(), HALF_WIDTH)]) {
    expect(points).toHaveLength(count)
    if (!count) continue
    const [area] = points
    expect(Math.min(...area.map(({ y }) => y))).toBeCloseTo(-35)
    // It begins where the edges of the ribbon end.
    const half = (halfDegrees * Math.PI) / 180
    const sides = area.filter(({ x }) => Math.abs(x) > 1)
    expect(sides.map(({ x, y }) => [Math.abs(x), y])).toEqual(
      [0, 0].map(() => [
        expect.closeTo(HALF_WIDTH * Math.cos(half)),
        expect.closeTo(-HALF_WIDTH * Math.sin(half)),
      ]),
    )
  }
})
