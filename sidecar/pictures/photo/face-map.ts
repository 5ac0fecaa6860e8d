// How light a photo is within its faces, in square pixels that lie upright however the rows are turned.
import { labOfLight } from './lab-of-light'
import type { PhotoRows } from './photo-rows'
import type { LightField } from './resampled'

/** Cells with less of a face lie at its edge, among hair. */
const FACE_SHARE = 0.7

export interface FaceMap {
  readonly width: number
  readonly height: number
  readonly pixelMm: number
  readonly lightness: Float32Array
  readonly isFace: Uint8Array
  /** Its first pixel in the photo. */
  readonly left: number
  readonly top: number
}

/** The part of a photo in which all its faces lie, and so much round it. `faces` tells how much of each cell is one. */
export function faceMap(
  { width: fieldWidth, height: fieldHeight, light }: LightField,
  { rows, columns, rowMm, cellMm, inRows }: PhotoRows,
  faces: Float32Array,
  pixelMm: number,
  marginMm: number,
): FaceMap {
  const isFace = (x: number, y: number): boolean => {
    const place = inRows((x + 0.5) * pixelMm, (y + 0.5) * pixelMm)
    const [row, column] = [Math.floor(place.y / rowMm), Math.floor(place.x / cellMm)]
    if (row < 0 || row >= rows || column < 0 || column >= columns) return false
    return faces[row * columns + column] >= FACE_SHARE
  }
  let [left, top, right, bottom] = [fieldWidth, fieldHeight, 0, 0]
  const found = new Uint8Array(fieldWidth * fieldHeight)
  for (let y = 0; y < fieldHeight; y++) {
    for (let x = 0; x < fieldWidth; x++) {
      if (!isFace(x, y)) continue
      found[y * fieldWidth + x] = 1
      left = Math.min(left, x)
      right = Math.max(right, x + 1)
      top = Math.min(top, y)
      bottom = y + 1
    }
  }
  const margin = Math.ceil(marginMm / pixelMm)
  left = Math.max(0, left - margin)
  top = Math.max(0, top - margin)
  const width = Math.max(0, Math.min(fieldWidth, right + margin) - left)
  const height = Math.max(0, Math.min(fieldHeight, bottom + margin) - top)

  const map = {
    width,
    height,
    pixelMm,
    left,
    top,
    lightness: new Float32Array(width * height),
    isFace: new Uint8Array(width * height),
  }
  for (let y = 0, at = 0; y < height; y++) {
    for (let x = 0; x < width; x++, at++) {
      const pixel = (top + y) * fieldWidth + left + x
      map.isFace[at] = found[pixel]
      map.lightness[at] = labOfLight(light[pixel * 4], light[pixel * 4 + 1], light[pixel * 4 + 2]).L
    }
  }
  return map
}
