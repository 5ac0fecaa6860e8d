import { expect, it } from 'vitest'
import type { Point } from '../../src/shared/geometry/point'
import { polylineNearest } from '../../src/shared/geometry/polyline'
import { ringContains } from '../../src/shared/geometry/ring'
import { beginInside, endInside } from './end-inside'
import { Thread } from './thread'

const at = (x: number, y: number): Point => ({ x, y })
const square = [at(0, 0), at(100, 0), at(100, 100), at(0, 100)]
const hole = [at(40, 40), at(60, 40), at(60, 60), at(40, 60)]
const needle = [at(0, 0), at(100, -4), at(100, 4)]

it.each<[string, Point, Point[], Point[][], number, number]>([
  ['at a corner', at(100, 100), square, [], 3, 6],
  ['beyond the edge, where the cloth pulls', at(50, 103), square, [], 3, 6],
  ['at the edge of a hole', at(60, 50), square, [hole], 3, 6],
  ['where there is room', at(50, 90), square, [], 10, 10],
  ['in a tip, where no stitch crosses its rows', at(0, 0), needle, [], 0, 0],
])('a thread that ends %s', (_, end, outline, holes, least, most) => {
  const thread = new Thread()
  thread.to(20, 0)
  thread.to(end.x, end.y)
  endInside(thread, outline, holes)
  const room = Math.min(...[outline, ...holes].map((ring) => polylineNearest(ring, thread, true)!.distance))
  expect(ringContains(outline, thread)).toBe(true)
  // Needle points lie on whole tenths of a millimetre.
  expect(room).toBeGreaterThanOrEqual(least - 0.8)
  expect(room).toBeLessThanOrEqual(most)
})

it('a thread that would begin at a corner comes from inside, beneath the same stitches', () => {
  const body = Float64Array.of(0, 0, 0, 100, 4, 0, 4, 100)
  const begun = beginInside({ body, underSewn: 0 }, square)
  expect([...begun.body.subarray(2)]).toEqual([...body])
  const [x, y] = begun.body
  expect(Math.min(x, y)).toBeGreaterThanOrEqual(2)
  expect(Math.max(x, y)).toBeLessThanOrEqual(14)
  const inside = { body: Float64Array.of(50, 50, 50, 90), underSewn: 0 }
  expect(beginInside(inside, square)).toBe(inside)
})
