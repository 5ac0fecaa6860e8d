// The blend of an edge may be like a third colour, and seem to be a hair of that one: skin beside a bedpost, between its purple and
// the page. An upright or level edge is as even along its length as an area is.
import type { Raster } from '../../picture-file'
import { colourAt } from '../eyes/eye-colours'
import { type Channels, colourBetween, lightOf } from '../pixels/colour-distance'
import { NO_COLOUR } from '../pixels/growing'
import { borderLength } from '../pixels/label-counts'
import { areaPixels } from './fringes'
import { eachSmallPart } from './specks'

/**
 * In pixels. Small drawings are doubled, and their hairs with them. Pen lines that are as thin are seen on one ground, or show their own
 * colour. What is shorter may be part of an eye.
 */
const HAIR = { width: 2.2, length: 30 }
const COMPRESSED_HAIR = { width: 2.5, length: 12 }
/** What holds a square of so many pixels is no hair. */
const AREA = 3
/** More than there are colours. */
const APART = 100
/** What lies on its two sides has this share of its border. */
const BOTH_SIDES = 0.85
const LEAST_SIDE = 0.3
/** Its pixels lie no farther beside the way from one side's colour to the other's, and as far from the third, in levels. */
const BETWEEN_OFF = 12
const OTHER_COLOUR = 24
/** Where two edges lie on each other, what is beneath shows through: such a blend has nothing of a colour that lies so far off. */
const NOTHING_OF = 24
const GROUNDS = [0, 0.25, 0.5, 0.75, 1]
const MOSTLY = 0.7
/** Where all of a hair lies just between them, the pixels nearer to one side may be like the third colour. */
const HALF = 0.4
/**
 * Compression mixes hues more widely than light. A third colour that is this much lighter or darker than both sides was drawn
 * only where the pixels have gone as large a share of that way.
 */
const COMPRESSED_OFF = 60
const OTHER_LIGHT = 10
const TRUE_LIGHT = 0.7

/** Parts such hairs between the areas beside them. */
export function giveEdgeHairs(
  raster: Raster,
  labels: Uint8Array,
  colours: readonly Channels[],
  isExact: boolean,
): void {
  giveHairs(raster, labels, colours, isExact, isExact ? isCleanBlend : isCompressedBlend)
}

/**
 * The same for level and upright hairs, once details are drawn anew: where an edge runs halfway between two rows of pixels, a row in a
 * third colour looked most like the picture.
 */
export function giveEdgeRows(raster: Raster, labels: Uint8Array, colours: readonly Channels[]): void {
  const isRow = (pixels: readonly number[]) => {
    const rows = new Set(pixels.map((pixel) => Math.floor(pixel / raster.width)))
    const columns = new Set(pixels.map((pixel) => pixel % raster.width))
    return Math.min(rows.size, columns.size) < COMPRESSED_HAIR.width
  }
  giveHairs(raster, labels, colours, false, isExactBlend, isRow)
}

/** In pixels, and in levels. The blends of a clean drawing lie just between two colours: what was drawn in a third one doesn't. */
const SCRAP = { largest: 60, off: 6, otherColour: 8 }

/** The same for the scraps of a clean drawing that lie where two edges nearly meet, as under a mouth that touches the chin. */
export function giveEdgeScraps(raster: Raster, labels: Uint8Array, colours: readonly Channels[]): void {
  eachSmallPart(raster, labels, SCRAP.largest, (own, { pixels, edges }) => {
    const [one, ...others] = [...edges].sort((a, b) => b[1] - a[1]).map(([label]) => label)
    const seen = pixels.map((pixel) => colourAt(raster, pixel))
    const isUnlikeOwn = (channels: Channels) =>
      channels.some((level, channel) => Math.abs(level - colours[own][channel]) > SCRAP.otherColour)
    const unlike = seen.filter(isUnlikeOwn)
    const other = others.find((side) => {
      const blends = unlike.filter(
        (channels) => colourBetween(colours[one], colours[side], channels).off < SCRAP.off,
      )
      return blends.length > MOSTLY * pixels.length
    })
    if (other === undefined) return
    pixels.forEach((pixel, i) => {
      labels[pixel] = colourBetween(colours[one], colours[other], seen[i]).share < 0.5 ? one : other
    })
  })
}

function giveHairs(
  raster: Raster,
  labels: Uint8Array,
  colours: readonly Channels[],
  isExact: boolean,
  isBlend: (seen: Channels, own: Channels, sides: Sides) => boolean,
  isGiven: (pixels: readonly number[]) => boolean = () => true,
): void {
  const hair = isExact ? HAIR : COMPRESSED_HAIR
  const parts = isExact ? withHairsApart(raster, labels) : labels
  const largest = (isExact ? 2 : 1) * Math.max(raster.width, raster.height)
  eachSmallPart(raster, parts, largest, (part, found) => {
    const { pixels } = found
    const own = part % APART
    if (isExact && part === own) return
    const edges = new Map<number, number>()
    for (const [label, count] of found.edges)
      if (label % APART !== own) edges.set(label % APART, (edges.get(label % APART) ?? 0) + count)
    const border = borderLength(edges)
    if (pixels.length < hair.length || 2 * pixels.length >= hair.width * border) return
    if (!isGiven(pixels)) return
    const [[one, first], [other, second] = [one, 0]] = [...edges].sort((a, b) => b[1] - a[1])
    if (first < LEAST_SIDE * border || border - first < LEAST_SIDE * border) return
    if (!isExact && first + second < BOTH_SIDES * border) return
    /** Across a clean edge there may be several areas, one after another. */
    const across = (pixel: number) =>
      [pixel - 1, pixel + 1, pixel - raster.width, pixel + raster.width]
        .map((next) => labels[next])
        .find((label) => label !== own && label !== one && edges.has(label)) ?? other
    const sections = isExact
      ? [...edges.keys()].map((side) => ({ side, section: pixels.filter((pixel) => across(pixel) === side) }))
      : [{ side: other, section: pixels }]
    for (const { side, section } of sections) {
      const sides = [colours[one], colours[side]] as const
      const seen = section.map((pixel) => colourAt(raster, pixel))
      const blends = seen.filter((channels) => isBlend(channels, colours[own], sides))
      const between = isExact && seen.every((channels) => colourBetween(...sides, channels).off < BETWEEN_OFF)
      if (blends.length <= (between ? HALF : MOSTLY) * section.length) continue
      section.forEach((pixel, i) => {
        labels[pixel] = colourBetween(...sides, seen[i]).share < 0.5 ? one : side
      })
    }
  })
}

/** The labels with another number where a colour is but a hair, which may hang on an area of it. */
function withHairsApart(raster: Raster, labels: Uint8Array): Uint8Array {
  const isArea = areaPixels(raster, labels, AREA)
  return labels.map((label, pixel) => (label === NO_COLOUR || isArea[pixel] ? label : label + APART))
}

type Sides = readonly [Channels, Channels]

const isCleanBlend = (seen: Channels, own: Channels, sides: Sides): boolean =>
  isExactBlend(seen, own, sides) ||
  GROUNDS.every((share) => {
    const ground = sides[0].map((level, channel) => level + share * (sides[1][channel] - level))
    return colourBetween([ground[0], ground[1], ground[2]], own, seen).off > NOTHING_OF
  })

const isExactBlend = (seen: Channels, own: Channels, sides: Sides): boolean =>
  colourBetween(...sides, seen).off < BETWEEN_OFF &&
  seen.some((level, channel) => Math.abs(level - own[channel]) > OTHER_COLOUR)

function isCompressedBlend(seen: Channels, own: Channels, sides: Sides): boolean {
  const [darker, lighter] = sides.map(lightOf).sort((a, b) => a - b)
  const beyond = (colour: Channels) => Math.max(darker - lightOf(colour), lightOf(colour) - lighter)
  return (
    colourBetween(...sides, seen).off < COMPRESSED_OFF &&
    beyond(own) > OTHER_LIGHT &&
    beyond(seen) < TRUE_LIGHT * beyond(own)
  )
}
