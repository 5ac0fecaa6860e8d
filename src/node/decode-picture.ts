// Runs on a thread of its own: a large picture takes seconds.
import { crc32 } from 'node:zlib'

export interface DecodedPicture {
  width: number
  height: number
  /** The picture anew when it was made smaller; null when its own file is as good. */
  smaller: { type: 'png' | 'jpeg'; bytes: Uint8Array } | null
}

/** A picture as it is shown, at most so many pixels wide and high; null when its pixels can't be read. */
export async function decodePicture(file: Uint8Array, longestSide: number): Promise<DecodedPicture | null> {
  const { createCanvas, loadImage } = await import('@napi-rs/canvas')
  const bytes = Buffer.from(file.buffer, file.byteOffset, file.byteLength)
  const isPng = bytes.toString('latin1', 1, 4) === 'PNG'
  if (isPng && !isWholePng(bytes)) return null
  const image = await loadImage(bytes).catch(() => null)
  if (!image?.width || !image.height) return null

  // The rows that a damaged file lacks stay clear; pictures without an alpha channel have no such pixels of their own.
  const lastRow = createCanvas(image.width, 1).getContext('2d')
  lastRow.drawImage(image, 0, 1 - image.height)
  const { data } = lastRow.getImageData(0, 0, image.width, 1)
  if (!isPng && data.every((value, i) => i % 4 < 3 || value === 0)) return null

  const scale = Math.min(1, longestSide / Math.max(image.width, image.height))
  const width = Math.max(1, Math.round(image.width * scale))
  const height = Math.max(1, Math.round(image.height * scale))
  if (scale === 1) return { width, height, smaller: null }
  const canvas = createCanvas(width, height)
  const context = canvas.getContext('2d')
  context.imageSmoothingQuality = 'high'
  context.drawImage(image, 0, 0, width, height)
  const encoded = await (isPng ? canvas.encode('png') : canvas.encode('jpeg', 92))
  return { width, height, smaller: { type: isPng ? 'png' : 'jpeg', bytes: encoded } }
}

const SIGNATURE_BYTES = 8

/** The parts of the file that the picture needs are all there, and as they were written. */
function isWholePng(bytes: Buffer): boolean {
  for (let at = SIGNATURE_BYTES; at + 12 <= bytes.length; ) {
    const end = at + 8 + bytes.readUInt32BE(at)
    if (end + 4 > bytes.length) return false
    const name = bytes.toString('latin1', at + 4, at + 8)
    const isNeeded = name[0] < 'a'
    if (isNeeded && crc32(bytes.subarray(at + 4, end)) !== bytes.readUInt32BE(end)) return false
    if (name === 'IEND') return true
    at = end + 4
  }
  return false
}
