import type { Point } from '../../../src/shared/geometry/point'
import { type Bitmap, MARGIN } from './mask-parts'

const EAST = 0
/** In pixels; more would close lines that are a pixel wide. */
const MOST_OFF = 0.3
const STEP_X = [1, 0, -1, 0]
const STEP_Y = [0, 1, 0, -1]

/**
 * The rings round the set pixels, clockwise on screen and holes the other way, with one place for each pixel edge: where the
 * border would be if the pixels had soft edges. Places are counted from the corner inside the bitmap's margin.
 */
export function pixelRings({ width, pixels }: Bitmap): Point[][] {
  /** From a pixel corner, the pixels ahead on the left and on the right, for each way. */
  const aheadLeft = [-width, 0, -1, -width - 1]
  const aheadRight = [0, -1, -width - 1, -width]
  const next = [1, width, -1, -width]
  /** How much of a pixel and those round it is set. */
  const shareOf = (pixel: number) =>
    (4 * pixels[pixel] +
      2 * (pixels[pixel - 1] + pixels[pixel + 1] + pixels[pixel - width] + pixels[pixel + width]) +
      pixels[pixel - width - 1] +
      pixels[pixel - width + 1] +
      pixels[pixel + width - 1] +
      pixels[pixel + width + 1]) /
    16
  /** How far outside the pixel's edge the border lies. */
  const edgeOff = (inside: number, outside: number) => {
    const [within, beyond] = [shareOf(inside), shareOf(outside)]
    return Math.max(-MOST_OFF, Math.min(MOST_OFF, (within - 0.5) / (within - beyond || 1) - 0.5))
  }
  const seen = new Uint8Array(pixels.length)
  const rings: Point[][] = []
  for (let start = width; start < pixels.length; start++) {
    if (!pixels[start] || pixels[start - width] || seen[start]) continue
    const ring: Point[] = []
    let [corner, way] = [start, EAST]
    let [x, y] = [(start % width) - MARGIN, Math.floor(start / width) - MARGIN]
    do {
      if (way === EAST) seen[corner] = 1
      const off = edgeOff(corner + aheadRight[way], corner + aheadLeft[way])
      ring.push({
        x: x + STEP_X[way] / 2 + STEP_Y[way] * off,
        y: y + STEP_Y[way] / 2 - STEP_X[way] * off,
      })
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
