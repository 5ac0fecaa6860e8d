import { expect, it } from 'vitest'
import type { HoopSize } from '../../../shared/document/hoop-size'
import { fitToHoopPlan } from './fit-plan'

const box = (width: number, height: number) => ({ minX: 10, minY: 20, maxX: 10 + width, maxY: 20 + height })
const hoop: HoopSize = { width: 100, height: 100 }

it.each<[string, [number, number], HoopSize, number, number | null]>([
  ['fills a hoop up to its margin', [500, 250], hoop, 5, 1.8],
  ['keeps its corners in a round one', [500, 250], { ...hoop, shape: 'circle' }, 5, 1.61],
  ['shrinks', [2000, 500], hoop, 0, 0.5],
  ['has no size', [500, 0], hoop, 5, null],
  ['has no room', [500, 250], hoop, 50, null],
])('a design that %s', (_, [width, height], field, margin, scale) => {
  const anchor = { x: 100, y: 30 }
  const plan = fitToHoopPlan(box(width, height), anchor, field, margin)
  expect(plan && Number(plan.scaleFactor.toFixed(2))).toBe(scale)
  if (!plan) return
  const place = (edge: number, from: number, move: number) => from + (edge - from) * plan.scaleFactor + move
  expect(place(10 + width / 2, anchor.x, plan.dx)).toBeCloseTo(500)
  expect(place(20 + height / 2, anchor.y, plan.dy)).toBeCloseTo(500)
})
