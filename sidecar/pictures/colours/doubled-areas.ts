// A small picture that isn't clean gives up its colours as it is: at twice its size others would seem to lie in its soft edges. But
// its borders are drawn better there.
import type { Raster } from '../picture-file'
import { areaPixels } from './dirt/fringes'
import type { Channels } from './pixels/colour-distance'
import { NO_COLOUR } from './pixels/growing'
import { EXTREME } from './pixels/pixel-kinds'
import { doubled } from './pixels/working-size'

/** What holds no square of so many pixels may be a thin line, paler than its own colour. */
const AREA = 3

/** The picture and its labels at twice their size. On a border each new pixel has the colour, of those beside it, that it is like. */
export function doubledAreas(
  raster: Raster,
  kinds: Uint8Array,
  labels: Uint8Array,
  colours: readonly Channels[],
): { raster: Raster; labels: Uint8Array } {
  const { width, height } = raster
  const larger = doubled(raster)
  const levels = larger.pixels
  const isArea = areaPixels(raster, labels, AREA)
  const difference = (pixel: number, label: number) =>
    colours[label].reduce((sum, level, channel) => sum + Math.abs(levels[pixel * 4 + channel] - level), 0)
  const likest = (pixel: number, own: number, others: readonly number[]) =>
    others.reduce(
      (best, other) =>
        other !== best && other !== NO_COLOUR && difference(pixel, other) < difference(pixel, best)
          ? other
          : best,
      own,
    )
  const result = new Uint8Array(4 * labels.length)
  for (let y = 0, pixel = 0; y < 2 * height; y++) {
    const row = (y >> 1) * width
    const nearRow = nearer(y, height) * width
    for (let x = 0; x < 2 * width; x++, pixel++) {
      const column = x >> 1
      const from = row + column
      const own = labels[from]
      const [beside, above] = [labels[row + nearer(x, width)], labels[nearRow + column]]
      const isBorder = own !== NO_COLOUR && (beside !== own || above !== own)
      result[pixel] =
        isBorder && (isArea[from] || kinds[from] !== EXTREME) ? likest(pixel, own, [beside, above]) : own
    }
  }
  return { raster: larger, labels: result }
}

/** Of two pixels, the one beside that a half lies nearer to. */
const nearer = (half: number, length: number): number =>
  Math.max(0, Math.min(length - 1, (half >> 1) + (half % 2 ? 1 : -1)))
