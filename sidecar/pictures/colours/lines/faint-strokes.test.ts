/*
 * Looks for a stroke of 30 by 4 pixels on a plain ground, with `faintStrokes` alone and no drawing
 * or compression.
 */
import { expect, it } from 'vitest'
import type { Channels } from '../pixels/colour-distance'
import { FLAT } from '../pixels/pixel-kinds'
import { SeenPixels } from '../pixels/seen-pixels'
import { faintStrokes } from './faint-strokes'

const SIDE = 60
const FAINTNESS = { alike: 5, unlike: 3.5, middle: 4.5, shortest: 10 }

it.each([
  { what: 'a line between two fingers', ground: [255, 215, 194], line: [240, 195, 172], found: 1 },
  { what: 'a pale grey line on white', ground: [255, 255, 255], line: [228, 228, 228], found: 1 },
  {
    what: 'no pink haze beside red letters on white',
    ground: [255, 255, 255],
    line: [252, 243, 249],
    found: 0,
  },
])('finds $what', ({ ground, line, found }) => {
  const pixels = new Uint8ClampedArray(4 * SIDE * SIDE).fill(255)
  for (let y = 0; y < SIDE; y++)
    for (let x = 0; x < SIDE; x++) {
      const isLine = x >= 15 && x < 45 && y >= 28 && y < 32
      pixels.set(isLine ? line : ground, 4 * (y * SIDE + x))
    }
  // Every label is 0, the ground's, so the stroke counts as part of it and no other area is near.
  const labels = new Uint8Array(SIDE * SIDE)
  const colours: Channels[] = [[ground[0], ground[1], ground[2]]]
  const raster = { width: SIDE, height: SIDE, pixels }
  const seen = new SeenPixels(raster, new Uint8Array(labels.length).fill(FLAT), labels, colours)
  // The haze has a lightness of about 97, above the 95 that a stroke must stay below; the grey has
  // about 91.
  expect(faintStrokes(seen, FAINTNESS)).toHaveLength(found)
})
