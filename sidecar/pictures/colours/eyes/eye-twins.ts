// The two eyes of a face are one drawing, and compression has spoiled each in another way: what both show is nearer to it than either is.
import type { Raster } from '../../picture-file'

/** How far the middles of two eyes may be from where they seem to be, in pixels. */
const OFF = 4
/** In levels: what differs by more was drawn so. */
const DRAWN_SO = 60
/** What differs by more as a whole is no twin. */
const ALIKE = 20

type Twin = (pixel: number) => number

/** Gives two eyes, or two brows, the mean of both where they are alike: as they are, or one as a mirror shows it. */
export function shareTwins(raster: Raster, one: readonly number[], other: readonly number[]): void {
  const { width, pixels } = raster
  /** By the channel that differs most. */
  const apart = (pixel: number, twin: number): number => {
    const [p, q] = [4 * pixel, 4 * twin]
    return Math.min(
      DRAWN_SO,
      Math.max(
        Math.abs(pixels[p] - pixels[q]),
        Math.abs(pixels[p + 1] - pixels[q + 1]),
        Math.abs(pixels[p + 2] - pixels[q + 2]),
      ),
    )
  }
  const [best] = possibleTwins(one, other, width)
    .map((twinOf) => ({ twinOf, off: one.reduce((sum, pixel) => sum + apart(pixel, twinOf(pixel)), 0) }))
    .sort((a, b) => a.off - b.off)
  if (best.off > ALIKE * one.length) return
  for (const pixel of one) {
    const twin = best.twinOf(pixel)
    if (apart(pixel, twin) >= DRAWN_SO) continue
    for (let at = 0; at < 3; at++) {
      const mean = (pixels[4 * pixel + at] + pixels[4 * twin + at]) / 2
      pixels[4 * pixel + at] = mean
      pixels[4 * twin + at] = mean
    }
  }
}

function possibleTwins(one: readonly number[], other: readonly number[], width: number): Twin[] {
  const [from, to] = [middleOf(one, width), middleOf(other, width)]
  const steps = Array.from({ length: 2 * OFF + 1 }, (_, i) => i - OFF)
  return steps.flatMap((down) =>
    steps.flatMap((right): Twin[] => {
      const step = (to.y - from.y + down) * width
      return [
        (pixel) => pixel + step + to.x - from.x + right,
        (pixel) => pixel + step + to.x + from.x + right - 2 * (pixel % width),
      ]
    }),
  )
}

function middleOf(pixels: readonly number[], width: number) {
  const mean = (places: readonly number[]) =>
    Math.round(places.reduce((sum, place) => sum + place, 0) / places.length)
  return {
    x: mean(pixels.map((pixel) => pixel % width)),
    y: mean(pixels.map((pixel) => Math.floor(pixel / width))),
  }
}
