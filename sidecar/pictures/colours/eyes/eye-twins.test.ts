/*
 * Paints two eyes with opposite noise and checks that shareTwins averages it away, with the second
 * eye either shifted or mirrored, while a detail that only one eye has stays.
 */
import { expect, it } from 'vitest'
import type { Raster } from '../../picture-file'
import { shareTwins } from './eye-twins'

const WIDTH = 60
const [LEFT, RIGHT] = [15, 44]

/** Two eyes on skin, each with its own dirt, and a mole beside one of them. */
function face(isMirrored: boolean): Raster {
  const pixels = new Uint8ClampedArray(WIDTH * 30 * 4).fill(200)
  const paint = (x: number, y: number, level: number) =>
    pixels.fill(level, 4 * (y * WIDTH + x), 4 * (y * WIDTH + x) + 3)
  // The dirt has opposite signs, so the mean of both eyes is the drawn level: 52 and 28 give 40,
  // 252 and 228 give 240.
  for (const [middle, dirt] of [
    [LEFT, 12],
    [RIGHT, -12],
  ]) {
    const side = isMirrored && middle === RIGHT ? -1 : 1
    for (let y = -5; y <= 5; y++)
      for (let x = -7; x <= 7; x++)
        paint(middle + x, 15 + y, (x * side < -3 ? 240 : 40) + ((x * side + y) % 2 ? dirt : 0))
  }
  paint(LEFT, 8, 20)
  return { width: WIDTH, height: 30, pixels }
}

const near = (middle: number): number[] =>
  Array.from({ length: 17 * 17 }, (_, i) => (7 + Math.floor(i / 17)) * WIDTH + middle - 8 + (i % 17))

it.each([false, true])('gives both eyes what they have in common; one as in a mirror: %s', (isMirrored) => {
  const raster = face(isMirrored)
  shareTwins(raster, near(LEFT), near(RIGHT))
  const level = (x: number, y: number) => raster.pixels[4 * (y * WIDTH + x)]
  for (let y = 10; y <= 20; y++)
    for (let x = -7; x <= 7; x++) {
      const drawn = x < -3 ? 240 : 40
      expect([level(LEFT + x, y), level(RIGHT + (isMirrored ? -x : x), y)]).toEqual([drawn, drawn])
    }
  // The mole differs from the skin by 180 levels, beyond DRAWN_SO, so neither pixel is averaged.
  expect([level(LEFT, 8), level(RIGHT, 8)]).toEqual([20, 200])
})
