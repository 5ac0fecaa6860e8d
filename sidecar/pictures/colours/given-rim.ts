// A flag often ends within the outermost pixels of its picture. A hair of what lies beyond it would be sewn round it.
import type { Raster } from '../picture-file'
import { NO_COLOUR } from './growing'
import { RIM } from './straight-contacts'

/** A round area that touches the border leaves such a hair, too, but never along so much of it. */
const LEAST_SHARE = 0.25

/** Gives a rim that is thinner than a line to the areas within it, and says whether there was one. */
export function giveRim({ width, height }: Pick<Raster, 'width' | 'height'>, labels: Uint8Array): boolean {
  if (Math.min(width, height) <= 4 * RIM) return false
  const within = (place: number, length: number) => Math.min(Math.max(place, RIM), length - 1 - RIM)
  const insideOf = (x: number, y: number) => labels[within(y, height) * width + within(x, width)]
  const isHair = (x: number, y: number): boolean => {
    const inside = insideOf(x, y)
    const label = labels[y * width + x]
    return label !== inside && label !== NO_COLOUR && inside !== NO_COLOUR
  }
  let hair = 0
  for (let x = 0; x < width; x++) for (const y of [0, height - 1]) if (isHair(x, y)) hair++
  for (let y = 0; y < height; y++) for (const x of [0, width - 1]) if (isHair(x, y)) hair++
  if (hair < LEAST_SHARE * 2 * (width + height)) return false
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) if (isHair(x, y)) labels[y * width + x] = insideOf(x, y)
  }
  return true
}
