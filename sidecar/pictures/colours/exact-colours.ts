import type { Raster } from '../picture-file'
import { levelDifference } from './grain'

const SAMPLES = 100_000
/** Neighbours that differ by so few levels are the dirt of compression, or a gradient. */
const DIRT = 8
const MOST_DIRT = 0.008
/** Whether the picture is a clean drawing, where every area has one colour to the last level. Photos and JPEGs never are. */
export function hasExactColours({ width, height, pixels }: Raster): boolean {
  const step = Math.max(1, Math.floor((width * height) / SAMPLES)) | 1
  let dirty = 0
  let compared = 0
  for (let pixel = 0; pixel < width * (height - 1); pixel += step) {
    const difference = levelDifference(pixels, pixel * 4, (pixel + width) * 4)
    compared++
    if (difference > 0 && difference <= DIRT) dirty++
  }
  return dirty < MOST_DIRT * compared
}
