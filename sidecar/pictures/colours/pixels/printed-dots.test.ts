import { expect, it } from 'vitest'
import type { Picture } from '../../picture-file'
import { withoutPrintedDots } from './printed-dots'

const SIDE = 512

/** Red dots on yellow, which fill a disc on white paper and mix to an orange. A scan has so many levels of grain. */
function printedDisc(distance: number, grain = 4): Picture {
  const pixels = new Uint8ClampedArray(4 * SIDE * SIDE).fill(255)
  const wave = (steps: number) => Math.cos((2 * Math.PI * steps) / distance)
  for (let y = 0; y < SIDE; y++) {
    for (let x = 0; x < SIDE; x++) {
      if (Math.hypot(x - 256, y - 256) > 200) {
        pixels.fill(255 - ((7 * x + 3 * y) % 11 < 5 ? grain : 0), 4 * (y * SIDE + x), 4 * (y * SIDE + x) + 3)
        continue
      }
      const isDot = wave(0.8 * x + 0.6 * y) + wave(0.8 * y - 0.6 * x) > 0
      pixels.set(isDot ? [220, 40, 0] : [240, 220, 0], 4 * (y * SIDE + x))
    }
  }
  const size = { width: SIDE, height: SIDE }
  const view = { left: 0, top: 0, ...size }
  return { key: '', ...size, view, raster: { ...size, pixels }, isJpeg: true, compression: null }
}

it('mixes the dots of a coarse print, with a clear edge round them', () => {
  const { width, pixels } = withoutPrintedDots(printedDisc(6)).raster
  const across = (place: number) => {
    const at = 4 * ((width >> 1) * width + Math.round((place / SIDE) * width))
    return [...pixels.subarray(at, at + 3)]
  }
  for (const place of [64, 100, 200, 256, 333, 448]) {
    const [red, green, blue] = across(place)
    expect(Math.hypot(red - 230, green - 130, blue)).toBeLessThan(25)
  }
  for (const level of [...across(48), ...across(464)]) expect(level).toBeGreaterThan(250)
})

it.each([
  ['dots that are large enough to be sewn', printedDisc(14)],
  ['the dots of a clean drawing, with all that is small beside them', printedDisc(6, 0)],
])('keeps %s', (_, drawn) => {
  expect(withoutPrintedDots(drawn) === drawn).toBe(true)
})
