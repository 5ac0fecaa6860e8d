// Dots are about as wide as long: no way through them is the longest. Their stitches lie level, or along a side.
import { angleVector, angleWithin } from '../../src/shared/geometry/angle'
import { convexHull, smallestRectangle } from '../../src/shared/geometry/hull'
import type { Point } from '../../src/shared/geometry/point'
import { ringArea, ringLength } from '../../src/shared/geometry/ring'
import { vectorDot, vectorRight } from '../../src/shared/geometry/vector'
import type { Stroke } from './stroke'

/** A dot fills its hull, and is at most so much longer than wide. */
const FILLS_HULL = 0.93
const LONGEST = 1.45
/** A round one has so much of a circle's area for its edge. A square has 0.79. */
const ROUND = 0.86
/** How many stations its rails have, and where a round one begins and ends, as a share of its length. */
const STATIONS = 14
const ROUND_END = 0.035

interface Dot {
  hull: Point[]
  angle: number
  isRound: boolean
}

function dotOf(ring: readonly Point[]): Dot | null {
  const hull = convexHull(ring)
  const rectangle = smallestRectangle(hull)
  if (!rectangle || rectangle.longSide > LONGEST * rectangle.shortSide) return null
  const area = ringArea(ring)
  if (area < FILLS_HULL * ringArea(hull)) return null
  return { hull, angle: rectangle.angle, isRound: 4 * Math.PI * area > ROUND * ringLength(ring) ** 2 }
}

export const isRoundDot = (ring: readonly Point[]): boolean => dotOf(ring)?.isRound === true

/** The stroke of a dot; null for any other shape. */
export function dotStroke(ring: readonly Point[]): Stroke | null {
  const dot = dotOf(ring)
  if (!dot) return null
  const { hull, isRound } = dot
  const lean = angleWithin(dot.angle, 180)
  // down the dot, along the side that is nearest to that
  const way = angleVector(isRound ? 90 : lean > 45 && lean <= 135 ? lean : angleWithin(lean + 90, 180))
  const across = vectorRight(way)
  const places = hull.map((point) => vectorDot(point, way))
  const [first, last] = [Math.min(...places), Math.max(...places)]
  const end = isRound ? ROUND_END : 1e-3
  const railA: Point[] = []
  const railB: Point[] = []
  for (let i = 0; i < STATIONS; i++) {
    const place = first + (last - first) * (end + ((1 - 2 * end) * i) / (STATIONS - 1))
    const sides = hull.flatMap((point, k) => {
      const next = hull[(k + 1) % hull.length]
      const [from, to] = [places[k], places[(k + 1) % hull.length]]
      if (from > place === to > place) return []
      const share = (place - from) / (to - from)
      return [vectorDot(point, across) * (1 - share) + vectorDot(next, across) * share]
    })
    const at = (side: number) => ({
      x: way.x * place + across.x * side,
      y: way.y * place + across.y * side,
    })
    railA.push(at(Math.min(...sides)))
    railB.push(at(Math.max(...sides)))
  }
  return { railA, railB, butt: [false, false] }
}
