/*
 * Draws plates and other pictures on white, labels them as paper or ink and looks at what
 * clearRoundPlate leaves. Only a plate with round corners may lose its paper there; elsewhere the
 * corner has to stay paper.
 */
import { createCanvas, type SKRSContext2D } from '@napi-rs/canvas'
import { expect, it } from 'vitest'
import { NO_COLOUR } from '../pixels/growing'
import { clearRoundPlate } from './round-plate'

const SIDE = 100
const [PAPER, INK] = [0, 1]

/** A white picture with something dark drawn on it. */
function drawn(draw: (context: SKRSContext2D) => void) {
  const context = createCanvas(SIDE, SIDE).getContext('2d')
  context.fillStyle = '#ffffff'
  context.fillRect(0, 0, SIDE, SIDE)
  context.fillStyle = '#203080'
  draw(context)
  const raster = { width: SIDE, height: SIDE, pixels: context.getImageData(0, 0, SIDE, SIDE).data }
  const labels = Uint8Array.from({ length: SIDE * SIDE }, (_, i) =>
    raster.pixels[i * 4] > 140 ? PAPER : INK,
  )
  clearRoundPlate(raster, labels)
  return (x: number, y: number) => labels[y * SIDE + x]
}

const tile = (context: SKRSContext2D, margin: number) => {
  context.beginPath()
  // Only the left side gets the margin, since the width shrinks by as much as the start moves.
  context.roundRect(margin, 0, SIDE - margin, SIDE, 12)
  context.fill()
  context.fillStyle = '#ffffff'
  // These 800 white pixels are far more than the dirt limit of 1, so they stay paper.
  context.fillRect(40, 30, 20, 40)
}

it.each([0, 2])('clears the page round a tile with a white letter, %i pixels from a side', (margin) => {
  const at = drawn((context) => tile(context, margin))
  expect([at(0, 0), at(99, 0), at(0, 99), at(99, 99)]).toEqual(new Array(4).fill(NO_COLOUR))
  expect(at(0, 50)).toBe(margin ? NO_COLOUR : INK)
  expect([at(50, 50), at(50, 10)]).toEqual([PAPER, INK])
})

it.each<[string, (context: SKRSContext2D) => void]>([
  ['the white stripe of a flag', (context) => context.fillRect(0, 20, SIDE, 80)],
  [
    'the white corners of a cross',
    (context) => {
      // Each white corner is a full square of 400 pixels, where a round one of that size may have
      // 280.
      context.fillRect(20, 0, 60, SIDE)
      context.fillRect(0, 20, SIDE, 60)
    },
  ],
  ['the page round a figure', (context) => context.fillRect(10, 10, 80, 80)],
  [
    'the page in a frame',
    (context) => {
      // Leaves the fill white, so the next rectangle hollows the tile out to less than the 0.55 a
      // plate needs.
      tile(context, 0)
      context.fillRect(6, 6, 88, 88)
    },
  ],
])('leaves %s', (_, draw) => {
  const at = drawn(draw)
  expect(at(0, 0)).toBe(PAPER)
})
