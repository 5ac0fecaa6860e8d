// A small drawing as it was before it was made small and compressed, at twice its size. Eyes, mouths and letters of a few pixels get
// their colours and clear edges back, and the dirt that compression left round everything is gone.
import { levelDifference } from '../colours/pixels/grain'
import type { Raster } from '../picture-file'
import { withColoursBeneath } from './colours-beneath'
import { LEVEL } from './learnt-layers'
import { type Places, throughNetwork } from './network'

/** Pixels of a place along each side: in the picture, and in the one that is made. */
const SEEN = 2
const MADE = 4
const COLOURS = 3
/** The picture goes on beyond its border, by so many places: twice as many change nothing. */
const MARGIN = 4
/** Neighbouring pixels of a plain area differ by no more levels, which is rounding: there is nothing to restore. */
const PLAIN = 2

export function restoredPicture(raster: Raster): Raster {
  const picture = withColoursBeneath(raster)
  const columns = Math.ceil(picture.width / SEEN) + 2 * MARGIN
  const rows = Math.ceil(picture.height / SEEN) + 2 * MARGIN
  const far = stepsTo(detailedPlaces(picture, columns, rows), columns)
  const made = throughNetwork(columns, rows, far, (read) => readPixels(picture, read))
  return enlarged(picture, made, far)
}

/** Each pixel lies between the nearest four of the picture, and is changed by what was made for it. */
function enlarged({ width, height, pixels }: Raster, made: Places, far: Uint8Array): Raster {
  const result = new Uint8ClampedArray(16 * width * height)
  const rowLevels = new Int32Array(4 * width)
  for (let y = 0, at = 0; y < 2 * height; y++) {
    const near = (y >> 1) * 4 * width
    const next = Math.max(0, Math.min(height - 1, (y >> 1) + (y % 2 ? 1 : -1))) * 4 * width
    for (let i = 0; i < rowLevels.length; i++) rowLevels[i] = 3 * pixels[near + i] + pixels[next + i]
    const row = Math.floor(y / MADE) + MARGIN
    for (let x = 0; x < 2 * width; x++, at += 4) {
      const column = (x >> 1) * 4
      const beside = Math.max(0, Math.min(width - 1, (x >> 1) + (x % 2 ? 1 : -1))) * 4
      const smooth = (i: number) => (3 * rowLevels[column + i] + rowLevels[beside + i]) / 16
      const place = Math.floor(x / MADE) + MARGIN
      const isPlain = far[row * made.width + place] > 0
      const change = made.at(place, row) + (y % MADE) * MADE + (x % MADE)
      for (let i = 0; i < COLOURS; i++)
        result[at + i] = isPlain ? smooth(i) : smooth(i) + made.numbers[change + i * MADE ** 2] / LEVEL
      result[at + COLOURS] = smooth(COLOURS)
    }
  }
  return { width: 2 * width, height: 2 * height, pixels: result }
}

function readPixels({ width, height, pixels }: Raster, read: Places) {
  for (let y = 0; y < read.height * SEEN; y++) {
    const row = Math.max(0, Math.min(height - 1, y - MARGIN * SEEN)) * width
    for (let x = 0; x < read.width * SEEN; x++) {
      const pixel = row + Math.max(0, Math.min(width - 1, x - MARGIN * SEEN))
      const value = read.at(x >> 1, y >> 1) + (y % SEEN) * SEEN + (x % SEEN)
      for (let colour = 0; colour < COLOURS; colour++)
        read.numbers[value + colour * SEEN ** 2] = pixels[pixel * 4 + colour] * LEVEL
    }
  }
}

function detailedPlaces({ width, height, pixels }: Raster, columns: number, rows: number): Uint8Array {
  const places = new Uint8Array(columns * rows)
  for (let y = 0, pixel = 0; y < height; y++) {
    const row = ((y >> 1) + MARGIN) * columns + MARGIN
    for (let x = 0; x < width; x++, pixel++) {
      const differs = (other: number) => levelDifference(pixels, pixel * 4, other * 4) > PLAIN
      if ((x > 0 && differs(pixel - 1)) || (y > 0 && differs(pixel - width))) places[row + (x >> 1)] = 1
    }
  }
  return places
}

/** From each place to the nearest marked one, also across corners; at most 255. */
function stepsTo(marked: Uint8Array, columns: number): Uint8Array {
  const steps = marked.map((mark) => (mark ? 0 : 255))
  const follow = (place: number, before: -1 | 1) => {
    const x = place % columns
    const row = place + before * columns
    const left = x > 0 ? -1 : 0
    const right = x < columns - 1 ? 1 : 0
    // beyond the first and the last row there is nothing to compare with
    for (const other of [place + (before < 0 ? left : right), row + left, row, row + right])
      if (steps[other] + 1 < steps[place]) steps[place] = steps[other] + 1
  }
  for (let place = 0; place < steps.length; place++) follow(place, -1)
  for (let place = steps.length - 1; place >= 0; place--) follow(place, 1)
  return steps
}
