// A small drawing as it was before it was made small and compressed, at twice its size. Eyes, mouths and letters of a few pixels get
// their colours and clear edges back, and the dirt that compression left round everything is gone.
import { levelDifference } from '../colours/grain'
import type { Raster } from '../picture-file'
import { type Places, throughNetwork } from './network'

/** Pixels of a place along each side: in the picture, and in the one that is made. */
const SEEN = 2
const MADE = 4
const COLOURS = 3
/** The picture goes on beyond its border, by so many places. */
const MARGIN = 4
/** Neighbouring pixels of a plain area differ by no more levels: there is nothing to restore. */
const PLAIN = 2

export function restoredPicture(picture: Raster): Raster {
  const width = Math.ceil(picture.width / SEEN) + 2 * MARGIN
  const height = Math.ceil(picture.height / SEEN) + 2 * MARGIN
  const far = stepsTo(detailedPlaces(picture, width, height), width)
  const made = throughNetwork(width, height, far, (read) => readPixels(picture, read))
  const result = { width: picture.width * 2, height: picture.height * 2 }
  const pixels = new Uint8ClampedArray(result.width * result.height * 4)
  for (let y = 0, at = 0; y < result.height; y++) {
    const row = Math.floor(y / MADE) + MARGIN
    for (let x = 0; x < result.width; x++, at += 4) {
      const column = Math.floor(x / MADE) + MARGIN
      const isPlain = far[row * width + column] > 0
      const value = made.at(column, row) + (y % MADE) * MADE + (x % MADE)
      for (let colour = 0; colour < COLOURS; colour++) {
        const change = isPlain ? 0 : made.floats[value + colour * MADE ** 2] * 255
        pixels[at + colour] = enlargedLevel(picture, x, y, colour) + change
      }
      pixels[at + 3] = picture.pixels[((y >> 1) * picture.width + (x >> 1)) * 4 + 3]
    }
  }
  return { ...result, pixels }
}

/** Of a pixel at twice the size, between the nearest four. */
function enlargedLevel({ width, height, pixels }: Raster, x: number, y: number, colour: number): number {
  const column = x >> 1
  const row = (y >> 1) * width
  const beside = Math.max(0, Math.min(width - 1, column + (x % 2 ? 1 : -1)))
  const above = Math.max(0, Math.min(height - 1, (y >> 1) + (y % 2 ? 1 : -1))) * width
  const level = (pixel: number) => pixels[pixel * 4 + colour]
  return (
    (9 * level(row + column) + 3 * (level(row + beside) + level(above + column)) + level(above + beside)) / 16
  )
}

function readPixels({ width, height, pixels }: Raster, read: Places) {
  for (let y = 0; y < read.height * SEEN; y++) {
    const row = Math.max(0, Math.min(height - 1, y - MARGIN * SEEN)) * width
    for (let x = 0; x < read.width * SEEN; x++) {
      const pixel = row + Math.max(0, Math.min(width - 1, x - MARGIN * SEEN))
      const value = read.at(x >> 1, y >> 1) + (y % SEEN) * SEEN + (x % SEEN)
      for (let colour = 0; colour < COLOURS; colour++)
        read.floats[value + colour * SEEN ** 2] = pixels[pixel * 4 + colour] / 255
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
  const follow = (place: number, x: number, before: number) => {
    const row = place + before * columns
    for (const other of [place + before, row, x > 0 ? row - 1 : row, x < columns - 1 ? row + 1 : row])
      if (steps[other] + 1 < steps[place]) steps[place] = steps[other] + 1
  }
  // nothing is marked in the margin, so the first and last places need no look
  for (let place = columns + 1; place < steps.length; place++) follow(place, place % columns, -1)
  for (let place = steps.length - columns - 2; place >= 0; place--) follow(place, place % columns, 1)
  return steps
}
