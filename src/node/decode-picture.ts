// Runs on a thread of its own: a large picture takes seconds.
import { loadPicture, notedTurn } from './load-picture'
import { isBmp, isGif, isJpeg, isPng, isWebp, isWholePicture, pngParts } from './whole-picture'

type Kind = 'png' | 'jpeg' | 'webp'

export interface DecodedPicture {
  width: number
  height: number
  /** The picture anew when a design can't have its own file; null when that is as good. */
  remade: { type: Kind; bytes: Uint8Array } | null
}

/** The pixels of a BMP aren't packed: beyond this, each copy of the design would be many times as large as it needs. */
const MOST_BMP_BYTES = 1e6

/** A picture as it is shown, at most so many pixels wide and high; null when its pixels can't be read. */
export async function decodePicture(file: Uint8Array, longestSide: number): Promise<DecodedPicture | null> {
  const { createCanvas } = await import('@napi-rs/canvas')
  const bytes = Buffer.from(file.buffer, file.byteOffset, file.byteLength)
  const image = await loadPicture(bytes)
  if (!image) return null

  const lastRow = createCanvas(image.width, 1).getContext('2d')
  lastRow.drawImage(image, 0, 1 - image.height)
  if (!isWholePicture(bytes, lastRow.getImageData(0, 0, image.width, 1).data)) return null

  const scale = Math.min(1, longestSide / Math.max(image.width, image.height))
  const width = Math.max(1, Math.round(image.width * scale))
  const height = Math.max(1, Math.round(image.height * scale))
  if (scale === 1 && isFitForDesigns(bytes)) return { width, height, remade: null }
  const canvas = createCanvas(width, height)
  const context = canvas.getContext('2d')
  context.imageSmoothingQuality = 'high'
  context.drawImage(image, 0, 0, width, height)
  const type = kindOfRemade(bytes)
  const encoded = await (type === 'png' ? canvas.encode('png') : canvas.encode(type, 92))
  return { width, height, remade: { type, bytes: encoded } }
}

/** Browsers show a WebP as it is stored, whatever the camera has noted of its side. */
const isFitForDesigns = (file: Buffer): boolean =>
  isBmp(file) ? file.length <= MOST_BMP_BYTES : !moves(file) && (!isWebp(file) || notedTurn(file) === 1)

/** What comes before each picture of a GIF that moves. */
const GIF_DELAY = /!\xf9\x04.{4}\0[!,]/gs

/** Only the first picture is sewn, so that no other is to be seen. */
function moves(file: Buffer): boolean {
  if (isGif(file)) return (file.toString('latin1').match(GIF_DELAY)?.length ?? 0) > 1
  if (isWebp(file)) return file.toString('latin1', 12, 16) === 'VP8X' && (file[20] & 2) > 0
  return isPng(file) && [...pngParts(file)].some(({ name }) => name === 'acTL')
}

/** Only a JPEG is sure to have no clear ground, which would come out black in another. */
function kindOfRemade(file: Buffer): Kind {
  if (isPng(file) || isBmp(file) || isGif(file)) return 'png'
  return isJpeg(file) ? 'jpeg' : 'webp'
}
