import { expect, it } from 'vitest'
import { angleVector } from '../../../src/shared/geometry/angle'
import { circleRing } from '../../../src/shared/geometry/ring'
import { onDrawnEdges } from './drawn-edges'

const arc = (radius: number) => Array.from({ length: 15 }, (_, i) => angleVector(i * 20, radius))
const rails = { railA: arc(100), railB: arc(55) }
const circles = [100, 55].map((radius) => circleRing({ x: 0, y: 0 }, radius, 200))
const farthestOff = (rail: readonly { x: number; y: number }[], radius: number) =>
  rail
    .slice(1)
    .reduce(
      (most, { x, y }, i) => Math.max(most, radius - Math.hypot((x + rail[i].x) / 2, (y + rail[i].y) / 2)),
      0,
    )

it('a column follows the round edges of a drawn ring', () => {
  expect(farthestOff(rails.railA, 100)).toBeGreaterThan(1.4)
  const { railA, railB } = onDrawnEdges(rails, circles)
  expect(railA).toHaveLength(railB.length)
  expect(farthestOff(railA, 100)).toBeLessThan(0.3)
  expect(farthestOff(railB, 55)).toBeLessThan(0.3)
})

it('a column has none of the jags of a rough edge', () => {
  const rough = circles.map((ring) =>
    ring.map(({ x, y }, i) => {
      const jag = 1 + 0.02 * Math.sin((i * Math.PI) / 4)
      return { x: x * jag, y: y * jag }
    }),
  )
  expect(farthestOff(onDrawnEdges(rails, rough).railA, 100)).toBeGreaterThan(1.4)
})
