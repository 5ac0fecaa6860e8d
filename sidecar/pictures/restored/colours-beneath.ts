// Transparent pixels have a colour, too, mostly black. Nobody sees it, but beside a drawing it looks like an outline.
import type { Raster } from '../picture-file'

/** Of 255 levels: what covers half of its pixel is seen, as where the colours are looked for. */
const SOLID = 128

/** The picture with the nearest colour that is seen beneath all that is mostly transparent. */
export function withColoursBeneath(picture: Raster): Raster {
  const { width, height, pixels } = picture
  if (!hasClear(pixels)) return picture
  const reached: number[] = []
  const isKnown = new Uint8Array(width * height)
  for (let pixel = 0; pixel < isKnown.length; pixel++) {
    if (pixels[pixel * 4 + 3] < SOLID) continue
    isKnown[pixel] = 1
    reached.push(pixel)
  }
  const result = new Uint8ClampedArray(pixels)
  const spread = (from: number, to: number) => {
    if (isKnown[to]) return
    isKnown[to] = 1
    reached.push(to)
    for (let colour = 0; colour < 3; colour++) result[to * 4 + colour] = result[from * 4 + colour]
  }
  // the list grows while it is gone through
  for (const pixel of reached) {
    const x = pixel % width
    if (x > 0) spread(pixel, pixel - 1)
    if (x < width - 1) spread(pixel, pixel + 1)
    if (pixel >= width) spread(pixel, pixel - width)
    if (pixel < isKnown.length - width) spread(pixel, pixel + width)
  }
  return { width, height, pixels: result }
}

function hasClear(pixels: Uint8ClampedArray): boolean {
  for (let alpha = 3; alpha < pixels.length; alpha += 4) if (pixels[alpha] < SOLID) return true
  return false
}
