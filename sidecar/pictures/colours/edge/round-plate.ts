// A badge, a tile or a scene with round corners that fills its picture: the white beyond it is no colour of it.
import type { Box } from '../../../../src/shared/geometry/box'
import { hexToLab, rgbToHex } from '../../../../src/shared/threads/colour'
import type { Raster } from '../../picture-file'
import { NO_COLOUR } from '../pixels/growing'

const WHITE_LIGHTNESS = 97
/** The picture may go on beyond the plate by this share of its side. */
const MARGIN = 0.03
/** The plate has so much of each of its sides. */
const LEAST_SIDE = 0.5
/** And so much of its picture: a frame with more white in it is drawn on the page. */
const LEAST_AREA = 0.55
/** A corner takes no more of a side. */
const LARGEST_CORNER = 0.25
/** Of the box round it: a straight cut leaves half of that, a round plate less. */
const FULLEST_CORNER = 0.6
/** Less of the page's colour on the plate, as a share of the picture, is dirt. */
const DIRT = 1e-4
/** A single one may be a white patch of the drawing. */
const FEWEST_CORNERS = 2

/**
 * Takes the colour from the white in the corners of such a picture, and along its sides, as if it were transparent. Answers which
 * one it was.
 */
export function clearRoundPlate(raster: Raster, labels: Uint8Array): number | null {
  const { width, height, pixels } = raster
  const isWhite = (pixel: number) => {
    const [r, g, b] = pixels.subarray(pixel * 4, pixel * 4 + 3)
    return labels[pixel] !== NO_COLOUR && hexToLab(rgbToHex({ r, g, b })).L >= WHITE_LIGHTNESS
  }
  const outermost = [0, width - 1, (height - 1) * width, height * width - 1].filter(isWhite)
  const page = new Set(outermost.map((pixel) => labels[pixel]))
  const isPage = (pixel: number) => page.has(labels[pixel])
  const plate = page.size > 0 && plateBox(raster, (pixel) => !isPage(pixel))
  if (!plate) return null

  let own = 0
  for (let pixel = 0; pixel < labels.length; pixel++) if (!isPage(pixel)) own++
  if (own < LEAST_AREA * labels.length) return null

  const { minX, minY, maxX, maxY } = plate
  const corners: (readonly number[])[] = []
  for (const x of [minX, maxX]) {
    for (const y of [minY, maxY]) {
      if (!isPage(y * width + x)) continue
      const corner = cornerPixels(raster, plate, { x, y }, isPage)
      if (!corner) return null
      corners.push(corner)
    }
  }
  if (corners.length < FEWEST_CORNERS) return null
  for (const pixel of corners.flat()) labels[pixel] = NO_COLOUR
  const onPlate: number[] = []
  for (let pixel = 0; pixel < labels.length; pixel++) {
    if (!isPage(pixel)) continue
    const x = pixel % width
    const y = (pixel - x) / width
    if (x < minX || x > maxX || y < minY || y > maxY) labels[pixel] = NO_COLOUR
    else onPlate.push(pixel)
  }
  if (onPlate.length < DIRT * labels.length) for (const pixel of onPlate) labels[pixel] = NO_COLOUR
  return [...page][0]
}

/** The first and last columns and rows of what has most of all four sides of its picture, or lies a little within them. */
export function plateBox(
  { width, height }: Pick<Raster, 'width' | 'height'>,
  isOwn: (pixel: number) => boolean,
): Box | null {
  const margin = (first: number, inward: number, along: number, length: number, depth: number) => {
    for (let line = 0; line <= MARGIN * depth; line++) {
      let own = 0
      for (let place = 0; place < length; place++) if (isOwn(first + line * inward + place * along)) own++
      if (own >= LEAST_SIDE * length) return line
    }
    return Infinity
  }
  const last = width * height - 1
  const box = {
    minX: margin(0, 1, width, height, width),
    minY: margin(0, width, 1, width, height),
    maxX: width - 1 - margin(last, -1, -width, height, width),
    maxY: height - 1 - margin(last, -width, -1, width, height),
  }
  return Object.values(box).every(Number.isFinite) ? box : null
}

/** The page from a corner of the plate as far as the plate; null when it goes on like a stripe, or like the page round a figure. */
function cornerPixels(
  { width, height }: Raster,
  { minX, minY, maxX, maxY }: Box,
  start: { readonly x: number; readonly y: number },
  isPage: (pixel: number) => boolean,
): readonly number[] | null {
  const corner = [start.y * width + start.x]
  const seen = new Set(corner)
  let [across, down] = [0, 0]
  for (const pixel of corner) {
    const x = pixel % width
    const y = (pixel - x) / width
    across = Math.max(across, Math.abs(x - start.x) + 1)
    down = Math.max(down, Math.abs(y - start.y) + 1)
    if (across > LARGEST_CORNER * width || down > LARGEST_CORNER * height) return null
    const beside = [
      Math.max(minY, y - 1) * width + x,
      Math.min(maxY, y + 1) * width + x,
      y * width + Math.max(minX, x - 1),
      y * width + Math.min(maxX, x + 1),
    ]
    for (const next of beside) {
      if (seen.has(next) || !isPage(next)) continue
      seen.add(next)
      corner.push(next)
    }
  }
  // the steps of a slope fill more of a small box
  return corner.length <= FULLEST_CORNER * across * down + across + down ? corner : null
}
