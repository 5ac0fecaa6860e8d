/*
 * Draws two flat halves and a gradient between the same two tones on white, sends the picture
 * through colourAreas as a PNG file, and compares the labels at two places of each.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { createCanvas } from '@napi-rs/canvas'
import { afterAll, expect, it } from 'vitest'
import { colourAreas } from './colour-areas'

const folder = mkdtempSync(path.join(tmpdir(), 'fades-'))
afterAll(() => rmSync(folder, { recursive: true }))

it.each([
  ['blue', '#3f6fb5', '#35609f'],
  ['red', '#d6203a', '#b81a33'],
])('parts two flat halves in %s, and not a gradient of the same tones', async (name, light, dark) => {
  const canvas = createCanvas(500, 250)
  const context = canvas.getContext('2d')
  context.fillStyle = '#ffffff'
  context.fillRect(0, 0, 500, 250)
  const fade = context.createLinearGradient(275, 0, 475, 0)
  fade.addColorStop(0, light)
  fade.addColorStop(1, dark)
  for (const [x, width, paint] of [
    [25, 100, light],
    [125, 100, dark],
    [275, 200, fade],
  ] as const) {
    context.fillStyle = paint
    context.fillRect(x, 25, width, 200)
  }
  const file = path.join(folder, `${name}.png`)
  writeFileSync(file, await canvas.encode('png'))
  const { labels, raster } = await colourAreas(file)
  // Scales x from the canvas's 500 pixels to the raster's width, so that the places hold at
  // whatever size the raster has.
  const at = (x: number) => labels[(raster.height >> 1) * raster.width + Math.round((x * raster.width) / 500)]
  // 285 and 465 lie 10 pixels within the ends of the gradient, so nearly its whole range is
  // spanned.
  expect([at(75) === at(175), at(285) === at(465)]).toEqual([false, true])
})
