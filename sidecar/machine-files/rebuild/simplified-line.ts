import type { Point } from '../../../src/shared/geometry/point'
import { polylineSimplified } from '../../../src/shared/geometry/polyline-simplified'

/** A spiral that is simplified in one go takes its length squared. */
const POINTS_AT_A_TIME = 2000

/** A line of any length with as few of its points as keep it within the tolerance. */
export function simplifiedLine(line: readonly Point[], tolerance: number): Point[] {
  const path = line.slice(0, 1)
  for (let from = 0; from < line.length - 1; from += POINTS_AT_A_TIME) {
    const part = line.slice(from, from + POINTS_AT_A_TIME + 1)
    path.push(...polylineSimplified(part, tolerance).slice(1))
  }
  return path
}
