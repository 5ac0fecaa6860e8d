// The grain of a scan, a weave or a strong compression, which would hide the areas of one colour.
import type { Raster } from '../../picture-file'

/** So many pixels tell: more only take longer. */
const SAMPLES = 40_000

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
