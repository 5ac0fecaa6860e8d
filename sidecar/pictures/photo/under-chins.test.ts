/*
 * Checks how much shade shadeUnderChins adds below a painted face, and that the chin keeps its
 * lightness.
 */
import { expect, it } from 'vitest'
import { MIDDLE, PARTS } from './test-face'
import { colourAt, rowsOf } from './test-rows'
import { shadeUnderChins } from './under-chins'

const SKIN = { L: 75, a: 14, b: 18 }
/**
 * The lowest point of the painted ellipse: 27 + 24.
 */
const CHIN = 51

it.each([
  { below: 'a neck as light as the chin', colour: SKIN, darker: 12 },
  { below: 'a neck in the shade', colour: { ...SKIN, L: 55 }, darker: 0 },
  { below: 'a blue scarf', colour: { L: 75, a: -5, b: -25 }, darker: 0 },
  { below: 'a neck under a beard', colour: SKIN, darker: 0, above: { L: 35, a: 12, b: 14 } },
])('shades $below by $darker steps or more', ({ colour, darker, above = SKIN }) => {
  const photo = rowsOf(60, (x, y) => (Math.hypot((x - 30) / 18, (y - 27) / 24) > 1 ? colour : above))
  const shaded = shadeUnderChins(photo, [{ ...MIDDLE, height: 48, parts: PARTS }])
  const [chin, neck] = [colourAt(shaded, 30, CHIN - 3), colourAt(shaded, 30, CHIN + 2)]
  expect(chin.L).toBeCloseTo(above.L, 1)
  // At most 16 steps are taken off, times each cell's share of neck skin, so 12 leaves room for a
  // share below 1.
  if (darker) expect(neck.L).toBeLessThan(colour.L - darker)
  else expect(neck.L).toBeCloseTo(colour.L, 1)
})
