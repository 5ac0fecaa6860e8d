import { createCanvas, loadImage } from '@napi-rs/canvas'
import { expect, it } from 'vitest'
import { isDrawn } from './exact-colours'

const SIDE = 300
const COLOURS = ['#fee502', '#01b8f0', '#714f3c', '#02dfec', '#fda693']

it.each([
  ['a small drawing full of parts', 0, true],
  ['a photo, which is nowhere as plain', 24, false],
])('knows %s', async (_, grain, expected) => {
  const context = createCanvas(SIDE, SIDE).getContext('2d')
  context.fillStyle = '#45423d'
  context.fillRect(0, 0, SIDE, SIDE)
  for (let i = 0; i < 100; i++) {
    context.fillStyle = COLOURS[i % COLOURS.length]
    context.fillRect(30 * (i % 10), 30 * Math.floor(i / 10), 26, 26)
  }
  const picture = context.getImageData(0, 0, SIDE, SIDE)
  // the same noise each time
  for (let i = 0; i < picture.data.length; i++)
    if (i % 4 < 3) picture.data[i] += grain * Math.sin(i * 12.9898 + Math.floor(i / 97) * 78.233)
  context.putImageData(picture, 0, 0)

  const compressed = await loadImage(context.canvas.toBuffer('image/jpeg', 75))
  context.drawImage(compressed, 0, 0)
  const { data } = context.getImageData(0, 0, SIDE, SIDE)
  expect(isDrawn({ width: SIDE, height: SIDE, pixels: data })).toBe(expected)
})
