/*
 * Paints labels by hand and checks that closeLineGaps turns the one gap within a line back, and
 * changes nothing else.
 */
import { expect, it } from 'vitest'
import type { Channels } from '../pixels/colour-distance'
import { closeLineGaps } from './line-gaps'

const [SKIN, LINE, EAR] = [0, 1, 2]
const COLOURS: Channels[] = [
  [255, 215, 195],
  [229, 175, 147],
  [244, 198, 174],
]

it('closes the line between two fingers where it looks like an ear, and leaves what lies at its end or round a dot', () => {
  const width = 60
  const labels = new Uint8Array(width * width).fill(SKIN)
  const paint = (label: number, x: number, wide: number) => {
    for (const row of [30, 31]) labels.fill(label, row * width + x, row * width + x + wide)
  }
  paint(LINE, 10, 30)
  paint(EAR, 40, 4)
  for (let row = 10; row < 14; row++) labels.fill(EAR, row * width + 10, row * width + 14)
  for (const row of [11, 12]) labels.fill(LINE, row * width + 11, row * width + 13)
  const expected = labels.slice()
  // Painted after the copy, so the line is expected back here: it goes on at 19 and 23, but only
  // before the patch at 40.
  paint(EAR, 20, 3)
  closeLineGaps({ width, height: width, pixels: new Uint8ClampedArray() }, labels, COLOURS)
  expect(labels).toEqual(expected)
})
