import type { Point } from './point'

const NONE = -1

/** Finds which of many places is the nearest, while they come and go. A place is known by its number; at first none is there. */
export class NearestPoints {
  readonly #minX: number
  readonly #minY: number
  readonly #cell: number
  readonly #columns: number
  readonly #rows: number
  /** The places of each cell are a chain: its first one, and for each place the next one and the one before. */
  readonly #first: Int32Array
  readonly #next: Int32Array
  readonly #before: Int32Array
  readonly #isThere: Uint8Array
  #count = 0

  constructor(private readonly points: readonly Point[]) {
    let [minX, minY, maxX, maxY] = [Infinity, Infinity, -Infinity, -Infinity]
    for (const { x, y } of points) {
      if (!Number.isFinite(x + y)) continue
      minX = Math.min(minX, x)
      minY = Math.min(minY, y)
      maxX = Math.max(maxX, x)
      maxY = Math.max(maxY, y)
    }
    const [width, height] = [Math.max(0, maxX - minX), Math.max(0, maxY - minY)]
    // About one place a cell, and no more cells along a side than there are places.
    const crowd = Math.max(1, points.length)
    this.#cell = Math.max(Math.sqrt((width * height) / crowd), width / crowd, height / crowd) || 1
    this.#minX = Number.isFinite(minX) ? minX : 0
    this.#minY = Number.isFinite(minY) ? minY : 0
    this.#columns = Math.floor(width / this.#cell) + 1
    this.#rows = Math.floor(height / this.#cell) + 1
    this.#first = new Int32Array(this.#columns * this.#rows).fill(NONE)
    this.#next = new Int32Array(points.length)
    this.#before = new Int32Array(points.length)
    this.#isThere = new Uint8Array(points.length)
  }

  /** All places are there. */
  static of(points: readonly Point[]): NearestPoints {
    const all = new NearestPoints(points)
    for (const place of points.keys()) all.add(place)
    return all
  }

  get isEmpty(): boolean {
    return this.#count === 0
  }

  add(place: number): void {
    if (this.#isThere[place]) return
    const cell = this.#cellOf(this.points[place])
    const next = this.#first[cell]
    this.#next[place] = next
    this.#before[place] = NONE
    if (next !== NONE) this.#before[next] = place
    this.#first[cell] = place
    this.#isThere[place] = 1
    this.#count++
  }

  remove(place: number): void {
    if (!this.#isThere[place]) return
    const [next, before] = [this.#next[place], this.#before[place]]
    if (next !== NONE) this.#before[next] = before
    if (before !== NONE) this.#next[before] = next
    else this.#first[this.#cellOf(this.points[place])] = next
    this.#isThere[place] = 0
    this.#count--
  }

  /** The nearest one, of equally near ones the first by number; undefined when none is there. */
  nearest({ x, y }: Point): number | undefined {
    if (this.isEmpty) return undefined
    let nearest = NONE
    let least = Number.POSITIVE_INFINITY
    this.#lookRound(x, y, (place) => {
      const distance = this.#distance(x, y, place)
      if (distance < least || (distance === least && place < nearest)) [nearest, least] = [place, distance]
      return least
    })
    // Without a distance to any, one is as good as another.
    return nearest === NONE ? this.#isThere.indexOf(1) : nearest
  }

  /** Those that lie no farther away, the nearest first. */
  within({ x, y }: Point, reach: number): number[] {
    const near: { place: number; distance: number }[] = []
    this.#lookRound(
      x,
      y,
      (place) => {
        const distance = this.#distance(x, y, place)
        if (distance <= reach) near.push({ place, distance })
        return reach
      },
      reach,
    )
    near.sort((a, b) => a.distance - b.distance || a.place - b.place)
    return near.map(({ place }) => place)
  }

  #distance(x: number, y: number, place: number): number {
    const point = this.points[place]
    return Math.sqrt((point.x - x) ** 2 + (point.y - y) ** 2)
  }

  /** Looks at the places in rings of cells, as far as `look` last said. */
  #lookRound(x: number, y: number, look: (place: number) => number, reach = Number.POSITIVE_INFINITY): void {
    const [column, row] = [this.#column(x), this.#row(y)]
    const last = Math.max(column, row, this.#columns - 1 - column, this.#rows - 1 - row)
    let farthest = reach
    const lookInto = (column: number, row: number) => {
      if (column < 0 || row < 0 || column >= this.#columns || row >= this.#rows) return
      const cell = row * this.#columns + column
      for (let place = this.#first[cell]; place !== NONE; place = this.#next[place]) farthest = look(place)
    }
    for (let ring = 0; ring <= last; ring++) {
      // What lies in a cell is nearer by rounding than its edge, at most.
      if ((ring - 1) * this.#cell * (1 - 1e-9) > farthest) return
      for (let along = -ring; along <= ring; along++) {
        lookInto(column + along, row - ring)
        if (ring) lookInto(column + along, row + ring)
      }
      for (let along = 1 - ring; along < ring; along++) {
        lookInto(column - ring, row + along)
        lookInto(column + ring, row + along)
      }
    }
  }

  #cellOf({ x, y }: Point): number {
    return this.#row(y) * this.#columns + this.#column(x)
  }

  #column(x: number): number {
    return Math.min(this.#columns - 1, Math.max(0, Math.floor((x - this.#minX) / this.#cell) || 0))
  }

  #row(y: number): number {
    return Math.min(this.#rows - 1, Math.max(0, Math.floor((y - this.#minY) / this.#cell) || 0))
  }
}
