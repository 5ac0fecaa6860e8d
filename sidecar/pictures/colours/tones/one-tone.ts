// A tone that lies between two colours of the palette, as a neck between a face and its ears, would be broken into scraps of both.
import type { Raster } from '../../picture-file'
import { type Channels, colourDistance } from '../pixels/colour-distance'
import { levelDifference } from '../pixels/grain'
import { NO_COLOUR } from '../pixels/growing'
import { SeenPixels } from '../pixels/seen-pixels'

/** A pixel of one tone differs by no more from the next, and from the first, in levels. */
const STEP = 6
const ONE_TONE = 14
/** What is nearer to a colour of the palette than this has it. */
const OWN_COLOUR = 4
/** In pixels, and as a share of the picture. */
const SMALLEST = 60
const LARGEST_SHARE = 0.02
/** In pixels. The tones of an edge lie in narrower strips. */
const LEAST_WIDTH = 3
/** A colour that fills so much of the area may stand for it where the other one has this share of its border, and more than itself. */
const MUCH = 0.25
const HIDDEN = 0.25
/** An amber strip between a yellow and an orange is never white, though part of it may look like a soft edge to the page. */
const LIKE_TONE = 20

/** Gives each area of such a tone to one colour: of two that fill it the one that shows it beside its surroundings. */
export function withWholeTones(
  raster: Raster,
  kinds: Uint8Array,
  found: Uint8Array,
  colours: readonly Channels[],
): Uint8Array {
  const seen = new SeenPixels(raster, kinds, found, colours)
  if (!seen.isDrawing()) return found
  const labels = found.slice()
  const { width, pixels: levels } = raster
  const known = new Uint8Array(labels.length)
  for (let first = 0; first < labels.length; first++) {
    if (known[first] || labels[first] === NO_COLOUR) continue
    known[first] = 1
    if (seen.look(first).nearest < OWN_COLOUR) continue
    const area = [first]
    const within = new Map<number, number>()
    const beside = new Map<number, number>()
    for (const pixel of area) {
      within.set(labels[pixel], (within.get(labels[pixel]) ?? 0) + 1)
      for (const next of [pixel - 1, pixel + 1, pixel - width, pixel + width]) {
        if (next < 0 || next >= labels.length || labels[next] === NO_COLOUR) continue
        const isSame =
          levelDifference(levels, pixel * 4, next * 4) <= STEP &&
          levelDifference(levels, first * 4, next * 4) <= ONE_TONE &&
          seen.look(next).nearest >= OWN_COLOUR
        if (!isSame) beside.set(labels[next], (beside.get(labels[next]) ?? 0) + 1)
        else if (!known[next]) {
          known[next] = 1
          area.push(next)
        }
      }
    }
    if (within.size < 2 || area.length < SMALLEST || area.length > LARGEST_SHARE * labels.length) continue
    const border = [...beside.values()].reduce((sum, edges) => sum + edges, 0)
    if (2 * area.length < LEAST_WIDTH * border) continue
    const [[most], [second, count]] = [...within].sort((a, b) => b[1] - a[1])
    const hiddenBy = (colour: number) => beside.get(colour) ?? 0
    const isHidden = hiddenBy(most) > Math.max(HIDDEN * border, hiddenBy(second))
    const isLike = colourDistance(seen.look(first).lab, seen.labs[second]) < LIKE_TONE
    const shown = isHidden && isLike && count > MUCH * area.length ? second : most
    for (const pixel of area) labels[pixel] = shown
  }
  return labels
}
