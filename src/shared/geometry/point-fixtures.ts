import type { Point } from './point'

/** Test outline: a regular ring round the origin, its first node to the right. */
export const regularRing = (nodes: number, radius: number): Point[] =>
  Array.from({ length: nodes }, (_, i) => ({
    x: radius * Math.cos((2 * Math.PI * i) / nodes),
    y: radius * Math.sin((2 * Math.PI * i) / nodes),
  }))

/** Test outline: points from x and y in turn. */
export const points = (...coordinates: number[]): Point[] =>
  Array.from({ length: coordinates.length / 2 }, (_, i) => ({
    x: coordinates[2 * i],
    y: coordinates[2 * i + 1],
  }))
