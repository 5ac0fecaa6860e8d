// A photo falls into hundreds of scraps, and nobody drew any of them. It's sewn in calm areas, each in the thread that most of what
// lies round its pixels is like.
import { hexToLab } from '../../../../src/shared/threads/colour'
import type { ColourAreas } from '../../colours/colour-areas'
import { colourDistance } from '../../colours/pixels/colour-distance'
import { isDrawn } from '../../colours/pixels/exact-colours'
import type { FoundParts } from './parts'
import { type PixelThreads, UNSEWN } from './pixel-threads'

/** A compressed drawing, also one with soft shades, has fewer parts. */
const LEAST_PARTS = 50

export const isPhoto = ({ isExact, picture }: ColourAreas, { areas }: FoundParts): boolean =>
  !isExact && areas.length > LEAST_PARTS && !isDrawn(picture.raster)

/** So much of all edges is bare when figures stand apart on cloth; the tones of a photo lie edge to edge, even of a thing cut out. */
const BARE_SHARE = 0.6

/**
 * Whether a calmed photo shows a drawing whose paper is left out. No tones lie round its strokes: they may shine as those of any
 * drawing.
 */
export function isPhotographedDrawing(map: PixelThreads): boolean {
  const { bare, all } = edgesBetween(map)
  return bare > BARE_SHARE * all
}

/** In sides of the picture. No drawing has longer borders: hair, a weave and a screen of dots do, and a photo that is still restless. */
const LONGEST_BORDERS = { drawing: 150, photo: 60 }

export const isTooFine = (map: PixelThreads, kind: keyof typeof LONGEST_BORDERS): boolean =>
  edgesBetween(map).all > LONGEST_BORDERS[kind] * Math.sqrt(map.pixels.length)

/** How many pixel edges lie between two threads, or between thread and cloth. */
function edgesBetween({ width, pixels }: PixelThreads): { readonly bare: number; readonly all: number } {
  let [bare, all] = [0, 0]
  const look = (pixel: number, beside: number) => {
    if (pixels[pixel] === pixels[beside]) return
    if (pixels[pixel] === UNSEWN || pixels[beside] === UNSEWN) bare++
    all++
  }
  for (let pixel = 0; pixel < pixels.length; pixel++) {
    if (pixel % width) look(pixel, pixel - 1)
    if (pixel >= width) look(pixel, pixel - width)
  }
  return { bare, all }
}

/** Threads that differ less speak for one another, the more so the nearer they are: a meadow gets the middle one of its greens. */
const ALIKE = 18

/** `reach` pixels round each pixel are looked at, twice over. */
export function calmThreads(map: PixelThreads, reach: number): PixelThreads {
  const { width, height, pixels, threads } = map
  const labs = threads.map(({ hex }) => hexToLab(hex))
  const likeness = (a: number, b: number) => {
    if (a === b) return 1
    if (a === UNSEWN || b === UNSEWN) return 0
    return Math.max(0, 1 - colourDistance(labs[a - 1], labs[b - 1]) / ALIKE)
  }
  const calm = new Uint8Array(pixels.length)
  const most = new Float32Array(pixels.length).fill(-1)
  const votes = new Float32Array(pixels.length)
  const line = new Float32Array(Math.max(width, height))
  for (let thread = UNSEWN; thread <= threads.length; thread++) {
    const likes = Array.from({ length: threads.length + 1 }, (_, other) => likeness(thread, other))
    for (let pixel = 0; pixel < pixels.length; pixel++) votes[pixel] = likes[pixels[pixel]]
    for (let pass = 0; pass < 2; pass++) {
      for (let row = 0; row < height; row++) evenOut(votes, row * width, 1, line.subarray(0, width), reach)
      for (let column = 0; column < width; column++)
        evenOut(votes, column, width, line.subarray(0, height), reach)
    }
    for (let pixel = 0; pixel < pixels.length; pixel++) {
      if (votes[pixel] <= most[pixel]) continue
      most[pixel] = votes[pixel]
      calm[pixel] = thread
    }
  }
  return { ...map, pixels: calm }
}

/** Each value of a row or column becomes the mean of those round it. Beyond its ends it goes on as it ends. `line` has room for it. */
function evenOut(values: Float32Array, first: number, step: number, line: Float32Array, reach: number): void {
  const last = line.length - 1
  for (let i = 0; i <= last; i++) line[i] = values[first + i * step]
  let sum = line[0] * (reach + 1)
  for (let i = 1; i <= reach; i++) sum += line[Math.min(last, i)]
  for (let i = 0; i <= last; i++) {
    values[first + i * step] = sum / (2 * reach + 1)
    sum += line[Math.min(last, i + reach + 1)] - line[Math.max(0, i - reach)]
  }
}
