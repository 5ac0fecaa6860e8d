import { expect, it } from 'vitest'
import { fineStrokes, marksAmong, twinsAlike } from './fine-strokes'
import { placedRegion } from './placed-region'
import type { PlannedRegion } from './region-objects'

/** Upright bars of these widths, and columns along them that are widened to hold thread. */
function bars(widths: readonly number[]) {
  const sides = (x: number, half: number) => ({
    railA: [0, 100].map((y) => ({ x: x - half, y })),
    railB: [0, 100].map((y) => ({ x: x + half, y })),
  })
  const rings = widths.map((width, i) => {
    const { railA, railB } = sides(50 * i, width / 2)
    return [...railA, ...railB.toReversed()]
  })
  return { rings, columns: widths.map((_, i) => sides(50 * i, 5)) }
}

it.each([
  ['that is as fine as thread', [4], [true]],
  ['that holds a satin', [8], [false]],
  ['like the others of its drawing', [4, 8, 4], [true, true, true]],
  ['that is finer than others, but not by much', [8, 5, 8], [false, false, false]],
  ['that is much broader than the others', [4, 12, 4], [true, false, true]],
])('knows a stroke %s', (_, widths, isFine) => {
  const { rings, columns } = bars(widths)
  const fine = fineStrokes(columns, rings)
  expect(columns.map((column) => fine.has(column))).toEqual(isFine)
})

it('makes a line of a smile that no satin is as thin as, but of no letter', () => {
  const { rings, columns } = bars([8])
  expect(fineStrokes(columns, rings, true).get(columns[0])).toBeCloseTo(8)
  expect(fineStrokes(columns, rings).size).toBe(0)

  const [smile, l, i] = [0, 300, 320].map((x) => {
    const points = bars([8]).rings[0].map((point) => ({ x: point.x + x, y: point.y }))
    return placedRegion({ role: 'fill', hex: '#990838', points }, (point) => point)
  })
  expect([...marksAmong([smile, l, i])]).toEqual([smile])
})

it('makes no line of one ray while its twin stays broad', () => {
  const ray = (length: number, width: number, isFine: boolean): PlannedRegion => {
    const [outline] = bars([width]).rings.map((ring) =>
      ring.map(({ x, y }) => ({ x, y: y * (length / 100) })),
    )
    const entry = { type: 'satinColumn', color: '#fad016', closed: true } as const
    const whole = { entry, sewn: { role: 'column' as const, outline, isFine } }
    return { objects: [whole], whole }
  }
  const regions = twinsAlike([ray(100, 6.5, false), ray(90, 5.5, true), ray(30, 5.5, true)])
  expect(regions.map(({ objects }) => objects[0].sewn.isFine)).toEqual([false, false, true])
})
