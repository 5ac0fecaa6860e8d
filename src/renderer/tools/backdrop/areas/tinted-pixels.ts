import { OUTSIDE, type PictureArea } from './flood-area'

/** What a click would do with the area. */
export type ClickIntent = 'new' | 'add' | 'cut'

const TINTS: Readonly<Record<ClickIntent, readonly [red: number, green: number, blue: number]>> = {
  new: [37, 99, 235],
  add: [22, 163, 74],
  cut: [220, 38, 38],
}
const OPACITY = 0.35
/** Pixels in a dash of the rim. */
const DASH = 4

// Canvases store red first, whatever the processor.
const colour = (red: number, green: number, blue: number, alpha: number) =>
  new Uint32Array(new Uint8Array([red, green, blue, alpha]).buffer)[0]
const WHITE = colour(255, 255, 255, 255)
const BLACK = colour(0, 0, 0, 255)

/** The area in the colour of what a click would do, with a dashed rim that shows on every picture. */
export function tintedPixels(area: PictureArea, intent: ClickIntent): ImageData {
  const { width, mask, minX, minY, maxX, maxY, rim } = area
  const tint = colour(...TINTS[intent], Math.round(OPACITY * 255))
  const picture = new ImageData(maxX - minX + 1, maxY - minY + 1)
  const pixels = new Uint32Array(picture.data.buffer)
  for (let y = minY, o = 0; y <= maxY; y++) {
    for (let pixel = y * width + minX, end = y * width + maxX; pixel <= end; pixel++, o++)
      if (mask[pixel] !== OUTSIDE) pixels[o] = tint
  }
  for (const pixel of rim) {
    const x = pixel % width
    const y = Math.floor(pixel / width)
    const isWithin = mask[pixel - 1] && mask[pixel + 1] && mask[pixel - width] && mask[pixel + width]
    if (!isWithin) pixels[(y - minY) * picture.width + x - minX] = ((x + y) / DASH) & 1 ? BLACK : WHITE
  }
  return picture
}
