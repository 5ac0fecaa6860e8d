// The engine method "photoStitch": a photo as rows of thread.
import type { PhotoStitchRequest, PhotoStitchResult } from '../../../src/shared/photo-stitch/photo-stitch'
import { EngineError } from '../../protocol/engine-error'
import { readPicture } from '../picture-file'
import { colourBlocks } from './colour-blocks'
import { knownFaces } from './faces/known-faces'
import { adjusted } from './light/adjusted'
import { photoOutline } from './light/outline'
import { photoRows, type RowSettings } from './light/photo-rows'
import { resampled } from './light/resampled'
import { monoBlocks } from './mono/mono-blocks'
import { monoTones } from './mono/mono-tones'
import { readRequest } from './read-request'
import { leaveClothBare } from './threads/bare-cloth'

const MOST_PIXELS = 4e6
/** Cells of usual photos, and how many there are at most along a side: those of very large photos are longer. */
const CELL_MM = 0.2
const MOST_CELLS = 1000
const SHARPENED_MM = 0.5

export async function photoStitch(params: PhotoStitchRequest): Promise<PhotoStitchResult> {
  const started = performance.now()
  const request = readRequest(params)
  const { width_mm: widthMm, height_mm: heightMm, crop } = request
  const { raster } = await readPicture(request.image_path, MOST_PIXELS)
  const area = {
    x: crop.x * raster.width,
    y: crop.y * raster.height,
    width: crop.w * raster.width,
    height: crop.h * raster.height,
  }
  const cellMm = Math.max(CELL_MM, Math.sqrt(widthMm * heightMm) / MOST_CELLS)
  const field = resampled(raster, area, Math.ceil(widthMm / cellMm), Math.ceil(heightMm / cellMm))
  const outline = photoOutline(request)
  const isMono = request.style === 'mono'
  const settings: RowSettings = {
    widthMm,
    heightMm,
    angleDeg: request.angle_deg,
    rowMm: request.row_mm,
    cellMm,
    isFeathered: request.edge === 'feathered',
  }
  const { auto_levels } = request.adjust
  // What the user adjusts comes last, or the tones would make up for it.
  const photo = adjusted(
    isMono && auto_levels ? monoTones(field, photoRows(field, outline, settings)) : field,
    { ...request.adjust, auto_levels: auto_levels && !isMono },
    SHARPENED_MM / cellMm,
  )
  const rows = photoRows(photo, outline, isMono ? { ...settings, rowMm: request.line_mm } : settings)
  const faces = isMono ? [] : knownFaces(rows)
  if (request.fabric_shows && !isMono) leaveClothBare(rows, request.fabric)
  if (!rows.inside.includes(1)) throw new EngineError('photoEmpty')
  const sewn = isMono ? monoBlocks(request, rows) : await colourBlocks(request, rows, outline, faces)
  return {
    width_mm: widthMm,
    height_mm: heightMm,
    outline: rows.isCutOut ? null : outline.map(({ x, y }) => [x, y] as const),
    ...sewn,
    timing_ms: { total_ms: Math.round(performance.now() - started) },
  }
}
