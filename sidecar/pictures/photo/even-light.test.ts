import { expect, it } from 'vitest'
import { evenLight } from './even-light'
import { colourAt, rowsOf } from './test-rows'

const FACE = { x: 50, y: 50, height: 60 }
/** An eye in each half of the face, and a place beside each. */
const EYES = [41, 59]
const BESIDE = [36, 64]

/** Skin that is lit from the right, before a dark wall. */
function lightness(x: number, y: number): number {
  if (Math.hypot((x - 50) / 0.75, y - 50) > 30) return 20
  const skin = x < 50 ? 35 : 75
  return Math.abs(y - 45) < 1.5 && EYES.some((eye) => Math.abs(x - eye) < 2.5) ? skin - 20 : skin
}

it('a half shaded face gets even skin, keeps its eyes and leaves the wall as it was', () => {
  const rows = rowsOf(100, (x, y) => {
    const L = lightness(x, y)
    const isWall = L === 20
    return { L, a: isWall ? -5 : L / 6, b: isWall ? -20 : L / 4 }
  })
  const even = evenLight(rows, [FACE])
  const at = (x: number, y: number) => colourAt(even, x, y).L
  const [shaded, lit] = BESIDE.map((x) => at(x, 45))
  expect(lit - shaded).toBeLessThan(30)
  EYES.forEach((x, i) => {
    expect(at(x, 45)).toBeLessThan([shaded, lit][i] - 15)
  })
  expect(at(5, 5)).toBeCloseTo(20, 1)
})
