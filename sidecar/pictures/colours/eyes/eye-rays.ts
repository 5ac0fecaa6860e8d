// An eye as it's seen from the middle of its pupil: in each direction the iris, and then the white or the skin.
import type { Raster } from '../../picture-file'
import { type Channels, channelsToLab, colourDistance, lightOf } from '../pixels/colour-distance'
import { colourAt, hueAlong, hueOf, isWhite, meanColour, PUPIL, WHITE } from './eye-colours'

/** An iris is darker than this, in levels of light, and has more hue, in levels between the colours. */
const IRIS = 150
const LEAST_HUE = 11
/** A pupil has less of the iris's hue. The soft edge of a dark line has the line's. */
const GREY = 0.6
/** From the middle, the white begins within so many times a pupil's reach, and so many pixels. */
const REACH = 1.7
const SOFT_EDGE = 4
const RAYS = 32
/** Of these, so many lead to white at least: in any eye, in one that is seen whole, and there to each side. */
const LEAST_RAYS = 6
export const WHOLE_RAYS = 9
const SIDE_RAYS = 2
/** Skin lies so many times as far from the middle as an iris ends, and differs from it. */
const SKIN_WAY = 1.6
const OTHER_COLOUR = 5
/** Of what lies beside an iris where no white is seen, so much is skin. */
const LEAST_SKIN = 1 / 3

export interface Pupil {
  readonly pixels: readonly number[]
  readonly x: number
  readonly y: number
}

export interface Ray {
  readonly angle: number
  /** Where the white begins, and how far that is from the middle: 0 where there's none. */
  readonly white: number
  readonly end: number
  /** Where the iris is seen best. */
  readonly iris: number
}

export interface Eye {
  readonly pupil: Pupil
  readonly rays: readonly Ray[]
  /** Up to the white, and for each pixel how far it is on its way there from the middle, 0 to 1. */
  readonly pixels: readonly number[]
  readonly ways: readonly number[]
  /** Where the white begins. */
  readonly white: readonly number[]
  /** Where the iris is seen best, and its mean colour there. */
  readonly iris: readonly number[]
  readonly colour: Channels
  /** There's white to either side. */
  readonly isWhole: boolean
}

export function eyeRound(raster: Raster, pupil: Pupil): Eye | null {
  const { width, height } = raster
  const { x, y } = pupil
  const reach = REACH * Math.sqrt(pupil.pixels.length / Math.PI) + SOFT_EDGE
  if (Math.min(x, y, width - 1 - x, height - 1 - y) <= SKIN_WAY * reach + 1) return null
  const angles = Array.from({ length: RAYS }, (_, ray) => (2 * Math.PI * ray) / RAYS)
  return eyeOf(
    raster,
    pupil,
    angles.map((angle) => rayToWhite(raster, pupil, angle, reach)),
  )
}

export function eyeOf(raster: Raster, pupil: Pupil, rays: readonly Ray[]): Eye | null {
  const seen = rays.filter(({ end }) => end > 0)
  if (seen.length < LEAST_RAYS) return null
  const iris = seen.map((ray) => ray.iris)
  const colour = meanColour(iris.map((pixel) => colourAt(raster, pixel)))
  const hue = hueOf(colour)
  if (hue < LEAST_HUE || hueAlong(darkestColour(raster, pupil), colour) > GREY * hue) return null
  const left = seen.filter(({ angle }) => Math.cos(angle) < -0.3).length
  const right = seen.filter(({ angle }) => Math.cos(angle) > 0.3).length
  return {
    pupil,
    rays,
    ...pixelsWithin(
      raster,
      pupil,
      rays.map(({ end }) => end),
    ),
    white: seen.map((ray) => ray.white),
    iris,
    colour,
    isWhole: seen.length >= WHOLE_RAYS && Math.min(left, right) >= SIDE_RAYS,
  }
}

/** Where no white is seen, an iris ends at the skin. Null if it looks like that. */
export function closedIris(raster: Raster, eye: Eye): Eye | null {
  const { pupil, rays } = eye
  const open = rays.filter(({ end }) => end === 0)
  if (open.length === 0) return eye
  const ends = rays.flatMap(({ end }) => (end > 0 ? end : [])).sort((a, b) => a - b)
  const radius = ends[ends.length >> 1]
  const around = open
    .map(({ angle }) => colourAt(raster, pixelOn(raster, pupil, angle, SKIN_WAY * radius)))
    .filter((colour) => lightOf(colour) > PUPIL && !isWhite(colour))
    .sort((a, b) => lightOf(a) - lightOf(b))
  if (around.length < LEAST_SKIN * open.length) return null
  const skin = channelsToLab(around[around.length >> 1])
  const iris = channelsToLab(eye.colour)
  if (colourDistance(skin, iris) < OTHER_COLOUR) return null
  const isSkin = (pixel: number): boolean => {
    const colour = colourAt(raster, pixel)
    const lab = channelsToLab(colour)
    return lightOf(colour) >= PUPIL && colourDistance(lab, iris) >= colourDistance(lab, skin)
  }
  /** The brim of a hat may lie there, which isn't like the skin at all. */
  const isBeyond = (angle: number) => {
    const beyond = channelsToLab(colourAt(raster, pixelOn(raster, pupil, angle, SKIN_WAY * radius)))
    if (colourDistance(beyond, iris) < OTHER_COLOUR) return isSkin
    return (pixel: number): boolean => {
      const lab = channelsToLab(colourAt(raster, pixel))
      return isSkin(pixel) || colourDistance(lab, beyond) <= colourDistance(lab, iris)
    }
  }
  const endOf = ({ angle, end }: Ray): number => {
    if (end > 0) return end
    const isOutside = isBeyond(angle)
    let far = radius
    while (far > 0 && isOutside(pixelOn(raster, pupil, angle, far))) far -= 0.5
    return far
  }
  return { ...eye, ...pixelsWithin(raster, pupil, rays.map(endOf)) }
}

function rayToWhite(raster: Raster, pupil: Pupil, angle: number, reach: number): Ray {
  let [darkest, white, end, iris] = [WHITE, -1, 0, -1]
  let strongest = { pixel: -1, strength: -1 }
  for (let far = 0; far <= reach; far += 0.5) {
    const pixel = pixelOn(raster, pupil, angle, far)
    const colour = colourAt(raster, pixel)
    const light = lightOf(colour)
    darkest = Math.min(darkest, light)
    // the light in a pupil is white, too: the last white counts
    if (darkest < IRIS && isWhite(colour)) {
      darkest = WHITE
      end = far
      white = pixel
      iris = strongest.pixel
    }
    // soft edges have less hue, or are paler
    const strength = hueOf(colour) * (255 - light)
    if (strength > strongest.strength) strongest = { pixel, strength }
  }
  return { angle, white, end, iris }
}

const pixelOn = ({ width }: Raster, { x, y }: Pupil, angle: number, far: number): number =>
  Math.round(y + far * Math.sin(angle)) * width + Math.round(x + far * Math.cos(angle))

function pixelsWithin({ width }: Raster, { x: middleX, y: middleY }: Pupil, ends: readonly number[]) {
  const reach = Math.max(...ends)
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
  return { pixels, ways }
}

export function darkestColour(raster: Raster, { pixels }: Pupil): Channels {
  const colours = pixels.map((pixel) => colourAt(raster, pixel)).sort((a, b) => lightOf(a) - lightOf(b))
  return meanColour(colours.slice(0, Math.ceil(colours.length / 3)))
}
