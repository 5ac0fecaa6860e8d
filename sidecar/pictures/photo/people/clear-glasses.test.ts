/*
 * Draws round rims on a face, finds them with rimCells and passes the result to clearGlasses, so
 * both steps are tested together.
 */
import { expect, it } from 'vitest'
import { rimCells } from '../faces/glasses'
import { EYES, MIDDLE, PARTS } from '../test-face'
import { colourAt, rowsOf } from '../test-rows'
import { clearGlasses } from './clear-glasses'

const FACE = { ...MIDDLE, height: 48, parts: PARTS }
const RADIUS = 6
const BELOW_EYE = { x: EYES[0].x, y: EYES[0].y + RADIUS }

/** How much lighter the lower rim gets, and the cheek beside it. */
function changes(hasBridge: boolean): number[] {
  const isRim = (x: number, y: number) =>
    EYES.some((eye) => Math.abs(Math.hypot(x - eye.x, y - eye.y) - RADIUS) < 0.8) ||
    (hasBridge && Math.abs(x - MIDDLE.x) < 3 && Math.abs(y - EYES[0].y) < 0.8)
  // Rims are 18 steps lighter than skin. If rimCells tells all of that, they gain 0.8 * 18 = 14.4
  // and reach 92.4, still below both limits.
  const photo = rowsOf(60, (x, y) => (isRim(x, y) ? { L: 78, a: 2, b: 2 } : { L: 60, a: 14, b: 18 }))
  const clear = clearGlasses(photo, rimCells(photo, [FACE]))
  return [BELOW_EYE, { x: BELOW_EYE.x, y: BELOW_EYE.y + 4 }].map(
    ({ x, y }) => colourAt(clear, x, y).L - colourAt(photo, x, y).L,
  )
}

it('makes the rims of glasses clearer, and leaves skin and lines that no bridge joins', () => {
  const [rim, cheek] = changes(true)
  expect(rim).toBeGreaterThan(8)
  expect(cheek).toBeCloseTo(0, 1)
  // The same circles without a bridge must stay as they are, though they are just as light.
  expect(changes(false)[0]).toBeCloseTo(0, 1)
})
