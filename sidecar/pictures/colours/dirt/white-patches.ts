// Restoring may leave places of a pale area white, such as the bend of a cream handle: unsewn, they would be holes. Compression keeps the
// light of a place even where it loses the hue, so the picture itself tells what was white.
import type { Raster } from '../../picture-file'
import { colourAt } from '../eyes/eye-colours'
import { type Channels, channelsToLab, colourDistance, lightOf } from '../pixels/colour-distance'
import { borderLength } from '../pixels/label-counts'
import { eachSmallPart } from './specks'

/** In pixels. */
const LARGEST = 6000
/** Nearer to its edge than this a place is blurred, and fewer pixels within tell nothing. */
const SOFT_EDGE = 3
const FEWEST = 12
const WHITE = 252
/** What is farther from white was told from it surely. */
const PALE = 18
/** In levels of light: what differs by less looks alike. */
const DARKER = 4
/** Pale areas have this share of its border. */
const BESIDE = 0.3
/** It is as dark as that by more than this share of the way from white. */
const AS_DARK = 0.65

/** Gives them back to those areas. `raster` is the `picture` restored, at a multiple of its size. */
export function giveWhitePatches(
  picture: Raster,
  raster: Raster,
  labels: Uint8Array,
  colours: readonly Channels[],
): void {
  const { width } = raster
  const enlarged = width / picture.width
  const labs = colours.map(channelsToLab)
  const lights = colours.map(lightOf)
  const steps = [-SOFT_EDGE, SOFT_EDGE, -SOFT_EDGE * width, SOFT_EDGE * width]
  const lightAt = (pixel: number) => {
    const [x, y] = [pixel % width, Math.floor(pixel / width)]
    return lightOf(colourAt(picture, Math.floor(y / enlarged) * picture.width + Math.floor(x / enlarged)))
  }
  eachSmallPart(raster, labels, LARGEST, (own, { pixels, edges }) => {
    if (lights[own] < WHITE) return
    const border = borderLength(edges)
    const paler = [...edges].filter(
      ([label]) => lights[own] - lights[label] > DARKER && colourDistance(labs[label], labs[own]) < PALE,
    )
    if (paler.length === 0 || paler.reduce((sum, [, count]) => sum + count, 0) < BESIDE * border) return
    const within = pixels.filter((pixel) => steps.every((step) => labels[pixel + step] === own))
    if (within.length < FEWEST) return
    const seen = within.map(lightAt).sort((a, b) => a - b)[within.length >> 1]
    const off = (label: number) => Math.abs(lights[label] - seen)
    const [pale] = paler.map(([label]) => label).sort((a, b) => off(a) - off(b))
    if (off(own) > AS_DARK * (lights[own] - lights[pale])) for (const pixel of pixels) labels[pixel] = pale
  })
}
