import { createCanvas, loadImage } from '@napi-rs/canvas'
import { expect, it } from 'vitest'
import { jpegSteps } from '../compression/jpeg-steps'
import { withoutCompressedPieces } from './compressed-pieces'
import type { Channels } from './pixels/colour-distance'
import type { SeenPicture } from './seen-picture'

const SIDE = 96
const COLOURS: Channels[] = [
  [255, 230, 0],
  [69, 65, 60],
  [78, 58, 108],
  [252, 101, 62],
  [110, 214, 38],
  [226, 226, 226],
]
const [YELLOW, OUTLINE, PURPLE, RED, GREEN, GREY] = [0, 1, 2, 3, 4, 5]

/** What is drawn, and what is found in it after compression: both begin as a `ground`. */
function compressed(ground: number) {
  const canvas = createCanvas(SIDE, SIDE)
  const context = canvas.getContext('2d')
  const labels = new Uint8Array(SIDE * SIDE)
  const draw = (label: number, left: number, top: number, width: number, height: number) => {
    context.fillStyle = `rgb(${COLOURS[label].join()})`
    context.fillRect(left, top, width, height)
    find(label, left, top, width, height)
  }
  const find = (label: number, left: number, top: number, width: number, height: number) => {
    for (let y = top; y < top + height; y++) labels.fill(label, y * SIDE + left, y * SIDE + left + width)
  }
  draw(ground, 0, 0, SIDE, SIDE)
  const read = async (quality: number) => {
    const bytes = await canvas.encode('jpeg', quality)
    context.drawImage(await loadImage(bytes), 0, 0)
    const raster = { width: SIDE, height: SIDE, pixels: context.getImageData(0, 0, SIDE, SIDE).data }
    const picture = { raster, compression: jpegSteps(bytes) }
    const seen = { picture, raster, labels, palette: { colours: COLOURS } } as unknown as SeenPicture
    const left = withoutCompressedPieces(seen)
    return (x: number, y: number) => left[y * SIDE + x]
  }
  return { draw, find, read }
}

it('gives away the purple that compression makes of an outline, and leaves a red spot that was drawn', async () => {
  const { draw, find, read } = compressed(YELLOW)
  draw(OUTLINE, 20, 10, 7, 80)
  draw(RED, 60, 30, 6, 5)
  find(PURPLE, 20, 40, 4, 12)
  const at = await read(30)
  expect([at(21, 45), at(62, 32)]).toEqual([OUTLINE, RED])
})

it('shows the ground through a gap in a letter, though it looks like a grey that lies elsewhere', async () => {
  const { draw, find, read } = compressed(GREEN)
  draw(GREY, 0, 80, SIDE, 16)
  draw(OUTLINE, 33, 26, 14, 17)
  draw(GREEN, 38, 32, 4, 5)
  find(GREY, 38, 32, 4, 5)
  const at = await read(30)
  expect([at(40, 34), at(40, 90)]).toEqual([GREEN, GREY])
})
