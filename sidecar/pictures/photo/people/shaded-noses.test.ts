/*
 * Paints a flat band of shade round the tip of a nose and measures how shadedNoses changes its
 * lightness and that of a cheek 12 cells to the left. A last case feeds in raw light instead of
 * colours, to reach values near zero.
 */
import { expect, it } from 'vitest'
import { faceAreas } from '../faces/face-areas'
import { MIDDLE, PARTS } from '../test-face'
import { colourAt, rowsOf } from '../test-rows'
import { shadedNoses } from './shaded-noses'

const FACE = { ...MIDDLE, height: 60, parts: PARTS }
const TIP = PARTS.nose[6]
const HALF = 0.1 * faceAreas(PARTS).size

/** How much lighter the shade beneath the tip gets, and the cheek beside it. */
function changes(shade: number): number[] {
  const isShade = (x: number, y: number) => Math.abs(x - TIP.x) < 3 * HALF && Math.abs(y - TIP.y) < HALF
  const photo = rowsOf(60, (x, y) => ({ L: isShade(x, y) ? shade : 75, a: 12, b: 15 }))
  const shaded = shadedNoses(photo, Float32Array.from(photo.inside), [FACE])
  return [TIP, { x: TIP.x - 12, y: TIP.y }].map(
    ({ x, y }) => colourAt(shaded, x, y).L - colourAt(photo, x, y).L,
  )
}

it('shows a nose by its faint shade, and leaves the cheek and a deep shade', () => {
  const [faint, cheek] = changes(70)
  expect(faint).toBeLessThan(-4)
  expect(cheek).toBeCloseTo(0, 1)
  // A deepest shade of 0.6 or more gives a factor of 1, so shadedNose returns the photo untouched.
  expect(changes(30)[0]).toBeCloseTo(0, 1)
})

it('reads a black shirt, whose light rounds to less than none when blurred', () => {
  const photo = rowsOf(60, () => ({ L: 60, a: 12, b: 15 }))
  // Peaks of 0.5 every 61 values fall to about 0.002 at the next one, and the second half is zero.
  // Without its floor, shadeDepths could take the logarithm of a negative quotient, and NaN would
  // spread into the light.
  const light = photo.light.map((_, at) => (at > photo.light.length / 2 ? 0 : 0.5 / (1 + (at % 61)) ** 8))
  const shaded = shadedNoses({ ...photo, light }, Float32Array.from(photo.inside), [FACE])
  expect(shaded.light.every(Number.isFinite)).toBe(true)
})
