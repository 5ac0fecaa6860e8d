// Many points of rings by their place, as flat lists that inner loops read.

/** The points of several rings, those of each cell one after another. */
export class PointGrid {
  readonly x: Float64Array
  readonly y: Float64Array
  /** The place of each point in the list of all. */
  readonly numbers: Int32Array
  readonly #starts: Int32Array
  readonly #columns: number
  readonly #rows: number
  readonly #minX: number
  readonly #minY: number

  /** @param cell no farther than this are points looked for */
  constructor(
    rings: readonly Float64Array[],
    private readonly cell: number,
  ) {
    let [minX, minY, maxX, maxY] = [Infinity, Infinity, -Infinity, -Infinity]
    let count = 0
    for (const ring of rings) {
      count += ring.length / 2
      for (let i = 0; i < ring.length; i += 2) {
        minX = Math.min(minX, ring[i])
        maxX = Math.max(maxX, ring[i])
        minY = Math.min(minY, ring[i + 1])
        maxY = Math.max(maxY, ring[i + 1])
      }
    }
    this.#minX = minX
    this.#minY = minY
    this.#columns = Math.max(0, Math.floor((maxX - minX) / cell)) + 1
    this.#rows = Math.max(0, Math.floor((maxY - minY) / cell)) + 1
    const starts = new Int32Array(this.#columns * this.#rows + 1)
    const cells = new Int32Array(count)
    let number = 0
    for (const ring of rings) {
      for (let i = 0; i < ring.length; i += 2) {
        const cellOf = this.#row(ring[i + 1]) * this.#columns + this.#column(ring[i])
        cells[number++] = cellOf
        starts[cellOf + 1]++
      }
    }
    for (let i = 1; i < starts.length; i++) starts[i] += starts[i - 1]
    const next = starts.slice()
    this.x = new Float64Array(count)
    this.y = new Float64Array(count)
    this.numbers = new Int32Array(count)
    number = 0
    for (const ring of rings) {
      for (let i = 0; i < ring.length; i += 2) {
        const place = next[cells[number]]++
        this.x[place] = ring[i]
        this.y[place] = ring[i + 1]
        this.numbers[place] = number++
      }
    }
    this.#starts = starts
  }

  /** The nearest point to a place, up to the length of a cell away. */
  nearest(x: number, y: number): { number: number; distance: number } | null {
    let least = this.cell * this.cell
    let nearest = -1
    for (let row = -1; row <= 1; row++) {
      const end = this.cellStart(x, 2, y, row)
      for (let k = this.cellStart(x, -1, y, row); k < end; k++) {
        const square = (x - this.x[k]) ** 2 + (y - this.y[k]) ** 2
        if (square >= least) continue
        least = square
        nearest = k
      }
    }
    return nearest < 0 ? null : { number: this.numbers[nearest], distance: Math.sqrt(least) }
  }

  #column(x: number): number {
    return Math.floor((x - this.#minX) / this.cell)
  }

  #row(y: number): number {
    return Math.floor((y - this.#minY) / this.cell)
  }

  /** Where the points begin of the cell that lies so many columns and rows from that of a place. */
  cellStart(x: number, columns: number, y: number, rows: number): number {
    const row = this.#row(y) + rows
    if (row < 0 || row >= this.#rows) return 0
    const column = Math.min(this.#columns, Math.max(0, this.#column(x) + columns))
    return this.#starts[row * this.#columns + column]
  }
}

/** Points on a ring, at equal distances: x0, y0, x1, y1 … */
export function ringEvenly(ring: Float64Array, apart: number): Float64Array {
  const size = ring.length
  const sides = new Float64Array(size / 2)
  let length = 0
  for (let i = 0; i < size; i += 2) {
    const x = ring[(i + 2) % size] - ring[i]
    const y = ring[(i + 3) % size] - ring[i + 1]
    sides[i / 2] = Math.sqrt(x * x + y * y)
    length += sides[i / 2]
  }
  const count = Math.max(4, Math.round(length / apart))
  const points = new Float64Array(count * 2)
  let side = 0
  let passed = 0
  for (let k = 0; k < count; k++) {
    const station = (k * length) / count
    while (side < sides.length - 1 && passed + sides[side] <= station) passed += sides[side++]
    const share = sides[side] > 0 ? (station - passed) / sides[side] : 0
    const i = side * 2
    points[k * 2] = ring[i] + (ring[(i + 2) % size] - ring[i]) * share
    points[k * 2 + 1] = ring[i + 1] + (ring[(i + 3) % size] - ring[i + 1]) * share
  }
  return points
}
