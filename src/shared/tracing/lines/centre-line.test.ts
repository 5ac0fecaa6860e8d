import { expect, it } from 'vitest'
import { polylineLength } from '../../geometry/polyline'
import { ringLength } from '../../geometry/ring'
import { centreLine, skeletonChains, walkedThereAndBack } from './centre-line'

it('follows the lines of a dense net, not rays from its middle', () => {
  const width = 33
  const inside = new Uint8Array(width * width)
  for (let y = 1; y < width - 1; y++)
    for (let x = 1; x < width - 1; x++) if (x % 2 || y % 2) inside[y * width + x] = 1
  const { chains, places } = skeletonChains({ width, inside }, (pixel) => ({
    x: pixel % width,
    y: Math.floor(pixel / width),
  }))
  expect(places.length).toBeGreaterThan(100)
  expect(Math.max(...chains.map(({ line }) => polylineLength(line)))).toBeLessThan(5)
})

it('walks round the outline of a star, whose first node was a spur', () => {
  const line = [
    { x: 0, y: 0 },
    { x: 9, y: 0 },
    { x: 5, y: 8 },
    { x: 0, y: 0 },
  ]
  expect(walkedThereAndBack([{ from: 1, to: 1, line }], 2).length).toBeGreaterThan(2)
})

it('goes along a small ring twice, as along every other stroke', () => {
  const width = 33
  const far = Array.from({ length: width ** 2 }, (_, i) =>
    Math.hypot((i % width) - 16, Math.floor(i / width) - 16),
  )
  const inside = Uint8Array.from(far, (reach) => Number(reach > 8 && reach < 14))
  const thread = { width: 4, aside: 2 }
  const walk = centreLine(
    { width, inside, left: 0, top: 0, scale: 1 },
    { spur: 4, tolerance: 0.5, shortest: 10, thread },
  )
  expect(ringLength(walk) / (2 * Math.PI * 11)).toBeCloseTo(2, 0)
})
