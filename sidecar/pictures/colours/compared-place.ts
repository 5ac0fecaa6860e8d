// A place of a compressed picture beside what was found there, compressed in the same way.
import { compressedAgain, type Levels } from '../compression/compressed-again'
import type { JpegSteps } from '../compression/jpeg-steps'
import type { Raster } from '../picture-file'
import { type Channels, lightOf } from './pixels/colour-distance'

/** A picture's pixels, and which colour each was found to have. */
export interface DrawnAreas {
  readonly raster: Raster
  readonly labels: Uint8Array
  readonly colours: readonly Channels[]
}

/** Along each side, in pixels of the picture: a JPEG keeps one hue for two by two pixels, in blocks of eight of those. */
export const BLOCK = 16
/** So far round a piece the picture is compared, in pixels: as wide as the soft edges there. */
const ROUND = 3
/** Where in a pixel its colour is looked for: in the middle of each quarter, as the areas have up to four pixels for one. */
const WITHIN = [0.25, 0.75]
/** What a clear place is compressed as. */
const PAGE: Channels = [255, 255, 255]

/** The blocks round a piece, in the picture and as they are drawn. */
export class ComparedPlace {
  readonly #steps: JpegSteps
  readonly #areas: DrawnAreas
  readonly #width: number
  readonly #seen: Levels
  /** The pixels that are compared. */
  readonly #near: readonly number[]
  /** Which pixels of the areas each pixel shows. */
  readonly #shown: Int32Array

  constructor(picture: Raster, steps: JpegSteps, areas: DrawnAreas, pixels: readonly number[]) {
    const { raster } = areas
    const scale = raster.width / picture.width
    const held = (place: number, count: number) => Math.max(0, Math.min(count - 1, place))
    const places = pixels.map((pixel) => ({
      x: Math.floor((pixel % raster.width) / scale),
      y: Math.floor(Math.floor(pixel / raster.width) / scale),
    }))
    const blocks = (along: readonly number[]) => {
      const [least, most] = along.reduce(
        ([a, b], place) => [Math.min(a, place), Math.max(b, place)],
        [Infinity, 0],
      )
      const first = Math.floor((least - ROUND) / BLOCK) * BLOCK
      return { first, count: Math.ceil((most + ROUND + 1 - first) / BLOCK) * BLOCK }
    }
    const [columns, rows] = [blocks(places.map(({ x }) => x)), blocks(places.map(({ y }) => y))]
    this.#steps = steps
    this.#areas = areas
    this.#width = columns.count
    const near = new Set<number>()
    for (const { x, y } of places) {
      for (let row = y - ROUND; row <= y + ROUND; row++)
        for (let column = x - ROUND; column <= x + ROUND; column++)
          if (row === held(row, picture.height) && column === held(column, picture.width))
            near.add((row - rows.first) * this.#width + column - columns.first)
    }
    this.#near = [...near]
    const size = columns.count * rows.count
    this.#shown = new Int32Array(WITHIN.length ** 2 * size)
    const seen = new Int32Array(size)
    for (let i = 0, at = 0; i < size; i++) {
      const x = held(columns.first + (i % this.#width), picture.width)
      const y = held(rows.first + Math.floor(i / this.#width), picture.height)
      seen[i] = (y * picture.width + x) * 4
      for (const down of WITHIN)
        for (const along of WITHIN)
          this.#shown[at++] = Math.floor((y + down) * scale) * raster.width + Math.floor((x + along) * scale)
    }
    const { pixels: levels } = picture
    this.#seen = this.#levels((i) => [levels[seen[i]], levels[seen[i] + 1], levels[seen[i] + 2]], size)
  }

  /** How far the areas, compressed as the picture was, are from it. */
  difference(): number {
    const { labels, colours } = this.#areas
    const samples = WITHIN.length ** 2
    const drawn = this.#levels((i) => {
      let [red, green, blue] = [0, 0, 0]
      for (let at = i * samples; at < (i + 1) * samples; at++) {
        const colour = colours[labels[this.#shown[at]]] ?? PAGE
        red += colour[0]
        green += colour[1]
        blue += colour[2]
      }
      return [red / samples, green / samples, blue / samples]
    }, this.#seen.light.length)
    const again = compressedAgain(drawn, this.#steps)
    const off = (one: Levels, other: Levels, i: number) =>
      (one.light[i] - other.light[i]) ** 2 +
      (one.hues[0][i] - other.hues[0][i]) ** 2 +
      (one.hues[1][i] - other.hues[1][i]) ** 2
    return Math.sqrt(this.#near.reduce((sum, i) => sum + off(again, this.#seen, i), 0))
  }

  #levels(colourAt: (i: number) => Channels, size: number): Levels {
    const light = new Float64Array(size)
    const hues = [new Float64Array(size), new Float64Array(size)] as const
    for (let i = 0; i < size; i++) {
      const colour = colourAt(i)
      light[i] = lightOf(colour)
      hues[0][i] = 128 + (colour[2] - light[i]) / 1.772
      hues[1][i] = 128 + (colour[0] - light[i]) / 1.402
    }
    return { width: this.#width, light, hues }
  }
}
