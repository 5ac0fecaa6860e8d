/*
 * Checks that greysOnBlack turns faint olive lines on black into plain grey when purple lies
 * within its reach, and leaves a true green as it was. It returns new colours and also rewrites
 * the labels, so the two must be read together.
 */
import { expect, it } from 'vitest'
import type { Channels } from '../pixels/colour-distance'
import { greysOnBlack } from './greys-on-black'

const [PURPLE, BLACK, OLIVE, ALIKE, GREEN] = [0, 1, 2, 3, 4]
const COLOURS: Channels[] = [
  [102, 29, 255],
  [2, 2, 2],
  [64, 68, 28],
  [57, 58, 48],
  [20, 120, 40],
]

it('draws olive lines on a black tie beside purple in one grey, and keeps green ones', () => {
  const width = 90
  const labels = new Uint8Array(width * width).fill(PURPLE)
  for (let y = 30; y < 60; y++) labels.fill(BLACK, y * width + 20, y * width + 70)
  for (const [y, label] of [
    [36, OLIVE],
    [44, ALIKE],
    [52, GREEN],
  ])
    for (let row = y; row < y + 3; row++) labels.fill(label, row * width + 30, row * width + 60)
  const raster = { width, height: width, pixels: new Uint8ClampedArray(4 * labels.length) }
  const shown = greysOnBlack(raster, labels, COLOURS)
  // ALIKE comes within ONE_GREY of OLIVE, so its pixels now bear OLIVE's label and show the same
  // 62.
  const seen = [37, 45, 53].map((y) => shown[labels[y * width + 45]])
  expect(seen).toEqual([[62, 62, 62], [62, 62, 62], COLOURS[GREEN]])
  expect(shown[labels[0]]).toEqual(COLOURS[PURPLE])
})
