// The soft edge of an area that is cut off, such as a sleeve at the bottom of a portrait, may be like a third colour all along: orange
// on white is like skin. So thin a strip between strong colours that it is the way from one to the other was never drawn.
import type { Lab } from '../../../../src/shared/threads/colour'
import type { Raster } from '../../picture-file'
import { type Channels, colourBetween, colourDistance } from '../pixels/colour-distance'
import { NO_COLOUR } from '../pixels/growing'

/** In pixels. */
const SHORTEST = 30
const WIDEST = 3
/** Between colours that are more alike, a line of a third one is seen. */
const STRONG_EDGE = 30
/** What is so like one of them is that one's own edge, darker or lighter than it is. */
const THIRD_COLOUR = 18
/** In levels. */
const BESIDE_WAY = 30
const MOSTLY = 0.7

/** For each pixel of a strip the colour that it belongs to, of those on its two sides, which may change along it; null where it was drawn. */
export function edgeStripColours(
  { width, height, pixels: levels }: Raster,
  labels: Uint8Array,
  colours: readonly Channels[],
  labs: readonly Lab[],
  strip: readonly number[],
): number[] | null {
  if (strip.length < SHORTEST) return null
  const own = labels[strip[0]]
  const found = strip.map((pixel) => {
    const x = pixel % width
    const y = Math.floor(pixel / width)
    const sides = [
      sidesAcross(labels, pixel, 1, x, width),
      sidesAcross(labels, pixel, width, y, height),
    ].sort((a, b) => a.wide - b.wide)[0]
    if (sides.wide > WIDEST || sides.before === NO_COLOUR || sides.after === NO_COLOUR) return own
    const [before, after] = [sides.before, sides.after]
    if (colourDistance(labs[before], labs[after]) < STRONG_EDGE) return own
    if (
      Math.min(colourDistance(labs[own], labs[before]), colourDistance(labs[own], labs[after])) < THIRD_COLOUR
    )
      return own
    const [red, green, blue] = levels.subarray(pixel * 4, pixel * 4 + 3)
    const { share, off } = colourBetween(colours[before], colours[after], [red, green, blue])
    if (off > BESIDE_WAY) return own
    return share < 0.5 ? before : after
  })
  return found.filter((label) => label !== own).length > MOSTLY * strip.length ? found : null
}

/** What lies before and after a pixel's own colour, and how many pixels of that there are between them. */
function sidesAcross(labels: Uint8Array, pixel: number, step: number, place: number, length: number) {
  const own = labels[pixel]
  let back = 1
  let on = 1
  while (back <= WIDEST && back <= place && labels[pixel - back * step] === own) back++
  while (on <= WIDEST && place + on < length && labels[pixel + on * step] === own) on++
  const isInside = back <= place && place + on < length
  return {
    wide: isInside ? back + on - 1 : Infinity,
    before: labels[pixel - back * step],
    after: labels[pixel + on * step],
  }
}
