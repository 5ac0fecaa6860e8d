import { adjusted } from '../../sidecar/pictures/photo/light/adjusted'
import { photoOutline } from '../../sidecar/pictures/photo/light/outline'
import { type PhotoRows, photoRows } from '../../sidecar/pictures/photo/light/photo-rows'
import { resampled } from '../../sidecar/pictures/photo/light/resampled'
import { readPhotoRequest } from '../../sidecar/pictures/photo/read-request'
import { readPicture } from '../../sidecar/pictures/picture-file'
import { photoRequest } from './photo-request'

const LONGER_SIDE_MM = 100
const CELL_MM = 0.2

export interface SewnRows {
  readonly rows: PhotoRows
  /** In mm, as all of these. */
  readonly width: number
  readonly height: number
  readonly pixel: number
}

/** A photo as photo stitch sees it with untouched settings. */
export async function sewnRows(file: string): Promise<SewnRows> {
  const { raster } = await readPicture(file, 4e6)
  const pixel = LONGER_SIDE_MM / Math.max(raster.width, raster.height)
  const [width, height] = [raster.width * pixel, raster.height * pixel]
  const request = readPhotoRequest(photoRequest(file, width, height))
  const whole = { x: 0, y: 0, width: raster.width, height: raster.height }
  const field = resampled(raster, whole, Math.ceil(width / CELL_MM), Math.ceil(height / CELL_MM))
  const rows = photoRows(adjusted(field, request.adjust, 0.5 / CELL_MM), photoOutline(request), {
    widthMm: width,
    heightMm: height,
    angleDeg: request.angle_deg,
    rowMm: request.row_mm,
    cellMm: CELL_MM,
    isFeathered: false,
  })
  return { rows, width, height, pixel }
}
