import { expect, it } from 'vitest'
import type { Point } from '../../geometry/point'
import { crowdedStrokesFine, fineStrokes, marksAmong, twinsAlike } from './fine-strokes'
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

it('makes a line of a smile that no satin is as thin as, but of no letter and no piece of an outline', () => {
  const { rings, columns } = bars([8])
  expect(fineStrokes(columns, rings, true).get(columns[0])).toBeCloseTo(8)
  expect(fineStrokes(columns, rings).size).toBe(0)

  const [smile, l, i] = [0, 300, 320].map((x) => {
    const points = bars([8]).rings[0].map((point) => ({ x: point.x + x, y: point.y }))
    return placedRegion({ role: 'fill', hex: '#990838', points }, (point) => point)
  })
  expect([...marksAmong([smile, l, i])]).toEqual([smile])

  const outline = [
    { x: 0, y: 99 },
    { x: 400, y: 99 },
    { x: 400, y: 107 },
    { x: 0, y: 107 },
  ]
  const longer = placedRegion({ role: 'fill', hex: '#990838', points: outline }, (point) => point)
  expect(marksAmong([smile, longer]).has(smile)).toBe(false)
})

/** A planned bar with its left side at `x`. */
function plannedBar(
  width: number,
  x = 0,
  { length = 100, isFine = false, isArea = false } = {},
): PlannedRegion {
  const { rings, columns } = bars([width])
  const placed = (ring: readonly Point[]) =>
    ring.map((point) => ({ x: point.x + x, y: point.y * (length / 100) }))
  const [railA, railB] = [placed(columns[0].railA), placed(columns[0].railB)]
  const entry = { type: 'satinColumn', color: '#fad016', closed: true, railA, railB } as const
  const role = isArea ? ('fill' as const) : ('column' as const)
  return {
    objects: [{ entry, sewn: { role, outline: placed(rings[0]), isFine } }],
    whole: { entry, sewn: { role: 'fill', outline: placed(rings[0]) } },
  }
}

const areFine = (regions: readonly PlannedRegion[]) => regions.map(({ objects }) => !!objects[0].sewn.isFine)

it('makes no line of one ray while its twin stays broad', () => {
  const rays = [plannedBar(6.5), plannedBar(5.5, 0, { length: 90, isFine: true })]
  const short = plannedBar(5.5, 0, { length: 30, isFine: true })
  expect(areFine(twinsAlike([...rays, short]))).toEqual([false, false, true])
  const [, lily] = twinsAlike([plannedBar(6, 0, { isArea: true }), plannedBar(6, 0, { isFine: true })])
  expect(lily.objects).toEqual([lily.whole])
})

it('makes lines of thin bars that would hide what is seen between them in satin', () => {
  const barsAt = (width: number, pitch: number) => [0, 1, 2].map((i) => plannedBar(width, i * pitch))
  expect(areFine(crowdedStrokesFine(barsAt(6.5, 17)))).toEqual([true, true, true])
  expect(areFine(crowdedStrokesFine(barsAt(6.5, 30)))).toEqual([false, false, false])
  expect(areFine(crowdedStrokesFine(barsAt(12, 17)))).toEqual([false, false, false])
})
