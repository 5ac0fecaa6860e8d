import { expect, it } from 'vitest'
import { evenLight } from './even-light'
import { labOfLight, lightOfLab } from './lab-of-light'
import { photoRows } from './photo-rows'

const SIZE = 100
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
  const light = new Float32Array(SIZE * SIZE * 4).fill(1)
  for (let i = 0; i < SIZE * SIZE; i++) {
    const L = lightness((i % SIZE) + 0.5, Math.floor(i / SIZE) + 0.5)
    const isWall = L === 20
    light.set(lightOfLab({ L, a: isWall ? -5 : L / 6, b: isWall ? -20 : L / 4 }), i * 4)
  }
  const outline = [
    { x: 0, y: 0 },
    { x: SIZE, y: 0 },
    { x: SIZE, y: SIZE },
    { x: 0, y: SIZE },
  ]
  const rows = photoRows({ width: SIZE, height: SIZE, light }, outline, {
    widthMm: SIZE,
    heightMm: SIZE,
    angleDeg: 0,
    rowMm: 1,
    cellMm: 1,
    isFeathered: false,
  })
  const even = evenLight(rows, [FACE])
  const at = (x: number, y: number) => {
    const cell = (y * rows.columns + x) * 3
    return labOfLight(even.light[cell], even.light[cell + 1], even.light[cell + 2]).L
  }
  const [shaded, lit] = BESIDE.map((x) => at(x, 45))
  expect(lit - shaded).toBeLessThan(30)
  EYES.forEach((x, i) => {
    expect(at(x, 45)).toBeLessThan([shaded, lit][i] - 15)
  })
  expect(at(5, 5)).toBeCloseTo(20, 1)
})
