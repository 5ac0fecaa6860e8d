// Pictures as the engine's methods read them: decoded once for all requests that follow one another.
import { stat } from 'node:fs/promises'
import { createCanvas } from '@napi-rs/canvas'
import { loadPicture } from '../../src/node/load-picture'
import { unlessSilent } from '../../src/node/unless-silent'
import { isWholePicture } from '../../src/node/whole-picture'
import { MOST_PICTURE_PIXELS, writtenPictureSize } from '../../src/shared/pictures/written-size'
import { EngineError } from '../protocol/engine-error'
import { explained, readInput } from '../protocol/files'
import { artworkOnPage, type View } from './artwork-on-page'
import { type JpegSteps, jpegSteps } from './compression/jpeg-steps'
import { rememberRecent } from './remember-recent'

/** No photo of a camera is as large, and a larger file would fill the memory. */
const MOST_BYTES = 256 * 1024 * 1024
/** The picture at work, whole and as its artwork, and the one before. */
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
  /** What of it the raster shows, in its pixels. */
  readonly view: View
  /** Smaller than the view when that has more pixels than were asked for. */
  readonly raster: Raster
  /** The raster before its page was put beneath it again: it still tells what was clear. */
  readonly cutOut?: Raster
  /** JPEG leaves dirt beside edges, however good it is. */
  readonly isJpeg: boolean
  /** How the pixels of the raster were compressed, if the file tells. */
  readonly compression: JpegSteps | null
}

const recent = rememberRecent<Promise<Picture>>(REMEMBERED_PICTURES)

/**
 * A PNG, JPEG or BMP file, with at most so many pixels of it. What the file holds decides, not its name. Of an artwork on a large page
 * the `artwork` alone can be had: the page would take its pixels.
 */
export async function readPicture(
  file: string,
  mostPixels: number,
  wanted: 'whole' | 'artwork' = 'whole',
): Promise<Picture> {
  const { mtimeMs, size } = await explained(unlessSilent(file, () => stat(file)))
  const key = [file, mtimeMs, size, mostPixels, wanted].join(' ')
  return recent(key, async () => ({
    key,
    ...(await decoded(await readInput(file, refuseLarger), mostPixels, wanted)),
  }))
}

function refuseLarger(bytes: number) {
  if (bytes > MOST_BYTES) throw new EngineError('pictureFileTooLarge', { most: MOST_BYTES >> 20 })
}

async function decoded(
  bytes: Buffer,
  mostPixels: number,
  wanted: 'whole' | 'artwork',
): Promise<Omit<Picture, 'key'>> {
  const written = writtenPictureSize(bytes)
  if (written.width * written.height > MOST_PICTURE_PIXELS) {
    throw new EngineError('pictureTooLarge', { ...written, most: MOST_PICTURE_PIXELS / 1e6 })
  }
  const image = written.width > 0 ? await loadPicture(bytes) : null
  if (!image) throw new EngineError('pictureDamaged')

  const { width, height } = image
  const drawn = (view: View): Raster => {
    const scale = Math.min(1, Math.sqrt(mostPixels / (view.width * view.height)))
    const size = {
      width: Math.max(1, Math.floor(view.width * scale)),
      height: Math.max(1, Math.floor(view.height * scale)),
    }
    const context = createCanvas(size.width, size.height).getContext('2d')
    context.imageSmoothingQuality = 'high'
    context.drawImage(image, view.left, view.top, view.width, view.height, 0, 0, size.width, size.height)
    return { ...size, pixels: context.getImageData(0, 0, size.width, size.height).data }
  }
  const whole = { left: 0, top: 0, width, height }
  const raster = drawn(whole)
  if (!isWholePicture(bytes, raster.pixels.subarray(-4 * raster.width)))
    throw new EngineError('pictureDamaged')
  const isReduced = raster.width < width
  const artwork = wanted === 'artwork' && isReduced ? artworkOnPage(raster, image) : null
  return {
    width,
    height,
    ...(artwork ? { view: artwork, raster: drawn(artwork) } : { view: whole, raster }),
    isJpeg: bytes[0] === 0xff && bytes[1] === 0xd8,
    compression: isReduced ? null : jpegSteps(bytes),
  }
}
