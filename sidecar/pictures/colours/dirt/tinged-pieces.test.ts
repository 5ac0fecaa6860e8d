import { expect, it } from 'vitest'
import type { Channels } from '../pixels/colour-distance'
import { giveTingedPieces } from './tinged-pieces'

const [BLUE, BROWN, ORANGE] = [0, 1, 2]
const COLOURS: Channels[] = [
  [161, 193, 204],
  [196, 120, 52],
  [246, 127, 35],
]

it('gives the tinged middle of a bar back to it, and leaves one that is truly orange', () => {
  const width = 60
  const labels = new Uint8Array(width * width).fill(BLUE)
  const pixels = new Uint8ClampedArray(4 * labels.length)
  const bar = (label: number, x: number, from: number, to: number, seen = COLOURS[label]) => {
    for (let y = from; y < to; y++) {
      for (let pixel = y * width + x; pixel < y * width + x + 5; pixel++) {
        labels[pixel] = label
        pixels.set(seen, 4 * pixel)
      }
    }
  }
  for (const x of [10, 40]) bar(BROWN, x, 5, 55)
  bar(ORANGE, 10, 20, 40, [200, 117, 75])
  bar(ORANGE, 40, 20, 40)
  giveTingedPieces({ width, height: width, pixels }, labels, COLOURS)
  expect([labels[30 * width + 12], labels[30 * width + 42]]).toEqual([BROWN, ORANGE])
})
