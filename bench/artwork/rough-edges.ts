// How far the sewn edge of an area wanders beside the even edge that was drawn.
import type { Canvas } from '@napi-rs/canvas'
import { type Bitmap, MARGIN } from '../../sidecar/pictures/clicks/mask-parts'
import { pixelRings } from '../../sidecar/pictures/clicks/pixel-rings'
import { channelsToLab, colourDistance } from '../../sidecar/pictures/colours/pixels/colour-distance'
import { type Point, pointBetween, pointDistance } from '../../src/shared/geometry/point'
import { polylineSimplified } from '../../src/shared/geometry/polyline-simplified'
import { vectorBetween, vectorUnit } from '../../src/shared/geometry/vector'
import type { Lab } from '../../src/shared/threads/colour'

export interface RoughEdge {
  /** How far the sewn edge goes out and in. */
  readonly wanderMm: number
  readonly lengthMm: number
  /** Where it is farthest off, in pixels of the pictures. */
  readonly worst: Point
}

/** An edge is looked at as far as it is a line to within this. */
const STRAIGHT_MM = 0.08
const SHORTEST_MM = 4
/** What lies beside corners belongs to them. */
const CORNER_MM = 0.8
/** How far apart the places are that are looked at. */
const ALONG_MM = 0.2
/** So far to both sides of it nothing else is drawn, and the sewn edge is looked for. */
const BESIDE_MM = 1
/** The round ends of single threads are no wandering. */
const SMOOTHED_PLACES = 5
/** So different colours are two colours to whoever looks. */
const OTHER_COLOUR = 9
const SMALLEST_MM2 = 4

/** Both pictures show the same place at the same size. The roughest comes first. */
export function roughEdges(drawn: Canvas, sewn: Canvas, pixelsPerMm: number): RoughEdge[] {
  const [before, after] = [drawn, sewn].map(coloursOf)
  const steps = Math.round(BESIDE_MM * pixelsPerMm)
  const edges: RoughEdge[] = []
  for (const ring of areaRings(before, SMALLEST_MM2 * pixelsPerMm ** 2)) {
    const nodes = polylineSimplified([...ring, ring[0]], STRAIGHT_MM * pixelsPerMm)
    for (const [i, to] of nodes.entries()) {
      const from = nodes[i - 1]
      const lengthMm = from ? pointDistance(from, to) / pixelsPerMm : 0
      if (lengthMm < SHORTEST_MM) continue
      const { x, y } = vectorUnit(vectorBetween(from, to))
      const places = Math.floor((lengthMm - 2 * CORNER_MM) / ALONG_MM)
      const middles = Array.from({ length: places + 1 }, (_, place) =>
        pointBetween(from, to, (CORNER_MM + place * ALONG_MM) / lengthMm),
      )
      const sections = middles.flatMap((middle) => {
        const pixels = sectionAt(before, middle, { x: -y, y: x }, steps)
        return isPlainEdge(pixels.map((pixel) => before.rgb[pixel])) ? [{ middle, pixels }] : []
      })
      const found = wanderOf(before, after, sections)
      if (found) edges.push({ wanderMm: found.wander / pixelsPerMm, lengthMm, worst: found.worst })
    }
  }
  return edges.sort((a, b) => b.wanderMm - a.wanderMm)
}

interface Colours {
  readonly width: number
  readonly height: number
  readonly rgb: Uint32Array
}

function coloursOf(canvas: Canvas): Colours {
  const { width, height } = canvas
  const { data } = canvas.getContext('2d').getImageData(0, 0, width, height)
  return { width, height, rgb: new Uint32Array(data.buffer, data.byteOffset, width * height) }
}

const labs = new Map<number, Lab>()
function labOf(colour: number): Lab {
  const known = labs.get(colour)
  if (known) return known
  const lab = channelsToLab([colour & 255, (colour >> 8) & 255, (colour >> 16) & 255])
  labs.set(colour, lab)
  return lab
}
const differ = (one: number, other: number): number =>
  one === other ? 0 : colourDistance(labOf(one), labOf(other))

/** The pixels from inside an edge to outside; none where the picture ends. */
function sectionAt({ width, height }: Colours, { x, y }: Point, inward: Point, steps: number): number[] {
  const pixels: number[] = []
  for (let step = steps; step >= -steps; step--) {
    const [column, row] = [Math.floor(x + inward.x * step), Math.floor(y + inward.y * step)]
    if (column < 0 || row < 0 || column >= width || row >= height) return []
    pixels.push(row * width + column)
  }
  return pixels
}

interface Section {
  readonly middle: Point
  readonly pixels: readonly number[]
}

/** In pixels; null where too little can be told. */
function wanderOf(
  before: Colours,
  after: Colours,
  sections: readonly Section[],
): { wander: number; worst: Point } | null {
  if (sections.length < SHORTEST_MM / ALONG_MM / 2) return null
  // One edge may run along several areas.
  const besideOf = ({ pixels }: Section) => `${before.rgb[pixels[0]]} ${before.rgb[pixels.at(-1)!]}`
  const usual = new Map(
    [...new Set(sections.map(besideOf))].map((beside) => {
      const own = sections.filter((section) => besideOf(section) === beside)
      return [beside, [0, -1].map((at) => mostFrequent(own.map(({ pixels }) => after.rgb[pixels.at(at)!])))]
    }),
  )
  const offsets = sections.flatMap((section) => {
    const { pixels } = section
    const colours = pixels.map((pixel) => before.rgb[pixel])
    const [inside, outside] = usual.get(besideOf(section))!
    if (differ(inside, outside) < OTHER_COLOUR) return []
    const sewn = pixels.map((pixel) => after.rgb[pixel])
    return countLike(sewn, inside, outside) - countLike(colours, colours[0], colours.at(-1)!)
  })
  if (offsets.length < sections.length) return null
  const smooth = offsets
    .slice(SMOOTHED_PLACES - 1)
    .map((_, i) => offsets.slice(i, i + SMOOTHED_PLACES).reduce((sum, off) => sum + off, 0) / SMOOTHED_PLACES)
  const usualOff = [...smooth].sort((a, b) => a - b)[smooth.length >> 1]
  const off = smooth.map((one) => Math.abs(one - usualOff))
  const farthest = off.indexOf(Math.max(...off))
  return {
    wander: Math.max(...smooth) - Math.min(...smooth),
    worst: sections[farthest + (SMOOTHED_PLACES >> 1)].middle,
  }
}

const countLike = (colours: readonly number[], inside: number, outside: number): number =>
  colours.filter((colour) => differ(colour, inside) < differ(colour, outside)).length

/** One colour up to the middle, another from there on. */
function isPlainEdge(colours: readonly number[]): boolean {
  if (!colours.length) return false
  const middle = colours.length >> 1
  const [inside, outside] = [colours[0], colours.at(-1)!]
  return (
    colours.every((colour, i) => Math.abs(i - middle) < 4 || colour === (i < middle ? inside : outside)) &&
    differ(inside, outside) >= OTHER_COLOUR
  )
}

function mostFrequent(colours: readonly number[]): number {
  const counts = new Map<number, number>()
  for (const colour of colours) counts.set(colour, (counts.get(colour) ?? 0) + 1)
  return [...counts].reduce((one, other) => (other[1] > one[1] ? other : one))[0]
}

/** The outlines of all that is one colour. */
function areaRings({ width, height, rgb }: Colours, smallest: number): Point[][] {
  const wide = width + 2 * MARGIN
  const isSeen = new Uint8Array(rgb.length)
  const rings: Point[][] = []
  for (let first = 0; first < rgb.length; first++) {
    if (isSeen[first]) continue
    const part = [first]
    isSeen[first] = 1
    for (const pixel of part) {
      const column = pixel % width
      for (const next of [
        ...(column < width - 1 ? [pixel + 1] : []),
        ...(column ? [pixel - 1] : []),
        pixel + width,
        pixel - width,
      ]) {
        if (rgb[next] !== rgb[first] || isSeen[next]) continue
        isSeen[next] = 1
        part.push(next)
      }
    }
    if (part.length < smallest) continue
    const area: Bitmap = {
      width: wide,
      height: height + 2 * MARGIN,
      pixels: new Uint8Array(wide * (height + 2 * MARGIN)),
    }
    for (const pixel of part)
      area.pixels[(Math.floor(pixel / width) + MARGIN) * wide + (pixel % width) + MARGIN] = 1
    rings.push(...pixelRings(area))
  }
  return rings
}
