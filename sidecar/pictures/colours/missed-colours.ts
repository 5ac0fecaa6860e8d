// What is too small to count among the colours of a picture, and like none of them: the brown of an eye, the red of a mouth.
// Without a colour of its own it would fall apart into others, pixel by pixel.
import type { Lab } from '../../../src/shared/threads/colour'
import type { Raster } from '../picture-file'
import { type Channels, channelsToLab, colourBetween, colourDistance } from './colour-distance'
import { levelDifference } from './grain'
import { growColours } from './growing'
import type { Palette } from './palette'
import { CLEAR, EXTREME, FLAT } from './pixel-kinds'

/** A pixel has a colour of the palette when it is so near to it, and is like none from this distance on. */
const TRUE_COLOUR = 8
const OTHER_COLOUR = 14
/** In a drawing this share of the flat pixels has nearly exactly such a colour, in a photo fewer do. One in seven is asked. */
const DRAWN = 0.9
const EXACT_COLOUR = 4
const SAMPLED = 7
/** Blur and compression mix what lies within so many pixels, and the mixture lies no farther beside the way between two colours. */
const MIXED_WITHIN = 3
const BETWEEN_OFF = 36
/** The pale places of a thin line are a mixture, too, of what is farther along it. */
const LINE_WITHIN = 8
const LINE_OFF = 14
/** So many pixels of an area are hardly different from those beside them, in levels, or the middle of a line. */
const LEAST_SHOWN = 0.4
const EVEN = 24
/** What is left of a fuller colour lies no farther beside the way to its ground, which may be mixed itself. */
const PART_OFF = 16
const SHARES = [0, 0.25, 0.5, 0.75, 1]
/** The pixels of one area differ by no more. */
const ONE_AREA = 14
const GREY = 10
const AS_LIGHT = 6
/** What an area has at least, in pixels and as a share of the picture. */
const SMALLEST_AREA = 20
const LEAST_SHARE = 0.00003
/** Of the picture's side. What is longer is an edge, or was counted. */
const LARGEST_EXTENT = 0.16
/** What has more of them is full of fine details, or a photo. */
const MOST_AREAS = 12
const MOST_MISSED = 6
/** In pixels: of a small eye only a part shows its colour surely. */
const CLOSE = 6
/** What is as large was asked for its colour before. */
const MOST_PIXELS = 0.02

export interface MissedColour {
  readonly channels: Channels
  readonly pixels: readonly number[]
}

/** The colours that are missing from the palette, each with the pixels that show it. */
export function missedColours(
  raster: Raster,
  kinds: Uint8Array,
  labels: Uint8Array,
  colours: readonly Channels[],
): MissedColour[] {
  const { width, height, pixels: levels } = raster
  const labs = colours.map(channelsToLab)
  const channelsAt = (pixel: number): Channels => [
    levels[pixel * 4],
    levels[pixel * 4 + 1],
    levels[pixel * 4 + 2],
  ]
  const known = new Map<number, { lab: Lab; nearest: number }>()
  const looksLike = (pixel: number) => {
    const [r, g, b] = channelsAt(pixel)
    const key = (r << 16) | (g << 8) | b
    let found = known.get(key)
    if (!found) {
      const lab = channelsToLab([r, g, b])
      found = { lab, nearest: Math.min(...labs.map((other) => colourDistance(lab, other))) }
      known.set(key, found)
    }
    return found
  }
  const isSure = (pixel: number) => looksLike(pixel).nearest < TRUE_COLOUR
  let flat = 0
  let exact = 0
  for (let pixel = 0; pixel < labels.length; pixel += SAMPLED) {
    if (kinds[pixel] !== FLAT) continue
    flat++
    if (looksLike(pixel).nearest < EXACT_COLOUR) exact++
  }
  if (exact < DRAWN * flat) return []
  const isMixture = (pixel: number, own: Channels, reach: number, within: number): boolean => {
    const near = new Set<number>()
    const x = pixel % width
    for (let row = pixel - reach * width; row <= pixel + reach * width; row += width) {
      if (row < x || row >= labels.length) continue
      for (let other = row - Math.min(x, reach); other <= row + Math.min(width - 1 - x, reach); other++) {
        if (kinds[other] === CLEAR) return true
        if (!near.has(labels[other]) && isSure(other)) near.add(labels[other])
      }
    }
    const sides = [...near]
    return sides.some((one, i) =>
      sides.slice(i + 1).some((other) => colourBetween(colours[one], colours[other], own).off < within),
    )
  }
  /** In the middle of an area or a line: an edge changes from pixel to pixel. */
  const showsColour = (pixel: number): boolean =>
    kinds[pixel] === EXTREME ||
    [1, -1, width, -width].every((step) => levelDifference(levels, pixel * 4, (pixel + step) * 4) < EVEN)
  const isMissed = new Uint8Array(labels.length)
  let missed = 0
  for (let y = MIXED_WITHIN; y < height - MIXED_WITHIN; y++) {
    for (let pixel = y * width + MIXED_WITHIN; pixel < (y + 1) * width - MIXED_WITHIN; pixel++) {
      if (kinds[pixel] === CLEAR || looksLike(pixel).nearest < OTHER_COLOUR) continue
      if (isMixture(pixel, channelsAt(pixel), MIXED_WITHIN, BETWEEN_OFF)) continue
      isMissed[pixel] = 1
      if (++missed > MOST_PIXELS * labels.length) return []
    }
  }
  const groups: { lab: Lab; pixels: number[] }[] = []
  const least = Math.max(SMALLEST_AREA, LEAST_SHARE * labels.length)
  let areas = 0
  for (let first = isMissed.indexOf(1); first >= 0; first = isMissed.indexOf(1, first + 1)) {
    const area = [first]
    isMissed[first] = 0
    const { lab } = looksLike(first)
    for (const pixel of area) {
      for (const next of [pixel - 1, pixel + 1, pixel - width, pixel + width]) {
        if (!isMissed[next] || colourDistance(looksLike(next).lab, lab) > ONE_AREA) continue
        isMissed[next] = 0
        area.push(next)
      }
    }
    if (area.length < least) continue
    if (++areas > MOST_AREAS) return []
    const channels = meanOf(area.map(channelsAt))
    const mixed = area.filter((pixel) => isMixture(pixel, channels, LINE_WITHIN, LINE_OFF)).length
    const shown = area.filter(showsColour).length
    if (extent(area, width) > LARGEST_EXTENT * Math.max(width, height)) continue
    if (2 * mixed > area.length || shown < LEAST_SHOWN * area.length) continue
    const ownLab = channelsToLab(channels)
    if (labs.some((grey) => isTinged(grey, ownLab))) continue
    const group = groups.find((other) => colourDistance(other.lab, ownLab) < ONE_AREA)
    if (group) group.pixels.push(...area)
    else groups.push({ lab: ownLab, pixels: area })
  }
  const found: MissedColour[] = []
  for (const { pixels } of groups.sort((a, b) => b.pixels.length - a.pixels.length)) {
    const channels = meanOf(pixels.map(channelsAt))
    if (!found.some((fuller) => isPartOf(fuller.channels, colours, channels)))
      found.push({ channels, pixels })
  }
  return found.length > MOST_MISSED ? [] : found
}

/** Compression lends a grey outline the hue of what it runs round, but hardly changes its light. */
const isTinged = (grey: Lab, lab: Lab): boolean =>
  Math.hypot(grey.a, grey.b) < GREY && Math.abs(grey.L - lab.L) < AS_LIGHT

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
  let [left, right, top, bottom] = [width, 0, Infinity, 0]
  for (const pixel of area) {
    const x = pixel % width
    const y = (pixel - x) / width
    left = Math.min(left, x)
    right = Math.max(right, x)
    top = Math.min(top, y)
    bottom = Math.max(bottom, y)
  }
  return Math.max(right - left, bottom - top) + 1
}

function meanOf(colours: readonly Channels[]): Channels {
  const mean = (channel: number) =>
    Math.round(colours.reduce((sum, colour) => sum + colour[channel], 0) / colours.length)
  return [mean(0), mean(1), mean(2)]
}

/** Labels them and what lies close round them anew: farther away nothing was drawn in their colours. */
export function showMissed(
  raster: Raster,
  kinds: Uint8Array,
  labels: Uint8Array,
  missed: readonly MissedColour[],
  palette: Palette,
): void {
  const { width, height } = raster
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
  const grown = growColours(raster, kinds, palette)
  for (let pixel = 0; pixel < labels.length; pixel++) if (isClose[pixel]) labels[pixel] = grown[pixel]
}
