/*
 * Runs giveWhitePatches on a white patch within a cream band and reads the label at its centre.
 * The labels start out alike in every case, so the one colour that fills the half-size picture
 * decides.
 */
import { expect, it } from 'vitest'
import type { Channels } from '../pixels/colour-distance'
import { giveWhitePatches } from './white-patches'

const [WHITE, CREAM, OUTLINE] = [0, 1, 2]
const COLOURS: Channels[] = [
  [255, 255, 255],
  [252, 247, 228],
  [69, 66, 60],
]

it.each([
  {
    what: 'gives a white patch to the cream handle that the picture shows',
    seen: [252, 246, 234],
    is: CREAM,
  },
  { what: 'gives it to that also when the cream has lost its hue', seen: [246, 246, 246], is: CREAM },
  { what: 'keeps a light that is white in the picture', seen: [255, 254, 253], is: WHITE },
])('$what', ({ seen, is }) => {
  const width = 60
  const labels = new Uint8Array(width * width).fill(OUTLINE)
  const picture = new Uint8ClampedArray(4 * (width / 2) ** 2)
  for (let y = 20; y < 40; y++) {
    labels.fill(CREAM, y * width + 4, y * width + 56)
    // Cream lies along two of the four sides of this 20 by 20 patch, more than the 0.3 needed, and
    // 14 by 14 pixels are far enough within.
    labels.fill(WHITE, y * width + 20, y * width + 40)
  }
  for (let pixel = 0; pixel < picture.length / 4; pixel++) picture.set(seen, 4 * pixel)
  const size = { width, height: width, pixels: new Uint8ClampedArray(4 * labels.length) }
  giveWhitePatches({ width: width / 2, height: width / 2, pixels: picture }, size, labels, COLOURS)
  expect(labels[30 * width + 30]).toBe(is)
})
