// A short text that changes whenever the outline or the holes of an object do, down to the last bit of a coordinate.
import type { Shape } from '../document/shape'
import type { Point } from '../geometry/point'
import { remembered } from '../remembered'
import { Digest } from './digest'

/** Stands between the rings: one hole of six points is not two of three. */
const RING_MARK = 0x7fffffff
/** A curved outline runs elsewhere than a straight one through the same nodes. */
const CURVE_MARK = 0x63757276

const coordinate = new Float64Array(1)
const words = new Uint32Array(coordinate.buffer)

export const geomDigest = remembered(({ points, holes = [], type }: Shape): string => {
  const digest = new Digest()
  const mixPoints = (ring: readonly Point[]) => {
    for (const { x, y } of ring) {
      coordinate[0] = x
      digest.mix(words[0])
      digest.mix(words[1])
      coordinate[0] = y
      digest.mix(words[0])
      digest.mix(words[1])
    }
  }
  mixPoints(points)
  let holePoints = 0
  for (const hole of holes) {
    holePoints += hole.length
    digest.mix(RING_MARK)
    mixPoints(hole)
  }
  if (type === 'curvedBlock') digest.mix(CURVE_MARK)
  return `${points.length}.${holes.length}.${holePoints}.${digest.text}`
})
