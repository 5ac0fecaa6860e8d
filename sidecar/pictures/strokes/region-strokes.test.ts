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
