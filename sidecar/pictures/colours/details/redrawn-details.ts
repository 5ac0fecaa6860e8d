// Eyes, brows and mouths are so small that most of their pixels are edges: taken one by one they fall apart into wrong colours, and the
// two eyes of a face do so each in its own way. So each detail is drawn anew as a whole: in the fewest colours, and with the shortest
// borders, that look like the picture when they are blurred as it is.
import { labDistance } from '../../../../src/shared/threads/colour'
import type { Raster } from '../../picture-file'
import { hasLostHue } from '../dirt/lost-hue'
import { shareTwins } from '../eyes/eye-twins'
import { type Channels, channelsToLab, colourDistance } from '../pixels/colour-distance'
import { NO_COLOUR } from '../pixels/growing'
import { type MissedColour, missedColour } from './detail-missed-colour'
import { type Detail, findDetails } from './found-details'
import { keptShades } from './kept-shades'
import { giveTonesBack } from './kept-tones'
import { type Redrawing, RedrawnDetail } from './redrawn-detail'
import { seenLevels } from './seen-levels'

/** Compression keeps hues at half the size. */
const BLURRED: Redrawing = { light: 0.7, hue: 1.4, border: 450, colour: 7500 }
const ENLARGED: Redrawing = { light: 1.1, hue: 2.2, border: 900, colour: 8000 }
/** A picture with more is full of texture. */
const MOST_DETAILS = 60
/** A new colour differs from all others by so much, and from another new one. In dark plum and black that is mostly hue. */
const OTHER_COLOUR = 9
const OTHER_NEW = 7
/** Compression lends white details a hue: where the picture has white, nobody drew another one as light. The smallest, in pixels, lose light, too. */
const WHITE = 97
const NEARLY_WHITE = 95.5
const SMALL_WHITE = { pixels: 150, light: 93 }
/** So many times what is asked for makes a colour sure: a brown iris on dark skin, a plum mouth. It may then be as near to others. */
const SURE = 2
/** Twins are of nearly one size, lie side by side, and at most so many times their size apart. */
const TWIN_SIZE = 1.25
const TWIN_DISTANCE = 4

/** Draws them in `labels`, and answers the colours that the given ones lacked: their numbers come after those. */
export function redrawDetails(
  raster: Raster,
  labels: Uint8Array,
  colours: readonly Channels[],
  isEnlarged: boolean,
): Channels[] {
  const found = findDetails(raster, labels, colours)
  if (found.length > MOST_DETAILS) return []
  const pairs = twins(found, raster.width)
  const isPattern = (detail: number) => pairs.filter((pair) => pair.includes(detail)).length > 1
  for (const [i, k] of isEnlarged ? pairs : [])
    if (!isPattern(i) && !isPattern(k)) shareTwins(raster, found[i].pixels, found[k].pixels)
  const costs = isEnlarged ? ENLARGED : BLURRED
  const levels = colours.map((colour) => seenLevels(...colour))
  const palette = [...new Set(labels)].filter((label) => label !== NO_COLOUR)
  const details = found.map((detail) => new RedrawnDetail(raster, labels, detail, levels, costs))
  for (const detail of details) detail.draw(palette)
  const missed = newColours(
    details.flatMap((detail) => missedColour(detail) ?? []),
    palette.map((label) => colours[label]),
    costs.colour,
  )
  if (missed.length > 0) {
    palette.push(...missed.map((_, i) => colours.length + i))
    for (const detail of details) {
      detail.levels.push(...missed.map((colour) => seenLevels(...colour)))
      detail.draw(palette)
    }
  }
  for (const [i, k] of pairs) {
    const [one, other] = [details[i].colours, details[k].colours]
    if (other.some((colour) => !one.includes(colour))) details[i].draw(palette, other)
    if (one.some((colour) => !other.includes(colour))) details[k].draw(palette, one)
  }
  const giveShadesBack = keptShades(raster, labels, colours)
  const before = labels.slice()
  for (const detail of details) detail.write(labels)
  giveShadesBack()
  giveTonesBack(raster, labels, before, [...colours, ...missed])
  return missed
}

/** Pairs such as the two eyes of a face. */
function twins(details: readonly Detail[], width: number): [number, number][] {
  const places = details.map(({ pixels, ground }) => ({
    x: pixels.reduce((sum, pixel) => sum + (pixel % width), 0) / pixels.length,
    y: pixels.reduce((sum, pixel) => sum + Math.floor(pixel / width), 0) / pixels.length,
    size: Math.sqrt(pixels.length),
    ground,
  }))
  return places.flatMap((p, i) =>
    places.flatMap((q, k): [number, number][] => {
      const isTwin =
        k > i &&
        p.ground === q.ground &&
        Math.max(p.size / q.size, q.size / p.size) < TWIN_SIZE &&
        Math.abs(p.y - q.y) < p.size / 2 &&
        Math.abs(p.x - q.x) < TWIN_DISTANCE * p.size
      return isTwin ? [[i, k]] : []
    }),
  )
}

/** Those that several details lack, or one lacks much. */
function newColours(
  missed: readonly MissedColour[],
  colours: readonly Channels[],
  least: number,
): Channels[] {
  const labs = colours.map(channelsToLab)
  const hasWhite = labs.some(({ L }) => L > WHITE)
  const groups: MissedColour[][] = []
  for (const one of missed.toSorted((a, b) => b.gain - a.gain)) {
    const lab = channelsToLab(one.channels)
    const apart = one.gain > SURE * least ? OTHER_NEW : OTHER_COLOUR
    const leastLight = one.weight < SMALL_WHITE.pixels ? SMALL_WHITE.light : NEARLY_WHITE
    if (hasWhite && lab.L > leastLight) continue
    if (colours.some((fuller) => hasLostHue(fuller, one.channels))) continue
    if (one.gain <= 0 || labs.some((other) => labDistance(other, lab) < apart)) continue
    const group = groups.find(([first]) => colourDistance(channelsToLab(first.channels), lab) < OTHER_NEW)
    if (group) group.push(one)
    else groups.push([one])
  }
  return groups.flatMap((group) => {
    if (group.reduce((sum, { gain }) => sum + gain, 0) < least) return []
    const weight = group.reduce((sum, one) => sum + one.weight, 0)
    const [red, green, blue] = [0, 1, 2].map((channel) =>
      Math.round(group.reduce((sum, one) => sum + one.weight * one.channels[channel], 0) / weight),
    )
    return [[red, green, blue] as const]
  })
}
