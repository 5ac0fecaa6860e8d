// Compression keeps hues at half the size, so the iris of a small eye shares its own with the pupil and the white: it looks grey, or like the
// skin. Here it gets its colour back, as far as eyes of its size have lost it.
import type { Raster } from '../picture-file'
import { type Channels, channelsToLab, colourDistance } from './colour-distance'
import { colourAt, type Eye, findEyes, hueOf, isWhite, lightOf, meanColour } from './found-eyes'
import { NO_COLOUR } from './growing'

/** What is left of the light and the hue of an iris of so many pixels in a restored picture, measured with some hundred drawn faces. */
const LEFT = [
  { pixels: 40, light: 0.6, hue: 0.52 },
  { pixels: 150, light: 0.65, hue: 0.57 },
  { pixels: 350, light: 0.84, hue: 0.72 },
  { pixels: 650, light: 0.93, hue: 0.87 },
  { pixels: 1200, light: 1, hue: 1 },
] as const
/** Darker pixels than this belong to the pupil, in levels of light. */
const DARK = 48
/** It reaches at least so far towards the white, even where it is hardly darker than its iris. */
const PUPIL_SIZE = 0.4
/** The white of an eye, in levels of light. */
const EYE_WHITE = 240
/** What the picture has already is taken when it is so near, or when it has this share of the hue. */
const KNOWN_COLOUR = 5
const NEARLY = 0.7
/** How far the skin is from the middle of an eye, for the side of a square as large as its iris. */
const SKIN_REACH = 1.3
/** Of what seems to be the white of an eye, what has a white colour. */
const DRAWN_WHITE = 0.3
/** In levels. */
const FULL_WHITE = 248
/** How far the white of an eye reaches from its middle at most, for the side of a square as large as its iris. */
const WHITE_REACH = 1.5
/** What is left of a colour beside irises, for what they had of it. */
const MOST_REST = 3

/** Draws irises in `labels`, and answers the colours that the given ones lacked: their numbers come after those. */
export function drawIrises(raster: Raster, labels: Uint8Array, colours: readonly Channels[]): Channels[] {
  const isEyeWhite = (pixels: readonly number[]) =>
    pixels.filter((pixel) => labels[pixel] !== NO_COLOUR && isWhite(colours[labels[pixel]])).length >
    DRAWN_WHITE * pixels.length
  const added: Channels[] = []
  for (const eyes of findEyes(raster, isEyeWhite)) {
    const full = fullColour(raster, eyes)
    const known = knownColour(raster, labels, colours, eyes, full)
    const iris = known < 0 ? colours.length + added.length : known
    if (known < 0) added.push(full)
    const before = labels.slice()
    const white = giveWhite(raster, labels, colours, eyes)
    const others = eyes.flatMap((eye) => drawEye(raster, labels, eye, iris, white))
    giveRest(labels, before, iris, others)
  }
  return added
}

/** The colour that irises had before the picture was compressed. */
function fullColour(raster: Raster, eyes: readonly Eye[]): Channels {
  const whole = eyes.filter(({ isWhole }) => isWhole)
  const [red, green, blue] = meanColour(
    (whole.length > 0 ? whole : eyes).map(({ colour, pixels }) => {
      const size = pixels.filter((pixel) => {
        const seen = colourAt(raster, pixel)
        return lightOf(seen) > DARK && !isWhite(seen)
      }).length
      const above = LEFT.findIndex((known) => known.pixels > size)
      const next = above < 0 ? LEFT.length - 1 : Math.max(1, above)
      const [from, to] = [LEFT[next - 1], LEFT[next]]
      const way = Math.max(0, Math.min(1, (size - from.pixels) / (to.pixels - from.pixels)))
      const light = lightOf(colour)
      const fullLight = light / (from.light + way * (to.light - from.light))
      const hue = from.hue + way * (to.hue - from.hue)
      const level = (seen: number) => Math.max(0, Math.min(255, fullLight + (seen - light) / hue))
      return [level(colour[0]), level(colour[1]), level(colour[2])] as const
    }),
  )
  return [Math.round(red), Math.round(green), Math.round(blue)]
}

/** The one that irises have already, if it isn't that of the skin, or another that looks the same; -1 without. */
function knownColour(
  { width }: Raster,
  labels: Uint8Array,
  colours: readonly Channels[],
  eyes: readonly Eye[],
  full: Channels,
): number {
  const irises = eyes.flatMap(({ iris }) => iris)
  const own = mostOf(labels, irises)
  const isOwn = 2 * irises.filter((pixel) => labels[pixel] === own).length > irises.length
  const skin = mostOf(
    labels,
    eyes.flatMap((eye) => placesRound(eye, width)),
  )
  if (isOwn && own !== skin && own < colours.length && hueOf(colours[own]) > NEARLY * hueOf(full)) return own
  const lab = channelsToLab(full)
  return colours.findIndex(
    (other, i) => !(isOwn && i === own) && colourDistance(channelsToLab(other), lab) < KNOWN_COLOUR,
  )
}

/** Beyond the white of an eye. */
function placesRound({ pupil, pixels }: Eye, width: number): number[] {
  const far = SKIN_REACH * Math.sqrt(pixels.length)
  return [-1, -0.5, 0.5, 1].flatMap((across) =>
    [-1, 1].map((down) => Math.round(pupil.y + down * far) * width + Math.round(pupil.x + across * far)),
  )
}

/** Answers the colours of its pupil and its white. */
function drawEye(
  raster: Raster,
  labels: Uint8Array,
  { pixels, ways, pupil, white, colour }: Eye,
  iris: number,
  whitest: number,
): number[] {
  const lights = pixels.map((pixel) => lightOf(colourAt(raster, pixel)))
  const darkest = Math.min(...lights)
  const light = lightOf(colour)
  const dark = mostOf(labels, pupil.pixels)
  if (dark === NO_COLOUR) return []
  const pale = whitest < 0 ? mostOf(labels, white) : whitest
  pixels.forEach((pixel, i) => {
    if (labels[pixel] === NO_COLOUR) return
    const isPale = 2 * lights[i] > light + EYE_WHITE
    const isPupil = 2 * lights[i] < darkest + light || (ways[i] < PUPIL_SIZE && lights[i] < light)
    // what is only pale may be skin
    if (!isPale) labels[pixel] = isPupil ? dark : iris
    else if (isWhite(colourAt(raster, pixel))) labels[pixel] = pale
  })
  return [dark, pale]
}

/** The white of an eye that took on the hue of the skin is as white as anything in the picture. Answers that white; -1 without. */
function giveWhite(
  { width }: Raster,
  labels: Uint8Array,
  colours: readonly Channels[],
  eyes: readonly Eye[],
): number {
  const whitest = colours.findIndex((colour) => Math.min(...colour) >= FULL_WHITE)
  if (whitest < 0) return -1
  const tinged = new Set(
    eyes
      .flatMap(({ white }) => white.map((pixel) => labels[pixel]))
      .filter((label) => label < colours.length && isWhite(colours[label])),
  )
  for (const { pupil, pixels } of eyes) {
    const reach = Math.ceil(WHITE_REACH * Math.sqrt(pixels.length))
    const middle = Math.round(pupil.y) * width + Math.round(pupil.x)
    for (let row = middle - reach * width; row <= middle + reach * width; row += width)
      for (let pixel = row - reach; pixel <= row + reach; pixel++)
        if (tinged.has(labels[pixel])) labels[pixel] = whitest
  }
  return whitest
}

/** Gives an iris what had another colour for eyes alone. */
function giveRest(labels: Uint8Array, before: Uint8Array, iris: number, others: readonly number[]): void {
  const left = countsOf(labels)
  const given = new Uint32Array(left.length)
  for (let pixel = 0; pixel < labels.length; pixel++) if (labels[pixel] === iris) given[before[pixel]]++
  const isRest = left.map((count, label) =>
    label !== iris && !others.includes(label) && count < MOST_REST * given[label] ? 1 : 0,
  )
  for (let pixel = 0; pixel < labels.length; pixel++) if (isRest[labels[pixel]]) labels[pixel] = iris
}

function countsOf(labels: Uint8Array): Uint32Array {
  const counts = new Uint32Array(NO_COLOUR + 1)
  for (const label of labels) counts[label]++
  return counts
}

function mostOf(labels: Uint8Array, pixels: readonly number[]): number {
  const counts = new Map<number, number>()
  for (const pixel of pixels) counts.set(labels[pixel], (counts.get(labels[pixel]) ?? 0) + 1)
  return [...counts].sort((a, b) => b[1] - a[1])[0][0]
}
