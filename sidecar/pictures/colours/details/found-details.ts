// Small details that lie on one larger area, such as the eyes and the mouth of a face, with what lies close round them.
import type { Raster } from '../../picture-file'
import { type Channels, channelsToLab, colourDistance, lightAt } from '../pixels/colour-distance'
import { NO_COLOUR } from '../pixels/growing'
import { seenLevels } from './seen-levels'

/** Of the picture's longer side. What is no detail of the whole picture may hold some: a face in a crowd. */
const LARGEST = [0.13, 0.05]
/** In pixels, with what lies close round it. */
const LARGEST_AREA = 3500
const SMALLEST = 6
/** What is so much lighter or darker than the area that it was counted to was drawn on that, but for the soft edge of another. */
const OTHER_LIGHT = 22
const SOFT_EDGE = 3
/** What lies so close round a detail may be a part of it. */
const CLOSE = 3
/** Of a detail's border, what lies on one colour. And an area of so many pixels: what lies on a nose is a part of that. */
const ON_GROUND = 0.6
const SMALLEST_GROUND = 2500
/** A nose or the line between two fingers is hardly another colour than its ground, and as it was found. Drawn anew, it would be gone. */
const FAINT = 18
const MOSTLY = 0.9
/** In levels of light: a place in a gradient differs from its band's colour, but by no more from what lies close round it. */
const STANDS_OUT = 10

export interface Detail {
  /** Row by row. */
  readonly pixels: readonly number[]
  readonly ground: number
}

export function findDetails(raster: Raster, labels: Uint8Array, colours: readonly Channels[]): Detail[] {
  const { width, height } = raster
  const parts = measuredParts(raster, labels)
  const labs = colours.map(channelsToLab)
  const isFaint = (part: readonly number[], ground: number) => {
    const isShade = labs.map((lab, label) => label !== ground && colourDistance(lab, labs[ground]) < FAINT)
    return part.filter((pixel) => isShade[labels[pixel]]).length > MOSTLY * part.length
  }
  const isTaken = new Uint8Array(labels.length)
  return LARGEST.flatMap((share) => {
    const largest = share * Math.max(width, height)
    const isOdd = oddPixels(raster, labels, colours, (pixel) => parts.lengths[pixel] <= largest)
    for (let pixel = 0; pixel < isOdd.length; pixel++) if (isTaken[pixel]) isOdd[pixel] = 0
    const details: Detail[] = []
    for (let first = isOdd.indexOf(1); first >= 0; first = isOdd.indexOf(1, first + 1)) {
      const { part, length } = takenPart(isOdd, width, first)
      if (part.length < SMALLEST || length > largest) continue
      const detail = detailOf(raster, labels, parts.sizes, part)
      if (!detail || isFaint(part, detail.ground) || isGradient(raster, labels, part, detail)) continue
      for (const pixel of detail.pixels) isTaken[pixel] = 1
      details.push(detail)
    }
    return details
  })
}

function isGradient(
  { pixels }: Raster,
  labels: Uint8Array,
  part: readonly number[],
  { pixels: whole, ground }: Detail,
): boolean {
  if (part.some((pixel) => labels[pixel] !== ground)) return false
  const own = new Set(part)
  const round = whole.filter((pixel) => !own.has(pixel))
  return Math.abs(meanLight(pixels, part) - meanLight(pixels, round)) < STANDS_OUT
}

const meanLight = (levels: Uint8ClampedArray, pixels: readonly number[]): number =>
  pixels.reduce((sum, pixel) => sum + lightAt(levels, pixel * 4), 0) / pixels.length

/** Marks what belongs to small parts, and what was hardly drawn in the colour that it was given. */
function oddPixels(
  { width, height, pixels }: Raster,
  labels: Uint8Array,
  colours: readonly Channels[],
  isSmall: (pixel: number) => boolean,
): Uint8Array {
  const lights = colours.map((colour) => seenLevels(...colour)[0])
  const isAtEdge = (pixel: number): boolean => {
    for (let row = pixel - SOFT_EDGE * width; row <= pixel + SOFT_EDGE * width; row += width)
      for (let near = row - SOFT_EDGE; near <= row + SOFT_EDGE; near++)
        if (labels[near] !== labels[pixel] && !isSmall(near)) return true
    return false
  }
  const isOdd = new Uint8Array(labels.length)
  // a detail never reaches the picture's edge
  const edge = CLOSE + 1
  for (let y = edge; y < height - edge; y++) {
    for (let pixel = y * width + edge; pixel < (y + 1) * width - edge; pixel++) {
      const own = labels[pixel]
      if (own === NO_COLOUR) continue
      const isOther = Math.abs(lightAt(pixels, pixel * 4) - lights[own]) >= OTHER_LIGHT
      if (isSmall(pixel) || (isOther && !isAtEdge(pixel))) isOdd[pixel] = 1
    }
  }
  return isOdd
}

/** What is joined with a marked pixel; its marks are taken away. */
function takenPart(marks: Uint8Array, width: number, first: number) {
  const part = [first]
  marks[first] = 0
  let [left, right] = [width, 0]
  for (const pixel of part) {
    left = Math.min(left, pixel % width)
    right = Math.max(right, pixel % width)
    for (let row = pixel - width; row <= pixel + width; row += width) {
      for (let next = row - 1; next <= row + 1; next++) {
        if (!marks[next]) continue
        marks[next] = 0
        part.push(next)
      }
    }
  }
  const rows = part.reduce(
    ([top, bottom], pixel) => [Math.min(top, pixel), Math.max(bottom, pixel)],
    [first, first],
  )
  const height = Math.floor(rows[1] / width) - Math.floor(rows[0] / width)
  return { part, length: Math.max(right - left, height) }
}

function detailOf(
  { width }: Raster,
  labels: Uint8Array,
  sizes: Uint32Array,
  part: readonly number[],
): Detail | null {
  const pixels = new Set<number>()
  for (const pixel of part)
    for (let row = pixel - CLOSE * width; row <= pixel + CLOSE * width; row += width)
      for (let near = row - CLOSE; near <= row + CLOSE; near++) pixels.add(near)
  if (pixels.size > LARGEST_AREA) return null
  const around = new Map<number, number>()
  let edges = 0
  let largest = 0
  for (const pixel of pixels) {
    for (const next of [pixel - 1, pixel + 1, pixel - width, pixel + width]) {
      if (pixels.has(next)) continue
      edges++
      largest = Math.max(largest, sizes[next])
      around.set(labels[next], (around.get(labels[next]) ?? 0) + 1)
    }
  }
  const [[ground, most]] = [...around].sort((a, b) => b[1] - a[1])
  if (around.has(NO_COLOUR) || most < ON_GROUND * edges || largest < SMALLEST_GROUND) return null
  return { pixels: [...pixels].sort((a, b) => a - b), ground }
}

/** For each pixel the longer side and the pixels of the part of one colour that it belongs to. */
function measuredParts({ width, height }: Raster, labels: Uint8Array) {
  const lengths = new Uint32Array(labels.length)
  const sizes = new Uint32Array(labels.length)
  const part = new Int32Array(labels.length)
  const isSeen = new Uint8Array(labels.length)
  for (let first = 0; first < labels.length; first++) {
    if (isSeen[first]) continue
    const own = labels[first]
    let count = 1
    part[0] = first
    isSeen[first] = 1
    let [left, right, top, bottom] = [width, 0, height, 0]
    for (let i = 0; i < count; i++) {
      const pixel = part[i]
      const x = pixel % width
      const y = (pixel - x) / width
      if (x < left) left = x
      if (x > right) right = x
      if (y < top) top = y
      if (y > bottom) bottom = y
      for (let way = 0; way < 4; way++) {
        const next = way === 0 ? pixel - 1 : way === 1 ? pixel + 1 : way === 2 ? pixel - width : pixel + width
        if ((way === 0 && x === 0) || (way === 1 && x === width - 1) || isSeen[next] !== 0) continue
        if (labels[next] !== own) continue
        isSeen[next] = 1
        part[count++] = next
      }
    }
    // what the picture's edge cuts off goes on beyond it
    const isCutOff = left === 0 || top === 0 || right === width - 1 || bottom === height - 1
    const length = isCutOff ? Math.max(width, height) : Math.max(right - left, bottom - top)
    for (let i = 0; i < count; i++) {
      lengths[part[i]] = length
      sizes[part[i]] = count
    }
  }
  return { lengths, sizes }
}
