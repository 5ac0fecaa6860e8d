// Every pixel gets a colour. Flat ones take the nearest; from there the colours grow into the soft edges, always into the
// pixel that fits best. So an edge splits where its blend is half and half, and no third colour gets in.
import type { Raster } from '../picture-file'
import { type Channels, colourBetween } from './colour-distance'
import { colourCell, type Palette } from './palette'
import { BLEND, CLEAR, EXTREME, FLAT, lineSide } from './pixel-kinds'

/** The label of a transparent pixel. */
export const NO_COLOUR = 255
const OPEN = 254
const DEAREST = 383

/** The index of a colour of the palette for every pixel. */
export function growColours(raster: Raster, kinds: Uint8Array, palette: Palette): Uint8Array {
  const { width, height, pixels } = raster
  const labels = new Uint8Array(width * height)
  let open = 0
  for (let pixel = 0; pixel < labels.length; pixel++) {
    const kind = kinds[pixel]
    if (kind === CLEAR) labels[pixel] = NO_COLOUR
    else if (kind === FLAT) labels[pixel] = palette.nearest[colourCell(pixels, pixel * 4)]
    else if (kind === EXTREME) labels[pixel] = lineColour(raster, kinds, palette, pixel)
    else {
      labels[pixel] = OPEN
      open++
    }
  }

  // Offers wait in one list for each price; the cheapest is taken first.
  const first = new Int32Array(DEAREST + 1).fill(-1)
  const next = new Int32Array(open * 4 + 4)
  const offeredPixel = new Int32Array(next.length)
  const offeredColour = new Uint8Array(next.length)
  let offers = 0
  let cheapest = 0
  const offer = (pixel: number, colour: number) => {
    if (labels[pixel] !== OPEN) return
    const [red, green, blue] = palette.colours[colour]
    const at = pixel * 4
    const price =
      (Math.abs(pixels[at] - red) + Math.abs(pixels[at + 1] - green) + Math.abs(pixels[at + 2] - blue)) >> 1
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

  for (let pixel = 0; pixel < labels.length; pixel++) {
    if (kinds[pixel] === FLAT || kinds[pixel] === EXTREME) offerAround(pixel)
  }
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
  for (let pixel = 0; pixel < labels.length; pixel++) {
    if (kinds[pixel] === BLEND && labels[pixel] === OPEN) {
      labels[pixel] = nearestColour(palette.colours, pixels, pixel * 4)
    }
  }
  return labels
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

/** A thin line is mixed with the ground on both its sides: it has the colour that its pixels lean towards. */
function lineColour({ width, pixels }: Raster, kinds: Uint8Array, palette: Palette, pixel: number): number {
  const side = lineSide(pixels, kinds, width, pixel)
  const at = pixel * 4
  const before = (pixel - side) * 4
  const after = (pixel + side) * 4
  const colour: Channels = [pixels[at], pixels[at + 1], pixels[at + 2]]
  const ground: Channels = [
    (pixels[before] + pixels[after]) / 2,
    (pixels[before + 1] + pixels[after + 1]) / 2,
    (pixels[before + 2] + pixels[after + 2]) / 2,
  ]
  let best = nearestColour(palette.colours, pixels, at)
  let least = Infinity
  palette.colours.forEach((candidate, i) => {
    const { share, off } = colourBetween(ground, candidate, colour)
    if (share < 0.35) return
    const cost = off + 40 * Math.abs(1 - Math.min(1, share))
    if (cost >= least) return
    least = cost
    best = i
  })
  return best
}
