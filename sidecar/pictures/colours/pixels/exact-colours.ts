import type { Raster } from '../../picture-file'
import { levelDifference } from './grain'

/** So many pixels tell: more only take longer. */
const SAMPLES = 100_000
/** Neighbours that differ by so few levels are the dirt of compression, or a gradient. A clean drawing has next to none of them. */
const DIRT = 8
const MOST_DIRT = 0.003
/** A photo has more of them, or hardly any plain areas. A drawing full of small parts has few, too: the cleaner it is, the fewer it needs. */
const DRAWN_DIRT = 0.1
const DRAWN_PLAIN = 0.21
const PLAIN_FOR_DIRT = 3.5
/** A soft edge ends in such small steps, too. It reaches so many pixels. */
const SOFT_REACH = 3

/**
 * Whether the picture is a clean drawing, where every area has one colour to the last level. Photos and JPEGs never are:
 * their dirt reaches beyond the edges. Where a scan is full of grain, each pixel seems to lie at an edge, but no area is plain.
 */
export function hasExactColours(raster: Raster): boolean {
  const { dirt, plain } = colourSteps(raster)
  return dirt < MOST_DIRT && plain > DRAWN_PLAIN
}

/** Whether a picture was drawn, however much it was compressed. */
export function isDrawn(raster: Raster): boolean {
  const { dirt, plain } = colourSteps(raster)
  return dirt < DRAWN_DIRT && plain > DRAWN_PLAIN + PLAIN_FOR_DIRT * dirt
}

/** How many pixels differ from the next one by the dirt of compression, and how many don't differ. */
function colourSteps({ width, height, pixels }: Raster): { readonly dirt: number; readonly plain: number } {
  const step = Math.max(1, Math.floor((width * height) / SAMPLES)) | 1
  const liesAtEdge = (pixel: number): boolean => {
    const column = pixel % width
    const row = (pixel - column) / width
    const right = Math.min(width - 2, column + SOFT_REACH)
    const bottom = Math.min(height - 2, row + SOFT_REACH)
    for (let y = Math.max(0, row - SOFT_REACH); y <= bottom; y++) {
      for (let x = Math.max(0, column - SOFT_REACH); x <= right; x++) {
        const at = (y * width + x) * 4
        if (levelDifference(pixels, at, at + 4) > DIRT || levelDifference(pixels, at, at + width * 4) > DIRT)
          return true
      }
    }
    return false
  }
  let dirty = 0
  let plain = 0
  let compared = 0
  for (let pixel = 0; pixel < width * (height - 1); pixel += step) {
    const difference = levelDifference(pixels, pixel * 4, (pixel + width) * 4)
    compared++
    if (difference <= 1) plain++
    if (difference > 0 && difference <= DIRT && !liesAtEdge(pixel)) dirty++
  }
  return { dirt: dirty / compared, plain: plain / compared }
}
