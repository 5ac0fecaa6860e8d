import type { Point } from '../../../src/shared/geometry/point'
import type { Bitmap } from './mask-parts'

const EAST = 0
const STEP_X = [1, 0, -1, 0]
const STEP_Y = [0, 1, 0, -1]

/**
 * The rings round the set pixels, through the middle of each pixel edge: clockwise on screen, holes the other way. The edge
 * of the bitmap has to be clear. Places are counted from the corner of the pixel inside that edge.
 */
export function pixelRings({ width, pixels }: Bitmap): Point[][] {
  /** From a pixel corner, the pixels ahead on the left and on the right, for each way. */
  const aheadLeft = [-width, 0, -1, -width - 1]
  const aheadRight = [0, -1, -width - 1, -width]
  const next = [1, width, -1, -width]
  const seen = new Uint8Array(pixels.length)
  const rings: Point[][] = []
  for (let start = width; start < pixels.length; start++) {
    if (!pixels[start] || pixels[start - width] || seen[start]) continue
    const ring: Point[] = []
    let [corner, way] = [start, EAST]
    let [x, y] = [(start % width) - 1, Math.floor(start / width) - 1]
    do {
      if (way === EAST) seen[corner] = 1
      ring.push({ x: x + STEP_X[way] / 2, y: y + STEP_Y[way] / 2 })
      corner += next[way]
      x += STEP_X[way]
      y += STEP_Y[way]
      // pixels that touch by their corners are joined
      if (pixels[corner + aheadLeft[way]]) way = (way + 3) % 4
      else if (!pixels[corner + aheadRight[way]]) way = (way + 1) % 4
    } while (corner !== start || way !== EAST)
    rings.push(ring)
  }
  return rings
}
