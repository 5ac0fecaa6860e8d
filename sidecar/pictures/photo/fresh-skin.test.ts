import { expect, it } from 'vitest'
import { sewnThread } from './chosen-threads'
import { faceCells } from './faces'
import { freshSkin } from './fresh-skin'
import { colourAt, rowsOf } from './test-rows'

const FACE = { x: 50, y: 50, height: 80 }
/** Of lightness 72 and 48. */
const THREADS = ['#d7a59b', '#966661', '#000000'].map((rgb) => sewnThread({ code: rgb, name: '', rgb }))

it('sews the half shades of skin like the rest of it, and no eye or beard', () => {
  const shades = [72, 62, 50]
  const photo = rowsOf(100, (x) => ({ L: x < 40 ? shades[0] : x < 60 ? shades[1] : shades[2], a: 17, b: 14 }))
  const fresh = freshSkin(photo, THREADS, faceCells(photo, [FACE]))
  const [skin, shade, dark] = [30, 50, 70].map((x) => colourAt(fresh, x, 50).L)
  expect(skin).toBeCloseTo(72, 0)
  expect(shade).toBeGreaterThan(67)
  expect(dark).toBeLessThan(56)
})
