// Fine dark lines of a face: lids, pupils, nostrils, the line between the lips, frames of glasses. Rows are too coarse for them,
// so they are sewn along their own way. What is wider than one thread takes several beside one another.
import type { Point } from '../../../src/shared/geometry/point'
import { blurred } from './blurred'
import { filled } from './extremes'
import { type FaceMap, faceMap } from './face-map'
import type { PhotoRows } from './photo-rows'
import type { LightField } from './resampled'

export interface FineLine {
  /** In millimetres along and across the rows, each step about as long as a pixel. */
  readonly path: readonly Point[]
  /** Red, green and blue of the photo along it, as shares of full light. */
  readonly light: readonly [number, number, number]
}

/** Half as wide as the widest dark place that lines draw: a brow. */
const WIDEST_MM = 1
/** Steps of lightness that are shades of skin. The rest is drawn stronger: thread is seen together with the skin beside it. */
const FAINT = 4
const STRONGER = 1.4
/** What lies round a line is skin, and not hair or a beard: at least so light as a share of the face. */
const SKIN_SHARE = 0.58
/** Each pass draws what the ones before left too light. */
const PASSES = 5
/** How far along lips their tone is the same. */
const LIPS_MM = 2
const HALF_THREAD_MM = 0.16

/** `faces` tells how much of each cell is one, and `darkest` how light the darkest thread is. */
export function fineLines(
  field: LightField,
  pixelMm: number,
  photo: PhotoRows,
  faces: Float32Array,
  darkest: number,
  mouths: LightField | null,
): FineLine[] {
  const map = faceMap(field, photo, faces, pixelMm, 2 * WIDEST_MM)
  const ground = groundOf(map)
  const skin = SKIN_SHARE * usualLightness(map, ground)
  const below = mouths ? withLips(map, ground, mouths) : ground
  const missing = map.lightness.map((light, at) =>
    map.isFace[at] && ground[at] >= skin ? STRONGER * Math.max(0, below[at] - light - FAINT) : 0,
  )
  const directions = lineDirections(map)
  const paths: Point[][] = []
  for (let pass = 0; pass < PASSES; pass++) {
    const found = new LineSearch(map, blurred(missing, map.width, map.height, 1, 1), directions).paths()
    for (const path of found) {
      for (const [at, share] of covered(map, path)) missing[at] -= share * Math.max(0, below[at] - darkest)
    }
    paths.push(...found)
    if (!found.length) break
  }
  return paths.map((path) => ({
    path: path.map(({ x, y }) => photo.inRows((map.left + x + 0.5) * pixelMm, (map.top + y + 0.5) * pixelMm)),
    light: lightAlong(field, map, path),
  }))
}

/** How light each place would be without the dark places that are narrow enough: they are filled from their edges. */
function groundOf({ lightness, width, height, pixelMm }: FaceMap): Float32Array {
  const reach = Math.round(WIDEST_MM / pixelMm)
  return blurred(filled(lightness, width, height, [reach, reach]), width, height, 1, 1)
}

/** Lips are no lines: only what is darker than they are is drawn. */
function withLips(map: FaceMap, ground: Float32Array, { width: line, light }: LightField): Float32Array {
  const { width, height, left, top, lightness, pixelMm } = map
  const mouth = (at: number, channel: number) =>
    light[((top + Math.floor(at / width)) * line + left + (at % width)) * 4 + channel]
  const reach = Math.round(LIPS_MM / pixelMm)
  const lips = ground.map((_, at) => mouth(at, 0))
  const tones = blurred(
    lips.map((share, at) => share * lightness[at]),
    width,
    height,
    reach,
    reach,
  )
  const amounts = blurred(lips, width, height, reach, reach)
  return ground.map((own, at) => {
    const share = mouth(at, 2)
    return share > 0 && amounts[at] > 0 ? own + share * Math.min(0, tones[at] / amounts[at] - own) : own
  })
}

function usualLightness({ isFace }: FaceMap, ground: Float32Array): number {
  const values = ground.filter((_, at) => isFace[at]).sort()
  return values[Math.floor(values.length * 0.6)] ?? 0
}

interface Directions {
  readonly x: Float32Array
  readonly y: Float32Array
}

/** Along lines and edges: across the slopes of lightness near by. */
function lineDirections({ lightness, width, height }: FaceMap): Directions {
  const soft = blurred(lightness, width, height, 1, 1)
  const squares = [0, 1, 2].map(() => new Float32Array(soft.length))
  for (let at = width + 1; at < soft.length - width - 1; at++) {
    const across = soft[at + 1] - soft[at - 1]
    const down = soft[at + width] - soft[at - width]
    squares[0][at] = across * across
    squares[1][at] = down * down
    squares[2][at] = across * down
  }
  const [xx, yy, xy] = squares.map((values) => blurred(values, width, height, 2, 2))
  const angles = xx.map((value, at) => Math.atan2(2 * xy[at], value - yy[at]) / 2)
  return { x: angles.map((angle) => -Math.sin(angle)), y: angles.map(Math.cos) }
}

/** A line begins where so many steps of lightness are missing, and goes on while half as many are. */
const BEGIN = 15
const GO_ON = 8
const SHORTEST_MM = 0.9
/** A pupil is sewn as a dot. */
const DOT = 24
const DOT_MM = 0.7
/** Lines of one pass are so far from one another. */
const APART_MM = 0.4

/** Lines along the darkest that is still missing, in pixels. */
class LineSearch {
  readonly #isTaken: Uint8Array

  constructor(
    private readonly map: FaceMap,
    private readonly missing: Float32Array,
    private readonly directions: Directions,
  ) {
    this.#isTaken = new Uint8Array(missing.length)
  }

  paths(): Point[][] {
    const { map, missing, directions } = this
    const begins = [...missing.keys()]
      .filter((at) => missing[at] >= BEGIN && this.#isAwayFromEdges(at))
      .sort((a, b) => missing[b] - missing[a])
    const paths: Point[][] = []
    for (const at of begins) {
      if (this.#isTaken[at]) continue
      const start = { x: at % map.width, y: Math.floor(at / map.width) }
      const [x, y] = [directions.x[at], directions.y[at]]
      const path = [...this.#walk(start, -x, -y).reverse(), start, ...this.#walk(start, x, y)]
      for (const [taken] of near(map, path, APART_MM)) this.#isTaken[taken] = 1
      if ((path.length - 1) * map.pixelMm >= SHORTEST_MM) paths.push(path)
      else if (missing[at] >= DOT) {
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
    const path: Point[] = []
    let place = from
    while (path.length < width + height) {
      const ahead = { x: place.x + x, y: place.y + y }
      let [best, most] = [0, -Infinity]
      for (const off of SIDEWAYS) {
        const value = this.#missingAt(ahead.x - y * off, ahead.y + x * off) - Math.abs(off) / 2
        if (value > most) [best, most] = [off, value]
      }
      place = { x: ahead.x - y * best * DRIFT, y: ahead.y + x * best * DRIFT }
      const isWithin = place.x >= 1 && place.y >= 1 && place.x <= width - 2 && place.y <= height - 2
      const at = Math.round(place.y) * width + Math.round(place.x)
      if (!isWithin || most < GO_ON || this.#isTaken[at]) break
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

/** In pixels; and how much of it a line follows at each step. */
const SIDEWAYS = [-0.75, -0.5, -0.25, 0, 0.25, 0.5, 0.75]
const DRIFT = 0.6

/** The pixels near a path, and how far they are from it in millimetres. */
function near({ width, height, pixelMm }: FaceMap, path: readonly Point[], reachMm: number) {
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

/** How much of each pixel a thread covers. */
function covered(map: FaceMap, path: readonly Point[]): [at: number, share: number][] {
  const edge = map.pixelMm / 2
  return [...near(map, path, HALF_THREAD_MM + edge)].map(([at, distance]) => [
    at,
    Math.min(1, (HALF_THREAD_MM + edge - distance) / map.pixelMm),
  ])
}

function lightAlong(
  { light, width }: LightField,
  { left, top }: FaceMap,
  path: readonly Point[],
): [number, number, number] {
  const sum: [number, number, number] = [0, 0, 0]
  for (const { x, y } of path) {
    const at = ((top + Math.round(y)) * width + left + Math.round(x)) * 4
    for (let channel = 0; channel < 3; channel++) sum[channel] += light[at + channel] / path.length
  }
  return sum
}
