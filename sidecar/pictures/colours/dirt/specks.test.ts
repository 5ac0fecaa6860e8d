import { expect, it } from 'vitest'
import type { Channels } from '../pixels/colour-distance'
import { FLAT } from '../pixels/pixel-kinds'
import type { SeenPicture } from '../seen-picture'
import { withoutSpecks } from './specks'

const seen = (
  side: number,
  pixels: Uint8ClampedArray,
  labels: Uint8Array,
  colours: Channels[],
  isExact = false,
) =>
  ({
    raster: { width: side, height: side, pixels },
    labels,
    palette: { colours },
    kinds: new Uint8Array(labels.length).fill(FLAT),
    isExact,
  }) as unknown as SeenPicture

const [WHITE, BLACK, GREY] = [0, 1, 2]
const COLOURS: Channels[] = [
  [255, 255, 255],
  [0, 0, 0],
  [150, 150, 150],
]

it('gives a speck to what lies round it, but not the end of a larger area', () => {
  const width = 40
  const labels = new Uint8Array(width * width).fill(WHITE)
  const box = (label: number, x: number, y: number, wide: number, tall: number) => {
    for (let row = y; row < y + tall; row++) labels.fill(label, row * width + x, row * width + x + wide)
  }
  box(BLACK, 20, 0, 20, 40)
  box(GREY, 18, 4, 2, 24)
  box(GREY, 14, 12, 4, 2)
  box(BLACK, 14, 14, 4, 2)
  const expected = labels.slice()
  box(GREY, 17, 34, 3, 2)
  const pixels = new Uint8ClampedArray(4 * labels.length).fill(200)
  for (const [pixel, label] of labels.entries()) if (label === BLACK) pixels.fill(0, 4 * pixel, 4 * pixel + 3)
  expect(withoutSpecks(seen(width, pixels, labels, COLOURS))).toEqual(expected)
})

it('gives the pale halo between a disc and the page to the page, and leaves a pale label on the disc', () => {
  const [DISC, PALE] = [1, 2]
  const colours: Channels[] = [
    [255, 255, 255],
    [50, 189, 166],
    [240, 242, 242],
  ]
  const width = 60
  const labels = new Uint8Array(width * width)
  const column = (label: number, from: number, to: number, top: number, bottom: number) => {
    for (let y = top; y < bottom; y++) labels.fill(label, y * width + from, y * width + to)
  }
  column(DISC, 30, 60, 0, 60)
  column(PALE, 38, 52, 10, 24)
  const expected = labels.slice()
  column(PALE, 27, 30, 15, 45)
  const pixels = new Uint8ClampedArray(4 * labels.length)
  for (const [pixel, label] of labels.entries()) pixels.set(colours[label], 4 * pixel)
  expect(withoutSpecks(seen(width, pixels, labels, colours))).toEqual(expected)
  // A clean drawing has no halos.
  expect(withoutSpecks(seen(width, pixels, labels, colours, true))).toEqual(labels)
})

it('gives all greys of a long soft edge in a clean drawing to its two sides', () => {
  const width = 60
  const colours: Channels[] = [255, 180, 110, 30].map((light) => [light, light, light])
  const labels = new Uint8Array(width ** 2)
  for (let y = 0; y < width; y++)
    for (const [label, from] of [
      ...(y < 20
        ? [
            [1, 5],
            [2, 15],
            [0, 25],
          ]
        : []),
      [1, 30],
      [2, 32],
      [3, 34],
    ])
      labels.fill(label, y * width + from, (y + 1) * width)
  const pixels = new Uint8ClampedArray(4 * labels.length)
  for (const [pixel, label] of labels.entries()) pixels.set(colours[label], 4 * pixel)
  const picture = seen(width, pixels, labels, colours, true)
  for (let y = 0; y < width; y++) picture.kinds.fill(0, y * width + 30, y * width + 34)
  const across = (found: Uint8Array, y: number) => new Set(found.subarray(y * width + 26, (y + 1) * width))
  expect([10, 40].map((y) => across(withoutSpecks(picture), y))).toEqual([new Set([0, 3]), new Set([0, 3])])
})
