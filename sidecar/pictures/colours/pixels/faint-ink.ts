// On a clear ground, a pixel that is mostly clear has no colour. So a drawing at low opacity would have none at all, and a line finer
// than a pixel would fall to pieces. On a white ground both are seen.
import type { Picture } from '../../picture-file'
import { hasExactColours } from './exact-colours'

/** What covers less of its pixel is no ink. */
const LEAST_SEEN = 10
const MOSTLY = 128
/** Of the drawing so much is as full as its ink: a speck or two tell nothing. */
const FULL_SHARE = 0.001
/** So much of the drawing has one opacity to the last level only where it was filled with it. */
const FLAT_SHARE = 0.08
/** A fill of less than this share of the fullest ink is a shadow. */
const LEAST_TINT = 0.25

/**
 * The drawing with inks that cover their ground: the fullest in its own colour, fainter ones as pale beside it as on white paper. Any
 * other picture as it is.
 */
export function withFullInk(picture: Picture): Picture {
  const { raster } = picture
  const counts = new Uint32Array(256)
  for (let at = 3; at < raster.pixels.length; at += 4) counts[raster.pixels[at]]++
  const seen = counts.subarray(LEAST_SEEN).reduce((sum, count) => sum + count, 0)
  let full = 255
  for (let fuller = counts[full]; full > LEAST_SEEN && fuller <= FULL_SHARE * seen; fuller += counts[full])
    full--
  const isFlat = (count: number, alpha: number) => alpha >= LEAST_TINT * full && count > FLAT_SHARE * seen
  const tint = counts.findIndex(isFlat)
  if (seen === 0 || tint === 255 || (tint < 0 && full >= MOSTLY)) return picture
  const faintest = tint < 0 ? full : Math.min(tint, full)
  const pixels = raster.pixels.slice()
  for (let at = 0; at < pixels.length; at += 4) {
    const alpha = pixels[at + 3]
    const ink = Math.min(1, Math.max(alpha, faintest) / full)
    for (let channel = at; channel < at + 3; channel++) pixels[channel] = 255 - ink * (255 - pixels[channel])
    pixels[at + 3] = (alpha * 255) / faintest
  }
  return { ...picture, raster: { ...raster, pixels } }
}

/** A fainter line is no more than a shadow. */
const LEAST_LINE = 32
/** What lies on both sides of a line covers no more than this share of what it does. */
const BESIDE_LINE = 0.5
/** The tip of an area is as narrow, but no longer than this. */
const SHORTEST_LINE = 20
/** The pixels on its sides: a fine line may lie on two. */
const SIDES = [
  [1, 1],
  [1, 2],
  [2, 1],
] as const

/** A drawing with lines that cover their pixels, however fine they are. On a photo that was cut out they are single hairs. */
export function withFullLines(picture: Picture): Picture {
  if (!hasExactColours(picture.raster)) return picture
  const { width, height, pixels } = picture.raster
  const steps = [1, width, width + 1, width - 1]
  const isLine = (pixel: number) => {
    const alpha = pixels[pixel * 4 + 3]
    const isLess = (other: number) => pixels[other * 4 + 3] <= BESIDE_LINE * alpha
    return (
      alpha >= LEAST_LINE &&
      steps.some((step) =>
        SIDES.some(([back, on]) => isLess(pixel - back * step) && isLess(pixel + on * step)),
      )
    )
  }
  const onLine = new Uint8Array(width * height)
  for (let y = 2; y < height - 2; y++) {
    for (let pixel = y * width + 2; pixel < (y + 1) * width - 2; pixel++) if (isLine(pixel)) onLine[pixel] = 1
  }
  const full = new Uint8Array(width * height)
  const around = [1, width - 1, width, width + 1].flatMap((step) => [-step, step])
  for (let first = 0; first < onLine.length; first++) {
    if (!onLine[first]) continue
    onLine[first] = 0
    const line = [first]
    for (const pixel of line) {
      for (const step of around) {
        if (!onLine[pixel + step]) continue
        onLine[pixel + step] = 0
        line.push(pixel + step)
      }
    }
    if (line.length >= SHORTEST_LINE) for (const pixel of line) full[pixel] = 1
  }
  if (!full.includes(1)) return picture
  const covering = pixels.slice()
  for (let pixel = 0; pixel < full.length; pixel++) if (full[pixel]) covering[pixel * 4 + 3] = 255
  return { ...picture, raster: { ...picture.raster, pixels: covering } }
}
