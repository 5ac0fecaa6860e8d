// Lines along what is darker than its surroundings in a photo, in pixels of a face's map.
import type { Point } from '../../../src/shared/geometry/point'
import { blurred } from './blurred'
import type { FaceMap } from './face-map'

/** What counts as a line; lightness is in steps. */
export interface LineManner {
  /** A line begins where so much is missing, and goes on while so much is. */
  readonly begin: number
  readonly goOn: number
  readonly shortestMm: number
  /** Lines are so far from one another. */
  readonly apartMm: number
  /** How much of what is darkest beside it a line follows at each step. */
  readonly drift: number
  /** What is shorter is a dot where so much is missing. */
  readonly dot: number
}

export interface Directions {
  readonly x: Float32Array
  readonly y: Float32Array
}

/** Along lines and edges: across the slopes of lightness that lie so many pixels round a place. */
export function lineDirections({ lightness, width, height }: FaceMap, reach: number): Directions {
  const soft = blurred(lightness, width, height, 1, 1)
  const squares = [0, 1, 2].map(() => new Float32Array(soft.length))
  for (let at = width + 1; at < soft.length - width - 1; at++) {
    const across = soft[at + 1] - soft[at - 1]
    const down = soft[at + width] - soft[at - width]
    squares[0][at] = across * across
    squares[1][at] = down * down
    squares[2][at] = across * down
  }
  const [xx, yy, xy] = squares.map((values) => blurred(values, width, height, reach, reach))
  const angles = xx.map((value, at) => Math.atan2(2 * xy[at], value - yy[at]) / 2)
  return { x: angles.map((angle) => -Math.sin(angle)), y: angles.map(Math.cos) }
}

const DOT_MM = 0.7

/** Lines along the darkest that is missing, in pixels. */
export class LineSearch {
  readonly #isTaken: Uint8Array

  constructor(
    private readonly map: FaceMap,
    private readonly missing: Float32Array,
    private readonly directions: Directions,
    private readonly manner: LineManner,
  ) {
    this.#isTaken = new Uint8Array(missing.length)
  }

  paths(): Point[][] {
    const { map, missing, directions } = this
    const { begin, shortestMm, apartMm, dot } = this.manner
    const begins = [...missing.keys()]
      .filter((at) => missing[at] >= begin && this.#isAwayFromEdges(at))
      .sort((a, b) => missing[b] - missing[a])
    const paths: Point[][] = []
    for (const at of begins) {
      if (this.#isTaken[at]) continue
      const start = { x: at % map.width, y: Math.floor(at / map.width) }
      const [x, y] = [directions.x[at], directions.y[at]]
      const path = [...this.#walk(start, -x, -y).reverse(), start, ...this.#walk(start, x, y)]
      for (const [taken] of near(map, path, apartMm)) this.#isTaken[taken] = 1
      if ((path.length - 1) * map.pixelMm >= shortestMm) paths.push(path)
      else if (missing[at] >= dot) {
        const half = DOT_MM / 2 / map.pixelMm
        paths.push([-half, 0, half].map((off) => ({ x: start.x + off * x, y: start.y + off * y })))
      }
    }
    return paths
  }

  /** A dot needs room. */
  #isAwayFromEdges(at: number): boolean {
    const { width, height } = this.map
    const [x, y] = [at % width, Math.floor(at / width)]
    return Math.min(x, y, width - 1 - x, height - 1 - y) > 2
  }

  /** A pixel at a time, towards the darkest and along the direction that the photo has there. */
  #walk(from: Point, x: number, y: number): Point[] {
    const { width, height } = this.map
    const { goOn, drift } = this.manner
    const path: Point[] = []
    let place = from
    while (path.length < width + height) {
      const ahead = { x: place.x + x, y: place.y + y }
      let [best, most] = [0, -Infinity]
      for (const off of SIDEWAYS) {
        const value = this.#missingAt(ahead.x - y * off, ahead.y + x * off) - Math.abs(off) / 2
        if (value > most) [best, most] = [off, value]
      }
      place = { x: ahead.x - y * best * drift, y: ahead.y + x * best * drift }
      const isWithin = place.x >= 1 && place.y >= 1 && place.x <= width - 2 && place.y <= height - 2
      const at = Math.round(place.y) * width + Math.round(place.x)
      if (!isWithin || most < goOn || this.#isTaken[at]) break
      path.push(place)
      const [alongX, alongY] = [this.directions.x[at], this.directions.y[at]]
      const turn = alongX * x + alongY * y
      // Where lines cross, it goes straight on.
      if (Math.abs(turn) < 0.5) continue
      const [nextX, nextY] = [x + Math.sign(turn) * alongX, y + Math.sign(turn) * alongY]
      const length = Math.hypot(nextX, nextY)
      x = nextX / length
      y = nextY / length
    }
    return path
  }

  #missingAt(x: number, y: number): number {
    const { width, height } = this.map
    const left = Math.max(0, Math.min(width - 2, Math.floor(x)))
    const top = Math.max(0, Math.min(height - 2, Math.floor(y)))
    const [right, lower] = [x - left, y - top]
    const at = top * width + left
    return (
      (this.missing[at] * (1 - right) + this.missing[at + 1] * right) * (1 - lower) +
      (this.missing[at + width] * (1 - right) + this.missing[at + width + 1] * right) * lower
    )
  }
}

/** In pixels. */
const SIDEWAYS = [-0.75, -0.5, -0.25, 0, 0.25, 0.5, 0.75]

/** The pixels near a path, and how far they are from it in millimetres. */
export function near({ width, height, pixelMm }: FaceMap, path: readonly Point[], reachMm: number) {
  const distances = new Map<number, number>()
  const reach = reachMm / pixelMm
  for (const { x, y } of path) {
    for (let row = Math.max(0, Math.ceil(y - reach)); row <= Math.min(height - 1, y + reach); row++) {
      for (
        let column = Math.max(0, Math.ceil(x - reach));
        column <= Math.min(width - 1, x + reach);
        column++
      ) {
        const distance = Math.hypot(column - x, row - y) * pixelMm
        const at = row * width + column
        if (distance <= reachMm && distance < (distances.get(at) ?? Infinity)) distances.set(at, distance)
      }
    }
  }
  return distances
}
