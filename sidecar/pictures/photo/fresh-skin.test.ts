/*
 * Sews a made-up face with a few threads and looks at single cells of the outcome. Each test gives
 * the face bands of colour from left to right, so one place in each band tells which thread its
 * skin was drawn to.
 */
import { expect, it } from 'vitest'
import { type Lab, labDistance } from '../../../src/shared/threads/colour'
import { sewnThread } from './chosen-threads'
import { faceCells } from './faces'
import { freshSkin } from './fresh-skin'
import type { PhotoRows } from './photo-rows'
import { colourAt, rowsOf } from './test-rows'

const FACE = { x: 50, y: 50, height: 80 }
/** Of lightness 72 and 48. */
const TONES = ['#d7a59b', '#966661', '#000000']

function freshFace(tones: readonly string[], colour: (x: number) => Lab): PhotoRows {
  const photo = rowsOf(100, colour)
  const face = faceCells(photo, [FACE])
  const threads = tones.map((rgb) => sewnThread({ code: rgb, name: '', rgb }))
  return freshSkin(photo, threads, face, face)
}

it('sews the half shades of skin like the rest of it, and no eye or beard', () => {
  const shades = [72, 62, 50]
  const fresh = freshFace(TONES, (x) => ({ L: shades[x < 40 ? 0 : x < 60 ? 1 : 2], a: 17, b: 14 }))
  const [skin, shade, dark] = [30, 50, 70].map((x) => colourAt(fresh, x, 50).L)
  expect(skin).toBeCloseTo(72, 0)
  // From 72 to 48, a lightness of 62 is (72 - 62) / 24 = 0.42 of the way, hardly past the 0.4 up
  // to which skin keeps the lighter thread.
  expect(shade).toBeGreaterThan(67)
  expect(dark).toBeLessThan(56)
})

it('sews skin that is yellower in places in one thread, though another is as light and yellower', () => {
  const yellower = '#cfab7f'
  // Second, since threads go from the lightest to the darkest.
  const fresh = freshFace([TONES[0], yellower, ...TONES.slice(1)], (x) => ({
    L: 72,
    a: 13,
    b: x < 55 ? 15 : 24,
  }))
  const [usual, patch] = [30, 70].map((x) => colourAt(fresh, x, 50))
  expect(labDistance(usual, patch)).toBeLessThan(1)
})
