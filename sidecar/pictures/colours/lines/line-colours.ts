// Of a fine line compression keeps the light, but not all of the hue: along its way it looks like several colours of the picture, as the
// joints of a brick wall do, and falls into pieces.
import type { Lab } from '../../../../src/shared/threads/colour'
import type { Raster } from '../../picture-file'
import { areaPixels } from '../dirt/fringes'
import { type Channels, channelsToLab, colourBetween, colourDistance } from '../pixels/colour-distance'
import { NO_COLOUR } from '../pixels/growing'

/** In pixels. No colour of a line holds a square of that side, and it's no broader as a whole. */
const LINE_WIDTH = 5
/** In pixels, to the right or down. Dirt is no longer than the blocks in which a picture is compressed. */
const SHORTEST = 48
/** It lies on one ground, by this share of its border: two stripes side by side have another one each. */
const ON_GROUND = 0.9
/** Each of its colours has a share of it between these, and is no farther from the one that it was drawn in. The rest are specks. */
const LEAST_SHARE = 0.1
const MOST_SHARE = 0.6
const ALIKE = 25

/** Gives each such line the one colour that it was drawn in. */
export function giveLineColours(raster: Raster, labels: Uint8Array, colours: readonly Channels[]): void {
  const { width } = raster
  const labs = colours.map(channelsToLab)
  const isArea = areaPixels(raster, labels, LINE_WIDTH)
  /** The ground from which each pixel was looked at last, from 1 up. */
  const seen = new Uint8Array(labels.length)
  for (const [ground, places] of finePlaces(width, labels, isArea, colours.length).entries()) {
    for (const first of places) {
      if (labels[first] === ground || seen[first] === ground + 1) continue
      const line = lineOn(ground, first)
      const drawn = line && drawnColour(raster, labels, { colours, labs }, ground, line)
      if (drawn !== null) for (const pixel of line!) labels[pixel] = drawn
    }
  }

  /** All that is fine and hangs together there, when it's a line. */
  function lineOn(ground: number, first: number): number[] | null {
    const line = [first]
    seen[first] = ground + 1
    let edges = 0
    let onGround = 0
    let [left, right, bottom] = [width, 0, first]
    for (const pixel of line) {
      left = Math.min(left, pixel % width)
      right = Math.max(right, pixel % width)
      bottom = Math.max(bottom, pixel)
      for (const next of [pixel - 1, pixel + 1, pixel - width, pixel + width]) {
        if (next < 0 || next >= labels.length) continue
        if (labels[next] === ground) onGround++
        if (labels[next] === ground || isArea[next]) edges++
        else if (seen[next] !== ground + 1) {
          seen[next] = ground + 1
          line.push(next)
        }
      }
    }
    const length = Math.max(right - left, (bottom - first) / width)
    const isThin = 2 * line.length < LINE_WIDTH * edges
    return length > SHORTEST && isThin && onGround > ON_GROUND * edges ? line : null
  }
}

/** For each colour the pixels to the right of its areas or below them that lie in no area. */
function finePlaces(width: number, labels: Uint8Array, isArea: Uint8Array, colours: number): number[][] {
  const places = Array.from({ length: colours }, (): number[] => [])
  for (let at = width; at < labels.length - width; at++) {
    if (!isArea[at] || labels[at] === NO_COLOUR) continue
    for (const next of [at + 1, at + width])
      if (!isArea[next] && labels[next] !== labels[at]) places[labels[at]].push(next)
  }
  return places
}

/** Compression draws a line's hue towards that of its ground: of those found, the one farthest from it was drawn. */
function drawnColour(
  { pixels }: Raster,
  labels: Uint8Array,
  { colours, labs }: { readonly colours: readonly Channels[]; readonly labs: readonly Lab[] },
  ground: number,
  line: readonly number[],
): number | null {
  const counts = new Map<number, number>()
  const sums = [0, 0, 0]
  for (const pixel of line) {
    counts.set(labels[pixel], (counts.get(labels[pixel]) ?? 0) + 1)
    for (const channel of sums.keys()) sums[channel] += pixels[pixel * 4 + channel]
  }
  const found = [...counts].filter(([, count]) => count > LEAST_SHARE * line.length).map(([label]) => label)
  const most = Math.max(...counts.values())
  if (found.length < 2 || most > MOST_SHARE * line.length || found.includes(NO_COLOUR)) return null
  const mean: Channels = [sums[0] / line.length, sums[1] / line.length, sums[2] / line.length]
  const otherHue = (label: number) =>
    Math.hypot(labs[label].a - labs[ground].a, labs[label].b - labs[ground].b)
  const full = found.filter((label) => colourBetween(colours[ground], colours[label], mean).share < 1)
  if (full.length === 0) return null
  const drawn = full.reduce((best, label) => (otherHue(label) > otherHue(best) ? label : best))
  return found.every((label) => colourDistance(labs[label], labs[drawn]) < ALIKE) ? drawn : null
}
