// What of the areas in a map of labels is broad, and what is thin.
import type { Raster } from '../../picture-file'
import { NO_COLOUR } from './growing'

interface ThinPart {
  readonly own: number
  readonly pixels: readonly number[]
  /** For each colour beside it the pixel edges that they share. */
  readonly edges: ReadonlyMap<number, number>
  /** Whether it hangs on an area of its own colour. */
  readonly isAttached: boolean
}

/** What holds no square of so many pixels' side, piece by piece, but for what touches clear pixels. */
export function* thinParts(
  { width, height }: Pick<Raster, 'width' | 'height'>,
  labels: Uint8Array,
  side: number,
): Generator<ThinPart> {
  const isArea = areaPixels({ width, height }, labels, side)
  const seen = new Uint8Array(labels.length)
  for (let first = 0; first < labels.length; first++) {
    const own = labels[first]
    if (isArea[first] || seen[first] || own === NO_COLOUR) continue
    const pixels = [first]
    seen[first] = 1
    const edges = new Map<number, number>()
    let isAttached = false
    for (const pixel of pixels) {
      const x = pixel % width
      for (const next of [
        x > 0 ? pixel - 1 : -1,
        x + 1 < width ? pixel + 1 : -1,
        pixel - width,
        pixel + width,
      ]) {
        if (next < 0 || next >= labels.length) continue
        if (labels[next] !== own) edges.set(labels[next], (edges.get(labels[next]) ?? 0) + 1)
        else if (isArea[next]) isAttached = true
        else if (!seen[next]) {
          seen[next] = 1
          pixels.push(next)
        }
      }
    }
    if (!edges.has(NO_COLOUR)) yield { own, pixels, edges, isAttached }
  }
}

/** Which pixels lie in a square of one colour, of so many pixels' side. */
export function areaPixels(
  { width, height }: Pick<Raster, 'width' | 'height'>,
  labels: Uint8Array,
  side: number,
): Uint8Array {
  const isArea = new Uint8Array(labels.length)
  /** The side of the largest square of one colour whose last corner is each pixel of the row. */
  const squares = new Uint8Array(width)
  for (let y = 0, pixel = 0; y < height; y++) {
    for (let x = 0, corner = 0; x < width; x++, pixel++) {
      const above = squares[x]
      const label = labels[pixel]
      const goesOn =
        x > 0 &&
        y > 0 &&
        labels[pixel - 1] === label &&
        labels[pixel - width] === label &&
        labels[pixel - width - 1] === label
      squares[x] = goesOn ? Math.min(side, 1 + Math.min(above, squares[x - 1], corner)) : 1
      corner = above
      if (squares[x] < side) continue
      // the squares beside and above it have marked the rest
      const columns = x > 0 && squares[x - 1] === side ? 1 : side
      const rows = columns === 1 && above === side ? 1 : side
      for (let row = 0; row < rows; row++) {
        const end = pixel - row * width
        for (let column = 0; column < columns; column++) isArea[end - column] = 1
      }
    }
  }
  return isArea
}
