import type { Lab } from '../../../../src/shared/threads/colour'
import type { Raster } from '../../picture-file'
import { type Channels, channelsToLab, colourBetween, colourDistance } from './colour-distance'
import { levelDifference } from './grain'
import { CLEAR, EXTREME, FLAT } from './pixel-kinds'

/** A pixel has a colour of the palette when it is so near to it. */
const TRUE_COLOUR = 8
/** In a drawing this share of the flat pixels has nearly exactly such a colour, in a photo fewer do. One in seven is asked. */
const DRAWN = 0.9
const EXACT_COLOUR = 4
const SAMPLED = 7
/** The pixels of an area are hardly more different from those beside them, in levels. */
const EVEN = 24

/** The pixels of a picture beside the colours that were found in it. */
export class SeenPixels {
  readonly labs: readonly Lab[]
  readonly #known = new Map<number, { lab: Lab; nearest: number }>()

  constructor(
    readonly raster: Raster,
    readonly kinds: Uint8Array,
    readonly labels: Uint8Array,
    readonly colours: readonly Channels[],
  ) {
    this.labs = colours.map(channelsToLab)
  }

  channels(pixel: number): Channels {
    const { pixels } = this.raster
    return [pixels[pixel * 4], pixels[pixel * 4 + 1], pixels[pixel * 4 + 2]]
  }

  mean(pixels: readonly number[]): Channels {
    const levels = this.raster.pixels
    const mean = (channel: number) =>
      Math.round(pixels.reduce((sum, pixel) => sum + levels[pixel * 4 + channel], 0) / pixels.length)
    return [mean(0), mean(1), mean(2)]
  }

  /** Its colour, and how far that is from the nearest of the palette. */
  look(pixel: number): { readonly lab: Lab; readonly nearest: number } {
    const [r, g, b] = this.channels(pixel)
    const key = (r << 16) | (g << 8) | b
    let found = this.#known.get(key)
    if (!found) {
      const lab = channelsToLab([r, g, b])
      found = { lab, nearest: Math.min(...this.labs.map((other) => colourDistance(lab, other))) }
      this.#known.set(key, found)
    }
    return found
  }

  isDrawing(): boolean {
    let flat = 0
    let exact = 0
    for (let pixel = 0; pixel < this.labels.length; pixel += SAMPLED) {
      if (this.kinds[pixel] !== FLAT) continue
      flat++
      if (this.look(pixel).nearest < EXACT_COLOUR) exact++
    }
    return exact >= DRAWN * flat
  }

  /** The colours of the palette that are seen within reach of a pixel; null beside cloth. */
  coloursNear(pixel: number, reach: number): ReadonlySet<number> | null {
    const { kinds, labels } = this
    const { width } = this.raster
    const near = new Set<number>()
    const x = pixel % width
    for (let row = pixel - reach * width; row <= pixel + reach * width; row += width) {
      if (row < x || row >= labels.length) continue
      for (let other = row - Math.min(x, reach); other <= row + Math.min(width - 1 - x, reach); other++) {
        if (kinds[other] === CLEAR) return null
        if (!near.has(labels[other]) && this.look(other).nearest < TRUE_COLOUR) near.add(labels[other])
      }
    }
    return near
  }

  /** Whether a colour lies between two of the palette that are seen within reach of a pixel, or beside cloth. */
  isMixture(pixel: number, own: Channels, reach: number, within: number): boolean {
    const { colours } = this
    const near = this.coloursNear(pixel, reach)
    if (!near) return true
    const sides = [...near]
    return sides.some((one, i) =>
      sides.slice(i + 1).some((other) => colourBetween(colours[one], colours[other], own).off < within),
    )
  }

  /** In the middle of an area or a line: an edge changes from pixel to pixel. */
  showsColour(pixel: number): boolean {
    const { width, pixels } = this.raster
    return (
      this.kinds[pixel] === EXTREME ||
      [1, -1, width, -width].every((step) => levelDifference(pixels, pixel * 4, (pixel + step) * 4) < EVEN)
    )
  }
}
