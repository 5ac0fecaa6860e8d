// What is too small to count among the colours of a picture, and like none of them: the brown of an eye, the red of a mouth.
// Without a colour of its own it would fall apart into others, pixel by pixel.
import { boxHeight, boxWidth } from '../../../../src/shared/geometry/box'
import type { Lab } from '../../../../src/shared/threads/colour'
import type { Raster } from '../../picture-file'
import { type Channels, channelsToLab, colourBetween, colourDistance } from '../pixels/colour-distance'
import { growColours, NO_COLOUR } from '../pixels/growing'
import type { Palette } from '../pixels/palette'
import { CLEAR, EXTREME, FLAT } from '../pixels/pixel-kinds'
import { pixelsBox } from '../pixels/pixels-box'
import { SeenPixels } from '../pixels/seen-pixels'
import { hasLostHue, isNarrowed } from './lost-hue'

/** A pixel is like no colour of the palette from this distance on. */
const OTHER_COLOUR = 14
/** Blur and compression mix what lies within so many pixels, and the mixture lies no farther beside the way between two colours. */
const MIXED_WITHIN = 3
const BETWEEN_OFF = 36
/** The pale places of a thin line are a mixture, too, of what is farther along it. */
const LINE_WITHIN = 8
const LINE_OFF = 14
/** So many pixels of an area show its colour surely. */
const LEAST_SHOWN = 0.4
/** What is left of a fuller colour lies no farther beside the way to its ground, which may be mixed itself. */
const PART_OFF = 16
const SHARES = [0, 0.25, 0.5, 0.75, 1]
/** The pixels of one area differ by no more. */
const ONE_AREA = 14
const GREY = 10
const AS_LIGHT = 6
const LENT_HUE = 40
/** In pixels. */
const NARROW = 4
/** What an area has at least, in pixels and as a share of the picture. */
const SMALLEST_AREA = 20
const LEAST_SHARE = 0.00003
/** A dark spot is one with fewer: the mouth of a small face. It is no lighter than this, all of it the middle of a line, and like nothing beside it. */
const SMALLEST_SPOT = 5
const DARK = 40
const OTHER_BESIDE = 20
/** Of the picture's side. What is longer is an edge, or was counted. */
const LARGEST_EXTENT = 0.16
/** In pixels, for its length: a hair of cloth between two areas was never drawn. */
const LEAST_WIDTH = 1.5
const LEAST_SPOT_WIDTH = 1.1
/** What has more of them is full of fine details, or a photo. */
const MOST_AREAS = 12
const MOST_MISSED = 6
/** In pixels: of a small eye only a part shows its colour surely. */
const CLOSE = 6
/** What was drawn in one of them goes on where a pixel is as different from the colour it has, in levels. */
const GOES_ON = 40
/** What is as large was asked for its colour before. */
const MOST_PIXELS = 0.02

export interface MissedColour {
  readonly channels: Channels
  readonly pixels: readonly number[]
}

/**
 * The colours that are missing from the palette, each with the pixels that show it. What is only a narrow place of an area goes back to
 * that in `labels`.
 */
export function missedColours(
  raster: Raster,
  kinds: Uint8Array,
  labels: Uint8Array,
  colours: readonly Channels[],
  isExact: boolean,
): MissedColour[] {
  const seen = new SeenPixels(raster, kinds, labels, colours)
  const isMissed = seen.isDrawing() && missedPixels(seen)
  const areas = isMissed && missedAreas(seen, isMissed)
  if (!areas) return []
  const groups: { lab: Lab; pixels: number[] }[] = []
  for (const area of areas) {
    const channels = seen.mean(area)
    if (!isDrawnArea(seen, area, channels)) continue
    const lab = channelsToLab(channels)
    if (!isExact && seen.labs.some((grey) => isTinged(grey, lab))) continue
    if (!isExact && colours.some((fuller) => hasLostHue(fuller, channels))) continue
    const narrowed = isExact ? undefined : narrowedColour(seen, area, channels)
    if (narrowed !== undefined) {
      for (const pixel of area) labels[pixel] = narrowed
      continue
    }
    const group = groups.find((other) => colourDistance(other.lab, lab) < ONE_AREA)
    if (group) group.pixels.push(...area)
    else groups.push({ lab, pixels: area })
  }
  const found: MissedColour[] = []
  for (const { pixels } of groups.sort((a, b) => b.pixels.length - a.pixels.length)) {
    const channels = seen.mean(pixels)
    if (!found.some((fuller) => isPartOf(fuller.channels, colours, channels)))
      found.push({ channels, pixels })
  }
  return found.length > MOST_MISSED ? [] : found
}

/** Marks what is like no colour and no mixture of two. Null where there is too much of it. */
function missedPixels(seen: SeenPixels): Uint8Array | null {
  const { width, height } = seen.raster
  const isMissed = new Uint8Array(seen.labels.length)
  let missed = 0
  for (let y = MIXED_WITHIN; y < height - MIXED_WITHIN; y++) {
    for (let pixel = y * width + MIXED_WITHIN; pixel < (y + 1) * width - MIXED_WITHIN; pixel++) {
      if (seen.kinds[pixel] === CLEAR || seen.look(pixel).nearest < OTHER_COLOUR) continue
      if (seen.isMixture(pixel, seen.channels(pixel), MIXED_WITHIN, BETWEEN_OFF)) continue
      isMissed[pixel] = 1
      if (++missed > MOST_PIXELS * isMissed.length) return null
    }
  }
  return isMissed
}

/** The marked pixels that lie together in one colour; the marks are used up. Null where there are too many areas. */
function missedAreas(seen: SeenPixels, isMissed: Uint8Array): number[][] | null {
  const { width } = seen.raster
  const least = Math.max(SMALLEST_AREA, LEAST_SHARE * isMissed.length)
  const areas: number[][] = []
  for (let first = isMissed.indexOf(1); first >= 0; first = isMissed.indexOf(1, first + 1)) {
    const area = [first]
    isMissed[first] = 0
    const { lab } = seen.look(first)
    for (const pixel of area) {
      for (const next of [pixel - 1, pixel + 1, pixel - width, pixel + width]) {
        if (!isMissed[next] || colourDistance(seen.look(next).lab, lab) > ONE_AREA) continue
        isMissed[next] = 0
        area.push(next)
      }
    }
    if (area.length >= least || isDarkSpot(seen, area)) areas.push(area)
  }
  return areas.length > MOST_AREAS ? null : areas
}

/** What is so dark is no dirt of compression, however small. */
export const darkPixels = (missed: readonly MissedColour[]): ReadonlySet<number> =>
  new Set(missed.flatMap(({ channels, pixels }) => (channelsToLab(channels).L < DARK ? pixels : [])))

function isDarkSpot(seen: SeenPixels, area: readonly number[]): boolean {
  if (area.length < SMALLEST_SPOT || area.some((pixel) => seen.kinds[pixel] !== EXTREME)) return false
  const lab = channelsToLab(seen.mean(area))
  if (lab.L >= DARK) return false
  return !seen.labs.some((other, i) => {
    const isNear = (pixel: number) => seen.coloursNear(pixel, MIXED_WITHIN)?.has(i)
    // a dark line takes on the hue of what it runs beside, but hardly changes its light
    const isLike = colourDistance(other, lab) <= OTHER_BESIDE || Math.abs(other.L - lab.L) < AS_LIGHT
    return isLike && 2 * area.filter(isNear).length >= area.length
  })
}

/** Whether an area was drawn in its colour, and is no edge or thin line that shows a mixture. */
function isDrawnArea(seen: SeenPixels, area: readonly number[], channels: Channels): boolean {
  const { width, height } = seen.raster
  const length = extent(area, width)
  const leastWidth = isDarkSpot(seen, area) ? LEAST_SPOT_WIDTH : LEAST_WIDTH
  if (length > LARGEST_EXTENT * Math.max(width, height) || area.length < leastWidth * length) return false
  const mixed = area.filter((pixel) => seen.isMixture(pixel, channels, LINE_WITHIN, LINE_OFF)).length
  const shown = area.filter((pixel) => seen.showsColour(pixel)).length
  return 2 * mixed <= area.length && shown >= LEAST_SHOWN * area.length
}

/** Compression lends a grey outline the hue of what it runs round, but hardly changes its light. */
const isTinged = (grey: Lab, lab: Lab): boolean =>
  Math.hypot(grey.a, grey.b) < GREY &&
  Math.abs(grey.L - lab.L) < AS_LIGHT &&
  Math.hypot(lab.a, lab.b) < LENT_HUE

/** The colour of which an area is but a narrow place. */
function narrowedColour(seen: SeenPixels, area: readonly number[], channels: Channels): number | undefined {
  if (area.length > NARROW * extent(area, seen.raster.width)) return undefined
  const beside = [...new Set(area.flatMap((pixel) => [...(seen.coloursNear(pixel, MIXED_WITHIN) ?? [])]))]
  return beside.find((own) =>
    beside.some((other) => isNarrowed(seen.colours[own], seen.colours[other], channels)),
  )
}

/** Whether a colour is what is left of a fuller one where that is mixed with one or two others. */
function isPartOf(fuller: Channels, colours: readonly Channels[], colour: Channels): boolean {
  return colours.some((one, i) =>
    colours.slice(i).some((other) =>
      SHARES.some((share) => {
        const ground = one.map((level, channel) => level + share * (other[channel] - level))
        const between = colourBetween([ground[0], ground[1], ground[2]], fuller, colour)
        return between.share > 0 && between.share < 1 && between.off < PART_OFF
      }),
    ),
  )
}

function extent(area: readonly number[], width: number): number {
  const box = pixelsBox(area, width)
  return Math.max(boxWidth(box), boxHeight(box)) + 1
}

/** Labels them and what lies close round them anew: farther away nothing was drawn in their colours. */
export function showMissed(
  raster: Raster,
  kinds: Uint8Array,
  labels: Uint8Array,
  missed: readonly MissedColour[],
  palette: Palette,
): void {
  const { width, height, pixels: levels } = raster
  const isClose = new Uint8Array(labels.length)
  for (const { pixels } of missed) {
    for (const pixel of pixels) {
      kinds[pixel] = FLAT
      const x = pixel % width
      const [left, right] = [Math.max(0, x - CLOSE) - x, Math.min(width - 1, x + CLOSE) - x]
      const row = pixel - x
      for (let y = -CLOSE; y <= CLOSE; y++) {
        const beside = row + y * width
        if (beside >= 0 && beside < width * height) isClose.fill(1, beside + x + left, beside + x + right + 1)
      }
    }
  }
  const isStrange = (pixel: number) =>
    labels[pixel] !== NO_COLOUR &&
    palette.colours[labels[pixel]].some(
      (level, channel) => Math.abs(levels[pixel * 4 + channel] - level) > GOES_ON,
    )
  const open: number[] = []
  for (let pixel = isClose.indexOf(1); pixel >= 0; pixel = isClose.indexOf(1, pixel + 1))
    if (isStrange(pixel)) open.push(pixel)
  for (const pixel of open) {
    for (const next of [pixel - 1, pixel + 1, pixel - width, pixel + width]) {
      if (isClose[next] !== 0 || labels[next] !== labels[pixel] || !isStrange(next)) continue
      isClose[next] = 1
      open.push(next)
    }
  }
  const grown = growColours(raster, kinds, palette)
  for (let pixel = 0; pixel < labels.length; pixel++) if (isClose[pixel]) labels[pixel] = grown[pixel]
}
