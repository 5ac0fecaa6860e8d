import { createCanvas, loadImage } from '@napi-rs/canvas'
import { expect, it } from 'vitest'
import { jpegSteps } from '../compression/jpeg-steps'
import type { Channels } from './colour-distance'
import { giveCompressedPieces } from './compressed-pieces'

const SIDE = 96
const COLOURS: Channels[] = [
  [255, 230, 0],
  [69, 65, 60],
  [78, 58, 108],
  [252, 101, 62],
]
const [YELLOW, OUTLINE, PURPLE, RED] = [0, 1, 2, 3]

it('gives away the purple that compression makes of an outline, and leaves a red spot that was drawn', async () => {
  const canvas = createCanvas(SIDE, SIDE)
  const context = canvas.getContext('2d')
  const labels = new Uint8Array(SIDE * SIDE)
  const fill = (label: number, left: number, top: number, width: number, height: number, isDrawn = true) => {
    context.fillStyle = `rgb(${COLOURS[label].join()})`
    if (isDrawn) context.fillRect(left, top, width, height)
    for (let y = top; y < top + height; y++) labels.fill(label, y * SIDE + left, y * SIDE + left + width)
  }
  fill(YELLOW, 0, 0, SIDE, SIDE)
  fill(OUTLINE, 20, 10, 7, 80)
  fill(RED, 60, 30, 6, 5)
  fill(PURPLE, 20, 40, 4, 12, false)
  const bytes = await canvas.encode('jpeg', 30)
  context.drawImage(await loadImage(bytes), 0, 0)
  const picture = { width: SIDE, height: SIDE, pixels: context.getImageData(0, 0, SIDE, SIDE).data }
  giveCompressedPieces(picture, jpegSteps(bytes)!, { raster: picture, labels, colours: COLOURS })
  expect([labels[45 * SIDE + 21], labels[32 * SIDE + 62]]).toEqual([OUTLINE, RED])
})
