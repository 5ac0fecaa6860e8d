// Only some pixels tell which colours a picture has: those on the soft edge between two areas show neither.
import type { Raster } from '../picture-file'
import { levelDifference } from './grain'

export const CLEAR = 0
/** Like its neighbours. */
export const FLAT = 1
/** Between two opposite neighbours: the soft edge of an area. */
export const BLEND = 2
/** Lighter, darker or otherwise beyond its neighbours: the middle of a thin line. */
export const EXTREME = 3

/** Neighbours on a flat area differ by no more levels than this, and by more where the picture has grain. */
const FLAT_WITHIN = 10
/** A line stands out from what is on both its sides by this much. */
const LINE_CONTRAST = 24
/** And from one side not much less than from the other: compression darkens the dark side of an edge a little more. */
const EVEN_CONTRAST = 0.3

/** The kind of every pixel. Mostly transparent ones are clear. */
export function pixelKinds({ width, height, pixels }: Raster, grain: number): Uint8Array {
  const kinds = new Uint8Array(width * height)
  const words = new Uint32Array(pixels.buffer, pixels.byteOffset, width * height)
  const within = FLAT_WITHIN + grain
  const differ = (p: number, q: number) =>
    words[p] !== words[q] && levelDifference(pixels, p * 4, q * 4) > within

  for (let pixel = 0; pixel < kinds.length; pixel++) kinds[pixel] = pixels[pixel * 4 + 3] < 128 ? CLEAR : FLAT
  for (let y = 0, pixel = 0; y < height; y++) {
    for (let x = 0; x < width; x++, pixel++) {
      if (kinds[pixel] === CLEAR) continue
      const right = x + 1 < width ? pixel + 1 : pixel
      const below = y + 1 < height ? pixel + width : pixel
      for (const other of [right, below]) {
        if (kinds[other] === CLEAR) kinds[pixel] = BLEND
        else if (differ(pixel, other)) {
          kinds[pixel] = BLEND
          kinds[other] = BLEND
        }
      }
    }
  }
  for (let y = 2; y < height - 2; y++) {
    for (let x = 2; x < width - 2; x++) {
      const pixel = y * width + x
      if (kinds[pixel] === BLEND && lineSides(pixels, kinds, width, pixel)) kinds[pixel] = EXTREME
    }
  }
  return kinds
}

/** The pixels on both sides of the thin line that a pixel lies on; null where there is no line. */
export function lineSides(
  pixels: Uint8ClampedArray,
  kinds: Uint8Array,
  width: number,
  pixel: number,
): readonly [before: number, after: number] | null {
  let sides: readonly [number, number] | null = null
  let strongest = LINE_CONTRAST
  for (const step of [1, width, width + 1, width - 1]) {
    // a line may be two pixels wide
    for (const [back, on] of WIDTHS) {
      const before = pixel - step * back
      const after = pixel + step * on
      if (kinds[before] === CLEAR || kinds[after] === CLEAR) continue
      const contrast = extremeBy(pixels, before * 4, pixel * 4, after * 4)
      if (contrast <= strongest) continue
      strongest = contrast
      sides = [before, after]
    }
  }
  return sides
}

const WIDTHS = [
  [1, 1],
  [1, 2],
  [2, 1],
] as const

/** By how much the middle colour lies beyond both others, in the channel that shows it best. */
function extremeBy(pixels: Uint8ClampedArray, before: number, middle: number, after: number): number {
  let most = 0
  for (let channel = 0; channel < 3; channel++) {
    const a = pixels[middle + channel] - pixels[before + channel]
    const b = pixels[middle + channel] - pixels[after + channel]
    if (a * b <= 0) continue
    const [less, more] = Math.abs(a) < Math.abs(b) ? [Math.abs(a), Math.abs(b)] : [Math.abs(b), Math.abs(a)]
    if (less > most && less >= EVEN_CONTRAST * more) most = less
  }
  return most
}
