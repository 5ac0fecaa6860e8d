// Satin columns keep both rails in one list: rail A in order, then rail B in reverse, so that it walks round the column.
import { type Point, pointDistance } from '../geometry/point'
import type { Shape } from './shape'

export const encodeSatinColumn = (
  railA: readonly Point[],
  railB: readonly Point[],
): { points: Point[]; railSplit: number } => ({
  points: [...railA, ...railB.toReversed()],
  railSplit: railA.length,
})

/** Whether point i of rail A and point i of rail B are one station. */
export const isPairedColumn = ({ type, railsPaired, railSplit }: Shape): boolean =>
  type === 'satinColumn' && railsPaired === true && railSplit !== undefined && railSplit >= 2

/** Where the rail-B point of a station stands in a paired column's points. */
export const railBIndex = (pointCount: number, station: number): number => pointCount - 1 - station

/**
 * Rail B running the same way as rail A, when the two were placed station by station; null when they don't have the
 * same number of points.
 */
export function pairedRailB(railA: readonly Point[], railB: readonly Point[]): Point[] | null {
  const count = railA.length
  if (count < 2 || railB.length !== count) return null
  let same = 0
  let turned = 0
  for (let i = 0; i < count; i++) {
    same += pointDistance(railA[i], railB[i])
    turned += pointDistance(railA[i], railB[count - 1 - i])
  }
  return turned < same ? railB.toReversed() : [...railB]
}
