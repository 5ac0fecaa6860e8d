import { expect, it } from 'vitest'
import { LIPS, MIDDLE, PARTS } from '../test-face'
import { colourAt, rowsOf } from '../test-rows'
import { whiteTeeth } from './white-teeth'

const FACE = { ...MIDDLE, height: 48, parts: PARTS }
const TOOTH = { x: LIPS.x - 2, y: LIPS.y }
const TONGUE = { x: LIPS.x + 2, y: LIPS.y }

function colour(x: number, y: number) {
  if (Math.abs(y - LIPS.y) > 1.5 || Math.abs(x - LIPS.x) > 5) return { L: 70, a: 14, b: 18 }
  return x < LIPS.x ? { L: 65, a: 2, b: 16 } : { L: 55, a: 30, b: 15 }
}

it('whitens teeth in the shade, and leaves tongue and cheeks', () => {
  const photo = rowsOf(60, colour)
  const white = whiteTeeth(photo, [FACE])
  const tooth = colourAt(white, TOOTH.x, TOOTH.y)
  expect(tooth.L).toBeGreaterThan(75)
  expect(tooth.b).toBeLessThan(10)
  for (const { x, y } of [TONGUE, MIDDLE]) {
    expect(colourAt(white, x, y).L).toBeCloseTo(colourAt(photo, x, y).L, 1)
  }
})
