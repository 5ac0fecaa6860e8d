import { createCanvas, ImageData } from '@napi-rs/canvas'
import type { Raster } from '../picture-file'
import { levelDifference } from './grain'

const SAMPLES = 100_000
/** Neighbours that differ by so few levels are the dirt of compression, or a gradient. */
const DIRT = 8
const MOST_DIRT = 0.008
/** A drawing with fewer pixels is worked on at twice its size: it gives up its corners better. */
const SMALL_PIXELS = 500_000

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

/** A small drawing at twice its size, with soft edges. */
export function enlargedDrawing(raster: Raster): Raster {
  const { width, height, pixels } = raster
  if (width * height > SMALL_PIXELS) return raster
  const small = createCanvas(width, height)
  small.getContext('2d').putImageData(new ImageData(new Uint8ClampedArray(pixels), width, height), 0, 0)
  const context = createCanvas(width * 2, height * 2).getContext('2d')
  context.imageSmoothingQuality = 'high'
  context.drawImage(small, 0, 0, width * 2, height * 2)
  return {
    width: width * 2,
    height: height * 2,
    pixels: context.getImageData(0, 0, width * 2, height * 2).data,
  }
}
