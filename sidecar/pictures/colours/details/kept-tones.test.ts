/*
 * Labels a rectangle anew that was `LIGHT` before, and checks that `giveTonesBack` restores it
 * only if it is broad and the picture shows the old tone there.
 */
import { expect, it } from 'vitest'
import type { Channels } from '../pixels/colour-distance'
import { giveTonesBack } from './kept-tones'

const SIDE = 60
const [LINE, SHADE, LIGHT, WHITE] = [0, 1, 2, 3]
const COLOURS: readonly Channels[] = [
  [69, 65, 60],
  [248, 186, 163],
  [254, 207, 189],
  [255, 255, 255],
]

// The line's 50 * 4 = 200 pixels are just enough, but twice that is less than 5 times its 108
// sides of border.
it.each([
  { what: 'a light part of a neck back', wide: 25, tall: 20, seen: LIGHT, isBack: true },
  { what: 'no white of an eye back to the skin', wide: 25, tall: 20, seen: WHITE, isBack: false },
  { what: 'no line back', wide: 50, tall: 4, seen: LIGHT, isBack: false },
])('gives $what', ({ wide, tall, seen, isBack }) => {
  const pixels = new Uint8ClampedArray(4 * SIDE * SIDE)
  const before = new Uint8Array(SIDE * SIDE)
  const labels = before.slice()
  const drawn = seen === LIGHT ? SHADE : seen
  for (let y = 10; y < 10 + tall; y++) {
    for (let x = 5; x < 5 + wide; x++) {
      // compression blurs what is seen at its edge
      const isEdge = x < 7 || x > 2 + wide
      // In the broad parts 4 of 25 columns are dark, so each channel's middle level is still that
      // of `seen`.
      pixels.set(COLOURS[isEdge ? LINE : seen], 4 * (y * SIDE + x))
      before[y * SIDE + x] = LIGHT
      labels[y * SIDE + x] = drawn
    }
  }
  giveTonesBack({ width: SIDE, height: SIDE, pixels }, labels, before, COLOURS)
  expect(labels[12 * SIDE + 15]).toBe(isBack ? LIGHT : drawn)
})
