import type { Point } from './point'
import { circleRing } from './ring'

/** Test outline: a regular ring round the origin, its first node to the right. */
export const regularRing = (nodes: number, radius: number): Point[] =>
  circleRing({ x: 0, y: 0 }, radius, nodes)

/** Test outline: points from x and y in turn. */
export const points = (...coordinates: number[]): Point[] =>
  Array.from({ length: coordinates.length / 2 }, (_, i) => ({
    x: coordinates[2 * i],
    y: coordinates[2 * i + 1],
  }))
