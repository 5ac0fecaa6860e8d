// An area read as one stroke: the satin column that covers it, station by station.
import type { Shape } from '../../src/shared/document/shape'
import { type Point, pointBetween, pointDistance, pointMiddle } from '../../src/shared/geometry/point'
import { polylineLength } from '../../src/shared/geometry/polyline'
import {
  regionsDifference,
  regionsUnion,
  ringRegions,
} from '../../src/shared/geometry/regions/region-operations'
import { UNITS_PER_MM } from '../../src/shared/geometry/units'
import { areaOf, shapeArea } from '../../src/shared/overlap/thread-areas'
import { regionToSatinColumn } from '../pictures/columns/region-to-satin-column'

export interface AreaStroke {
  readonly railA: readonly Point[]
  readonly railB: readonly Point[]
  /** The line midway between the rails, in small steps, and how wide the column is at each of its points. */
  readonly middle: readonly Point[]
  readonly widthsMm: readonly number[]
  readonly lengthMm: number
  /** The share of the area that the column would leave bare. */
  readonly bare: number
}

/** Places along the middle line, in document units. */
const STEP = 4

export function strokeStations(railA: readonly Point[], railB: readonly Point[]) {
  const count = Math.min(railA.length, railB.length)
  const pairs: [Point, Point][] = [[railA[0], railB[0]]]
  for (let i = 1; i < count; i++) {
    const way = Math.max(pointDistance(railA[i - 1], railA[i]), pointDistance(railB[i - 1], railB[i]))
    // None to a pair that is there twice.
    const steps = Math.ceil(way / STEP)
    for (let k = 1; k <= steps; k++) {
      pairs.push([
        pointBetween(railA[i - 1], railA[i], k / steps),
        pointBetween(railB[i - 1], railB[i], k / steps),
      ])
    }
  }
  return pairs
}

/** Null for an area that branches or runs round. */
export function areaStroke(shape: Shape): AreaStroke | null {
  const { points, type, cornerNodes, cornersExplicit } = shape
  const found = regionToSatinColumn({ points, shape: { type, cornerNodes, cornersExplicit } })
  if (!found.ok) return null
  const { railA, railB } = found
  const pairs = strokeStations(railA, railB)
  const middle = pairs.map(([a, b]) => pointMiddle(a, b))
  const area = shapeArea(shape)
  // Piece by piece: the outline of a column that bends may cross itself.
  const pieces = pairs.slice(1).flatMap(([a, b], i) => ringRegions([pairs[i][0], a, b, pairs[i][1]]))
  return {
    railA,
    railB,
    middle,
    widthsMm: pairs.map(([a, b]) => pointDistance(a, b) / UNITS_PER_MM),
    lengthMm: polylineLength(middle) / UNITS_PER_MM,
    bare: areaOf(regionsDifference(area, regionsUnion(pieces))) / (areaOf(area) || 1),
  }
}
