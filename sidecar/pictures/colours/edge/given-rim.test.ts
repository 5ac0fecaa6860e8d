/*
 * Lays a blend over the bottom rows of a striped flag and expects giveRimBlends to bring back the
 * stripes.
 */
import { expect, it } from 'vitest'
import type { Channels } from '../pixels/colour-distance'
import { giveRimBlends } from './given-rim'

const [GREEN, WHITE, BLEND] = [0, 1, 2]
const COLOURS: Channels[] = [
  [56, 161, 0],
  [255, 255, 255],
  [90, 188, 35],
]

it('gives the blend along one side of a flag to its stripes, and leaves a stripe that ends there', () => {
  const width = 60
  const labels = new Uint8Array(width * width).fill(GREEN)
  for (let y = 0; y < width; y++) labels.fill(WHITE, y * width + 40, y * width + 50)
  const drawn = labels.slice()
  const pixels = new Uint8ClampedArray(4 * labels.length)
  // Has to come before the blend is laid, as the levels follow the stripes.
  for (const [pixel, label] of labels.entries())
    pixels.set(COLOURS[label === GREEN ? BLEND : WHITE], 4 * pixel)
  labels.fill(BLEND, (width - 2) * width)
  const raster = { width, height: width, pixels }
  expect(giveRimBlends(raster, labels, COLOURS, false)).toBe(true)
  expect(labels).toEqual(drawn)
  // Nothing is left in the rim alone: green and white both go on within, so they are passed over.
  expect(giveRimBlends(raster, labels, COLOURS, false)).toBe(false)
})
