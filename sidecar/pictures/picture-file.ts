// Pictures as the engine's methods read them: decoded once for all requests that follow one another.
import { stat } from 'node:fs/promises'
import { createCanvas } from '@napi-rs/canvas'
import { loadPicture } from '../../src/node/load-picture'
import { unlessSilent } from '../../src/node/unless-silent'
import { isWholePicture } from '../../src/node/whole-picture'
import { MOST_PICTURE_PIXELS, writtenPictureSize } from '../../src/shared/pictures/written-size'
import { EngineError } from '../protocol/engine-error'
import { explained, readInput } from '../protocol/files'
import { rememberRecent } from './remember-recent'

const MOST_BYTES = 256 * 1024 * 1024
const REMEMBERED_PICTURES = 3

export interface Raster {
  readonly width: number
  readonly height: number
  /** Red, green, blue and alpha of each pixel, row by row. */
  readonly pixels: Uint8ClampedArray
}

export interface Picture {
  /** Changes with the file: what was worked out from the picture can be remembered by it. */
  readonly key: string
  /** As it is shown, in pixels. */
  readonly width: number
  readonly height: number
  /** Smaller than the picture when that has more pixels than were asked for. */
  readonly raster: Raster
  /** JPEG leaves dirt beside edges, however good it is. */
  readonly isJpeg: boolean
}

const recent = rememberRecent<Promise<Picture>>(REMEMBERED_PICTURES)

/** A PNG, JPEG or BMP file, with at most so many pixels of it. What the file holds decides, not its name. */
export async function readPicture(file: string, mostPixels: number): Promise<Picture> {
  const { mtimeMs, size } = await explained(unlessSilent(file, () => stat(file)))
  const key = [file, mtimeMs, size, mostPixels].join(' ')
  return recent(key, async () => ({
    key,
    ...(await decoded(await readInput(file, refuseLarger), mostPixels)),
  }))
}

function refuseLarger(bytes: number) {
  if (bytes > MOST_BYTES) throw new EngineError('pictureFileTooLarge', { most: MOST_BYTES >> 20 })
}

async function decoded(bytes: Buffer, mostPixels: number): Promise<Omit<Picture, 'key'>> {
  const written = writtenPictureSize(bytes)
  if (written.width * written.height > MOST_PICTURE_PIXELS) {
    throw new EngineError('pictureTooLarge', { ...written, most: MOST_PICTURE_PIXELS / 1e6 })
  }
  const image = written.width > 0 ? await loadPicture(bytes) : null
  if (!image) throw new EngineError('pictureDamaged')

  const { width, height } = image
  const scale = Math.min(1, Math.sqrt(mostPixels / (width * height)))
  const raster = {
    width: Math.max(1, Math.floor(width * scale)),
    height: Math.max(1, Math.floor(height * scale)),
  }
  const context = createCanvas(raster.width, raster.height).getContext('2d')
  context.imageSmoothingQuality = 'high'
  context.drawImage(image, 0, 0, raster.width, raster.height)
  const { data: pixels } = context.getImageData(0, 0, raster.width, raster.height)
  if (!isWholePicture(bytes, pixels.subarray(-4 * raster.width))) throw new EngineError('pictureDamaged')
  return { width, height, raster: { ...raster, pixels }, isJpeg: bytes[0] === 0xff && bytes[1] === 0xd8 }
}
