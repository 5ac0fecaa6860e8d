import type { Shape } from '../document/shape'
import { ringArea } from '../geometry/ring'
import { UNITS_PER_MM } from '../geometry/units'
import { sewnHoles, sewnOutline } from '../outlines/shape-outline'

const SQUARE_MM = UNITS_PER_MM ** 2

/** What a region covers, without its holes. */
export const shapeAreaMm2 = (shape: Shape): number => {
  const holes = sewnHoles(shape).reduce((sum, hole) => sum + ringArea(hole), 0)
  return Math.max(0, ringArea(sewnOutline(shape)) - holes) / SQUARE_MM
}

export function median(values: readonly number[]): number {
  const sorted = values.toSorted((a, b) => a - b)
  const middle = sorted.length >> 1
  return sorted.length % 2 ? sorted[middle] : (sorted[middle - 1] + sorted[middle]) / 2
}
