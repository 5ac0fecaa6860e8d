import type { Point } from '../../../shared/geometry/point'
import type { PixelMap } from '../backdrop/picture-edges'

/** What a step over even colour costs beyond one along an edge. */
const FLAT_COST = 40
const SIDE_STEP = 10
const DIAGONAL_STEP = 14
/** More than the dearest step: a queue of so many places, used in a ring, keeps its order without sorting. */
const BUCKETS = 1024
const UNREACHED = 2147483647
const MOST_PIXELS = 3_000_000

/**
 * Finds the cheapest way between two pixels, where ways along edges are cheap. The search goes on from where it stopped
 * for as long as ways start at the same pixel: so a moving pointer is answered at once.
 */
export class LiveWire {
  readonly #width: number
  readonly #height: number
  readonly #costs: Uint8Array
  readonly #distances: Int32Array
  readonly #previous: Int32Array
  readonly #settled: Uint8Array
  #buckets: number[][] = []
  #distance = 0
  #waiting = 0
  #start = -1

  constructor({ width, height, values }: PixelMap) {
    this.#width = width
    this.#height = height
    this.#costs = Uint8Array.from(values, (edge) => 1 + Math.round(FLAT_COST * (1 - edge) ** 2))
    this.#distances = new Int32Array(values.length)
    this.#previous = new Int32Array(values.length)
    this.#settled = new Uint8Array(values.length)
  }

  /** The middles of the pixels along the way; null when it is too far to be found in one go. */
  wayTo(from: Point, to: Point, mostPixels = MOST_PIXELS): Point[] | null {
    const start = this.#pixelAt(from)
    const end = this.#pixelAt(to)
    if (start !== this.#start) this.#startAt(start)
    if (!this.#searchTo(end, mostPixels)) return null
    const way: Point[] = []
    for (let pixel = end; pixel >= 0; pixel = this.#previous[pixel])
      way.push({ x: (pixel % this.#width) + 0.5, y: Math.floor(pixel / this.#width) + 0.5 })
    return way.reverse()
  }

  #pixelAt({ x, y }: Point): number {
    const within = (value: number, size: number) => Math.min(size - 1, Math.max(0, Math.floor(value)))
    return within(y, this.#height) * this.#width + within(x, this.#width)
  }

  #startAt(start: number): void {
    this.#start = start
    this.#distances.fill(UNREACHED)
    this.#previous.fill(-1)
    this.#settled.fill(0)
    this.#buckets = Array.from({ length: BUCKETS }, () => [])
    this.#distances[start] = 0
    this.#buckets[0].push(start)
    this.#distance = 0
    this.#waiting = 1
  }

  #searchTo(end: number, mostPixels: number): boolean {
    for (let left = mostPixels; left > 0 && this.#waiting > 0 && !this.#settled[end]; ) {
      const pixel = this.#buckets[this.#distance % BUCKETS].pop()
      if (pixel === undefined) {
        this.#distance++
        continue
      }
      this.#waiting--
      // reached by a shorter way since it was queued
      if (this.#settled[pixel] || this.#distances[pixel] !== this.#distance) continue
      this.#settled[pixel] = 1
      left--
      this.#reachNeighbours(pixel)
    }
    return this.#settled[end] === 1
  }

  #reachNeighbours(pixel: number): void {
    const width = this.#width
    const x = pixel % width
    const y = Math.floor(pixel / width)
    for (let dy = y > 0 ? -1 : 0; dy <= (y < this.#height - 1 ? 1 : 0); dy++) {
      for (let dx = x > 0 ? -1 : 0; dx <= (x < width - 1 ? 1 : 0); dx++) {
        const neighbour = pixel + dy * width + dx
        if (this.#settled[neighbour]) continue
        const step = dx && dy ? DIAGONAL_STEP : SIDE_STEP
        const distance = this.#distance + step * this.#costs[neighbour]
        if (distance >= this.#distances[neighbour]) continue
        this.#distances[neighbour] = distance
        this.#previous[neighbour] = pixel
        this.#buckets[distance % BUCKETS].push(neighbour)
        this.#waiting++
      }
    }
  }
}
