// The areas of a restored drawing still differ from place to place by a few levels. Here each colour gets one exact value, and the dirt
// of compression that was too faint to be taken for detail goes with it.
import { type Lab, labDistance } from '../../../../src/shared/threads/colour'
import type { Raster } from '../../picture-file'
import { type Channels, channelsToLab } from './colour-distance'
import { levelDifference } from './grain'

/** In an area, a pixel differs from those beside it by no more levels. */
const EVEN = 6
/** What is so near to a colour is that colour. */
const ALIKE = 3.5
/** But what so many pixels have to the last level was drawn: an ear is hardly darker than its face. */
const DRAWN = { pixels: 2500, apart: 2.2 }
/** Fewer pixels show no colour of their own. */
const FEWEST = 12
/** An area has most of its pixels nearly in one colour, a gradient as many beside it. */
const SAME = 1.5
const MOSTLY = 0.6
/**
 * Of a small area compression keeps the light, but not all of its hue: the white of an eye looks like cream. Where a much larger one
 * is as light and hardly of another hue, both have one colour.
 */
const SMALL_AREA = 3000
const MUCH_LARGER = 4
const AS_LIGHT = 3.5
const LOST_HUE = 10
/** But a pale tint, as in a thin stripe, was drawn: what is as light and greyer by this much is another colour, unless it's white. */
const PALE = 90
const WHITE = 97
const DARK = 30
const GREYER = 3
/** The tinges of a page come to a large sum. */
const NEARLY_WHITE = 94

interface Colour {
  readonly lab: Lab
  readonly sums: [red: number, green: number, blue: number]
  pixels: number
  /** Those that have it nearly to the level. */
  same: number
}

export function withSettledColours(picture: Raster): Raster {
  const pixels = picture.pixels.slice()
  const counts = evenColours(picture)
  const colours: Colour[] = []
  const colourOf = new Map<number, Colour>()
  for (const [key, count] of [...counts].sort((a, b) => b[1] - a[1])) {
    const channels = channelsOf(key)
    const lab = channelsToLab(channels)
    const colour = likest(colours, lab, count >= DRAWN.pixels ? DRAWN.apart : ALIKE) ?? {
      lab,
      sums: [0, 0, 0],
      pixels: 0,
      same: 0,
    }
    if (colour.pixels === 0) colours.push(colour)
    colour.pixels += count
    if (labDistance(colour.lab, lab) < SAME) colour.same += count
    channels.forEach((level, channel) => {
      colour.sums[channel] += level * count
    })
    colourOf.set(key, colour)
  }
  const settled = new Map(colours.map((colour) => [colour, settledColour(colour, colours)]))
  for (let at = 0; at < pixels.length; at += 4) {
    const colour = colourOf.get(keyAt(pixels, at))
    const shown = colour && settled.get(colour)
    if (!shown) continue
    for (let channel = 0; channel < 3; channel++) pixels[at + channel] = shown.sums[channel] / shown.pixels
  }
  return { ...picture, pixels }
}

function settledColour(colour: Colour, colours: readonly Colour[]): Colour | undefined {
  const { lab, pixels, same } = colour
  const lostHue = lab.L > NEARLY_WHITE ? LOST_HUE : LOST_HUE * (1 - pixels / SMALL_AREA)
  const isFuller = (other: Colour) =>
    other.pixels > MUCH_LARGER * pixels &&
    Math.abs(other.lab.L - lab.L) < AS_LIGHT &&
    Math.hypot(other.lab.a - lab.a, other.lab.b - lab.b) < lostHue &&
    (lab.L < PALE || other.lab.L > WHITE || chromaOf(other.lab) > chromaOf(lab) - GREYER)
  const [largest, ...others] = pixels < SMALL_AREA ? colours.filter(isFuller) : []
  const isNearer = (other: Colour) => labDistance(other.lab, lab) < labDistance(largest.lab, lab)
  // A tinge in cream is part of that, and not of the white page. In the dark two colours are as light that differ plainly in hue.
  const fuller = ((largest?.lab.L > WHITE || largest?.lab.L < DARK) && others.find(isNearer)) || largest
  return fuller || (pixels >= FEWEST && same >= MOSTLY * pixels ? colour : undefined)
}

const chromaOf = ({ a, b }: Lab): number => Math.hypot(a, b)

const keyAt = (pixels: Uint8ClampedArray, at: number): number =>
  (pixels[at] << 16) | (pixels[at + 1] << 8) | pixels[at + 2]
const channelsOf = (key: number): Channels => [key >> 16, (key >> 8) & 255, key & 255]

function likest(colours: readonly Colour[], lab: Lab, alike: number): Colour | undefined {
  let found: Colour | undefined
  let least = alike
  for (const colour of colours) {
    const distance = labDistance(colour.lab, lab)
    if (distance >= least) continue
    least = distance
    found = colour
  }
  return found
}

/** How many pixels within areas have each colour. */
function evenColours({ width, height, pixels }: Raster): Map<number, number> {
  const counts = new Map<number, number>()
  const ways = [4, -4, 4 * width, -4 * width]
  for (let y = 1; y < height - 1; y++) {
    for (let at = (y * width + 1) * 4; at < ((y + 1) * width - 1) * 4; at += 4) {
      if (ways.some((way) => levelDifference(pixels, at, at + way) > EVEN)) continue
      const key = keyAt(pixels, at)
      counts.set(key, (counts.get(key) ?? 0) + 1)
    }
  }
  return counts
}
