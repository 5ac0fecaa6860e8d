// The size at which a picture gives up its areas best.
import { createCanvas, ImageData } from '@napi-rs/canvas'
import type { Raster } from '../../picture-file'
import { isDrawn } from './exact-colours'
import { levelDifference } from './grain'

/** Pictures with fewer pixels are worked on at twice their size: clean drawings, and any others. */
const SMALL_DRAWING = 500_000
const TINY_PICTURE = 60_000
/** More pixels of a photo or scan are only more of its blur and grain. */
const LARGE_PHOTO = 1e6
/** With fewer, thin strokes would be lost. */
const SMALL_PHOTO = 500_000

/** The soft edge between two areas is to be no wider than this, in pixels: in a wide one other colours seem to lie. */
const SOFT_EDGE = 2.5

/** A photo or scan, smaller if it is large or blurred. */
export function reducedPhoto(raster: Raster, isExact: boolean): Raster {
  if (isExact) return raster
  const pixels = raster.width * raster.height
  const sharp = Math.max(SOFT_EDGE / edgeWidth(raster), Math.sqrt(SMALL_PHOTO / pixels))
  const scale = Math.min(1, Math.sqrt(LARGE_PHOTO / pixels), sharp)
  return scale < 0.9 ? scaled(raster, scale) : raster
}

/** A small picture at twice its size: it gives up its corners better. */
export function enlargedDrawing(raster: Raster, isExact: boolean): Raster {
  const smallest = isExact ? SMALL_DRAWING : TINY_PICTURE
  return raster.width * raster.height <= smallest ? scaled(raster, 2) : raster
}

/** The details of a compressed drawing with fewer pixels are restored, which doubles it. */
const SMALL_COMPRESSED = 300_000
export const isRestorable = (raster: Raster): boolean =>
  raster.width * raster.height <= SMALL_COMPRESSED && isDrawn(raster)

/** Other small pictures are doubled when their colours are known. */
const SMALL_PICTURE = 100_000
export const isSmall = ({ width, height }: Raster, isClean: boolean): boolean =>
  width * height <= (isClean ? SMALL_DRAWING : SMALL_PICTURE)
export const doubled = (raster: Raster): Raster => scaled(raster, 2)

const SAMPLED_ROWS = 150
/** An edge is looked for over so many pixels to either side, between colours that differ by so many levels. */
const REACH = 8
const CONTRAST = 60

/** How many pixels wide the soft edges of a picture are as a rule: 1 is sharp. */
function edgeWidth({ width, height, pixels }: Raster): number {
  const widths: number[] = []
  const step = Math.max(1, Math.floor(height / SAMPLED_ROWS))
  for (let y = 0; y < height; y += step) {
    for (let x = REACH; x < width - REACH; x++) {
      const at = (y * width + x) * 4
      const contrast = levelDifference(pixels, at - REACH * 4, at + REACH * 4)
      if (contrast < CONTRAST) continue
      const steepest = levelDifference(pixels, at - 4, at)
      let isSteepest = steepest > 0
      for (let off = 1 - REACH; off <= REACH && isSteepest; off++) {
        const other = levelDifference(pixels, at + (off - 1) * 4, at + off * 4)
        if (other > steepest || (other === steepest && off < 0)) isSteepest = false
      }
      if (isSteepest) widths.push(contrast / steepest)
    }
  }
  return widths.sort((a, b) => a - b)[widths.length >> 1] ?? 1
}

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
