// What of the areas in a map of labels is broad.
import type { Raster } from '../../picture-file'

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
