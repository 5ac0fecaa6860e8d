// A flag often ends within the outermost pixels of its picture. A hair of what lies beyond it would be sewn round it.
import type { Raster } from '../../picture-file'
import type { Channels } from '../pixels/colour-distance'
import { NO_COLOUR } from '../pixels/growing'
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

/** What fills more of the rim is a frame that was drawn. */
const LARGEST_SHARE = 0.5

/**
 * What lies in the rim alone is only a blend with what lies beyond the picture. Gives each pixel of it to the area beside it that is most
 * like it, and says whether there was any. In a picture that was enlarged the rim is broader.
 */
export function giveRimBlends(
  raster: Raster,
  labels: Uint8Array,
  colours: readonly Channels[],
  isEnlarged: boolean,
): boolean {
  const { width, height, pixels: levels } = raster
  const rim = isEnlarged ? 2 * RIM : RIM
  if (Math.min(width, height) <= 4 * rim) return false
  const most = LARGEST_SHARE * 2 * rim * (width + height)
  let isGiven = false
  for (const { part, beside, isDeep } of borderParts(raster, labels, rim)) {
    if (isDeep || part.length > most || beside.size === 0 || beside.has(NO_COLOUR)) continue
    isGiven = true
    for (const pixel of part) {
      const apart = (label: number) =>
        colours[label].reduce((sum, level, channel) => sum + (levels[pixel * 4 + channel] - level) ** 2, 0)
      labels[pixel] = [...beside].reduce((like, label) => (apart(label) < apart(like) ? label : like))
    }
  }
  return isGiven
}

interface BorderPart {
  /** Its pixels in the rim. */
  readonly part: readonly number[]
  readonly beside: ReadonlySet<number>
  /** Whether it goes on within. */
  readonly isDeep: boolean
}

function* borderParts(
  { width, height }: Pick<Raster, 'width' | 'height'>,
  labels: Uint8Array,
  rim: number,
): Generator<BorderPart> {
  const seen = new Uint8Array(labels.length)
  for (const first of borderPixels(width, height)) {
    const own = labels[first]
    if (seen[first] || own === NO_COLOUR) continue
    const part = [first]
    const beside = new Set<number>()
    let isDeep = false
    seen[first] = 1
    for (const pixel of part) {
      const [x, y] = [pixel % width, Math.floor(pixel / width)]
      for (const [column, row] of [
        [x - 1, y],
        [x + 1, y],
        [x, y - 1],
        [x, y + 1],
      ]) {
        const depth = Math.min(column, row, width - 1 - column, height - 1 - row)
        if (depth < 0) continue
        const next = row * width + column
        if (labels[next] !== own) beside.add(labels[next])
        else if (depth >= rim) isDeep = true
        else if (!seen[next]) {
          seen[next] = 1
          part.push(next)
        }
      }
    }
    yield { part, beside, isDeep }
  }
}

function* borderPixels(width: number, height: number): Generator<number> {
  for (let x = 0; x < width; x++) yield* [x, (height - 1) * width + x]
  for (let y = 1; y < height - 1; y++) yield* [y * width, (y + 1) * width - 1]
}
