// The area of a picture that somebody points at: everything round that place that has nearly its colour.
import type { PixelMap } from '../../backdrop/picture-edges'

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

export interface PictureArea {
  readonly tolerance: number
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
  /** Tells the area from every other one of the picture: the first pixel of its colour belongs to no other. */
  readonly key: string
}

/** The colour is looked for so many pixels round the place: dirt on it doesn't matter then. */
const SEED_REACH = 2
/** How many pixels of a soft edge belong to the area. */
const EDGE_PX = 3

export const areaHas = ({ width, height, mask }: PictureArea, x: number, y: number): boolean =>
  x >= 0 && y >= 0 && x < width && y < height && mask[Math.floor(y) * width + Math.floor(x)] !== OUTSIDE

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

  const near = pixelsRound(picture, column, row)
  const [seedL, seedA, seedB] = [0, 1, 2].map((channel) =>
    median(near.map((pixel) => lab[pixel * 3 + channel])),
  )
  const most = tolerance * tolerance
  /** 1 for a pixel that is near enough in colour, 2 for one that isn't: each is looked at from several sides. */
  const judged = new Uint8Array(width * height)
  const isWithin = (pixel: number): boolean => {
    if (!judged[pixel]) {
      const l = lab[pixel * 3] - seedL
      const a = lab[pixel * 3 + 1] - seedA
      const b = lab[pixel * 3 + 2] - seedB
      judged[pixel] = l * l + a * a + b * b <= most ? 1 : 2
    }
    return judged[pixel] === 1
  }
  const distance = (pixel: number) => ((pixel % width) - column) ** 2 + (Math.floor(pixel / width) - row) ** 2
  const [start] = near.filter(isWithin).sort((p, q) => distance(p) - distance(q) || p - q)
  if (start === undefined) return null

  const mask = new Uint8Array(width * height)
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
    if (mask[pixel]) continue
    const rowStart = pixel - (pixel % width)
    const rowEnd = rowStart + width - 1
    let left = pixel
    let right = pixel
    while (left > rowStart && isWithin(left - 1)) left--
    while (right < rowEnd && isWithin(right + 1)) right++
    mask.fill(INSIDE, left, right + 1)
    count += right - left + 1
    if (left < first) first = left
    reach(left)
    reach(right)
    if (left > rowStart) border.push(left)
    if (right < rowEnd) border.push(right)
    for (const step of [-width, width]) {
      if (left + step < 0 || left + step >= mask.length) continue
      let wasOpen = false
      for (let at = left; at <= right; at++) {
        const isTaken = mask[at + step] !== OUTSIDE
        const isOpen = !isTaken && isWithin(at + step)
        if (isOpen && !wasOpen) waiting.push(at + step)
        if (!isOpen && !isTaken) border.push(at)
        wasOpen = isOpen
      }
    }
  }

  const key = [tolerance, first, count].join()
  // A soft edge belongs to the area as far as it grows steeper, and never down its far side.
  for (let layer = 0; layer < EDGE_PX && border.length; layer++) {
    const claimed: number[] = []
    for (const pixel of border) {
      const steepness = gradient.values[pixel]
      for (const next of neighbours(pixel, width, height)) {
        if (mask[next] || gradient.values[next] < steepness) continue
        mask[next] = ON_EDGE
        count++
        reach(next)
        claimed.push(next)
      }
    }
    border = claimed
  }
  return { tolerance, width, height, mask, minX, minY, maxX, maxY, count, key }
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

/** Of an even number of values, the upper one of the two in the middle. */
export const median = (values: readonly number[]): number =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)]
