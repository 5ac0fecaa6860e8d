import { expect, it } from 'vitest'
import { fullestHole } from './fullest-hole'
import { spareHoles } from './spared-holes'

it('stitches that all come back to one place end beside it, and none gets longer', () => {
  const rim = (i: number) => [Math.round(60 * Math.cos(i / 3)), Math.round(60 * Math.sin(i / 3))]
  const needles = Float64Array.from(Array.from({ length: 12 }, (_, i) => [0, 0, ...rim(i)]).flat())
  const before = needles.slice()
  spareHoles(needles, 61, [6])
  expect(fullestHole(before)).toBe(12)
  expect(fullestHole(needles)).toBeLessThan(7)
  for (let i = 0; i < needles.length; i += 2) {
    expect(Math.hypot(needles[i] - before[i], needles[i + 1] - before[i + 1])).toBeLessThan(13)
    if (i > 0)
      expect(Math.hypot(needles[i] - needles[i - 2], needles[i + 1] - needles[i - 1])).toBeLessThan(62)
  }
  // Where the thread begins, is cut and ends, it stays.
  for (const i of [0, 5, 6, 23])
    expect([...needles.subarray(2 * i, 2 * i + 2)]).toEqual([...before.subarray(2 * i, 2 * i + 2)])
})
