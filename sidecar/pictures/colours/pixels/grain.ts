// The grain of a scan, a weave or a strong compression, which would hide the areas of one colour.
import type { Raster } from '../../picture-file'

const SAMPLES = 40_000
/** Neighbouring pixels of a grainy picture differ by this many levels, of a very grainy one by so many. */
const GRAINY = 2
const VERY_GRAINY = 5

/** By how many levels neighbouring pixels differ as a rule. */
export function pictureGrain({ width, height, pixels }: Raster): number {
  const counts = new Uint32Array(256)
  const step = Math.max(1, Math.floor((width * height) / SAMPLES)) | 1
  let all = 0
  for (let pixel = 0; pixel < width * height - 1; pixel += step) {
    const at = pixel * 4
    if (pixels[at + 3] < 255 || (pixel + 1) % width === 0) continue
    counts[levelDifference(pixels, at, at + 4)]++
    all++
  }
  let grain = 0
  for (let seen = counts[0]; seen * 2 < all; seen += counts[grain]) grain++
  return grain
}

export const levelDifference = (pixels: Uint8ClampedArray, p: number, q: number): number =>
  Math.max(
    Math.abs(pixels[p] - pixels[q]),
    Math.abs(pixels[p + 1] - pixels[q + 1]),
    Math.abs(pixels[p + 2] - pixels[q + 2]),
  )

/** The picture without its grain: each pixel the mean of those around it that are like it. */
export function withoutGrain(picture: Raster, grain: number): Raster {
  const passes = grain >= VERY_GRAINY ? 2 : grain >= GRAINY ? 1 : 0
  return smoothed(picture, passes, 10 + 3 * grain)
}

/** By how many levels the pixels of one area may still differ when a picture has been restored. */
const LEFT_DIRT = 16

/** A restored picture without the last dirt of compression. */
export const evened = (picture: Raster): Raster => smoothed(picture, 2, LEFT_DIRT)

function smoothed(picture: Raster, passes: number, alike: number): Raster {
  let result = picture
  for (let pass = 0; pass < passes; pass++) result = { ...result, pixels: averaged(result, alike) }
  return result
}

function averaged({ width, height, pixels }: Raster, alike: number): Uint8ClampedArray {
  const result = new Uint8ClampedArray(pixels)
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      const at = (y * width + x) * 4
      const red = pixels[at]
      const green = pixels[at + 1]
      const blue = pixels[at + 2]
      let count = 0
      let redSum = 0
      let greenSum = 0
      let blueSum = 0
      for (let row = Math.max(0, y - 1); row <= Math.min(height - 1, y + 1); row++) {
        for (let column = Math.max(0, x - 1); column <= Math.min(width - 1, x + 1); column++) {
          const other = (row * width + column) * 4
          const otherRed = pixels[other]
          const otherGreen = pixels[other + 1]
          const otherBlue = pixels[other + 2]
          if (
            Math.abs(otherRed - red) > alike ||
            Math.abs(otherGreen - green) > alike ||
            Math.abs(otherBlue - blue) > alike
          )
            continue
          count++
          redSum += otherRed
          greenSum += otherGreen
          blueSum += otherBlue
        }
      }
      result[at] = redSum / count
      result[at + 1] = greenSum / count
      result[at + 2] = blueSum / count
    }
  }
  return result
}
