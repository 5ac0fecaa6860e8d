import { expect, it } from 'vitest'
import { boxRing } from '../../geometry/box'
import { type Point, pointBetween } from '../../geometry/point'
import { ringContains } from '../../geometry/ring'
import type { PairedRails } from '../traced/region-columns'
import { cornersMitred } from './mitred-corners'

const FRAME = [
  boxRing({ minX: 0, minY: 0, maxX: 300, maxY: 200 }),
  boxRing({ minX: 30, minY: 30, maxX: 270, maxY: 170 }),
]
const stroke = (from: Point, to: Point, half: Point): PairedRails => ({
  railA: [0, 0.5, 1].map((t) =>
    pointBetween({ x: from.x - half.x, y: from.y - half.y }, { x: to.x - half.x, y: to.y - half.y }, t),
  ),
  railB: [0, 0.5, 1].map((t) =>
    pointBetween({ x: from.x + half.x, y: from.y + half.y }, { x: to.x + half.x, y: to.y + half.y }, t),
  ),
})
const TOP = stroke({ x: 0, y: 15 }, { x: 300, y: 15 }, { x: 0, y: 14 })
const LEFT = stroke({ x: 15, y: 30 }, { x: 15, y: 200 }, { x: 14, y: 0 })
const covers = ({ railA, railB }: PairedRails, x: number, y: number) =>
  ringContains([...railA, ...railB.toReversed()], { x, y })

it('parts a corner between its strokes as that of a picture frame is parted', () => {
  const [top, left] = cornersMitred([TOP, LEFT], FRAME)
  expect([covers(top, 18, 8), covers(left, 8, 18)]).toEqual([true, true])
  expect([covers(top, 8, 18), covers(left, 18, 8)]).toEqual([false, false])
  expect([covers(top, 290, 15), covers(left, 15, 190)]).toEqual([true, true])
})

it.each([
  ['ends on the middle of another', stroke({ x: 150, y: 30 }, { x: 150, y: 170 }, { x: 14, y: 0 })],
  ['goes straight on', stroke({ x: 300, y: 15 }, { x: 500, y: 20 }, { x: 0, y: 14 })],
  ['is much thinner', stroke({ x: 5, y: 30 }, { x: 5, y: 200 }, { x: 5, y: 0 })],
  ['is no longer than the corner', stroke({ x: 15, y: 30 }, { x: 15, y: 80 }, { x: 14, y: 0 })],
])('leaves a stroke alone that %s', (_, other) => {
  expect(cornersMitred([TOP, other], FRAME)).toEqual([TOP, other])
})
