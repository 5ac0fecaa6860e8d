// Drawings whose pixels were set one by one. Each is a square that somebody wants to see, and no part of an edge.
import type { Picture, Raster } from '../../picture-file'
import { levelDifference } from './grain'

/** The pixels of larger pictures are the stairs of a line, which look better smooth. */
const LARGEST_SIDE = 40
/** What is as large has room for the areas and edges that are looked for in any picture. */
const ROOMY_SIDE = 400
/** People set pixels in a few dozen colours. A tiny photo has hundreds. */
const MOST_COLOURS = 64
/** Soft edges are made of pixels that lie between their neighbours, but for so many levels. Few shades do. */
const OFF_BETWEEN = 2
const MOST_BLENDS = 0.1

/** Pixel art in large pixels; any other picture as it is. */
export function withLargePixels(picture: Picture): Picture {
  const { raster, isJpeg } = picture
  const side = Math.max(raster.width, raster.height)
  if (isJpeg || side > LARGEST_SIDE || !isPixelArt(raster)) return picture
  return { ...picture, raster: repeated(raster, Math.ceil(ROOMY_SIDE / side)) }
}

export function isPixelArt({ width, height, pixels }: Raster): boolean {
  const colours = new Set(new Uint32Array(pixels.buffer, pixels.byteOffset, width * height))
  if (colours.size > MOST_COLOURS) return false
  let [edges, blends] = [0, 0]
  const compare = (at: number, step: number) => {
    const before = levelDifference(pixels, at - step, at)
    const after = levelDifference(pixels, at, at + step)
    if (!before && !after) return
    edges++
    const across = levelDifference(pixels, at - step, at + step)
    if (before && after && before + after <= across + OFF_BETWEEN) blends++
  }
  for (let y = 1; y < height - 1; y++) {
    for (let x = 1; x < width - 1; x++) {
      compare((y * width + x) * 4, 4)
      compare((y * width + x) * 4, width * 4)
    }
  }
  return blends <= MOST_BLENDS * edges
}

function repeated({ width, height, pixels }: Raster, times: number): Raster {
  const large = { width: width * times, height: height * times }
  const from = new Uint32Array(pixels.buffer, pixels.byteOffset, width * height)
  const into = new Uint32Array(large.width * large.height)
  for (let i = 0; i < into.length; i++) {
    const [x, y] = [i % large.width, Math.floor(i / large.width)]
    into[i] = from[Math.floor(y / times) * width + Math.floor(x / times)]
  }
  return { ...large, pixels: new Uint8ClampedArray(into.buffer) }
}
