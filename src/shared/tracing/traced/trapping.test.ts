import { expect, it } from 'vitest'
import type { Point } from '../../geometry/point'
import { offsetPolygon } from './polygon-offset'
import { trapRegion } from './trapping'

const ring = (...pairs: [number, number][]): Point[] => pairs.map(([x, y]) => ({ x, y }))
const square = (from: number, to: number) => ring([from, from], [to, from], [to, to], [from, to])

it.each([
  ['grows', square(0, 100), 1.25, square(-1.25, 101.25)],
  ['grows when it runs the other way', square(0, 100).reverse(), 1.25, square(-1.25, 101.25).reverse()],
  ['shrinks', square(0, 100), -1.25, square(1.25, 98.75)],
  ['stays', square(0, 100), 0, square(0, 100)],
])('a square %s by the distance on every side', (_, before, distance, after) => {
  expect(offsetPolygon(before, distance)).toEqual(after)
})

it('moves a sharp tip four times the distance at most, and a needle’s not at all', () => {
  const [tip] = offsetPolygon(ring([0, 0], [100, -4], [100, 4]), 1)
  expect(tip.x).toBeCloseTo(-4)
  expect(offsetPolygon(ring([0, 0], [100, 0], [50, 0], [50, 50]), 1)[1]).toEqual({ x: 100, y: 0 })
})

it('leaves no loop in a notch that closes, and keeps its nodes', () => {
  const notched = ring([0, 20], [49, 0], [50, 30], [51, 0], [100, 20], [100, 100], [0, 100])
  const grown = offsetPolygon(notched, 3)
  expect(grown).toHaveLength(notched.length)
  expect(grown[1]).toEqual(grown[2])
})

it('keeps what it closes off when it is wide: a pocket of an outline is no loop', () => {
  const pocket = ring([49, 0], [49, 10], [20, 10], [20, 40], [80, 40], [80, 10], [51, 10], [51, 0])
  const grown = offsetPolygon([...ring([0, 100], [0, 0]), ...pocket, ...ring([300, 0], [300, 100])], 1.25)
  expect(grown.slice(4, 8)).toEqual(ring([21.25, 11.25], [21.25, 38.75], [78.75, 38.75], [78.75, 11.25]))
})

it('keeps both sides of a ring that is open by a hair', () => {
  const inside = ring([70, 20], [80, 20], [80, 40], [50, 60], [20, 40], [20, 20], [50, 20])
  const outside = ring([59.8, 0], [-50, 0], [50, 150], [150, 0], [60.2, 0])
  const grown = offsetPolygon([...inside, ...outside], 1.25)
  expect(grown[9].y).toBeGreaterThan(151)
})

it('closes the holes that are smaller than the trap, and tells which are left', () => {
  const { holes, keptHoles } = trapRegion(square(0, 100), [square(10, 12), square(40, 60).reverse()])
  expect(keptHoles).toEqual([1])
  expect(holes).toEqual([square(41.25, 58.75).reverse()])
})
