/*
 * Draws a shade into labels, has `keptShades` remember it, wipes or spoils it as redrawing might,
 * and then calls the function that was returned. That writes into the same array, so the shade
 * must be there at the first call and gone only by the second.
 */
import { expect, it } from 'vitest'
import type { Channels } from '../pixels/colour-distance'
import { keptShades } from './kept-shades'

const SIDE = 60
const [FACE, NOSE, WHITE] = [0, 1, 2]
const COLOURS: readonly Channels[] = [
  [87, 55, 58],
  [64, 33, 38],
  [255, 255, 255],
]

it.each([
  { what: 'a nose that is gone', wide: 10, tall: 15, left: 0, isBack: true },
  { what: 'no nose that was drawn anew', wide: 10, tall: 15, left: 8, isBack: false },
  { what: 'no line', wide: 3, tall: 30, left: 0, isBack: false },
])('gives back $what', ({ wide, tall, left, isBack }) => {
  const labels = new Uint8Array(SIDE * SIDE)
  const box = (label: number, x: number, y: number, width: number, height: number) => {
    for (let row = y; row < y + height; row++) labels.fill(label, row * SIDE + x, row * SIDE + x + width)
  }
  box(WHITE, 10, 10, 12, 8)
  box(NOSE, 22, 16, wide, tall)
  const raster = { width: SIDE, height: SIDE, pixels: new Uint8ClampedArray(4 * SIDE * SIDE) }
  const giveBack = keptShades(raster, labels, COLOURS)
  // Leaves the lowest `left` rows. With 8 of them, 70 of 150 pixels lie on the face, but a nose is
  // gone only above 0.8 * 150 = 120.
  box(FACE, 22, 16, wide, tall - left)
  giveBack()
  expect(labels[22 * SIDE + 22 + (wide >> 1)]).toBe(isBack ? NOSE : FACE)
  // Three pixels to the left is white, so this corner stays face even when the nose comes back.
  expect(labels[16 * SIDE + 22]).toBe(FACE)
})

it('gives back a faint brow of which specks are left', () => {
  const labels = new Uint8Array(SIDE * SIDE)
  const brow = (label: number, from: number, to: number) => {
    for (let row = from; row < to; row++) labels.fill(label, row * SIDE + 20, row * SIDE + 24)
  }
  brow(NOSE, 10, 30)
  const drawn = labels.slice()
  const raster = { width: SIDE, height: SIDE, pixels: new Uint8ClampedArray(4 * SIDE * SIDE) }
  const giveBack = keptShades(raster, labels, COLOURS)
  brow(FACE, 10, 30)
  // These 8 pixels are fewer than 20, so they count as specks and the whole brow is filled again.
  brow(WHITE, 14, 16)
  giveBack()
  expect(labels).toEqual(drawn)
})
