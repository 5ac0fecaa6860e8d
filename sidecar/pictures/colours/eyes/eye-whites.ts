// The white of an eye takes on the hue of the skin when a picture is compressed.
import type { Raster } from '../../picture-file'
import { type Channels, lightOf } from '../pixels/colour-distance'
import { NO_COLOUR } from '../pixels/growing'
import { colourAt, hueOf, isWhite, meanColour, WHITE } from './eye-colours'
import type { Eye } from './eye-rays'
import { piecesBeside, pixelsNear, pixelsWithin, skinColour } from './eye-surroundings'

/** Of what seems to be the white of an eye, what has a white colour. Or else it has only this share of the skin's hue. */
const DRAWN_WHITE = 0.3
const WHITER = 0.75
/** The skin has run into a thin white: of its hue that has this share at most, and so many levels. */
const HARDLY_SKIN = 0.85
const TINGED_WHITE = 50
/** In levels. */
const FULL_WHITE = 248
/** What is so light, in levels, and no larger for an eye and its iris, is a crumb of its white. */
const PALE = 200
const CRUMB = 0.15
/** Of what lies round a pixel of a thin white, so much is white or iris. */
const THIN_WHITE = 0.4
/** How far from its middle it's looked for where it's hardly white, for the side of a square as large as the iris. */
const NEAR_WHITE = 1.1

/** Pale skin looks white, too: what is no white colour has to be whiter than that. */
export const hasWhite = (
  raster: Raster,
  labels: Uint8Array,
  colours: readonly Channels[],
  eye: Eye,
): boolean => isDrawnWhite(labels, colours, eye) || isWhiter(raster, eye)

const isDrawnWhite = (labels: Uint8Array, colours: readonly Channels[], { white }: Eye): boolean =>
  white.filter((pixel) => labels[pixel] !== NO_COLOUR && isWhite(colours[labels[pixel]])).length >
  DRAWN_WHITE * white.length

const isWhiter = (raster: Raster, eye: Eye): boolean =>
  hueOf(meanColour(eye.white.map((pixel) => colourAt(raster, pixel)))) <
  WHITER * hueOf(skinColour(raster, eye))

/** The white of an eye that took on the hue of the skin is as white as anything in the picture. Answers that white; -1 without. */
export function giveWhite(
  raster: Raster,
  labels: Uint8Array,
  colours: readonly Channels[],
  eyes: readonly Eye[],
): number {
  const whitest = colours.findIndex((colour) => Math.min(...colour) >= FULL_WHITE)
  if (whitest < 0) return -1
  for (const eye of eyes) for (const pixel of whiteRound(raster, eye)) labels[pixel] = whitest
  const isPale = (label: number) =>
    label < colours.length && label !== whitest && lightOf(colours[label]) > PALE
  for (const eye of eyes)
    for (const piece of piecesBeside(raster, labels, eye, isPale))
      if (piece.size < CRUMB * eye.pixels.length) for (const pixel of piece) labels[pixel] = whitest
  return whitest
}

/** What is whiter than the skin beside an iris. */
function whiteRound(raster: Raster, eye: Eye): number[] {
  const { width } = raster
  const most = Math.min(TINGED_WHITE, HARDLY_SKIN * hueOf(skinColour(raster, eye)))
  const seen = new Set(
    pixelsWithin(eye, width, NEAR_WHITE).filter((pixel) => {
      const colour = colourAt(raster, pixel)
      return lightOf(colour) > WHITE && hueOf(colour) < most
    }),
  )
  const inner = new Set(eye.pixels)
  const around = [-2, -1, 0, 1, 2].flatMap((row) => [-2, -1, 0, 1, 2].map((column) => row * width + column))
  const shareOf = (pixel: number, isCounted: (near: number) => boolean) =>
    around.filter((step) => isCounted(pixel + step)).length / around.length
  return [...pixelsNear(eye, width)].filter((pixel) => {
    if (inner.has(pixel)) return false
    if (shareOf(pixel, (near) => seen.has(near)) > 0.5) return true
    // beside the nose it's only a thin edge round the iris
    return seen.has(pixel) && shareOf(pixel, (near) => seen.has(near) || inner.has(near)) > THIN_WHITE
  })
}
