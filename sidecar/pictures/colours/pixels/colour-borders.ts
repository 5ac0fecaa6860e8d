// What the areas of each colour look like: how large and how thin they are, and what happens on their borders.
import { remembered } from '../../../../src/shared/remembered'
import type { Raster } from '../../picture-file'
import type { Channels } from './colour-distance'
import { NO_COLOUR } from './growing'
import { EXTREME, FLAT } from './pixel-kinds'

/** How far from a border its two colours are compared, in pixels. */
const BESIDE = 2

export interface Border {
  /** The pixel edges between two colours. */
  edges: number
  /** Those with enough room on both sides to compare the colours there, and the sum of what was found. */
  compared: number
  change: number
}

export interface BorderSide {
  readonly colour: number
  readonly edges: number
}

export interface ColourShape {
  readonly pixels: number
  /** The share of flat pixels. */
  readonly flat: number
  /** The share of pixels that stand out from what is on both their sides. */
  readonly lines: number
  /** Pixels for every pixel edge of the border: half the width of a line. */
  readonly width: number
  /** Pixels that have its colour all round. */
  readonly inner: number
  /** The colours that it touches, most edges first. */
  readonly beside: readonly BorderSide[]
}

export interface ColourPair extends Border {
  readonly p: number
  readonly q: number
}

/** `kinds` and `labels` belong to the pixels of the raster. */
interface Coloured {
  readonly raster: Raster
  readonly kinds: Uint8Array
  readonly labels: Uint8Array
  readonly palette: { readonly colours: readonly Channels[] }
}

export const shapesIn = remembered(({ raster, kinds, labels, palette }: Coloured) =>
  colourShapes(raster, kinds, labels, palette.colours),
)

function colourShapes(
  raster: Raster,
  kinds: Uint8Array,
  labels: Uint8Array,
  colours: readonly Channels[],
): { shapes: ColourShape[]; pairs: ColourPair[] } {
  const count = colours.length
  const pixels = new Float64Array(count)
  const flat = new Float64Array(count)
  const lines = new Float64Array(count)
  for (let pixel = 0; pixel < labels.length; pixel++) {
    const label = labels[pixel]
    if (label === NO_COLOUR) continue
    pixels[label]++
    if (kinds[pixel] === FLAT) flat[label]++
    else if (kinds[pixel] === EXTREME) lines[label]++
  }
  const inner = innerPixels(raster, labels, count)
  const borders = measureBorders(raster, labels, colours)
  const pairs = colours.flatMap((_, p) =>
    colours.slice(p + 1).map((_, i) => ({ p, q: p + 1 + i, ...borders[p * count + p + 1 + i] })),
  )
  const shapes = colours.map((_, i) => {
    const beside = pairs
      .filter(({ p, q, edges }) => (p === i || q === i) && edges > 0)
      .sort((a, b) => b.edges - a.edges)
      .map(({ p, q, edges }) => ({ colour: p === i ? q : p, edges }))
    const edges = beside.reduce((sum, side) => sum + side.edges, 0)
    return {
      pixels: pixels[i],
      flat: flat[i] / pixels[i],
      lines: lines[i] / pixels[i],
      width: pixels[i] / edges,
      inner: inner[i],
      beside,
    }
  })
  return { shapes, pairs }
}

function innerPixels({ width, height }: Raster, labels: Uint8Array, count: number): Float64Array {
  const inner = new Float64Array(count)
  for (let y = 1; y < height - 1; y++) {
    for (let pixel = y * width + 1; pixel < (y + 1) * width - 1; pixel++) {
      const label = labels[pixel]
      const isOwn = (step: number) => labels[pixel - step] === label && labels[pixel + step] === label
      if (label !== NO_COLOUR && isOwn(1) && [width - 1, width, width + 1].every(isOwn)) inner[label]++
    }
  }
  return inner
}

function measureBorders({ width, height, pixels }: Raster, labels: Uint8Array, colours: readonly Channels[]) {
  const count = colours.length
  const borders: Border[] = Array.from({ length: count * count }, () => ({
    edges: 0,
    compared: 0,
    change: 0,
  }))
  const look = (pixel: number, step: number, hasRoom: boolean) => {
    const p = labels[pixel]
    const q = labels[pixel + step]
    if (p === q || p === NO_COLOUR || q === NO_COLOUR) return
    const border = borders[Math.min(p, q) * count + Math.max(p, q)]
    border.edges++
    if (!hasRoom) return
    const before = pixel - step * BESIDE
    const after = pixel + step * (BESIDE + 1)
    for (let at = -BESIDE; at <= BESIDE + 1; at++) if (labels[pixel + step * at] !== (at <= 0 ? p : q)) return
    let change = 0
    let length = 0
    for (let channel = 0; channel < 3; channel++) {
      const way = colours[q][channel] - colours[p][channel]
      change += way * (pixels[after * 4 + channel] - pixels[before * 4 + channel])
      length += way * way
    }
    border.compared++
    border.change += change / length
  }
  for (let y = 0; y < height; y++) {
    const hasRows = y >= BESIDE && y + BESIDE + 1 < height
    for (let x = 0; x < width; x++) {
      const pixel = y * width + x
      if (x + 1 < width && labels[pixel] !== labels[pixel + 1]) {
        look(pixel, 1, x >= BESIDE && x + BESIDE + 1 < width)
      }
      if (y + 1 < height && labels[pixel] !== labels[pixel + width]) look(pixel, width, hasRows)
    }
  }
  return borders
}
