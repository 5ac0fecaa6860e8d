/*
 * Flat opaque pictures are painted pixel by pixel, settled, and read back as exact levels. In
 * each, a faint off-colour lies within one area while a second area is there to claim it, and the
 * checks tell which of the two it joined.
 */
import { expect, it } from 'vitest'
import { withSettledColours } from './settled-colours'

it('keeps an ear whole that is hardly darker than its face', () => {
  const [width, height] = [160, 80]
  const [face, ear, dirt] = [
    [87, 55, 58],
    [78, 49, 51],
    [76, 50, 51],
  ]
  const pixels = new Uint8ClampedArray(width * height * 4).fill(255)
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      const isDirt = x % 32 < 8 && y % 32 < 8
      // Some 6,000 ear pixels exceed the 2,500 of DRAWN, so the ear joins the face only within
      // 2.2, not 3.5. The dirt, 384 pixels in six blocks, gets the wider limit.
      pixels.set(x < width / 2 ? face : isDirt ? dirt : ear, 4 * (y * width + x))
    }
  }
  const settled = withSettledColours({ width, height, pixels }).pixels
  const coloursIn = (from: number, to: number) =>
    new Set(
      Array.from({ length: (to - from) * height }, (_, i) => {
        // Walks a strip row by row: from 80 to 160, i = 81 is row 1, column 81.
        const at = 4 * (Math.floor(i / (to - from)) * width + from + (i % (to - from)))
        return settled.subarray(at, at + 3).join()
      }),
    )
  expect([...coloursIn(0, width / 2)]).toEqual([face.join()])
  expect(coloursIn(width / 2, width).size).toBe(1)
  expect([...coloursIn(width / 2, width)]).not.toContain(face.join())
})

it('gives a faint tinge to the cream that it lies in, not to the page', () => {
  const [width, height] = [200, 100]
  const [page, cream, tinge, fur] = [
    [255, 255, 255],
    [254, 246, 227],
    [255, 244, 236],
    [223, 187, 125],
  ]
  const pixels = new Uint8ClampedArray(width * height * 4).fill(255)
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      const isPatch = x >= 120 && x < 180 && y >= 20 && y < 80
      const isTinged = isPatch && y >= 68
      // The tinge has 720 pixels, the cream 2,880 and the page 10,000, so size alone would favour
      // the page.
      pixels.set(isTinged ? tinge : isPatch ? cream : x < 100 ? page : fur, 4 * (y * width + x))
    }
  }
  const settled = withSettledColours({ width, height, pixels }).pixels
  const at = 4 * (75 * width + 150)
  expect([...settled.subarray(at, at + 3)]).toEqual(cream)
})

it('gives dark specks to the navy tube that they lie in, not to the brown hair', () => {
  const [width, height] = [200, 100]
  const [hair, tube, speck] = [
    [50, 46, 43],
    [30, 44, 54],
    [36, 45, 50],
  ]
  const pixels = new Uint8ClampedArray(width * height * 4).fill(255)
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      // These 200 pixels count as a small area; hair and tube are both more than four times
      // larger.
      const isSpeck = x >= 180 && y >= 40 && y < 50
      pixels.set(x < 160 ? hair : isSpeck ? speck : tube, 4 * (y * width + x))
    }
  }
  const settled = withSettledColours({ width, height, pixels }).pixels
  const at = 4 * (45 * width + 190)
  expect([...settled.subarray(at, at + 3)]).toEqual(tube)
})
