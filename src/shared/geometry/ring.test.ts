import { describe, expect, it } from 'vitest'
import type { Point } from './point'
import { ringArea, ringCentroid, ringContains, ringIsClockwise, ringLength } from './ring'
import { ringInnerPoint } from './ring-inner-point'

const square: Point[] = [
  { x: 0, y: 0 },
  { x: 10, y: 0 },
  { x: 10, y: 10 },
  { x: 0, y: 10 },
]
const bowTie: Point[] = [
  { x: 0, y: 0 },
  { x: 10, y: 10 },
  { x: 10, y: 0 },
  { x: 0, y: 10 },
]

describe('a ring', () => {
  it.each([
    ['a square', square, 100],
    ['a square that repeats its first point', [...square, square[0]], 100],
    ['a segment', square.slice(0, 2), 0],
    ['a square far from the origin', square.map(({ x, y }) => ({ x: x + 1e8, y: y - 1e8 })), 100],
  ])('%s encloses its area', (_, ring, area) => {
    expect(ringArea(ring)).toBeCloseTo(area, 6)
  })

  it('knows its direction, length and centre', () => {
    expect(ringIsClockwise(square)).toBe(true)
    expect(ringIsClockwise([...square].reverse())).toBe(false)
    expect(ringLength(square)).toBe(40)
    expect(ringCentroid([...square, { x: 0, y: 5 }])).toEqual({ x: 5, y: 5 })
    expect(ringCentroid([square[0], square[1]])).toEqual({ x: 5, y: 0 })
  })

  it.each([
    ['a square', square],
    ['an angle', [...square, { x: 0, y: 9 }, { x: 9, y: 9 }, { x: 9, y: 0 }]],
    ['a sliver', square.map(({ x, y }) => ({ x, y: x + y / 1000 }))],
  ])('%s has a point inside', (_, ring) => {
    expect(ringContains(ring, ringInnerPoint(ring))).toBe(true)
  })

  it.each([
    [square, { x: 5, y: 5 }, true],
    [square, { x: 11, y: 5 }, false],
    [square, { x: 5, y: -0.001 }, false],
    [bowTie, { x: 2, y: 5 }, true],
    [bowTie, { x: 5, y: 2 }, false],
  ])('holds a point or not (%#)', (ring, point, inside) => {
    expect(ringContains(ring, point)).toBe(inside)
  })
})
