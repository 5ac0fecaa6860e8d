// The colour that irises had before their picture was compressed.
import type { Raster } from '../../picture-file'
import { type Channels, channelsToLab, colourDistance, lightOf } from '../pixels/colour-distance'
import { commonestLabel } from '../pixels/label-counts'
import { colourAt, hueAlong, hueOf, isWhite, meanColour, PUPIL } from './eye-colours'
import type { Eye } from './eye-rays'

/** What is left of the light and the hue of an iris of so many pixels in a restored picture, measured with some hundred drawn faces. */
const LEFT = [
  { pixels: 40, light: 0.6, hue: 0.52 },
  { pixels: 150, light: 0.8, hue: 0.57 },
  { pixels: 350, light: 0.84, hue: 0.72 },
  { pixels: 650, light: 0.93, hue: 0.87 },
  { pixels: 1200, light: 1, hue: 1 },
] as const
/** That of most. A warm iris is as near to it as its own hue is lost. */
const BROWN: Channels = [125, 69, 51]
const WARM = 0.7
/** A colour that the picture has already is taken when it is so near. */
const KNOWN_COLOUR = 5
/** That of the irises themselves needs only this share of the hue, and may be farther away. */
const NEARLY = 0.7
const MOST_OFF = 10

export function fullColour(raster: Raster, eyes: readonly Eye[]): Channels {
  const whole = eyes.filter(({ isWhole }) => isWhole)
  return meanColour(
    (whole.length > 0 ? whole : eyes).map(({ colour, pixels }) => {
      const iris = pixels.filter((pixel) => {
        const seen = colourAt(raster, pixel)
        return lightOf(seen) > PUPIL && !isWhite(seen)
      })
      return withWhatIsLost(colour, leftOf(iris.length))
    }),
  )
}

interface Left {
  readonly light: number
  readonly hue: number
}

function leftOf(pixels: number): Left {
  const above = LEFT.findIndex((known) => known.pixels > pixels)
  if (above < 0) return LEFT[LEFT.length - 1]
  if (above === 0) return LEFT[0]
  const [from, to] = [LEFT[above - 1], LEFT[above]]
  const way = (pixels - from.pixels) / (to.pixels - from.pixels)
  return { light: from.light + way * (to.light - from.light), hue: from.hue + way * (to.hue - from.hue) }
}

function withWhatIsLost(colour: Channels, left: Left): Channels {
  const light = lightOf(colour)
  const isWarm = hueAlong(colour, BROWN) > WARM * hueOf(colour)
  const guessed = isWarm ? (1 - left.hue) / (1 - LEFT[0].hue) : 0
  const level = (i: 0 | 1 | 2) => {
    const own = Math.max(0, Math.min(255, light / left.light + (colour[i] - light) / left.hue))
    return own + guessed * (BROWN[i] - own)
  }
  return [level(0), level(1), level(2)]
}

/** The one that irises have already, or another that looks the same; -1 without. */
export function knownColour(
  labels: Uint8Array,
  colours: readonly Channels[],
  eyes: readonly Eye[],
  full: Channels,
): number {
  const irises = eyes.flatMap(({ iris }) => iris)
  const own = commonestLabel(labels, irises)
  const isOwn = 2 * irises.filter((pixel) => labels[pixel] === own).length > irises.length
  const lab = channelsToLab(full)
  const isLike = (label: number) =>
    hueOf(colours[label]) > NEARLY * hueOf(full) &&
    colourDistance(channelsToLab(colours[label]), lab) < MOST_OFF
  if (isOwn && own < colours.length && isLike(own)) return own
  return likestColour(colours, full, KNOWN_COLOUR)
}

/** -1 when none is so near. */
export function likestColour(colours: readonly Channels[], wanted: Channels, within: number): number {
  const lab = channelsToLab(wanted)
  const distances = colours.map((colour) => colourDistance(channelsToLab(colour), lab))
  const least = Math.min(...distances)
  return least < within ? distances.indexOf(least) : -1
}
