import { expect, it } from 'vitest'
import type { ToolClick } from '../../tool-kit/clicked-path'
import { satinRails } from './rails'

type Place = readonly [x: number, y: number]
const curve = (places: readonly Place[]): ToolClick[] =>
  places.map(([x, y]) => ({ p: { x, y }, curved: true }))

it('both rails of a ring run the same way round, though one has more clicks and laps a little', () => {
  const ring = (radius: number, count: number, lap: number) =>
    Array.from({ length: count }, (_, i): Place => {
      const angle = ((6.2 + 2 * lap) * i) / (count - 1) - lap
      return [radius * Math.cos(angle), radius * Math.sin(angle)]
    })
  const { railA, railB } = satinRails(curve(ring(100, 9, 0)), curve(ring(80, 10, 0.08)))
  expect(railA[3].y * railB[3].y).toBeGreaterThan(0)
})
