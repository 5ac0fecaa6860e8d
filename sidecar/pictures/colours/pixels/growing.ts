// Every pixel gets a colour. Flat ones take the nearest; from there the colours grow into the soft edges, always into the
// pixel that fits best. So an edge splits where its blend is half and half, and no third colour gets in.
import type { Raster } from '../../picture-file'
import type { Channels } from './colour-distance'
import type { Palette } from './palette'
import { CLEAR, EXTREME, FLAT, type LineSides, lineFinder } from './pixel-kinds'

/** The label of a transparent pixel. */
export const NO_COLOUR = 255
const OPEN = 254
/** Half of what three channels can differ by, in levels: prices are counted in steps of two. */
const DEAREST = 383
/** The middle of a thin line has at least so much of its true colour: a line of one pixel between two has half. */
const LEAST_SHARE = 0.35
/** Where lines fill more than this share of a picture, they are the dots of a print, or a weave. */
const MOST_LINES = 0.2
/** The soft edge of an area is no wider than this, in pixels. */
const NEAR = 2

/** The index of a colour of the palette for every pixel. */
export function growColours(raster: Raster, kinds: Uint8Array, palette: Palette): Uint8Array {
  const { pixels } = raster
  const labels = new Uint8Array(kinds.length)
  const words = new Uint32Array(pixels.buffer, pixels.byteOffset, kinds.length)
  const lineAt = lineFinder(raster, kinds)
  const isBusy = hasMoreLines(kinds, MOST_LINES * kinds.length)
  let lastWord = -1
  let lastLabel = OPEN
  for (let pixel = 0; pixel < labels.length; pixel++) {
    const kind = kinds[pixel]
    if (kind === FLAT || (isBusy && kind === EXTREME)) {
      // on flat areas most pixels are the same as the one before
      if (words[pixel] !== lastWord) {
        lastWord = words[pixel]
        lastLabel = palette.nearest(pixels, pixel * 4)
      }
      labels[pixel] = lastLabel
    } else if (kind === CLEAR) labels[pixel] = NO_COLOUR
    else if (kind === EXTREME) labels[pixel] = lineColour(raster, palette, pixel, lineAt(pixel))
    else labels[pixel] = OPEN
  }
  grow(raster, labels, palette.colours, null)
  const halos = openHalos(raster, kinds, labels)
  if (halos) grow(raster, labels, palette.colours, halos)
  return labels
}

function hasMoreLines(kinds: Uint8Array, most: number): boolean {
  let lines = 0
  for (let pixel = 0; pixel < kinds.length; pixel++) if (kinds[pixel] === EXTREME) lines++
  return lines > most
}

/** Fills the open pixels from those beside them, none with the colour that it was refused before. */
function grow(
  { width, pixels }: Raster,
  labels: Uint8Array,
  colours: readonly Channels[],
  refused: Uint8Array | null,
): void {
  // Only what lies beside open pixels has an offer to make.
  const isBeside = new Uint8Array(labels.length)
  let open = 0
  for (let pixel = labels.indexOf(OPEN); pixel >= 0; pixel = labels.indexOf(OPEN, pixel + 1)) {
    open++
    const x = pixel % width
    if (x > 0) isBeside[pixel - 1] = 1
    if (x + 1 < width) isBeside[pixel + 1] = 1
    if (pixel >= width) isBeside[pixel - width] = 1
    if (pixel + width < labels.length) isBeside[pixel + width] = 1
  }
  if (open === 0) return

  // Offers wait in one list for each price; the cheapest is taken first.
  const first = new Int32Array(DEAREST + 1).fill(-1)
  const next = new Int32Array(open * 4)
  const offeredPixel = new Int32Array(next.length)
  const offeredColour = new Uint8Array(next.length)
  const levels = Float64Array.from(colours.flat())
  let offers = 0
  let cheapest = 0
  const offer = (pixel: number, colour: number) => {
    if (labels[pixel] !== OPEN || refused?.[pixel] === colour) return
    const at = pixel * 4
    const own = colour * 3
    const price =
      (Math.abs(pixels[at] - levels[own]) +
        Math.abs(pixels[at + 1] - levels[own + 1]) +
        Math.abs(pixels[at + 2] - levels[own + 2])) >>
      1
    offeredPixel[offers] = pixel
    offeredColour[offers] = colour
    next[offers] = first[price]
    first[price] = offers++
    if (price < cheapest) cheapest = price
  }
  const offerAround = (pixel: number) => {
    const colour = labels[pixel]
    const x = pixel % width
    if (x > 0) offer(pixel - 1, colour)
    if (x + 1 < width) offer(pixel + 1, colour)
    if (pixel >= width) offer(pixel - width, colour)
    if (pixel + width < labels.length) offer(pixel + width, colour)
  }

  for (let pixel = isBeside.indexOf(1); pixel >= 0; pixel = isBeside.indexOf(1, pixel + 1))
    if (labels[pixel] < OPEN) offerAround(pixel)
  while (cheapest <= DEAREST) {
    const taken = first[cheapest]
    if (taken < 0) {
      cheapest++
      continue
    }
    first[cheapest] = next[taken]
    const pixel = offeredPixel[taken]
    if (labels[pixel] !== OPEN) continue
    labels[pixel] = offeredColour[taken]
    offerAround(pixel)
  }

  // Soft pixels that no colour reached stand alone on a clear ground.
  for (let pixel = labels.indexOf(OPEN); pixel >= 0; pixel = labels.indexOf(OPEN, pixel + 1))
    labels[pixel] = nearestColour(colours, pixels, pixel * 4)
}

/**
 * Opens what is neither an area nor a line: the thin halos that blur and compression leave along the edge of another colour.
 * An area has flat pixels with its own colour on all four sides, a line has ones that stand out from both its sides. Answers
 * the colours that were taken away, null when there were none.
 */
function openHalos({ width, height }: Raster, kinds: Uint8Array, labels: Uint8Array): Uint8Array | null {
  const isInside = (pixel: number, step: number) => {
    const label = labels[pixel]
    return (
      labels[pixel - step] === label &&
      labels[pixel + step] === label &&
      labels[pixel - width * step] === label &&
      labels[pixel + width * step] === label
    )
  }
  const solid = new Uint8Array(labels.length)
  for (let y = NEAR; y < height - NEAR; y++) {
    for (let pixel = y * width + NEAR; pixel < (y + 1) * width - NEAR; pixel++) {
      const kind = kinds[pixel]
      if (kind === EXTREME || (isInside(pixel, 1) && (kind === FLAT || isInside(pixel, 2)))) solid[pixel] = 1
    }
  }
  const hasSolidNear = (pixel: number, label: number): boolean => {
    for (let row = pixel - width * NEAR; row <= pixel + width * NEAR; row += width) {
      for (let other = row - NEAR; other <= row + NEAR; other++)
        if (solid[other] && labels[other] === label) return true
    }
    return false
  }
  const halos: number[] = []
  for (let y = NEAR; y < height - NEAR; y++) {
    const end = (y + 1) * width - NEAR
    for (
      let pixel = solid.indexOf(0, y * width + NEAR);
      pixel >= 0 && pixel < end;
      pixel = solid.indexOf(0, pixel + 1)
    )
      if (labels[pixel] !== NO_COLOUR && !hasSolidNear(pixel, labels[pixel])) halos.push(pixel)
  }
  if (halos.length === 0) return null
  const refused = new Uint8Array(labels.length).fill(NO_COLOUR)
  for (const pixel of halos) {
    refused[pixel] = labels[pixel]
    labels[pixel] = OPEN
  }
  return refused
}

function nearestColour(colours: readonly Channels[], pixels: Uint8ClampedArray, at: number): number {
  let nearest = 0
  let least = Infinity
  colours.forEach(([red, green, blue], i) => {
    const distance =
      Math.abs(pixels[at] - red) + Math.abs(pixels[at + 1] - green) + Math.abs(pixels[at + 2] - blue)
    if (distance >= least) return
    least = distance
    nearest = i
  })
  return nearest
}

/**
 * A thin line is mixed with the ground on both its sides: it has the colour that its pixels lean towards. Where they have gone too little
 * of that way, it's no line, but the corner of an area, and as open as other soft edges.
 */
function lineColour(
  { pixels }: Raster,
  { colours }: Palette,
  pixel: number,
  sides: LineSides | null,
): number {
  const at = pixel * 4
  const before = (sides?.before ?? pixel) * 4
  const after = (sides?.after ?? pixel) * 4
  let best = OPEN
  let least = Infinity
  for (let i = 0; i < colours.length; i++) {
    // how far the pixel has gone from the ground towards the colour, and how far it lies beside that way
    let gone = 0
    let way = 0
    let whole = 0
    for (let channel = 0; channel < 3; channel++) {
      const ground = (pixels[before + channel] + pixels[after + channel]) / 2
      const toColour = colours[i][channel] - ground
      const toPixel = pixels[at + channel] - ground
      gone += toColour * toPixel
      way += toColour * toColour
      whole += toPixel * toPixel
    }
    const share = way > 0 ? Math.max(0, Math.min(1, gone / way)) : 0
    const off = Math.sqrt(Math.max(0, whole - 2 * share * gone + share * share * way))
    const cost = 2 * off + 20 * (1 - share)
    if (cost >= least) continue
    least = cost
    best = share < LEAST_SHARE ? OPEN : i
  }
  return best
}
