// Where an artwork lies on a large page, such as a logo on a letter.
import type { Raster } from './picture-file'

/** A part of a picture, in its pixels. */
export interface View {
  readonly left: number
  readonly top: number
  readonly width: number
  readonly height: number
}

/** Only a white page is left unsewn for sure: others may be the field of a flag. Compression changes it by so few levels. */
const WHITE = 245
const CLEAR = 10
/** A part of the longer side that stays round the artwork: without it a badge would seem to fill its picture. */
const MARGIN = 0.1
/** With less of the picture beyond it, the whole one is as good. */
const LARGE_PAGE = 0.5

/** Null without a white or clear page all round that is large enough to matter. `raster` shows the whole picture. */
export function artworkOnPage(
  { width, height, pixels }: Raster,
  picture: Omit<View, 'left' | 'top'>,
): View | null {
  const isClear = (at: number) => pixels[at + 3] < CLEAR
  // white on a clear ground was drawn
  const isGroundClear = [0, width - 1, (height - 1) * width, height * width - 1].every((pixel) =>
    isClear(4 * pixel),
  )
  const isPage = (at: number) =>
    isClear(at) || (!isGroundClear && Math.min(pixels[at], pixels[at + 1], pixels[at + 2]) >= WHITE)
  let [minX, maxX, minY, maxY] = [width, 0, height, 0]
  for (let y = 0, at = 0; y < height; y++) {
    for (let x = 0; x < width; x++, at += 4) {
      if (isPage(at)) continue
      minX = Math.min(minX, x)
      maxX = Math.max(maxX, x + 1)
      minY = Math.min(minY, y)
      maxY = y + 1
    }
  }
  if (minX === 0 || minY === 0 || maxX === width || maxY === height || maxX === 0) return null
  const scale = picture.width / width
  const margin = MARGIN * Math.max(maxX - minX, maxY - minY)
  const left = Math.max(0, Math.floor((minX - margin) * scale))
  const top = Math.max(0, Math.floor((minY - margin) * scale))
  const view = {
    left,
    top,
    width: Math.min(picture.width, Math.ceil((maxX + margin) * scale)) - left,
    height: Math.min(picture.height, Math.ceil((maxY + margin) * scale)) - top,
  }
  const isLargePage = view.width * view.height < (1 - LARGE_PAGE) * picture.width * picture.height
  return isLargePage ? view : null
}
