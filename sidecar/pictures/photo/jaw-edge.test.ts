import { expect, it } from 'vitest'
import { jawEdge } from './jaw-edge'
import { PARTS } from './test-face'

const SIZE = 15
/** How far a place is from the chin's true edge, which lies a little above its marks. */
const off = ({ x, y }: { x: number; y: number }) => 23.4 * (Math.hypot((x - 30) / 17.5, (y - 27) / 23.4) - 1)

it('finds the edge of a jaw beside its marks', () => {
  const edge = jawEdge(
    PARTS.jaw.slice(4, -4),
    SIZE,
    (place) => 67 - 10 * Math.max(-1, Math.min(1, off(place))),
  )
  expect(Math.max(...edge.map((place) => Math.abs(off(place))))).toBeLessThan(0.35)
  expect(edge[Math.floor(edge.length / 2)].out.y).toBeCloseTo(1, 1)
})

it('stays at the marks where the photo shows no edge', () => {
  const edge = jawEdge(PARTS.jaw.slice(4, -4), SIZE, () => 75)
  expect(edge[Math.floor(edge.length / 2)].y).toBeCloseTo(51, 0)
})
