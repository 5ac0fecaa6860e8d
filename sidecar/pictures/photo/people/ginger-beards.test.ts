/*
 * Paints a beard as a flat area below the nose, and measures how much yellower it and the cheek
 * above it get.
 */
import { expect, it } from 'vitest'
import type { Lab } from '../../../../src/shared/threads/colour'
import { MIDDLE, PARTS } from '../test-face'
import { colourAt, rowsOf } from '../test-rows'
import { gingerBeards } from './ginger-beards'

const SKIN = { L: 72, a: 14, b: 16 }
const GINGER = { L: 48, a: 24, b: 28 }
const CHIN = { x: 30, y: 47 }
const CHEEK = { x: 20, y: 31 }

/** How much yellower chin and cheek get when this grows below the nose, from one side on. */
function changes(beard: Lab, from = 0): number[] {
  const photo = rowsOf(60, (x, y) => (y > 35 && x > from ? beard : SKIN))
  const shown = gingerBeards(photo, [{ ...MIDDLE, height: 60, parts: PARTS }])
  return [CHIN, CHEEK].map(({ x, y }) => colourAt(shown, x, y).b - colourAt(photo, x, y).b)
}

it('makes ginger beards yellower, and leaves skin, brown beards, and chins that are lit from the side', () => {
  const [chin, cheek] = changes(GINGER)
  // About 0.4 × (28 − 16 / 88 × 64) = 6.5.
  expect(chin).toBeGreaterThan(4)
  expect(cheek).toBeCloseTo(0, 1)
  // Beside its light, this is only 1.08 times as yellow as the skin, and 1.25 is where ginger
  // begins.
  expect(changes({ L: 30, a: 8, b: 9 })[0]).toBeCloseTo(0, 1)
  // The measured chin is ginger here, but its other half is skin, and the least ginger part
  // decides.
  expect(changes(GINGER, 29)[0]).toBeCloseTo(0, 1)
})
