import type { Point } from '../../../../src/shared/geometry/point'
import type { ColourAreas } from '../../colours/colour-areas'
import { NO_COLOUR } from '../../colours/pixels/growing'
import type { Raster } from '../../picture-file'

/** Where two colours meet on the way from a pixel corner (x, y) to the next in one direction: 0 east, 1 south, 2 west, 3 north. */
export type EdgePlace = (x: number, y: number, way: number) => Point

/** A soft edge reaches this far to either side, in pixels, and moves the border by no more than one: what moves it farther is a shade. */
const REACH = 3
const FARTHEST = 1

const hardEdgePlace: EdgePlace = (x, y, way) =>
  way % 2 === 0 ? { x: way === 0 ? x + 0.5 : x - 0.5, y } : { x, y: way === 1 ? y + 0.5 : y - 0.5 }

/** Whether the picture has no blends between its colours. */
function hasHardEdges({ pixels }: Raster, colours: number): boolean {
  const seen = new Set<number>()
  const values = new Uint32Array(pixels.buffer, pixels.byteOffset, pixels.length / 4)
  for (const value of values) {
    seen.add(value)
    if (seen.size > colours) return false
  }
  return true
}

/**
 * Soft edges tell the place of a border more exactly than the pixels' edges do: what the pixels on one side have of the other
 * side's colour moves the border by just that much.
 */
export function softEdgePlace({ picture, raster, labels, colours }: ColourAreas): EdgePlace {
  const { width, height, pixels } = raster
  // enlarging a picture makes soft edges, which tell nothing
  if (raster !== picture.raster && hasHardEdges(picture.raster, colours.length)) return hardEdgePlace
  /** How much a pixel has of the second colour, 0 to 1. */
  const share = (pixel: number, from: number, to: number): number => {
    const at = pixel * 4
    const [a, b] = [colours[from]?.channels, colours[to]?.channels]
    if (!a || !b) {
      const solid = pixels[at + 3] / 255
      return to === NO_COLOUR ? 1 - solid : solid
    }
    let along = 0
    let length = 0
    for (let channel = 0; channel < 3; channel++) {
      const way = b[channel] - a[channel]
      along += way * (pixels[at + channel] - a[channel])
      length += way * way
    }
    return length > 0 ? Math.max(0, Math.min(1, along / length)) : 0
  }
  /** The sum of what the pixels of one area have of the other's colour, from the edge inwards as long as it fades. */
  const mixedIn = (edge: number, step: number, room: number, from: number, to: number): number => {
    let sum = 0
    let last = 1
    for (let i = 0; i < Math.min(REACH, room); i++) {
      const pixel = edge + i * step
      if (labels[pixel] !== from) break
      const mixed = share(pixel, from, to)
      if (mixed > last) break
      sum += mixed
      last = mixed
    }
    return sum
  }
  /** How far the border lies from the edge between two pixels towards the second, which has `room` pixels behind it. */
  const shift = (p: number, q: number, roomP: number, roomQ: number): number => {
    const [from, to] = [labels[p], labels[q]]
    if (from === to) return 0
    const moved = mixedIn(q, q - p, roomQ, to, from) - mixedIn(p, p - q, roomP, from, to)
    return Math.max(-FARTHEST, Math.min(FARTHEST, moved))
  }
  return (x, y, way) => {
    if (way === 0 || way === 2) {
      const column = way === 0 ? x : x - 1
      const below = y * width + column
      return {
        x: column + 0.5,
        y: y > 0 && y < height ? y + shift(below - width, below, y, height - y) : y,
      }
    }
    const row = way === 1 ? y : y - 1
    const right = row * width + x
    return { x: x > 0 && x < width ? x + shift(right - 1, right, x, width - x) : x, y: row + 0.5 }
  }
}
