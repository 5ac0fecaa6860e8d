import { type Point, pointDistance } from '../../../shared/geometry/point'
import { polylineLength, polylineResampled } from '../../../shared/geometry/polyline'
import type { PixelMap } from '../backdrop/picture-edges'

/** What a step over even colour costs beyond one along an edge. */
const FLAT_COST = 40
const SIDE_STEP = 10
const DIAGONAL_STEP = 14
/** More than the dearest step: a queue of so many places, used in a ring, keeps its order without sorting. */
const BUCKETS = 1024
/** So far from a traced line its own edge has ended, in pixels. */
const WALL = 3
const UNREACHED = 2147483647
const MOST_PIXELS = 3_000_000

/**
 * Finds the cheapest way between two pixels, where ways along edges are cheap. The search goes on from where it stopped
 * for as long as ways start at the same pixel: so a moving pointer is answered at once.
 */
export class LiveWire {
  /** A frame of settled pixels lies round the picture, so that no search leaves it. */
  readonly #stride: number
  readonly #costs: Uint8Array
  readonly #distances: Int32Array
  readonly #previous: Int32Array
  readonly #settled: Uint8Array
  readonly #buckets: number[][] = Array.from({ length: BUCKETS }, () => [])
  #distance = 0
  #waiting = 0
  #start = -1

  constructor(private readonly edges: PixelMap) {
    const { width, height, values } = edges
    const stride = width + 2
    this.#stride = stride
    this.#costs = new Uint8Array(stride * (height + 2))
    for (let i = 0; i < values.length; i++)
      this.#costs[this.#pixel(i % width, Math.floor(i / width))] =
        1 + Math.round(FLAT_COST * (1 - values[i]) ** 2)
    this.#distances = new Int32Array(this.#costs.length)
    this.#previous = new Int32Array(this.#costs.length)
    this.#settled = new Uint8Array(this.#costs.length)
  }

  /** The middles of the pixels along the way; null when it is too far to be found in one go. */
  wayTo(from: Point, to: Point, mostPixels = MOST_PIXELS): Point[] | null {
    const start = this.#pixelAt(from)
    if (start !== this.#start) this.#startAt(start)
    return this.#found(this.#pixelAt(to), mostPixels)
  }

  /** The way from the end of a traced line to its beginning, which neither runs back along the line nor crosses it. */
  wayRound(line: readonly Point[]): Point[] | null {
    const ends = [line.at(-1)!, line[0]]
    this.#startAt(this.#pixelAt(ends[0]))
    const steps = polylineResampled(line, Math.ceil(polylineLength(line)) + 1)
    for (const point of steps) this.#wallOff(point, ends)
    const way = this.#found(this.#pixelAt(ends[1]), MOST_PIXELS)
    // Other ways may use what was walled off.
    this.#start = -1
    return way
  }

  #wallOff({ x, y }: Point, ends: readonly Point[]): void {
    for (let row = Math.floor(y) - WALL; row <= y + WALL; row++)
      for (let column = Math.floor(x) - WALL; column <= x + WALL; column++) {
        const pixel = { x: column + 0.5, y: row + 0.5 }
        if (ends.some((end) => pointDistance(end, pixel) <= 2 * WALL)) continue
        if (pointDistance(pixel, { x, y }) <= WALL) this.#settled[this.#pixelAt(pixel)] = 1
      }
  }

  #found(end: number, mostPixels: number): Point[] | null {
    if (!this.#searchTo(end, mostPixels)) return null
    const way: Point[] = []
    for (let pixel = end; pixel >= 0; pixel = this.#previous[pixel])
      way.push({ x: (pixel % this.#stride) - 0.5, y: Math.floor(pixel / this.#stride) - 0.5 })
    return way.reverse()
  }

  #pixel(x: number, y: number): number {
    return (y + 1) * this.#stride + x + 1
  }

  #pixelAt({ x, y }: Point): number {
    const { width, height } = this.edges
    const within = (value: number, size: number) => Math.min(size - 1, Math.max(0, Math.floor(value)))
    return this.#pixel(within(x, width), within(y, height))
  }

  #startAt(start: number): void {
    const { width, height } = this.edges
    this.#start = start
    this.#distances.fill(UNREACHED)
    this.#previous.fill(-1)
    this.#settled.fill(1)
    for (let y = 0; y < height; y++) this.#settled.fill(0, this.#pixel(0, y), this.#pixel(width, y))
    for (const bucket of this.#buckets) bucket.length = 0
    this.#distances[start] = 0
    this.#buckets[0].push(start)
    this.#distance = 0
    this.#waiting = 1
  }

  #searchTo(end: number, mostPixels: number): boolean {
    const settled = this.#settled
    const distances = this.#distances
    const buckets = this.#buckets
    const costs = this.#costs
    const [up, down] = [-this.#stride, this.#stride]
    const neighbours = [up - 1, up, up + 1, -1, 1, down - 1, down, down + 1]
    const steps = neighbours.map((way) => ([up, -1, 1, down].includes(way) ? SIDE_STEP : DIAGONAL_STEP))

    for (let left = mostPixels; left > 0 && this.#waiting > 0 && !settled[end]; ) {
      const pixel = buckets[this.#distance % BUCKETS].pop()
      if (pixel === undefined) {
        this.#distance++
        continue
      }
      this.#waiting--
      // reached by a shorter way since it was queued
      if (settled[pixel] || distances[pixel] !== this.#distance) continue
      settled[pixel] = 1
      left--
      for (let i = 0; i < 8; i++) {
        const neighbour = pixel + neighbours[i]
        if (settled[neighbour]) continue
        const distance = this.#distance + steps[i] * costs[neighbour]
        if (distance >= distances[neighbour]) continue
        distances[neighbour] = distance
        this.#previous[neighbour] = pixel
        buckets[distance % BUCKETS].push(neighbour)
        this.#waiting++
      }
    }
    return settled[end] === 1
  }
}
