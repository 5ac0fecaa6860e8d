// The area of a picture that somebody points at: everything round that place that has nearly its colour.
import { median } from '../../../../shared/median'
import type { PixelMap } from '../picture-edges'

export interface AnalysedPicture {
  readonly width: number
  readonly height: number
  /** L, a and b of each pixel in turn. */
  readonly lab: Float32Array
  readonly gradient: PixelMap
}

export const OUTSIDE = 0
/** Of the clicked colour. */
export const INSIDE = 1
/** On the soft edge round it. */
export const ON_EDGE = 2
// While the area is looked for: near enough in colour, and not.
const OPEN = 3
const REFUSED = 4

type Colour = readonly number[]

export interface PictureArea {
  readonly tolerance: number
  /** The colour that was looked for. */
  readonly seed: Colour
  /** Of the picture. */
  readonly width: number
  readonly height: number
  /** One of the values above for each pixel of the picture. */
  readonly mask: Uint8Array
  /** The pixels that the area reaches, the last ones included. */
  readonly minX: number
  readonly minY: number
  readonly maxX: number
  readonly maxY: number
  readonly count: number
  /** Where the area ends, and some pixels near to that. */
  readonly rim: readonly number[]
  /** Tells the area from every other one of the picture: the first pixel of its colour belongs to no other. */
  readonly key: string
}

/** The colour is looked for so many pixels round the place: dirt on it doesn't matter then. */
const SEED_REACH = 2
/** So many of the pixels round a speck belong to the area, and so does that. */
const ROUND_SPECK = 7
/** How many pixels of a soft edge belong to the area at most. */
const EDGE_PX = 4

export const areaHas = ({ width, height, mask }: PictureArea, x: number, y: number): boolean =>
  x >= 0 && y >= 0 && x < width && y < height && mask[Math.floor(y) * width + Math.floor(x)] !== OUTSIDE

/** What is looked for at a place: dirt on it doesn't matter. */
export function colourAt(picture: AnalysedPicture, x: number, y: number): Colour {
  const near = pixelsRound(picture, Math.floor(x), Math.floor(y))
  return [0, 1, 2].map((channel) => median(near.map((pixel) => picture.lab[pixel * 3 + channel])))
}

/** Null beside the picture. */
export function floodArea(
  picture: AnalysedPicture,
  x: number,
  y: number,
  tolerance: number,
): PictureArea | null {
  const { width, height, lab, gradient } = picture
  const [column, row] = [Math.floor(x), Math.floor(y)]
  if (column < 0 || row < 0 || column >= width || row >= height) return null

  const mask = new Uint8Array(width * height)
  const seed = colourAt(picture, x, y)
  const [seedL, seedA, seedB] = seed
  const most = tolerance * tolerance
  const refused: number[] = []
  /** Each pixel is looked at from several sides, and judged once. */
  const judge = (pixel: number): number => {
    const l = lab[pixel * 3] - seedL
    const a = lab[pixel * 3 + 1] - seedA
    const b = lab[pixel * 3 + 2] - seedB
    if (l * l + a * a + b * b <= most) mask[pixel] = OPEN
    else {
      mask[pixel] = REFUSED
      refused.push(pixel)
    }
    return mask[pixel]
  }
  const distance = (pixel: number) => ((pixel % width) - column) ** 2 + (Math.floor(pixel / width) - row) ** 2
  const [start] = pixelsRound(picture, column, row)
    .filter((pixel) => judge(pixel) === OPEN)
    .sort((p, q) => distance(p) - distance(q) || p - q)
  if (start === undefined) return null

  let [minX, minY, maxX, maxY, count] = [width, height, -1, -1, 0]
  let first = start
  const reach = (pixel: number) => {
    const [x, y] = [pixel % width, Math.floor(pixel / width)]
    if (x < minX) minX = x
    if (x > maxX) maxX = x
    if (y < minY) minY = y
    if (y > maxY) maxY = y
  }

  // Whole stretches of rows are filled at a time. The border is made of pixels beside one that has another colour.
  let border: number[] = []
  const waiting = [start]
  for (let pixel = waiting.pop(); pixel !== undefined; pixel = waiting.pop()) {
    if (mask[pixel] === INSIDE) continue
    const rowStart = pixel - (pixel % width)
    const rowEnd = rowStart + width - 1
    let left = pixel
    let right = pixel
    while (left > rowStart && (mask[left - 1] || judge(left - 1)) === OPEN) left--
    while (right < rowEnd && (mask[right + 1] || judge(right + 1)) === OPEN) right++
    mask.fill(INSIDE, left, right + 1)
    count += right - left + 1
    if (left < first) first = left
    reach(left)
    reach(right)
    if (left > rowStart) border.push(left)
    if (right < rowEnd) border.push(right)
    for (const step of [-width, width]) {
      if (left + step < 0 || left + step >= mask.length) continue
      let before = REFUSED
      for (let at = left; at <= right; at++) {
        const state = mask[at + step] || judge(at + step)
        if (state === REFUSED) border.push(at)
        else if (state === OPEN && before !== OPEN) waiting.push(at + step)
        before = state
      }
    }
  }
  for (const pixel of refused) mask[pixel] = OUTSIDE

  const key = [tolerance, first, count].join()
  const rim = [border]
  const strangeness = (pixel: number) =>
    (lab[pixel * 3] - seedL) ** 2 + (lab[pixel * 3 + 1] - seedA) ** 2 + (lab[pixel * 3 + 2] - seedB) ** 2
  /** Whether a pixel is nearer to the area's colour than half-way to something close by: between two tips it isn't. */
  const isMostlyInside = (pixel: number) => {
    const twiceAsFar = 4 * strangeness(pixel)
    const [x, y] = [pixel % width, Math.floor(pixel / width)]
    const [left, right] = [Math.max(0, x - EDGE_PX), Math.min(width - 1, x + EDGE_PX)]
    for (let row = Math.max(0, y - EDGE_PX); row <= Math.min(height - 1, y + EDGE_PX); row++)
      for (let near = row * width + left; near <= row * width + right; near++)
        if (strangeness(near) > twiceAsFar) return true
    return false
  }
  const isSpeck = (pixel: number) =>
    neighbours(pixel, width, height).filter((next) => mask[next]).length >= ROUND_SPECK
  // A soft edge belongs to the area as far as it grows steeper, and never down its far side.
  for (let layer = 0; layer < EDGE_PX && border.length; layer++) {
    const claimed: number[] = []
    for (const pixel of border) {
      const steepness = gradient.values[pixel]
      for (const next of neighbours(pixel, width, height)) {
        if (mask[next] || gradient.values[next] < steepness) continue
        if (!isMostlyInside(next) && !isSpeck(next)) continue
        mask[next] = ON_EDGE
        count++
        reach(next)
        claimed.push(next)
      }
    }
    rim.push(claimed)
    border = claimed
  }
  return { tolerance, seed, width, height, mask, minX, minY, maxX, maxY, count, rim: rim.flat(), key }
}

function pixelsRound({ width, height }: AnalysedPicture, column: number, row: number): number[] {
  const pixels: number[] = []
  for (let y = Math.max(0, row - SEED_REACH); y <= Math.min(height - 1, row + SEED_REACH); y++) {
    for (let x = Math.max(0, column - SEED_REACH); x <= Math.min(width - 1, column + SEED_REACH); x++)
      pixels.push(y * width + x)
  }
  return pixels
}

function neighbours(pixel: number, width: number, height: number): number[] {
  const [x, y] = [pixel % width, Math.floor(pixel / width)]
  const found: number[] = []
  for (let row = Math.max(0, y - 1); row <= Math.min(height - 1, y + 1); row++) {
    for (let column = Math.max(0, x - 1); column <= Math.min(width - 1, x + 1); column++)
      if (row !== y || column !== x) found.push(row * width + column)
  }
  return found
}
