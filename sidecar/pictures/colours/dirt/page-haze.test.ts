import { expect, it } from 'vitest'
import type { Channels } from '../pixels/colour-distance'
import { givePageHaze } from './page-haze'

const [PAGE, COAT, PALE] = [0, 1, 2]
const COLOURS: Channels[] = [
  [255, 255, 255],
  [108, 69, 51],
  [240, 240, 240],
]

/** Compression leaves more of it in one place than in the next. */
const haze = (column: number, row: number) => [0.4, 0.7, 1][(column + row) % 3]

function page() {
  const width = 120
  const labels = new Uint8Array(width * width).fill(PAGE)
  const pixels = new Uint8ClampedArray(4 * width * width).fill(255)
  /** `strength` tells for places within it how much of its colour is there, and how much of the page's. */
  const paint = (
    label: number,
    [x, y, wide, tall]: readonly number[],
    strength: (column: number, row: number) => number = () => 1,
  ) => {
    for (let row = 0; row < tall; row++) {
      for (let column = 0; column < wide; column++) {
        const at = (y + row) * width + x + column
        labels[at] = label
        pixels.set(
          COLOURS[label].map((own) => 255 - (255 - own) * strength(column, row)),
          4 * at,
        )
      }
    }
  }
  return { raster: { width, height: width, pixels }, labels, paint }
}

it('leaves a soft shadow beneath a coat and crumbs to the page, and sews rice', () => {
  const { raster, labels, paint } = page()
  paint(COAT, [10, 10, 60, 40])
  // compression may leave white slivers round rice that lies on something
  paint(COAT, [75, 5, 40, 50])
  paint(PAGE, [78, 8, 34, 44])
  paint(PALE, [80, 10, 30, 40])
  const expected = labels.slice()
  paint(PALE, [10, 50, 60, 20], (_, row) => 1 - row / 30)
  paint(PALE, [20, 100, 70, 3], haze)
  // as broad as a block of compression in a picture that was enlarged
  paint(PALE, [20, 106, 70, 10], haze)
  givePageHaze(raster, labels, COLOURS, PAGE, 2)
  expect(labels).toEqual(expected)
})

it('leaves haze along a coat to the page, though it hangs on a pale area', () => {
  const { raster, labels, paint } = page()
  paint(COAT, [10, 10, 40, 60])
  paint(PALE, [10, 70, 45, 40])
  const expected = labels.slice()
  paint(PALE, [50, 20, 3, 50])
  givePageHaze(raster, labels, COLOURS, PAGE)
  expect(labels).toEqual(expected)
})

it('sews a narrow grey shade that a white coat has along its dark outline', () => {
  const { raster, labels, paint } = page()
  paint(COAT, [10, 10, 80, 80])
  paint(PAGE, [15, 15, 70, 70])
  paint(PALE, [15, 15, 6, 70])
  paint(PALE, [21, 15, 64, 6])
  const expected = labels.slice()
  givePageHaze(raster, labels, COLOURS, PAGE)
  expect(labels).toEqual(expected)
})
