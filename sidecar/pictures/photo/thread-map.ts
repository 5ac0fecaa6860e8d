// The picture of which thread sews each spot.
import { createCanvas, ImageData } from '@napi-rs/canvas'
import { hexToRgb } from '../../../src/shared/threads/colour'
import { NO_THREAD, type PhotoRows } from './light/photo-rows'

const PIXELS_PER_MM = 5
const LONGEST_SIDE = 1000

/** A PNG as a data URL; clear where nothing is sewn. Labels count the colours. */
export async function threadMap(
  photo: PhotoRows,
  labels: Uint8Array,
  colours: readonly string[],
  { width_mm, height_mm }: { width_mm: number; height_mm: number },
): Promise<string> {
  const scale = Math.min(PIXELS_PER_MM, LONGEST_SIDE / Math.max(width_mm, height_mm))
  const width = Math.max(1, Math.round(width_mm * scale))
  const height = Math.max(1, Math.round(height_mm * scale))
  const pixels = new Uint32Array(width * height)
  const values = new Uint32Array(256)
  colours.forEach((colour, label) => {
    const { r, g, b } = hexToRgb(colour)
    values[label] = (255 << 24) | (b << 16) | (g << 8) | r
  })
  for (let y = 0, at = 0; y < height; y++) {
    for (let x = 0; x < width; x++, at++) {
      const place = photo.inRows((x + 0.5) / scale, (y + 0.5) / scale)
      const row = Math.floor(place.y / photo.rowMm)
      const column = Math.floor(place.x / photo.cellMm)
      const isOutside = row < 0 || row >= photo.rows || column < 0 || column >= photo.columns
      pixels[at] = values[isOutside ? NO_THREAD : labels[row * photo.columns + column]]
    }
  }
  const canvas = createCanvas(width, height)
  canvas
    .getContext('2d')
    .putImageData(new ImageData(new Uint8ClampedArray(pixels.buffer), width, height), 0, 0)
  return `data:image/png;base64,${(await canvas.encode('png')).toString('base64')}`
}
