// What the borders tell about two colours that touch: uneven light on one thread, the halo of an edge, and the pale colour
// of a line too thin to show its own are no threads.
import type { Raster } from '../picture-file'
import { type Channels, channelsToLab, colourBetween, colourDistance } from './colour-distance'
import { NO_COLOUR } from './growing'
import { FLAT } from './pixel-kinds'

/** Colours of one thread in uneven light are no more different than this. */
const UNEVEN_LIGHT = 25
/** A real border changes at least this share of the colours' difference within a few pixels. */
const REAL_BORDER = 0.5
const FEWEST_EDGES = 12
/** How far from a border its two colours are compared, in pixels. */
const BESIDE = 2
/** An area is thin when it has fewer pixels than this for every pixel edge of its border, halved. */
const THIN = 1.4
/** A thin colour of its own has at least this share of flat pixels. */
const OWN_FLAT_SHARE = 0.12
const BETWEEN_OFF = 26

interface Border {
  edges: number
  /** Edges with enough room on both sides to compare the colours there, and the sum of what was found. */
  compared: number
  change: number
}

/** For each colour the one that it belongs to: itself, when it is a thread. */
export function truePalette(
  raster: Raster,
  kinds: Uint8Array,
  labels: Uint8Array,
  colours: readonly Channels[],
): number[] {
  const count = colours.length
  const areas = new Float64Array(count)
  const flat = new Float64Array(count)
  for (let pixel = 0; pixel < labels.length; pixel++) {
    const label = labels[pixel]
    if (label === NO_COLOUR) continue
    areas[label]++
    if (kinds[pixel] === FLAT) flat[label]++
  }
  const borders = measureBorders(raster, labels, colours)
  const labs = colours.map(channelsToLab)
  const into = colours.map((_, i) => i)
  const owner = (colour: number): number => (into[colour] === colour ? colour : owner(into[colour]))
  const join = (p: number, q: number) => {
    const [larger, smaller] = areas[owner(p)] >= areas[owner(q)] ? [owner(p), owner(q)] : [owner(q), owner(p)]
    if (larger === smaller) return
    into[smaller] = larger
    areas[larger] += areas[smaller]
  }

  const pairs = colours.flatMap((_, p) =>
    colours.slice(p + 1).map((_, i) => ({ p, q: p + 1 + i, ...borders[p * count + p + 1 + i] })),
  )
  const edgesOf = (colour: number) =>
    pairs.reduce((sum, { p, q, edges }) => (p === colour || q === colour ? sum + edges : sum), 0)
  colours.forEach((colour, i) => {
    if (areas[i] === 0 || areas[i] >= THIN * edgesOf(i) || flat[i] >= OWN_FLAT_SHARE * areas[i]) return
    const beside = pairs
      .filter(({ p, q, edges }) => (p === i || q === i) && edges > 0)
      .sort((a, b) => b.edges - a.edges)
      .map(({ p, q }) => (p === i ? q : p))
    const [ground, other] = beside
    if (ground === undefined) return
    const between = (a: number, b: number) => {
      const { share, off } = colourBetween(colours[a], colours[b], colour)
      return share > 0.1 && share < 0.95 && off < BETWEEN_OFF
    }
    if (other !== undefined && between(ground, other)) {
      into[i] = colourDistance(labs[i], labs[ground]) < colourDistance(labs[i], labs[other]) ? ground : other
      return
    }
    const fuller = colours
      .map((_, f) => f)
      .filter((f) => f !== i && f !== ground && areas[f] > 0 && into[f] === f && between(ground, f))
      .sort((a, b) => colourDistance(labs[i], labs[a]) - colourDistance(labs[i], labs[b]))
    if (fuller.length > 0) into[i] = fuller[0]
  })

  const uneven = pairs
    .filter(
      ({ p, q, compared }) => compared >= FEWEST_EDGES && colourDistance(labs[p], labs[q]) < UNEVEN_LIGHT,
    )
    .map((pair) => ({ ...pair, share: pair.change / pair.compared }))
    .filter(({ share }) => share < REAL_BORDER)
    .sort((a, b) => a.share - b.share)
  for (const { p, q } of uneven) join(p, q)
  return into.map((_, colour) => owner(colour))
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
    for (let back = 1; back <= BESIDE; back++) {
      if (labels[pixel - step * back] !== p || labels[pixel + step * (back + 1)] !== q) return
    }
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
