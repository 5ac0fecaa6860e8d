// The engine method "photoStitch": a photo as rows of thread.
import type { Point } from '../../../src/shared/geometry/point'
import type { PhotoStitchRequest, PhotoStitchResult } from '../../../src/shared/photo-stitch/photo-stitch'
import { EngineError } from '../../protocol/engine-error'
import { type Raster, readPicture } from '../picture-file'
import { colourBlocks } from './colour-blocks'
import { partCells } from './faces/face-areas'
import { type KnownFace, knownFaces, scaledFace } from './faces/known-faces'
import { adjusted } from './light/adjusted'
import { photoOutline } from './light/outline'
import { type PhotoRows, photoRows, type RowSettings } from './light/photo-rows'
import { resampled } from './light/resampled'
import { monoBlocks } from './mono/mono-blocks'
import { monoTones } from './mono/mono-tones'
import { litDarkFaces } from './people/dark-faces'
import { arePeopleLikely, likelySkin } from './people/likely-people'
import { softSideLight } from './people/side-light'
import { portraitThreads } from './portrait-threads'
import { readPhotoRequest } from './read-request'
import { withBareCloth } from './threads/bare-cloth'

const MOST_PIXELS = 4e6
/** Cells of usual photos, and how many there are at most along a side: those of very large photos are longer. */
const CELL_MM = 0.2
const MOST_CELLS = 1000
const SHARPENED_MM = 0.5
/** How long the longer side of a photo is when people are looked for: as long as the window suggests in its first hoop. */
const PEOPLE_SEEN_AT_MM = 90
const SAME_SIZE = 1e-6

export async function photoStitch(params: PhotoStitchRequest): Promise<PhotoStitchResult> {
  const started = performance.now()
  const request = readPhotoRequest(params)
  const { raster } = await readPicture(request.image_path, MOST_PIXELS)
  const rows = rowsOf(raster, request)
  if (!rows.inside.includes(1)) throw new EngineError('photoEmpty')
  const outline = photoOutline(request)
  const sewn =
    request.style === 'mono' ? monoBlocks(request, rows) : await inColours(request, rows, outline, raster)
  return {
    width_mm: request.width_mm,
    height_mm: request.height_mm,
    outline: rows.isCutOut ? null : outline.map(({ x, y }) => [x, y] as const),
    ...sewn,
    timing_ms: { total_ms: Math.round(performance.now() - started) },
  }
}

/** What a photo shows at the size that is asked for. */
function rowsOf(raster: Raster, request: PhotoStitchRequest): PhotoRows {
  const { width_mm: widthMm, height_mm: heightMm, crop } = request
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
  return photoRows(photo, outline, isMono ? { ...settings, rowMm: request.line_mm } : settings)
}

/**
 * People and their threads are told from the photo at one size. At any other, a few more cells of a colour tip the scales, and a face
 * that has its own skin in one hoop would get the wall's in the next.
 */
function inColours(
  request: PhotoStitchRequest,
  whole: PhotoRows,
  outline: readonly Point[],
  raster: Raster,
): ReturnType<typeof colourBlocks> {
  const scale = Math.max(request.width_mm, request.height_mm) / PEOPLE_SEEN_AT_MM
  const isUsual = Math.abs(scale - 1) < SAME_SIZE
  const wholeUsual = isUsual ? whole : rowsOf(raster, { ...request, ...usualSize(request, scale) })
  const faces = knownFaces(wholeUsual)
  const isLikely = !faces.length && arePeopleLikely(wholeUsual)
  const sewn = (photo: PhotoRows) => (request.fabric_shows ? withBareCloth(photo, request.fabric) : photo)
  const rows = sewn(whole)
  const usual = isUsual ? rows : sewn(wholeUsual)
  if (!rows.inside.includes(1)) throw new EngineError('photoEmpty')
  const showsPeople = (faces.length > 0 || isLikely) && usual.inside.includes(1)
  const ownFaces = isUsual ? faces : faces.map((face) => scaledFace(face, scale))
  const withLight = (photo: PhotoRows, known: readonly KnownFace[]) =>
    litDarkFaces(photo, isLikely ? likelySkin(photo) : partCells(photo, known, 'face'))
  const lit = withLight(rows, ownFaces)
  const litUsual = isUsual ? lit : withLight(usual, faces)
  return colourBlocks(
    request,
    softSideLight(lit, ownFaces),
    outline,
    ownFaces,
    portraitThreads(request, showsPeople ? litUsual : rows, showsPeople ? faces : [], isLikely),
    isLikely,
  )
}

/** Without the last digits, which may ask for a cell more. */
const usualSize = ({ width_mm, height_mm }: PhotoStitchRequest, scale: number) => ({
  width_mm: Number((width_mm / scale).toFixed(3)),
  height_mm: Number((height_mm / scale).toFixed(3)),
})
