import { median } from '../../../../shared/median'
import { rgbToHex } from '../../../../shared/threads/colour'
import { INSIDE, type PictureArea } from './flood-area'

/** So many pixels tell the colour well enough. */
const MOST_SAMPLES = 40_000

/** The colour of most of the area, its soft edge left out. Transparent parts count as white paper. */
export function middleColour(
  { width, mask, minX, minY, maxX, maxY, count }: PictureArea,
  rgba: Uint8ClampedArray,
): string {
  const step = Math.max(1, Math.floor(count / MOST_SAMPLES))
  const channels: number[][] = [[], [], []]
  let seen = 0
  for (let y = minY; y <= maxY; y++) {
    for (let pixel = y * width + minX, end = y * width + maxX; pixel <= end; pixel++) {
      if (mask[pixel] !== INSIDE || seen++ % step) continue
      const alpha = rgba[pixel * 4 + 3] / 255
      channels.forEach((values, channel) => {
        values.push(Math.round(rgba[pixel * 4 + channel] * alpha + 255 * (1 - alpha)))
      })
    }
  }
  const [r, g, b] = channels.map((values) => Math.round(median(values)))
  return rgbToHex({ r, g, b })
}
