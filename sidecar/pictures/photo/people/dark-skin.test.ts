/*
 * Paints teeth and a shining forehead on a flat face, and checks what is dulled at different
 * lightness of skin and teeth.
 */
import { expect, it } from 'vitest'
import { LIPS, MIDDLE, PARTS } from '../test-face'
import { colourAt, rowsOf } from '../test-rows'
import { dullDarkSkin } from './dark-skin'

const FACE = { ...MIDDLE, height: 48, parts: PARTS }
const SHINE = { x: 30, y: 16 }
const CHIN = { x: 30, y: 47 }

/** A face that shines on its forehead. */
function lit(skin: number, teeth: number) {
  const photo = rowsOf(60, (x, y) => {
    if (Math.abs(x - LIPS.x) < 5 && Math.abs(y - LIPS.y) < 2) return { L: teeth, a: 0, b: 5 }
    return Math.hypot(x - SHINE.x, y - SHINE.y) < 4
      ? { L: skin + 25, a: 8, b: 10 }
      : { L: skin, a: 20, b: 25 }
  })
  const dull = dullDarkSkin(photo, [FACE])
  return { dull: (at: typeof SHINE) => colourAt(dull, at.x, at.y), isSame: dull === photo }
}

it('takes the shine from dark skin, in its own colour', () => {
  const { dull } = lit(50, 90)
  const { L, a, b } = dull(SHINE)
  // Shine counts from 48, two steps below usual skin: 75 − 0.7 × 27 is about 56.
  expect(L).toBeLessThan(60)
  // Scaled with the light alone, the pale shine would come to only about 10.
  expect(Math.hypot(a, b)).toBeGreaterThan(22)
  expect(dull(CHIN).L).toBeGreaterThan(45)
  expect(dull(LIPS).L).toBeCloseTo(90, 0)
})

it('leaves faces whose teeth lie in dim light, too', () => {
  // Skin at 68 and teeth only 4 steps lighter each bring the effect to 0, so the same photo object
  // comes back.
  expect(lit(68, 72).isSame).toBe(true)
})
