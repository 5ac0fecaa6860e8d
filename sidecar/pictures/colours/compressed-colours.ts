// Compression makes colours that nobody drew: olive of a grey outline round green leaves, grey of the skin between two black lines. Each
// lies in a few places and looks like a colour of its own. So another one is drawn in all of them and compressed as the file was: where
// that looks more like the picture, there was no such colour.
import type { JpegSteps } from '../compression/jpeg-steps'
import type { Raster } from '../picture-file'
import { ComparedPlace } from './compared-place'
import { eachSmallPart } from './dirt/specks'
import type { DrawnAreas } from './drawn-details'
import { channelsToLab, colourDistance } from './pixels/colour-distance'
import { NO_COLOUR } from './pixels/growing'
import { labelCounts } from './pixels/label-counts'

/** Of the picture. What has more of it shows its own colour. */
const LARGEST = 0.01
/** What has more parts is a photo, or full of fine details. */
const MOST_PARTS = 60
/** So many of the colours that look most like it are tried. */
const MOST_OTHERS = 3

/** Gives them to the colours that they were drawn in. `picture` is what the file holds, `areas` what was found in it. */
export function giveCompressedColours(picture: Raster, steps: JpegSteps, areas: DrawnAreas): void {
  const { raster, labels, colours } = areas
  const all = colours.map((_, label) => label)
  const labs = colours.map(channelsToLab)
  const counts = labelCounts(labels)
  const most = LARGEST * labels.length
  const parts = colours.map((): (readonly number[])[] => [])
  eachSmallPart(raster, labels, most, (own, { pixels }) => parts[own].push(pixels))
  const rare = all
    .filter((own) => parts[own].length > 0 && parts[own].length <= MOST_PARTS && counts[own] < most)
    .sort((a, b) => counts[a] - counts[b])
  for (const own of rare) {
    const likeness = (other: number) => colourDistance(labs[own], labs[other])
    const others = all
      .filter((other) => counts[other] > counts[own])
      .sort((a, b) => likeness(a) - likeness(b))
      .slice(0, MOST_OTHERS)
    const places = parts[own].map((pixels) => new ComparedPlace(picture, steps, areas, pixels))
    const show = (label: number) => {
      for (const pixels of parts[own]) for (const pixel of pixels) labels[pixel] = label
    }
    const differences = [own, ...others].map((label) => {
      show(label)
      return Math.hypot(...places.map((place) => place.difference()))
    })
    const best = [own, ...others][differences.indexOf(Math.min(...differences))]
    show(best)
    if (best === own) continue
    counts[best] += counts[own]
    parts[best].push(...parts[own])
  }
}

/**
 * Tells of a colour in `areas` whether it was drawn: the picture must look less like what was found there `before`, and less like any of
 * those colours in its place.
 */
export function neededColours(
  picture: Raster,
  steps: JpegSteps,
  { raster, labels, colours }: DrawnAreas,
  before: Uint8Array,
): (own: number) => boolean {
  const others = [...new Set(before)].filter((label) => label !== NO_COLOUR)
  return (own) => {
    const pixels = [...labels.keys()].filter((pixel) => labels[pixel] === own)
    if (pixels.length === 0) return false
    const shown = labels.slice()
    const place = new ComparedPlace(picture, steps, { raster, labels: shown, colours }, pixels)
    const difference = place.difference()
    const isLessAlike = (other: number) => {
      for (const pixel of pixels) shown[pixel] = other
      return place.difference() > difference
    }
    if (!others.every(isLessAlike)) return false
    shown.set(before)
    return place.difference() > difference
  }
}
