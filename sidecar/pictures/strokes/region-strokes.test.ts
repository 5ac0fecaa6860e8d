import { expect, test } from 'vitest'
import type { Point } from '../../../src/shared/geometry/point'
import { regionStrokes } from './region-strokes'

/** A line of 2.8 mm that turns back tightly, as the outline of a foot does. */
function hairpin(): Point[] {
  const halfCircle = (radius: number): Point[] =>
    Array.from({ length: 13 }, (_, i) => {
      const angle = (i / 12) * Math.PI
      return { x: radius * Math.cos(angle), y: radius * Math.sin(angle) }
    })
  const inner = halfCircle(7).toReversed()
  return [
    { x: 35, y: -300 },
    ...halfCircle(35),
    { x: -35, y: -300 },
    { x: -7, y: -300 },
    ...inner,
    { x: 7, y: -300 },
  ]
}

/** Where areas were joined, a node has a twin beside its line. */
const withTwins = (ring: readonly Point[]): Point[] =>
  ring.flatMap((point, i) => {
    const { x, y } = ring[(i + 1) % ring.length]
    return Math.abs(y - point.y) < 100
      ? [point]
      : [
          point,
          { x: (point.x + x) / 2, y: (point.y + y) / 2 },
          { x: (point.x + x) / 2 + 0.02, y: (point.y + y) / 2 },
        ]
  })

test('a line stays one stroke round a tight bend, also where its outline was joined', () => {
  for (const points of [hairpin(), withTwins(hairpin())])
    expect(regionStrokes([{ points, holes: [] }]).columns).toHaveLength(1)
})

test.each([
  // A stem of 0.4 mm with halves of a bar on its sides, which are shorter than a slip of the pen, and a hook at the end of an f.
  ['t', [0, 0, 4, 0, 4, 8, 7, 8, 7, 11, 4, 11, 4, 32, 0, 32, 0, 11, -3, 11, -3, 8, 0, 8]],
  ['f', [0, 0, 8, 0, 8, 4, 4, 4, 4, 10, 7, 10, 7, 13, 4, 13, 4, 32, 0, 32, 0, 13, -3, 13, -3, 10, 0, 10]],
])('a small %s keeps its bar across the stem', (_letter, corners) => {
  const points = corners.flatMap((x, i) => (i % 2 ? [] : [{ x, y: corners[i + 1] }]))
  const { columns } = regionStrokes([{ points, holes: [] }])
  const reach = ({ railA, railB }: (typeof columns)[number]) => {
    const xs = [...railA, ...railB].map(({ x }) => x)
    return [Math.round(Math.min(...xs)), Math.round(Math.max(...xs))]
  }
  expect(columns).toHaveLength(2)
  expect(columns.map(reach)).toContainEqual([-3, 7])
})
