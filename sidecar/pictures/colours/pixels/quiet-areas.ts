// Areas of a picture where nothing changes but the dirt of compression. Their means tell more than any pixel.
import type { Lab } from '../../../../src/shared/threads/colour'
import type { Raster } from '../../picture-file'
import { type Channels, channelsToLab } from './colour-distance'
import { levelDifference } from './grain'

/** From one side of a quiet pixel to the other the picture changes by no more levels than this. */
const QUIET = 4
/** A blurred border between two tones is as quiet, but leads farther from the full colour of either, in levels. */
const ONE_TONE = 4
/** In pixels. What is smaller has no sure mean. */
const SMALLEST_AREA = 24
/** In levels: what is so near to the mean of an area counts as even. */
const EVEN = 5
/** Of all pixels, what has one colour to the last level where that was drawn: as much as the smallest tone that counts. */
const FULL_SHARE = 0.001
/** In levels: whatever is quiet belongs to the area. */
const ANY = 255
/** What is known of a pixel; 0 where it isn't quiet. */
const QUIET_PIXEL = 1
const SEEN = 2

export interface Area {
  readonly colour: Channels
  readonly lab: Lab
  readonly pixels: number
  /** In pixels: of a strip its width, of a disc half of it. */
  readonly breadth: number
  /** The share of its pixels that have one colour to the last level. */
  readonly exact: number
  /** The share that is near to its mean; 0 where it only goes as far as one tone does. */
  readonly even: number
}

interface QuietAreas {
  readonly areas: readonly Area[]
  /** The area that each pixel belongs to; -1 where none does. */
  readonly areaAt: Int32Array
}

function quietPixels({ width, height, pixels }: Raster): Uint8Array {
  const isQuiet = new Uint8Array(width * height)
  const words = new Uint32Array(pixels.buffer, pixels.byteOffset, isQuiet.length)
  const isEven = (pixel: number, step: number): boolean => {
    if (words[pixel - step] === words[pixel + step]) return true
    return levelDifference(pixels, (pixel - step) * 4, (pixel + step) * 4) <= QUIET
  }
  for (let y = 1; y < height - 1; y++) {
    for (let pixel = y * width + 1; pixel < (y + 1) * width - 1; pixel++)
      if (pixels[pixel * 4 + 3] === 255 && isEven(pixel, 1) && isEven(pixel, width))
        isQuiet[pixel] = QUIET_PIXEL
  }
  return isQuiet
}

/** Tells whether many quiet pixels have the same colour to the last level: compression leaves the middle of a drawn area so. */
function fullColours({ pixels }: Raster, isQuiet: Uint8Array): (pixel: number) => boolean {
  const words = new Uint32Array(pixels.buffer, pixels.byteOffset, isQuiet.length)
  const counts = new Map<number, number>()
  for (let pixel = 0; pixel < isQuiet.length; ) {
    const first = pixel
    const word = words[first]
    while (pixel < isQuiet.length && isQuiet[pixel] === QUIET_PIXEL && words[pixel] === word) pixel++
    if (pixel > first) counts.set(word, (counts.get(word) ?? 0) + pixel - first)
    else pixel++
  }
  const least = FULL_SHARE * isQuiet.length
  const full = new Set([...counts].filter(([, count]) => count >= least).map(([word]) => word))
  return (pixel) => full.has(words[pixel])
}

/** Where nothing changes but the dirt of compression. */
export function quietAreas(raster: Raster): QuietAreas {
  const { width, pixels } = raster
  const isQuiet = quietPixels(raster)
  const words = new Uint32Array(pixels.buffer, pixels.byteOffset, isQuiet.length)
  const areaAt = new Int32Array(isQuiet.length).fill(-1)
  const areas: Area[] = []
  const part = new Int32Array(isQuiet.length)
  const steps = [-1, 1, -width, width]
  const mostInOneColour = (pixels: Int32Array, count: number): number => {
    const counts = new Map<number, number>()
    let most = 0
    for (let i = 0; i < count; ) {
      const from = i
      const word = words[pixels[i]]
      while (i < count && words[pixels[i]] === word) i++
      const found = (counts.get(word) ?? 0) + i - from
      counts.set(word, found)
      most = Math.max(most, found)
    }
    return most
  }
  const evenPixels = (area: Int32Array, [red, green, blue]: Channels): number => {
    let even = 0
    for (const pixel of area) {
      const at = pixel * 4
      const isEven =
        Math.abs(pixels[at] - red) <= EVEN &&
        Math.abs(pixels[at + 1] - green) <= EVEN &&
        Math.abs(pixels[at + 2] - blue) <= EVEN
      if (isEven) even++
    }
    return even
  }
  /** The area round a pixel, as far as it is quiet, and no more than `within` levels from the colour there. */
  const addArea = (first: number, within: number) => {
    let count = 1
    part[0] = first
    isQuiet[first] = SEEN
    let red = 0
    let green = 0
    let blue = 0
    let edges = 0
    for (let i = 0; i < count; i++) {
      const pixel = part[i]
      red += pixels[pixel * 4]
      green += pixels[pixel * 4 + 1]
      blue += pixels[pixel * 4 + 2]
      for (let side = 0; side < 4; side++) {
        const next = pixel + steps[side]
        if (isQuiet[next] === 0) edges++
        if (isQuiet[next] !== QUIET_PIXEL) continue
        if (levelDifference(pixels, first * 4, next * 4) > within) {
          edges++
          continue
        }
        isQuiet[next] = SEEN
        part[count++] = next
      }
    }
    if (count < SMALLEST_AREA) return
    for (let i = 0; i < count; i++) areaAt[part[i]] = areas.length
    const exact = mostInOneColour(part, count)
    const colour: Channels = [Math.round(red / count), Math.round(green / count), Math.round(blue / count)]
    areas.push({
      colour,
      lab: channelsToLab(colour),
      pixels: count,
      breadth: (2 * count) / edges,
      exact: exact / count,
      even: within === ANY ? evenPixels(part.subarray(0, count), colour) / count : 0,
    })
  }
  const isFull = fullColours(raster, isQuiet)
  for (let pixel = 0; pixel < isQuiet.length; pixel++)
    if (isQuiet[pixel] === QUIET_PIXEL && isFull(pixel)) addArea(pixel, ONE_TONE)
  for (let pixel = 0; pixel < isQuiet.length; pixel++) if (isQuiet[pixel] === QUIET_PIXEL) addArea(pixel, ANY)
  return { areas, areaAt }
}
