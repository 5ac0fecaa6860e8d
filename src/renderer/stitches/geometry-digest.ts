// A short text that changes whenever the outline or the holes of an object do, down to the last bit of a coordinate.
import type { Shape } from '../../shared/document/shape'
import type { Point } from '../../shared/geometry/point'
import { remembered } from '../../shared/remembered'

/** Stands between the rings: one hole of six points is not two of three. */
const RING_MARK = 0x7fffffff
/** A curved outline runs elsewhere than a straight one through the same nodes. */
const CURVE_MARK = 0x63757276

const coordinate = new Float64Array(1)
const words = new Uint32Array(coordinate.buffer)

export const geomDigest = remembered(({ points, holes = [], type }: Shape): string => {
  let first = 0x811c9dc5
  let second = 0x01000193
  const mix = (word: number) => {
    first = Math.imul(first ^ word, 0x01000193)
    second = Math.imul(second ^ (word + 0x9e3779b9), 0x85ebca6b)
  }
  const mixPoints = (ring: readonly Point[]) => {
    for (const { x, y } of ring) {
      coordinate[0] = x
      mix(words[0])
      mix(words[1])
      coordinate[0] = y
      mix(words[0])
      mix(words[1])
    }
  }
  mixPoints(points)
  let holePoints = 0
  for (const hole of holes) {
    holePoints += hole.length
    mix(RING_MARK)
    mixPoints(hole)
  }
  if (type === 'curvedBlock') mix(CURVE_MARK)
  const text = (hash: number) => (hash >>> 0).toString(36)
  return `${points.length}.${holes.length}.${holePoints}.${text(first)}${text(second)}`
})
