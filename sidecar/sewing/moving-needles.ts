const keyOf = (column: number, line: number): number => line * 1e6 + column

/** Needle points sorted into cells, some of which move or go. */
export class MovingNeedles {
  readonly #cells = new Map<number, number[]>()

  constructor(
    readonly needles: Float64Array,
    /** Neighbours lie no farther away. */
    private readonly reach: number,
  ) {
    for (let i = 0; i < needles.length / 2; i++) this.#cellOf(i).push(i)
  }

  #cellOf(i: number): number[] {
    const { needles, reach } = this
    const key = keyOf(Math.floor(needles[2 * i] / reach), Math.floor(needles[2 * i + 1] / reach))
    const known = this.#cells.get(key)
    if (known) return known
    const cell: number[] = []
    this.#cells.set(key, cell)
    return cell
  }

  distance(i: number, x: number, y: number): number {
    return Math.hypot(this.needles[2 * i] - x, this.needles[2 * i + 1] - y)
  }

  /** Those round a place, or the first so many of them. */
  near(x: number, y: number, most = Infinity): number[] {
    const { reach } = this
    const [column, line] = [Math.floor(x / reach), Math.floor(y / reach)]
    const found: number[] = []
    for (let dy = -1; dy <= 1; dy++)
      for (let dx = -1; dx <= 1; dx++)
        for (const i of this.#cells.get(keyOf(column + dx, line + dy)) ?? [])
          if (this.distance(i, x, y) <= reach && found.push(i) >= most) return found
    return found
  }

  nearTo(i: number): number[] {
    return this.near(this.needles[2 * i], this.needles[2 * i + 1])
  }

  take(i: number): void {
    const cell = this.#cellOf(i)
    cell.splice(cell.indexOf(i), 1)
  }

  move(i: number, x: number, y: number): void {
    this.take(i)
    this.needles[2 * i] = x
    this.needles[2 * i + 1] = y
    this.#cellOf(i).push(i)
  }
}
