// A glow on a clear ground runs out into nothing. Half of it would be a hard disc in its full colour, so it's drawn as pale as it looks
// on white paper, and falls into bands as every gradient does.
import type { Picture } from '../../picture-file'

/** Less is hardly seen, and left out: so the glow ends somewhere. */
const LEAST_SEEN = 25
/** Between neighbours a glow changes by no more levels. */
const SOFT_STEP = 24

/**
 * The glow as on white paper. Whatever has a clear edge anywhere is no glow alone, and stays as it is. So does what fades on one side
 * only: one of its bands would be taken for the page.
 */
export function withSoftGlow(picture: Picture): Picture {
  const { width, pixels } = picture.raster
  const isSoft = (levels: Uint8ClampedArray, channel: number) => {
    for (let at = width * 4 + channel; at < levels.length; at += 4) {
      if (Math.abs(levels[at] - levels[at - 4]) > SOFT_STEP) return false
      if (Math.abs(levels[at] - levels[at - width * 4]) > SOFT_STEP) return false
    }
    return true
  }
  const corners = [0, width - 1, pixels.length / 4 - width, pixels.length / 4 - 1]
  const isClearRound = corners.every((pixel) => pixels[pixel * 4 + 3] === 0)
  if (!isClearRound || !isSoft(pixels, 3)) return picture
  const onPaper = pixels.slice()
  for (let at = 0; at < pixels.length; at += 4) {
    const level = pixels[at + 3]
    for (let channel = at; channel < at + 3; channel++)
      onPaper[channel] = 255 - (level / 255) * (255 - pixels[channel])
    onPaper[at + 3] = level < LEAST_SEEN ? 0 : 255
  }
  const isGlow = [0, 1, 2].every((channel) => isSoft(onPaper, channel))
  return isGlow ? { ...picture, raster: { ...picture.raster, pixels: onPaper } } : picture
}
