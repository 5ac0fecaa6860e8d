import { expect, it } from 'vitest'
import { sampleShape } from '../../shared/document/design-fixtures'
import type { Point } from '../../shared/geometry/point'
import { withWaysBeneath } from './ways-beneath'

/** To and fro between two places, from one row to another. */
const rows = (from: number, to: number, first: number, last: number, apart = 4): Point[] => {
  const points: Point[] = []
  for (let y = first, isBack = false; y <= last; y += apart, isBack = !isBack) {
    const row = [from, (from + to) / 2, to].map((x) => ({ x, y }))
    points.push(...(isBack ? row.reverse() : row))
  }
  return points
}
const thread = (id: string, points: Point[]) =>
  sampleShape({ id, type: 'runningPattern', manualStitches: true, groupId: 'photo', points })

it('tells the ways of a photo that was placed before from its rows, also where two threads take turns', () => {
  const left = rows(0, 60, 0, 80)
  const way = [80, 100].map((x) => ({ x, y: 41 }))
  const shapes = [
    thread('light', [...left, ...way, ...rows(120, 180, 0, 80)]),
    thread('grey', rows(0, 180, 84, 156, 8)),
    thread('dark', [...rows(60, 120, 0, 80), ...rows(0, 180, 88, 160, 8)]),
  ]
  const photo = {
    groupId: 'photo',
    image: 'data:image/png,',
    imageName: '',
    settings: { rowMm: 0.4 },
    chartId: 'a',
    fabric: '#ffffff',
    excluded: [],
  }
  expect(withWaysBeneath(shapes, [photo]).map(({ nodesBeneath }) => nodesBeneath)).toEqual([
    [left.length, left.length + 1],
    undefined,
    undefined,
  ])
  // A machine file has no ways of that kind.
  expect(withWaysBeneath(shapes)).toBe(shapes)
})
