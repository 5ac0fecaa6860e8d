/*
 * Checks givePageHaze on small label maps built by hand. What must survive is painted first and
 * its labels are copied as the expected result; the haze painted afterwards has to go back to the
 * page, in the same array.
 */
import { expect, it } from 'vitest'
import type { Channels } from './colour-distance'
import { givePageHaze } from './page-haze'

const [PAGE, COAT, PALE] = [0, 1, 2]
const COLOURS: Channels[] = [
  [255, 255, 255],
  [108, 69, 51],
  [240, 240, 240],
]

function page() {
  const width = 120
  const labels = new Uint8Array(width * width).fill(PAGE)
  const pixels = new Uint8ClampedArray(4 * width * width).fill(255)
  const paint = (label: number, x: number, y: number, wide: number, tall: number, fades = false) => {
    for (let row = y; row < y + tall; row++) {
      labels.fill(label, row * width + x, row * width + x + wide)
      // A fading area starts in its own colour and nearly reaches white: from 240 over 20 rows,
      // the last row gets 255 - 15 * 11 / 30, about 250.
      const level = (own: number) => (fades ? 255 - ((255 - own) * (y + tall + 10 - row)) / (tall + 10) : own)
      for (let at = row * width + x; at < row * width + x + wide; at++)
        pixels.set(COLOURS[label].map(level), 4 * at)
    }
  }
  return { raster: { width, height: width, pixels }, labels, paint }
}

it('leaves a soft shadow beneath a coat and crumbs to the page, and sews rice', () => {
  const { raster, labels, paint } = page()
  paint(COAT, 10, 10, 60, 40)
  // compression may leave white slivers round rice that lies on something
  paint(COAT, 75, 5, 40, 50)
  paint(PAGE, 78, 8, 34, 44)
  paint(PALE, 80, 10, 30, 40)
  const expected = labels.slice()
  paint(PALE, 10, 50, 60, 20, true)
  paint(PALE, 20, 100, 70, 3)
  // as broad as a block of compression in a picture that was enlarged
  paint(PALE, 20, 106, 70, 10)
  givePageHaze(raster, labels, COLOURS, PAGE, 2)
  expect(labels).toEqual(expected)
})

it('leaves haze along a coat to the page, though it hangs on a pale area', () => {
  const { raster, labels, paint } = page()
  paint(COAT, 10, 10, 40, 60)
  paint(PALE, 10, 70, 45, 40)
  const expected = labels.slice()
  // This strip touches the coat and, at row 70, the pale area that stays. Both have the same
  // label, so being connected must not save the strip.
  paint(PALE, 50, 20, 3, 50)
  givePageHaze(raster, labels, COLOURS, PAGE)
  expect(labels).toEqual(expected)
})
