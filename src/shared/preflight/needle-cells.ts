/** Needle points sorted into square cells, so that the neighbours of one are found without a look at all others. */
export class NeedleCells {
  readonly #cellOf: Int32Array
  readonly #columns: number
  /** The points of cell i are #members[#starts[i]] to #members[#starts[i + 1] - 1]. */
  readonly #starts: Int32Array
  readonly #members: Int32Array

  constructor(
    private readonly x: ArrayLike<number>,
    private readonly y: ArrayLike<number>,
    count: number,
    /** Neighbours may lie as far away as a cell is wide. */
    private readonly side: number,
  ) {
    let [minX, minY, maxX, maxY] = [Infinity, Infinity, -Infinity, -Infinity]
    for (let i = 0; i < count; i++) {
      if (x[i] < minX) minX = x[i]
      if (x[i] > maxX) maxX = x[i]
      if (y[i] < minY) minY = y[i]
      if (y[i] > maxY) maxY = y[i]
    }
    // An empty cell all round spares the search a look for the edge.
    this.#columns = Math.floor((maxX - minX) / side) + 3
    const lines = Math.floor((maxY - minY) / side) + 3
    this.#cellOf = new Int32Array(count)
    this.#starts = new Int32Array(count ? this.#columns * lines + 1 : 1)
    for (let i = 0; i < count; i++) {
      const cell =
        (Math.floor((y[i] - minY) / side) + 1) * this.#columns + Math.floor((x[i] - minX) / side) + 1
      this.#cellOf[i] = cell
      this.#starts[cell + 1]++
    }
    for (let cell = 1; cell < this.#starts.length; cell++) this.#starts[cell] += this.#starts[cell - 1]
    const next = this.#starts.slice()
    this.#members = new Int32Array(count)
    for (let i = 0; i < count; i++) this.#members[next[this.#cellOf[i]]++] = i
  }

  /** How many points lie in the cells round a point: no fewer than its neighbours. */
  crowd(i: number): number {
    const cell = this.#cellOf[i]
    let count = 0
    for (let line = cell - this.#columns; line <= cell + this.#columns; line += this.#columns) {
      count += this.#starts[line + 2] - this.#starts[line - 1]
    }
    return count
  }

  /** The points within a distance, this one among them. */
  near(i: number, distance = this.side): number[] {
    const { x, y } = this
    const cell = this.#cellOf[i]
    const found: number[] = []
    for (let line = cell - this.#columns; line <= cell + this.#columns; line += this.#columns) {
      for (let at = this.#starts[line - 1]; at < this.#starts[line + 2]; at++) {
        const j = this.#members[at]
        if ((x[j] - x[i]) ** 2 + (y[j] - y[i]) ** 2 <= distance * distance) found.push(j)
      }
    }
    return found
  }
}
