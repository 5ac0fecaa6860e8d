/*
 * Paints two eyes that differ only in their light, runs clearEyes on them and compares lightness
 * before and after, cell by cell.
 */
import { expect, it } from 'vitest'
import { EYES, MIDDLE, PARTS } from '../test-face'
import { colourAt, rowsOf } from '../test-rows'
import { clearEyes } from './clear-eyes'

const [SHADED, LIT] = EYES
const FACE = { ...MIDDLE, height: 48, parts: PARTS }

/** Both eyes have a dark iris between whites; one lies in the shade. */
function lightness(x: number, y: number): number {
  const eye = x < MIDDLE.x ? SHADED : LIT
  const [off, up] = [Math.abs(x - eye.x), Math.abs(y - eye.y)]
  const isShaded = eye === SHADED && off < 5 && up < 4
  // In the shade a white is 35 and an iris 10, between lids of 30. Were the blurred light 30 and
  // the cheeks 70, the lift would be 0.8 * (59.5 / 30 - 1), about 0.79: the white rises to about
  // 62, the iris only to about 11, as its share is squared.
  if (off < 3 && up < 1.5) return (off < 1 ? 20 : 70) * (isShaded ? 0.5 : 1)
  return isShaded ? 30 : 70
}

it('lifts a shaded eye but not its iris, and leaves lit lids and cheeks as they are', () => {
  const photo = rowsOf(60, (x, y) => ({ L: lightness(x, y), a: 12, b: 15 }))
  const clear = clearEyes(photo, [FACE])
  const change = (x: number, y: number) => colourAt(clear, x, y).L - colourAt(photo, x, y).L
  expect(change(SHADED.x - 2, SHADED.y)).toBeGreaterThan(10)
  expect(change(SHADED.x, SHADED.y)).toBeLessThan(3)
  expect(change(LIT.x, LIT.y + 2)).toBeLessThan(1)
  expect(change(MIDDLE.x, MIDDLE.y + 2)).toBeCloseTo(0, 1)
})

it('tells the white of an eye from its iris in deep shade, where both would get the darkest thread', () => {
  // The white falls to 8.75 and the iris to 2.5. MOST_LIFTED lets nothing grow beyond four times
  // its lightness, so the white can reach 35 at most.
  const deep = (x: number, y: number) =>
    (Math.hypot(x - SHADED.x, y - SHADED.y) < 9 ? 0.25 : 1) * lightness(x, y)
  const photo = rowsOf(60, (x, y) => ({ L: deep(x, y), a: 3, b: 4 }))
  const clear = clearEyes(photo, [FACE])
  expect(colourAt(clear, SHADED.x - 2, SHADED.y).L).toBeGreaterThan(20)
  expect(colourAt(clear, SHADED.x, SHADED.y).L).toBeLessThan(10)
})
