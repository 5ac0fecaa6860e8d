import { expect, it } from 'vitest'
import { polylineLength } from '../../geometry/polyline'
import { skeletonChains, walkedThereAndBack } from './centre-line'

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
