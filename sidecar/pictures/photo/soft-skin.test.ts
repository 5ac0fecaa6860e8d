/*
 * Paints a face with a lit and a shaded half, hair and a dark lens, and softens it once.
 * `softSkin` writes into the view, so the tests read lightness from there and not from the photo.
 */
import { expect, it } from 'vitest'
import type { Lab } from '../../../src/shared/threads/colour'
import { faceView } from './face-view'
import { lightOfLab } from './lab-of-light'
import { softSkin } from './soft-skin'
import { EYES, PARTS } from './test-face'

const PIXEL_MM = 0.25
const PIXELS = 240
const LIT = { L: 78, a: 14, b: 18 }
/**
 * The same tone as `LIT` in less light: a and b shrink with L + 16, so 14 * 54 / 94 is about 8.
 */
const SHADE = { L: 38, a: 8, b: 10.3 }
const BLACK = { L: 8, a: 1, b: 1 }

/** Lit from the right, with smooth black hair on its forehead and a dark lens. */
function colourAt(x: number, y: number): Lab {
  if (y < 12 || Math.hypot(x - EYES[1].x, y - EYES[1].y) < 5) return BLACK
  return x < 26 ? SHADE : LIT
}
const light = new Float32Array(PIXELS ** 2 * 4).fill(1)
for (let i = 0; i < PIXELS ** 2; i++) {
  const [column, row] = [(i % PIXELS) + 0.5, Math.floor(i / PIXELS) + 0.5]
  light.set(lightOfLab(colourAt(column * PIXEL_MM, row * PIXEL_MM)), i * 4)
}
const view = faceView({ width: PIXELS, height: PIXELS, light }, PIXEL_MM, PARTS)
softSkin(view)

function lightness(x: number, y: number): number {
  const pixel = (Math.floor(y / PIXEL_MM) * PIXELS + Math.floor(x / PIXEL_MM)) * 4
  // The view has its own order of places, so the one that came from this pixel is searched for.
  return view.L[view.L.findIndex((_, at) => view.inPhoto(at) === pixel)]
}

it('the shaded side of a face is a step or two darker than the lit one', () => {
  // They were 40 steps apart when painted.
  const off = lightness(38, 36) - lightness(20, 36)
  expect(off).toBeGreaterThan(10)
  expect(off).toBeLessThan(25)
})

it.each([
  ['black hair', 30, 9],
  ['a dark lens', 39, 26],
])('%s is no shade', (_, x, y) => {
  expect(lightness(x, y)).toBeLessThan(BLACK.L + 5)
})
