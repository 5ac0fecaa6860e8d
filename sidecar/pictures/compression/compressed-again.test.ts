import { createCanvas, loadImage, type SKRSContext2D } from '@napi-rs/canvas'
import { expect, it } from 'vitest'
import { compressedAgain, type Levels } from './compressed-again'
import { jpegSteps } from './jpeg-steps'

const SIDE = 64

function levelsOf(context: SKRSContext2D): Levels {
  const { data } = context.getImageData(0, 0, SIDE, SIDE)
  const each = (level: (red: number, green: number, blue: number) => number) =>
    Float64Array.from({ length: SIDE * SIDE }, (_, i) => level(data[4 * i], data[4 * i + 1], data[4 * i + 2]))
  const blue = each((r, g, b) => 128 - 0.1687 * r - 0.3313 * g + 0.5 * b)
  const red = each((r, g, b) => 128 + 0.5 * r - 0.4187 * g - 0.0813 * b)
  return { width: SIDE, light: each((r, g, b) => 0.299 * r + 0.587 * g + 0.114 * b), hues: [blue, red] }
}

it.each([30, 85])('leaves the same dirt as a JPEG of quality %i', async (quality) => {
  const context = createCanvas(SIDE, SIDE).getContext('2d')
  context.fillStyle = '#3c6fd2'
  context.fillRect(0, 0, SIDE, SIDE)
  context.fillStyle = '#e0b050'
  context.arc(30, 34, 21, 0, 7)
  context.fill()
  const drawn = levelsOf(context)
  const bytes = await context.canvas.encode('jpeg', quality)
  context.drawImage(await loadImage(bytes), 0, 0)
  const seen = levelsOf(context)
  const again = compressedAgain(drawn, jpegSteps(bytes)!)
  const apart = (one: Levels, other: Levels) =>
    [0, 1].map((hue) => Math.hypot(...one.hues[hue].map((level, i) => level - other.hues[hue][i])))
  const [before, after] = [apart(drawn, seen), apart(again, seen)]
  for (const hue of [0, 1]) expect(after[hue]).toBeLessThan(before[hue] / 3)
  expect(Math.hypot(...again.light.map((level, i) => level - seen.light[i])) / SIDE).toBeLessThan(2)
})

it.each([
  ['a PNG', Buffer.from('\x89PNG\r\n\x1a\n', 'latin1')],
  ['nothing', Buffer.alloc(0)],
  ['a JPEG that ends in its tables', Buffer.from([0xff, 0xd8, 0xff, 0xdb, 0, 67, 0, 16, 11])],
])('knows no steps of %s', (_, bytes) => {
  expect(jpegSteps(bytes)).toBeNull()
})
