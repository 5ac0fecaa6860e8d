// Runs on a thread of its own: a large picture takes seconds.
import { loadPicture } from './load-picture'
import { isPng, isWholePicture } from './whole-picture'

export interface DecodedPicture {
  width: number
  height: number
  /** The picture anew when it was made smaller; null when its own file is as good. */
  smaller: { type: 'png' | 'jpeg'; bytes: Uint8Array } | null
}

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
  if (scale === 1) return { width, height, smaller: null }
  const canvas = createCanvas(width, height)
  const context = canvas.getContext('2d')
  context.imageSmoothingQuality = 'high'
  context.drawImage(image, 0, 0, width, height)
  const type = isPng(bytes) ? 'png' : 'jpeg'
  const encoded = await (type === 'png' ? canvas.encode('png') : canvas.encode('jpeg', 92))
  return { width, height, smaller: { type, bytes: encoded } }
}
