import type { Point } from '../../../src/shared/geometry/point'
import type { ColourAreas } from '../colours/colour-areas'
import { NO_COLOUR } from '../colours/growing'

/** Where two colours meet on the way from a pixel corner (x, y) to the next in one direction: 0 east, 1 south, 2 west, 3 north. */
export type EdgePlace = (x: number, y: number, way: number) => Point

/**
 * Soft edges tell the place of a border more exactly than the pixels' edges do: it lies where the blend between the centres
 * of the two pixels passes one half.
 */
export function softEdgePlace({ raster, labels, colours }: ColourAreas): EdgePlace {
  const { width, height, pixels } = raster
  const lies = (pixel: number, from: number, to: number): number => {
    const at = pixel * 4
    if (from === NO_COLOUR || to === NO_COLOUR) {
      const solid = pixels[at + 3] / 255
      return to === NO_COLOUR ? 1 - solid : solid
    }
    const a = colours[from].channels
    const b = colours[to].channels
    let along = 0
    let length = 0
    for (let channel = 0; channel < 3; channel++) {
      const way = b[channel] - a[channel]
      along += way * (pixels[at + channel] - a[channel])
      length += way * way
    }
    return along / length
  }
  /** The share of the way from one pixel's centre to the other's. */
  const halfway = (p: number, q: number): number => {
    if (labels[p] === labels[q]) return 0.5
    const before = lies(p, labels[p], labels[q])
    const after = lies(q, labels[p], labels[q])
    if (!(after - before >= 0.1)) return 0.5
    return Math.max(0, Math.min(1, (0.5 - before) / (after - before)))
  }
  return (x, y, way) => {
    if (way === 0 || way === 2) {
      const column = way === 0 ? x : x - 1
      const inside = y > 0 && y < height
      return {
        x: column + 0.5,
        y: inside ? y - 0.5 + halfway((y - 1) * width + column, y * width + column) : y,
      }
    }
    const row = way === 1 ? y : y - 1
    const inside = x > 0 && x < width
    return { x: inside ? x - 0.5 + halfway(row * width + x - 1, row * width + x) : x, y: row + 0.5 }
  }
}
