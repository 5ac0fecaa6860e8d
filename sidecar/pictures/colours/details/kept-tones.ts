// Drawn anew, a small neck in light and shade may have one tone: a second colour costs more than the little that is lost. But the middle of
// a part that is broad enough shows which tone it was drawn in.
import type { Raster } from '../../picture-file'
import { eachSmallPart } from '../dirt/specks'
import { colourAt } from '../eyes/eye-colours'
import { type Channels, channelsToLab, colourDistance } from '../pixels/colour-distance'
import { NO_COLOUR } from '../pixels/growing'
import { borderLength } from '../pixels/label-counts'

/** In pixels. */
const SIZES = { smallest: 200, largest: 3500 }
const LEAST_BREADTH = 5
/** It is so much nearer to the tone that it had. */
const NEARER = 2
/** Stands for the pixels that kept their colour. */
const SAME = NO_COLOUR - 1

/** Gives such parts the colours that they had in `before`. */
export function giveTonesBack(
  raster: Raster,
  labels: Uint8Array,
  before: Uint8Array,
  colours: readonly Channels[],
): void {
  const labs = colours.map(channelsToLab)
  const lost = before.map((label, pixel) => (label === labels[pixel] ? SAME : label))
  eachSmallPart(raster, lost, SIZES.largest, (own, { pixels, edges }) => {
    const border = borderLength(edges)
    if (own === SAME || pixels.length < SIZES.smallest || 2 * pixels.length < LEAST_BREADTH * border) return
    const seen = channelsToLab(middleColour(pixels.map((pixel) => colourAt(raster, pixel))))
    const now = pixels.reduce((sum, pixel) => sum + colourDistance(seen, labs[labels[pixel]]), 0)
    if (colourDistance(seen, labs[own]) + NEARER < now / pixels.length)
      for (const pixel of pixels) labels[pixel] = own
  })
}

/** Soft edges hardly change it. */
function middleColour(colours: readonly Channels[]): Channels {
  const middle = (channel: number) =>
    colours.map((colour) => colour[channel]).sort((a, b) => a - b)[colours.length >> 1]
  return [middle(0), middle(1), middle(2)]
}
