// Tells where the cloth stays bare when the whole design is sewn.
import type { Box } from '../../../src/shared/geometry/box'
import type { ThreadMap } from '../thread-map'

/**
 * A table of running totals, built once, lets any box be tested with four lookups however large it
 * is.
 */
export class ClearCloth {
  /** How many places have thread above and to the left of each. */
  private readonly sums: Int32Array

  constructor(private readonly map: ThreadMap) {
    const { columns, rows, places } = map
    const width = columns + 1
    // One extra row and column stay zero, so a box at the left or top edge needs no special case.
    this.sums = new Int32Array(width * (rows + 1))
    // Setting 1 rather than adding counts a repeated place once.
    for (const place of places)
      this.sums[(Math.floor(place / columns) + 1) * width + (place % columns) + 1] = 1
    for (let row = 1; row <= rows; row++) {
      let sum = 0
      for (let column = 1; column <= columns; column++) {
        const at = row * width + column
        sum += this.sums[at]
        this.sums[at] = sum + this.sums[at - width]
      }
    }
  }

  isClear({ minX, minY, maxX, maxY }: Box): boolean {
    const { box, step, columns, rows } = this.map
    const held = (place: number, most: number) => Math.min(most, Math.max(0, place))
    // Places that the box only touches count in full: with step 5 and box.minX 0, x from 12 to 20
    // gives left 2 and right 5, so columns 2 to 4. Beyond the map both ends meet and the cloth is
    // clear.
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
