// A soft edge reaches no farther than a pixel or two into an area. Where a small one is unlike its colour deeper in, that was drawn
// in one of its own, also when it is a mixture of two others by number: the brown of an eye between its white and its pupil.

import { type Lab, labDistance } from '../../../src/shared/threads/colour'
import type { Raster } from '../picture-file'
import { areaPixels } from './dirt/fringes'
import { eachSmallPart } from './dirt/specks'
import { type Detail, type Faintness, faintStrokes } from './lines/faint-strokes'
import { type Channels, channelsToLab, colourDistance } from './pixels/colour-distance'
import { borderLength } from './pixels/label-counts'
import { SeenPixels } from './pixels/seen-pixels'

/** In pixels. A larger area has its own colour. */
const LARGEST_AREA = 800
/** From the area's colour. */
const UNLIKE = 14
/** The pixels of one detail, and details of one colour, differ by no more. */
const ONE_COLOUR = 14
/** In pixels, and as a share of the area. */
const SMALLEST = 20
const LEAST_SHARE = 0.15
/** Compression lends a small grey area the hue of what lies round it, but little of its light. */
const GREY = 10
const AS_LIGHT = 15
/** In the dark hardly any hue is seen from pixel to pixel. As a whole, black hair is told from a purple shoe by this much. */
const DARK = 30
const OTHER_DARK = 18
const SMALLEST_DARK = 8
/** A picture that seems to have more is full of texture. */
const MOST_COLOURS = 3

/** Beside the dirt of compression, and where a picture was restored: the lines between fingers are hardly darker than a hand. */
const IN_DIRT: Faintness = { alike: 14, unlike: 8, middle: 10, shortest: 10 }
const ON_CLEAN: Faintness = { alike: 5, unlike: 3.5, middle: 4.5, shortest: 10 }
/** Dirt is as long as the blocks in which a picture is compressed: what goes on over several of them was drawn, however faint. */
const LONG_IN_DIRT: Faintness = { ...ON_CLEAN, shortest: 48 }

/**
 * Labels them, and answers the colours that the given ones lacked: their numbers come after those. On the colours of gradients, which are
 * `blending`, no faint line is told from them.
 */
export function coveredColours(
  raster: Raster,
  kinds: Uint8Array,
  labels: Uint8Array,
  colours: readonly Channels[],
  blending: ReadonlySet<number>,
): Channels[] {
  const seen = new SeenPixels(raster, kinds, labels, colours)
  if (!seen.isDrawing()) return []
  const details: CoveredDetail[] = []
  eachSmallPart(raster, labels, LARGEST_AREA, (own, { pixels: area }) => {
    const detail = detailOf(seen, own, area)
    if (detail) details.push(detail)
  })
  const strokes = [...faintStrokes(seen, IN_DIRT), ...faintStrokes(seen, LONG_IN_DIRT, blending)]
  return showDetails(seen, [...details, ...strokes])
}

/** In pixels: a faint line that was found in pieces. It holds no square of that side. Specks in it may have any colour. */
const LONGEST_PIECE = 1200
const LINE_WIDTH = 7
const LARGEST_SPECK = 24
const FAINT = 18
const ON_GROUND = 0.6

/** The same for the faint lines of a restored picture. Those that were found in pieces are whole then, or as they were. */
export function faintLines(
  raster: Raster,
  kinds: Uint8Array,
  labels: Uint8Array,
  colours: readonly Channels[],
): Channels[] {
  const seen = new SeenPixels(raster, kinds, labels, colours)
  if (!seen.isDrawing()) return []
  const isArea = areaPixels(raster, labels, LINE_WIDTH)
  const pieces: { readonly pixels: readonly number[]; readonly ground: number }[] = []
  eachSmallPart(raster, labels, LONGEST_PIECE, (own, { pixels, edges }) => {
    const [[ground, most]] = [...edges].sort((a, b) => b[1] - a[1])
    const border = borderLength(edges)
    const isFaint =
      pixels.length <= LARGEST_SPECK || colourDistance(seen.labs[own], seen.labs[ground]) < FAINT
    if (isFaint && most > ON_GROUND * border && !pixels.some((pixel) => isArea[pixel]))
      pieces.push({ pixels, ground })
  })
  const grounds = labels.slice()
  for (const { pixels, ground } of pieces) for (const pixel of pixels) grounds[pixel] = ground
  const strokes = faintStrokes(new SeenPixels(raster, kinds, grounds, colours), ON_CLEAN)
  const found = new Set(strokes.flatMap(({ area }) => area))
  for (const { pixels, ground } of pieces)
    if (pixels.some((pixel) => found.has(pixel))) for (const pixel of pixels) labels[pixel] = ground
  return showDetails(seen, strokes)
}

interface CoveredDetail extends Detail {
  /** All of its area was drawn in its colour. */
  readonly isWhole?: boolean
}

function showDetails(seen: SeenPixels, all: readonly CoveredDetail[]): Channels[] {
  const { labels, colours } = seen
  /** A faint line may cross a detail that has its new colour by then. */
  const grounds = new Map(all.map(({ area }) => [area, labels[area[0]]]))
  const groups: CoveredDetail[][] = []
  for (const detail of all) {
    const lab = channelsToLab(detail.channels)
    const group = groups.find(([{ channels }]) => colourDistance(channelsToLab(channels), lab) < ONE_COLOUR)
    if (group) group.push(detail)
    else groups.push([detail])
  }
  if (groups.length > MOST_COLOURS) return []
  const found: Channels[] = []
  for (const details of groups) {
    const channels = seen.mean(details.flatMap(({ pixels }) => pixels))
    const lab = channelsToLab(channels)
    const known = nearestColour(seen.labs, lab, new Set(details.map(({ area }) => grounds.get(area)!)))
    const label = known < 0 ? colours.length + found.length : known
    if (known < 0) found.push(channels)
    for (const { area, isWhole } of details) {
      const own = seen.labs[grounds.get(area)!]
      for (const pixel of area) {
        const look = seen.look(pixel).lab
        if (isWhole || colourDistance(look, lab) < colourDistance(look, own)) labels[pixel] = label
      }
    }
  }
  return found
}

/** -1 when none is like it. */
function nearestColour(labs: readonly Lab[], lab: Lab, leftOut: ReadonlySet<number>): number {
  const distances = labs.map((other, i) => (leftOut.has(i) ? Infinity : labDistance(other, lab)))
  const least = Math.min(...distances)
  return least < ONE_COLOUR ? distances.indexOf(least) : -1
}

function detailOf(seen: SeenPixels, own: number, area: readonly number[]): CoveredDetail | null {
  const { labels, labs } = seen
  const { width } = seen.raster
  const isInside = (pixel: number) =>
    [-width, 0, width].every((row) => [-1, 0, 1].every((step) => labels[pixel + row + step] === own))
  const inside = area.filter(isInside)
  if (labs[own].L < DARK && inside.length >= SMALLEST_DARK) {
    const channels = seen.mean(inside)
    const lab = channelsToLab(channels)
    // the soft edge of a dark area is lighter
    if (lab.L < labs[own].L && labDistance(lab, labs[own]) > OTHER_DARK)
      return { channels, pixels: inside, area, isWhole: true }
  }
  const unlike = inside.filter((pixel) => colourDistance(seen.look(pixel).lab, labs[own]) > UNLIKE)
  const least = Math.max(SMALLEST, LEAST_SHARE * area.length)
  if (unlike.length < least) return null
  const middle = channelsToLab(seen.mean(unlike))
  if (Math.hypot(labs[own].a, labs[own].b) < GREY && Math.abs(labs[own].L - middle.L) < AS_LIGHT) return null
  const pixels = unlike.filter((pixel) => colourDistance(seen.look(pixel).lab, middle) < ONE_COLOUR)
  return pixels.length < least ? null : { channels: seen.mean(pixels), pixels, area }
}
