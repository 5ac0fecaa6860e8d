// The size at which a picture gives up its areas best.
import { createCanvas, ImageData } from '@napi-rs/canvas'
import type { Raster } from '../../picture-file'
import { isDrawn } from './exact-colours'

/** Pictures with fewer pixels are worked on at twice their size: clean drawings of 700 by 700, and others of 300, whose dirt grows, too. */
const SMALL_DRAWING = 500_000
const SMALL_PICTURE = 100_000
export const isSmall = ({ width, height }: Raster, isExact: boolean): boolean =>
  width * height <= (isExact ? SMALL_DRAWING : SMALL_PICTURE)

/** The details of a compressed drawing with fewer pixels are restored, which doubles it. Larger ones show theirs, and would take seconds. */
const SMALL_COMPRESSED = 300_000
export const isRestorable = (raster: Raster): boolean =>
  raster.width * raster.height <= SMALL_COMPRESSED && isDrawn(raster)

export const doubled = (raster: Raster): Raster => scaled(raster, 2)

export function scaled(raster: Raster, scale: number): Raster {
  const from = createCanvas(raster.width, raster.height)
  const pixels = new Uint8ClampedArray(raster.pixels)
  from.getContext('2d').putImageData(new ImageData(pixels, raster.width, raster.height), 0, 0)
  const width = Math.round(raster.width * scale)
  const height = Math.round(raster.height * scale)
  const context = createCanvas(width, height).getContext('2d')
  context.imageSmoothingQuality = 'high'
  context.drawImage(from, 0, 0, width, height)
  return { width, height, pixels: context.getImageData(0, 0, width, height).data }
}
