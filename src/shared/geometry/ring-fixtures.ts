import type { Point } from './point'

/** Test outline: a regular ring round the origin, its first node to the right. */
export const regularRing = (nodes: number, radius: number): Point[] =>
  Array.from({ length: nodes }, (_, i) => ({
    x: radius * Math.cos((2 * Math.PI * i) / nodes),
    y: radius * Math.sin((2 * Math.PI * i) / nodes),
  }))
