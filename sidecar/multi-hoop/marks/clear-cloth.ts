// Tells where the cloth is bare: when the whole design is sewn, or still before one of the hoopings.
import type { Box } from '../../../src/shared/geometry/box'
import { NO_HOOPING, type ThreadRaster } from '../thread-raster'

export class ClearCloth {
  /** How many places have thread above and to the left of each. */
  private readonly sums: Int32Array

  /** @param sewnFirst the hooping that is the first to sew each place of the raster */
  constructor(
    private readonly raster: ThreadRaster,
    sewnFirst: Int32Array,
    before = NO_HOOPING,
  ) {
    const { columns, rows } = raster
    const width = columns + 1
    this.sums = new Int32Array(width * (rows + 1))
    for (let row = 1, place = 0; row <= rows; row++) {
      let sum = 0
      for (let column = 1; column <= columns; column++, place++) {
        const at = row * width + column
        if (sewnFirst[place] < before) sum++
        this.sums[at] = sum + this.sums[at - width]
      }
    }
  }

  isClear({ minX, minY, maxX, maxY }: Box): boolean {
    const { box, step, columns, rows } = this.raster
    const held = (place: number, most: number) => Math.min(most, Math.max(0, place))
    const left = held(Math.floor((minX - box.minX) / step), columns)
    const right = held(Math.floor((maxX - box.minX) / step) + 1, columns)
    const top = held(Math.floor((minY - box.minY) / step), rows) * (columns + 1)
    const bottom = held(Math.floor((maxY - box.minY) / step) + 1, rows) * (columns + 1)
    return (
      this.sums[bottom + right] -
        this.sums[top + right] -
        this.sums[bottom + left] +
        this.sums[top + left] ===
      0
    )
  }
}
