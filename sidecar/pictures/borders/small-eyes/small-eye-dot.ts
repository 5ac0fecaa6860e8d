// Where the dot of a small eye lies: the circle that covers most of what is dark, and least of the white and the skin.
import { boxContainsBox, boxWidth } from '../../../../src/shared/geometry/box'
import { type Point, pointDistance } from '../../../../src/shared/geometry/point'
import { ringContains } from '../../../../src/shared/geometry/ring'
import type { PixelBox } from '../parts/part-groups'
import { pixelsHull, smoothRing } from './small-eye-layers'
import type { EyeParts, PartPixel } from './small-eye-parts'
import { isDarkOn } from './small-eye-threads'
import type { EyeWhite } from './small-eye-white'

/** The radius of the smallest dot that thread can show, and of the largest. */
export const SMALLEST_DOT_MM = 0.45
const LARGEST_DOT_MM = 1.3
const DOT_STEP_MM = 0.1
/** What a pixel counts for a dot that covers it: one within the white may be an iris that looks like the skin. */
const COUNTS = { dark: 1, other: 0.5, within: 0.3, skin: -0.4, white: -1 }

export interface Dot extends Point {
  readonly radius: number
}

export const eyeDot = (parts: EyeParts, white: EyeWhite): Dot | null =>
  bestDot(pixelCounts(parts, white), white.around, parts.perMm)

/** What each pixel round the eye counts. */
function pixelCounts(parts: EyeParts, { skin, hull, around, pixels }: EyeWhite): Float64Array {
  return Float64Array.from(pixels, ({ part, middle }) => {
    if (parts.whites.has(part)) return COUNTS.white
    const isWithin = ringContains(hull, middle)
    // a nose or a brow beside the eye is dark, too
    const isOfEye = boxContainsBox(around, parts.boxes[part])
    if (isOfEye && isDarkOn(parts.labOf(skin), parts.labOf(part))) return COUNTS.dark
    if (isWithin) return COUNTS.within
    return isOfEye ? COUNTS.other : COUNTS.skin
  })
}

function bestDot(counts: Float64Array, box: PixelBox, perMm: number): Dot | null {
  const columns = boxWidth(box)
  const countOf = ({ x: middle, y: row, radius }: Dot): number => {
    let count = 0
    for (let y = Math.ceil(row - radius - 0.5); y + 0.5 < row + radius; y++) {
      const half = Math.sqrt(radius ** 2 - (y + 0.5 - row) ** 2)
      for (let x = Math.ceil(middle - half - 0.5); x + 0.5 < middle + half; x++)
        count += counts[(y - box.minY) * columns + x - box.minX]
    }
    return count
  }
  let best: Dot | null = null
  let most = 0
  for (let mm = SMALLEST_DOT_MM; mm <= LARGEST_DOT_MM; mm += DOT_STEP_MM) {
    const radius = mm * perMm
    for (let y = box.minY + radius; y <= box.maxY - radius; y++) {
      for (let x = box.minX + radius; x <= box.maxX - radius; x++) {
        const count = countOf({ x, y, radius })
        if (count <= most) continue
        most = count
        best = { x, y, radius }
      }
    }
  }
  return best
}

export const coveredBy = (dot: Dot, pixels: readonly PartPixel[]): PartPixel[] =>
  pixels.filter(({ middle }) => pointDistance(middle, dot) <= dot.radius)

/** What the lids leave of a dot. */
export function dotBetweenLids(dot: Dot, { skin, hull, pixels }: EyeWhite): readonly Point[] {
  const seen = coveredBy(dot, pixels).filter(
    ({ part, middle }) => part !== skin || ringContains(hull, middle),
  )
  return smoothRing(pixelsHull(seen))
}
