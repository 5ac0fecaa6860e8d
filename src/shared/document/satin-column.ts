// Satin columns keep both rails in one list: rail A in order, then rail B in reverse, so that it walks round the column.
import { type Point, pointDistance } from '../geometry/point'
import { polylineResampled } from '../geometry/polyline'
import type { Shape } from './shape'

export const encodeSatinColumn = (
  railA: readonly Point[],
  railB: readonly Point[],
): { points: Point[]; railSplit: number } => ({
  points: [...railA, ...railB.toReversed()],
  railSplit: railA.length,
})

/** The two rails of a satin column, running the same way; null when the shape has none. */
export function columnRails(shape: {
  readonly points: readonly Point[]
  readonly railSplit?: number
}): { railA: readonly Point[]; railB: readonly Point[] } | null {
  const { points, railSplit } = shape
  if (!railSplit || railSplit < 1 || railSplit >= points.length) return null
  return { railA: points.slice(0, railSplit), railB: points.slice(railSplit).reverse() }
}

/** Whether point i of rail A and point i of rail B are one station. */
export const isPairedColumn = ({ type, railsPaired, railSplit }: Shape): boolean =>
  type === 'satinColumn' && railsPaired === true && railSplit !== undefined && railSplit >= 2

/** Where the rail-B point of a station stands in a paired column's points. */
export const railBIndex = (pointCount: number, station: number): number => pointCount - 1 - station

/** Rails of unequal points are compared at so many places: the ends of a ring tell nothing. */
const COMPARED_AT = 12

/** Whether rail B runs against rail A. A rail of one point has only begun; it runs back when it begins at the far end. */
export function railRunsBack(railA: readonly Point[], railB: readonly Point[]): boolean {
  if (railB.length === 1)
    return pointDistance(railA[railA.length - 1], railB[0]) < pointDistance(railA[0], railB[0])
  const rails = [railA, railB]
  const [a, b] =
    railA.length === railB.length ? rails : rails.map((rail) => polylineResampled(rail, COMPARED_AT))
  let same = 0
  let turned = 0
  for (let i = 0; i < a.length; i++) {
    same += pointDistance(a[i], b[i])
    turned += pointDistance(a[i], b[b.length - 1 - i])
  }
  return turned < same
}

/**
 * Rail B running the same way as rail A, when the two were placed station by station; null when they don't have the
 * same number of points.
 */
export function pairedRailB(railA: readonly Point[], railB: readonly Point[]): Point[] | null {
  if (railA.length < 2 || railB.length !== railA.length) return null
  return railRunsBack(railA, railB) ? railB.toReversed() : [...railB]
}
