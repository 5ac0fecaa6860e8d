/*
 * Lights the two halves of a face differently, with a small dark spot on the left one, and
 * compares lightness before and after softSideLight at four places.
 */
import { expect, it } from 'vitest'
import { MIDDLE, PARTS } from '../test-face'
import { colourAt, rowsOf } from '../test-rows'
import { softSideLight } from './side-light'

const BEARD = { x: 20, y: 44 }

/** How much lighter the left cheek, the right one, a dark spot of beard on the left and the wall get. */
function changes(left: number, right: number, colourful = 1) {
  const photo = rowsOf(60, (x, y) => {
    const L = Math.hypot(x - BEARD.x, y - BEARD.y) < 2 ? 8 : x < 30 ? left : right
    return { L, a: 12 * colourful, b: 14 * colourful }
  })
  const lit = softSideLight(photo, [{ ...MIDDLE, height: 60, parts: PARTS }])
  return [{ x: 17, y: 32 }, { x: 43, y: 32 }, BEARD, { x: 1, y: 32 }].map(
    ({ x, y }) => colourAt(lit, x, y).L - colourAt(photo, x, y).L,
  )
}

it('lights the dark half of a face, hardly its beard, and neither the other half nor the wall', () => {
  const [dark, lit, beard, wall] = changes(45, 75)
  expect(dark).toBeGreaterThan(10)
  // The gain shrinks with a cell's lightness relative to the dark half: at 8 against 45 it is less
  // than a fifth.
  expect(beard).toBeLessThan(dark / 3)
  expect(lit).toBeCloseTo(0, 1)
  expect(wall).toBeCloseTo(0, 1)
})

// Differences of 15 and 60 lie outside the range that is evened out, and without colour the median
// tint is below 5. Only the left cheek is checked.
it('leaves faces as they are whose halves differ little, that lie in black shade, or that have no colours', () => {
  for (const [cheek] of [changes(60, 75), changes(25, 85), changes(45, 75, 0)])
    expect(cheek).toBeCloseTo(0, 1)
})
