// A small detail as the picture shows it, with as much round it as its blur reaches.
import type { Raster } from '../../picture-file'
import type { Channels } from '../pixels/colour-distance'
import { NO_COLOUR } from '../pixels/growing'
import { type Bell, type Blur, bellOf, blurred } from './detail-blur'
import type { Detail } from './found-details'
import { seenLevels } from './seen-levels'

/** In levels of light: where the ground differs so much from its colour, it is a gradient. */
const OTHER_GROUND = 10

export class SeenDetail {
  readonly width: number
  /** One for each level: light, blue and red. */
  readonly bells: readonly Bell[]
  /** The levels of the picture, as they are and blurred once more. */
  readonly picture: readonly Float64Array[]
  readonly blurred: readonly Float64Array[]
  readonly labels: Uint8Array
  /** Where the detail's own pixels are among them. */
  readonly places: Int32Array
  readonly ground: number
  /** The colours that it touches, the ground's first. */
  readonly around: readonly number[]

  constructor({ width, height, pixels }: Raster, labels: Uint8Array, detail: Detail, blur: Blur) {
    const [light, hue] = [bellOf(blur.light), bellOf(blur.hue)]
    this.bells = [light, hue, hue]
    this.ground = detail.ground
    const reach = 2 * Math.max(light.reach, hue.reach)
    const columns = detail.pixels.map((pixel) => pixel % width)
    const left = columns.reduce((least, x) => Math.min(least, x)) - reach
    const right = columns.reduce((most, x) => Math.max(most, x)) + reach
    const top = Math.floor(detail.pixels[0] / width) - reach
    const bottom = Math.floor(detail.pixels[detail.pixels.length - 1] / width) + reach
    this.width = right - left + 1
    const size = this.width * (bottom - top + 1)
    this.picture = this.bells.map(() => new Float64Array(size))
    this.labels = new Uint8Array(size)
    // beyond the picture its border goes on
    for (let y = top, i = 0; y <= bottom; y++) {
      const row = Math.max(0, Math.min(height - 1, y)) * width
      for (let x = left; x <= right; x++, i++) {
        const pixel = row + Math.max(0, Math.min(width - 1, x))
        const at = pixel * 4
        const seen = seenLevels(pixels[at], pixels[at + 1], pixels[at + 2])
        for (let level = 0; level < 3; level++) this.picture[level][i] = seen[level]
        this.labels[i] = labels[pixel] === NO_COLOUR ? detail.ground : labels[pixel]
      }
    }
    this.blurred = this.picture.map((levels, level) => blurred(levels, this.width, this.bells[level].once))
    this.places = Int32Array.from(
      detail.pixels,
      (pixel, i) => (Math.floor(pixel / width) - top) * this.width + columns[i] - left,
    )
    this.around = this.#coloursAround()
  }

  /** Those of the ground close to the detail, if it's a gradient that has `own` only as a whole. */
  groundLevels(own: Channels): Channels {
    const around = this.#placesAround().filter((i) => this.labels[i] === this.ground)
    const mean = (level: number) =>
      around.reduce((sum, i) => sum + this.picture[level][i], 0) / (around.length || 1)
    return Math.abs(mean(0) - own[0]) < OTHER_GROUND ? own : [mean(0), mean(1), mean(2)]
  }

  #coloursAround(): number[] {
    return [...new Set([this.ground, ...this.#placesAround().map((i) => this.labels[i])])]
  }

  #placesAround(): number[] {
    const own = new Set(this.places)
    return [...own]
      .flatMap((i) => [i - 1, i + 1, i - this.width, i + this.width])
      .filter((next) => !own.has(next))
  }
}
