// The eyes of drawn faces: a dark pupil, a coloured iris round it, and white beyond.
import type { Raster } from '../picture-file'
import { type Channels, channelsToLab, colourDistance } from './colour-distance'

/** In levels of light. A pupil is darker than the first, an iris than the second, and the white of an eye lighter than the last. */
const PUPIL = 48
const IRIS = 150
const WHITE = 170
/** In levels between the colours: white has less, and an iris more. */
const WHITE_HUE = 45
const LEAST_HUE = 11
/** A pupil has less of the iris's hue. The soft edge of a dark line has the line's. */
const GREY = 0.6
/** Of a pupil, in pixels, and for its breadth. */
const SMALLEST = 6
const LARGEST = 450
const LONGEST = 2.2
/** From the middle, the white begins within so many times a pupil's reach, and so many pixels. */
const REACH = 1.7
const SOFT_EDGE = 4
const RAYS = 32
/** Of these, so many lead to white at least: in any eye, in one that is seen whole, and there to each side. */
const LEAST_RAYS = 6
const WHOLE_RAYS = 9
const SIDE_RAYS = 2
/** Twins are of nearly one size, side by side, and at most so many times their size apart. An eye alone, in profile, has a small pupil. */
const TWIN_SIZE = 2
const TWIN_SLOPE = 0.7
const TWIN_DISTANCE = 7
const LARGEST_ALONE = 100
const ONE_COLOUR = 16

interface Pupil {
  readonly pixels: readonly number[]
  readonly x: number
  readonly y: number
}

export interface Eye {
  readonly pupil: Pupil
  /** Up to the white, and for each pixel how far it is on its way there from the middle, 0 to 1. */
  readonly pixels: readonly number[]
  readonly ways: readonly number[]
  /** Where the white begins. */
  readonly white: readonly number[]
  /** Where the iris is seen best, and its mean colour there. */
  readonly iris: readonly number[]
  readonly colour: Channels
  readonly isWhole: boolean
}

export const lightOf = ([red, green, blue]: Channels): number => 0.299 * red + 0.587 * green + 0.114 * blue
/** In levels: grey has none. */
export const hueOf = ([red, green, blue]: Channels): number =>
  Math.max(red, green, blue) - Math.min(red, green, blue)
export const isWhite = (colour: Channels): boolean => lightOf(colour) > WHITE && hueOf(colour) < WHITE_HUE
export const colourAt = ({ pixels }: Raster, pixel: number): Channels => [
  pixels[pixel * 4],
  pixels[pixel * 4 + 1],
  pixels[pixel * 4 + 2],
]

/** In groups whose irises have one colour. `isEyeWhite` tells whether pixels are the white of an eye, and not of pale skin. */
export function findEyes(raster: Raster, isEyeWhite: (pixels: readonly number[]) => boolean): Eye[][] {
  const found = darkSpots(raster)
    .flatMap((pupil) => eyeRound(raster, pupil) ?? [])
    .filter(({ white }) => isEyeWhite(white))
  const twinsOf = (eye: Eye) => found.filter((other) => other !== eye && areTwins(eye, other))
  const eyes = found.filter((eye) => {
    const twins = twinsOf(eye)
    if (eye.isWhole) return twins.length > 0 || eye.pupil.pixels.length < LARGEST_ALONE
    // a brow lies beside the eye of the other side, too, but that has a twin
    return twins.some((twin) => twin.isWhole && !twinsOf(twin).some(({ isWhole }) => isWhole))
  })
  const groups: Eye[][] = []
  for (const eye of eyes) {
    const lab = channelsToLab(eye.colour)
    const isLike = (other: Eye) =>
      areTwins(eye, other) || colourDistance(channelsToLab(other.colour), lab) < ONE_COLOUR
    const group = groups.find((others) => others.some(isLike))
    if (group) group.push(eye)
    else groups.push([eye])
  }
  return groups
}

function areTwins(one: Eye, other: Eye): boolean {
  const [p, q] = [one.pupil, other.pupil]
  const size = Math.max(one.pixels.length, other.pixels.length)
  const across = Math.abs(p.x - q.x)
  return (
    size < TWIN_SIZE * Math.min(one.pixels.length, other.pixels.length) &&
    Math.abs(p.y - q.y) < TWIN_SLOPE * across &&
    across < TWIN_DISTANCE * Math.sqrt(size)
  )
}

function eyeRound(raster: Raster, pupil: Pupil): Eye | null {
  const { width, height } = raster
  const { x: middleX, y: middleY } = pupil
  const reach = REACH * Math.sqrt(pupil.pixels.length / Math.PI) + SOFT_EDGE
  if (Math.min(middleX, middleY, width - 1 - middleX, height - 1 - middleY) <= reach + 1) return null
  const ends = new Float64Array(RAYS)
  const white: number[] = []
  const iris: number[] = []
  let [left, right] = [0, 0]
  for (let ray = 0; ray < RAYS; ray++) {
    const angle = (2 * Math.PI * ray) / RAYS
    let darkest = WHITE
    let strongest = { pixel: -1, strength: -1 }
    let seen = strongest
    for (let far = 0; far <= reach; far += 0.5) {
      const row = Math.round(middleY + far * Math.sin(angle))
      const pixel = row * width + Math.round(middleX + far * Math.cos(angle))
      const colour = colourAt(raster, pixel)
      const light = lightOf(colour)
      darkest = Math.min(darkest, light)
      // the light in a pupil is white, too: the last white counts
      if (darkest < IRIS && isWhite(colour)) {
        darkest = WHITE
        ends[ray] = far
        white.push(pixel)
        seen = strongest
      }
      // soft edges have less hue, or are paler
      const strength = hueOf(colour) * (255 - light)
      if (strength > strongest.strength) strongest = { pixel, strength }
    }
    if (seen.pixel < 0) continue
    if (Math.cos(angle) < -0.3) left++
    if (Math.cos(angle) > 0.3) right++
    iris.push(seen.pixel)
  }
  if (iris.length < LEAST_RAYS) return null
  const colour = meanColour(iris.map((pixel) => colourAt(raster, pixel)))
  if (hueOf(colour) < LEAST_HUE || hueOf(darkestColour(raster, pupil)) > GREY * hueOf(colour)) return null
  const pixels: number[] = []
  const ways: number[] = []
  for (let y = Math.ceil(middleY - reach); y <= middleY + reach; y++) {
    for (let x = Math.ceil(middleX - reach); x <= middleX + reach; x++) {
      const turn = Math.atan2(y - middleY, x - middleX) / (2 * Math.PI)
      const end = ends[(Math.round(turn * RAYS) + RAYS) % RAYS]
      const far = Math.hypot(x - middleX, y - middleY)
      if (far >= end) continue
      pixels.push(y * width + x)
      ways.push(far / end)
    }
  }
  const isWhole = iris.length >= WHOLE_RAYS && Math.min(left, right) >= SIDE_RAYS
  return { pupil, pixels, ways, white, iris, colour, isWhole }
}

function darkestColour(raster: Raster, { pixels }: Pupil): Channels {
  const colours = pixels.map((pixel) => colourAt(raster, pixel)).sort((a, b) => lightOf(a) - lightOf(b))
  return meanColour(colours.slice(0, Math.ceil(colours.length / 3)))
}

export function meanColour(colours: readonly Channels[]): Channels {
  const mean = (channel: number) => colours.reduce((sum, colour) => sum + colour[channel], 0) / colours.length
  return [mean(0), mean(1), mean(2)]
}

/** What may be a pupil. */
function darkSpots(raster: Raster): Pupil[] {
  const { width, height, pixels: levels } = raster
  const isDark = new Uint8Array(width * height)
  for (let pixel = 0, at = 0; pixel < isDark.length; pixel++, at += 4)
    if (0.299 * levels[at] + 0.587 * levels[at + 1] + 0.114 * levels[at + 2] < PUPIL) isDark[pixel] = 1
  const spots: Pupil[] = []
  for (let first = isDark.indexOf(1); first >= 0; first = isDark.indexOf(1, first + 1)) {
    const pixels = [first]
    isDark[first] = 0
    for (const pixel of pixels) {
      for (const next of [pixel - 1, pixel + 1, pixel - width, pixel + width]) {
        if (!isDark[next]) continue
        isDark[next] = 0
        pixels.push(next)
      }
    }
    if (pixels.length < SMALLEST || pixels.length > LARGEST) continue
    const columns = pixels.map((pixel) => pixel % width)
    const rows = pixels.map((pixel) => Math.floor(pixel / width))
    const across = Math.max(...columns) - Math.min(...columns) + 1
    const down = Math.max(...rows) - Math.min(...rows) + 1
    if (Math.max(across / down, down / across) > LONGEST) continue
    const mean = (places: readonly number[]) => places.reduce((sum, place) => sum + place, 0) / places.length
    spots.push({ pixels, x: mean(columns), y: mean(rows) })
  }
  return spots
}
