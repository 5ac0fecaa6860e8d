// A flag often ends within the outermost pixels of its picture. A hair of what lies beyond it would be sewn round it.
import type { Raster } from '../picture-file'
import { NO_COLOUR } from './growing'
import { RIM } from './straight-contacts'

/** A round area that touches the border leaves such a hair, too, but never along so much of it. */
const LEAST_SHARE = 0.25

/** Gives a rim that is thinner than a line to the areas within it, and says whether there was one. */
export function giveRim(size: Pick<Raster, 'width' | 'height'>, labels: Uint8Array): boolean {
  const { width, height } = size
  if (Math.min(width, height) <= 4 * RIM) return false
  const insideOf = insideRim(size, labels, RIM)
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

/** What fills more of the rim is a frame that was drawn. */
const LARGEST_SHARE = 0.5

/**
 * Gives what lies in the rim alone to the areas within, and says whether there was any: it's only a blend with what lies beyond the picture.
 * In one that was enlarged the rim is broader.
 */
export function giveRimBlends(
  size: Pick<Raster, 'width' | 'height'>,
  labels: Uint8Array,
  isEnlarged: boolean,
): boolean {
  const { width, height } = size
  const rim = isEnlarged ? 2 * RIM : RIM
  if (Math.min(width, height) <= 4 * rim) return false
  const depthOf = (pixel: number) => {
    const [x, y] = [pixel % width, Math.floor(pixel / width)]
    return Math.min(x, y, width - 1 - x, height - 1 - y)
  }
  const insideOf = insideRim(size, labels, rim)
  const seen = new Uint8Array(labels.length)
  const most = LARGEST_SHARE * 2 * rim * (width + height)
  let isGiven = false
  for (const first of borderPixels(size)) {
    const own = labels[first]
    if (seen[first] || own === NO_COLOUR) continue
    const part = [first]
    seen[first] = 1
    let isDeep = false
    for (const pixel of part) {
      const x = pixel % width
      for (const next of [
        x > 0 ? pixel - 1 : -1,
        x + 1 < width ? pixel + 1 : -1,
        pixel - width,
        pixel + width,
      ]) {
        if (labels[next] !== own || seen[next]) continue
        if (depthOf(next) >= rim) isDeep = true
        else {
          seen[next] = 1
          part.push(next)
        }
      }
    }
    if (isDeep || part.length > most) continue
    isGiven = true
    for (const pixel of part) labels[pixel] = insideOf(pixel % width, Math.floor(pixel / width))
  }
  return isGiven
}

/** Tells the colour of the nearest pixel that lies within the rim. */
function insideRim({ width, height }: Pick<Raster, 'width' | 'height'>, labels: Uint8Array, rim: number) {
  const within = (place: number, length: number) => Math.min(Math.max(place, rim), length - 1 - rim)
  return (x: number, y: number): number => labels[within(y, height) * width + within(x, width)]
}

function* borderPixels({ width, height }: Pick<Raster, 'width' | 'height'>): Generator<number> {
  for (let x = 0; x < width; x++) yield* [x, (height - 1) * width + x]
  for (let y = 1; y < height - 1; y++) yield* [y * width, (y + 1) * width - 1]
}
