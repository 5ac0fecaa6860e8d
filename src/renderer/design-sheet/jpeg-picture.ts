import { t } from '../localisation'

const QUALITY = 0.9

/** Rejects, in the user's words, where the window has no way to read the picture. */
export async function decodedPicture(dataUrl: string): Promise<HTMLImageElement> {
  const picture = new Image()
  picture.src = dataUrl
  try {
    await picture.decode()
    return picture
  } catch {
    throw new Error(t('app.dataUrlToJpegBytes.couldNotDecodeImage'))
  }
}

/** A picture as a JPEG on white, made smaller where its longer side has more than `longestSide` pixels. */
export async function dataUrlToJpegBytes(dataUrl: string, longestSide: number): Promise<Uint8Array> {
  const picture = await decodedPicture(dataUrl)
  const { naturalWidth, naturalHeight } = picture
  const scale = Math.min(1, longestSide / Math.max(1, naturalWidth, naturalHeight))
  const pixels = (side: number) => Math.max(1, Math.round(side * scale))
  const canvas = new OffscreenCanvas(pixels(naturalWidth), pixels(naturalHeight))
  const context = canvas.getContext('2d')
  if (!context) throw new Error(t('app.dataUrlToJpegBytes.canvas2DContextUnavailable'))
  context.fillStyle = '#ffffff'
  context.fillRect(0, 0, canvas.width, canvas.height)
  context.drawImage(picture, 0, 0, canvas.width, canvas.height)
  const file = await canvas.convertToBlob({ type: 'image/jpeg', quality: QUALITY })
  return new Uint8Array(await file.arrayBuffer())
}
