// Beside a vivid area compression lets the hue swing back: fine grey lines on a black bow tie are olive next to a purple shirt.
import type { Raster } from '../../picture-file'
import { hueAlong, hueOf } from '../eyes/eye-colours'
import { type Channels, lightOf } from '../pixels/colour-distance'
import { NO_COLOUR } from '../pixels/growing'
import { labelCounts } from '../pixels/label-counts'
import { eachSmallPart } from './specks'

/** In pixels. A larger part shows its own hue. */
const LARGEST = 1200
/** In pixels: how far hues swing. */
const REACH = 32
/** In levels of light. */
const BLACK = 20
/** In levels. So much of a vivid hue swings back, as a share of it. */
const VIVID = 120
const OPPOSITE = { least: 0.02, most: 0.25 }
/** In levels of light: two greys that differ by less are one. */
const ONE_GREY = 12

/** The colours, those of such lines as plain greys. Where two are one then, `labels` names only the first. */
export function greysOnBlack(raster: Raster, labels: Uint8Array, colours: readonly Channels[]): Channels[] {
  const isBlack = colours.map((colour) => lightOf(colour) < BLACK)
  if (!isBlack.includes(true)) return [...colours]
  const lent = new Uint32Array(colours.length)
  eachSmallPart(raster, labels, LARGEST, (own, { pixels, edges }) => {
    const isOnBlack = [...edges.keys()].every((label) => isBlack[label])
    if (isOnBlack && isOppositeNear(own, pixels[pixels.length >> 1])) lent[own] += pixels.length
  })
  const counts = labelCounts(labels)
  const shown = [...colours]
  const greys: number[] = []
  const into = colours.map((_, label) => label)
  for (const label of colours.keys()) {
    if (lent[label] === 0 || lent[label] < counts[label]) continue
    const light = Math.round(lightOf(colours[label]))
    const same = greys.find((grey) => Math.abs(shown[grey][0] - light) < ONE_GREY)
    if (same === undefined) greys.push(label)
    else into[label] = same
    shown[label] = [light, light, light]
  }
  if (greys.length > 0)
    labels.forEach((label, pixel) => {
      if (label !== NO_COLOUR) labels[pixel] = into[label]
    })
  return shown

  function isOppositeNear(own: number, pixel: number): boolean {
    const near = new Set<number>()
    for (let row = pixel - REACH * raster.width; row <= pixel + REACH * raster.width; row += raster.width)
      for (let other = row - REACH; other <= row + REACH; other++)
        if (labels[other] !== undefined && labels[other] !== NO_COLOUR) near.add(labels[other])
    return [...near].some((label) => {
      const vivid = hueOf(colours[label])
      const share = -hueAlong(colours[own], colours[label]) / vivid
      return vivid > VIVID && share > OPPOSITE.least && share < OPPOSITE.most
    })
  }
}
