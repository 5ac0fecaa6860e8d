// Fine dark lines of a face: lids, pupils, nostrils, the line between the lips, frames of glasses. Rows are too coarse for them,
// so they are sewn along their own way. What is wider than one thread takes several beside one another.
import type { Point } from '../../../src/shared/geometry/point'
import { blurred } from './blurred'
import { filled } from './extremes'
import { type FaceMap, faceMap } from './face-map'
import { type LineManner, LineSearch, lineDirections, near } from './line-search'
import type { PhotoRows } from './photo-rows'
import type { LightField } from './resampled'

export interface FineLine {
  /** In millimetres along and across the rows, each step about as long as a pixel. */
  readonly path: readonly Point[]
  /** Red, green and blue of the photo along it, as shares of full light. */
  readonly light: readonly [number, number, number]
  /** How far the colour of its thread may be from that, in steps; any by default. */
  readonly strangest?: number
}

/** Pupils are sewn as dots. */
const MANNER: LineManner = { begin: 15, goOn: 8, shortestMm: 0.9, apartMm: 0.4, drift: 0.6, dot: 24 }
/** So many pixels round a place tell its direction. */
const DIRECTION_REACH = 2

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
  const directions = lineDirections(map, DIRECTION_REACH)
  const paths: Point[][] = []
  for (let pass = 0; pass < PASSES; pass++) {
    const soft = blurred(missing, map.width, map.height, 1, 1)
    const found = new LineSearch(map, soft, directions, MANNER).paths()
    for (const path of found) {
      for (const [at, share] of covered(map, path)) missing[at] -= share * Math.max(0, below[at] - darkest)
    }
    paths.push(...found)
    if (!found.length) break
  }
  return paths.map((path) => lineAlong(path, map, field, photo))
}

/** The line along a path in a map's pixels. */
export function lineAlong(
  path: readonly Point[],
  map: FaceMap,
  field: LightField,
  photo: PhotoRows,
): FineLine {
  const { left, top, pixelMm } = map
  return {
    path: path.map(({ x, y }) => photo.inRows((left + x + 0.5) * pixelMm, (top + y + 0.5) * pixelMm)),
    light: lightAlong(field, map, path),
  }
}

/** How light each place would be without the dark places that are narrow enough: they are filled from their edges. */
export function groundOf({ lightness, width, height, pixelMm }: FaceMap): Float32Array {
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
