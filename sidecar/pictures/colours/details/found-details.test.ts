/*
 * Draws a square of 16 pixels a side on plain ground and counts what `findDetails` makes of it,
 * once well inside the picture and once at its upper edge.
 */
import { expect, it } from 'vitest'
import type { Channels } from '../pixels/colour-distance'
import { findDetails } from './found-details'

const SIDE = 200
const COLOURS: readonly Channels[] = [
  [255, 255, 255],
  [47, 65, 165],
]

it.each([
  { place: 'on an area', top: 90, found: 1 },
  { place: "cut off by the picture's edge", top: 0, found: 0 },
])('finds $found details in a small square $place', ({ top, found }) => {
  const labels = new Uint8Array(SIDE * SIDE)
  // From first to last row it measures 15, under 0.13 * 200 = 26; cut off, it counts as 200.
  for (let y = top; y < top + 16; y++) labels.fill(1, y * SIDE + 90, y * SIDE + 106)
  const pixels = new Uint8ClampedArray(SIDE * SIDE * 4)
  labels.forEach((label, pixel) => {
    pixels.set([...COLOURS[label], 255], pixel * 4)
  })
  expect(findDetails({ width: SIDE, height: SIDE, pixels }, labels, COLOURS)).toHaveLength(found)
})
