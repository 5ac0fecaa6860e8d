import { expect, it } from 'vitest'
import type { Lab } from '../../../src/shared/threads/colour'
import { lightOfLab } from './lab-of-light'
import type { LightField } from './resampled'
import { strands } from './strands'
import { rowsOf } from './test-rows'

const SIZE = 40
const PIXELS_PER_MM = 5
const hair: Lab = { L: 65, a: 8, b: 28 }

/** Darker strands, so far from one another and half a millimetre wide. */
function combed(apartMm: number, sideways: (y: number) => number): LightField {
  const side = SIZE * PIXELS_PER_MM
  const light = new Float32Array(side * side * 4).fill(1)
  for (let at = 0; at < side * side; at++) {
    const [x, y] = [(at % side) / PIXELS_PER_MM, Math.floor(at / side) / PIXELS_PER_MM]
    const isDark = (x + sideways(y) + SIZE) % apartMm < 0.5
    light.set(lightOfLab(isDark ? { ...hair, L: hair.L - 25 } : hair), at * 4)
  }
  return { width: side, height: side, light }
}

const rows = rowsOf(SIZE, () => hair)
const leftHalf = Float32Array.from(rows.inside, (_, cell) => (cell % SIZE < SIZE / 2 ? 1 : 0))

it('draws long strands where hair is, and nowhere else', () => {
  const lines = strands(
    combed(4, (y) => 2 * Math.sin(y / 12)),
    1 / PIXELS_PER_MM,
    rows,
    leftHalf,
  )

  expect(lines).toHaveLength(5)
  for (const { path } of lines) {
    expect(path.every(({ x }) => x < SIZE / 2 + 1)).toBe(true)
    expect(Math.abs(path[0].y - path[path.length - 1].y)).toBeGreaterThan(SIZE * 0.7)
  }
})

it('leaves out curls: they would look like worms', () => {
  expect(
    strands(
      combed(4, (y) => 2 * Math.sin(y)),
      1 / PIXELS_PER_MM,
      rows,
      leftHalf,
    ),
  ).toEqual([])
})
