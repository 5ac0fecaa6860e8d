// Many points in one array: x0, y0, x1, y1 … The stitches of a design travel and are searched this way.
import type { Box } from './box'
import type { Point } from './point'

export type FlatPoints = Float64Array

export function flatPoints(points: readonly Point[]): FlatPoints {
  const flat = new Float64Array(points.length * 2)
  let at = 0
  for (const { x, y } of points) {
    flat[at++] = x
    flat[at++] = y
  }
  return flat
}

export const flatPointAt = (flat: FlatPoints, index: number): Point => ({
  x: flat[index * 2],
  y: flat[index * 2 + 1],
})

export function pointList(flat: FlatPoints): Point[] {
  const points = new Array<Point>(flat.length / 2)
  for (let index = 0; index < points.length; index++) points[index] = flatPointAt(flat, index)
  return points
}

export function flatPointsReversed(flat: FlatPoints): FlatPoints {
  const reversed = new Float64Array(flat.length)
  for (let i = 0; i < flat.length; i += 2) {
    reversed[i] = flat[flat.length - 2 - i]
    reversed[i + 1] = flat[flat.length - 1 - i]
  }
  return reversed
}

/** The box round several runs of points, infinite when one of them is; null without points. */
export function flatPointsBox(runs: readonly FlatPoints[]): Box | null {
  const box = { minX: Infinity, minY: Infinity, maxX: -Infinity, maxY: -Infinity }
  for (const run of runs) {
    for (let i = 0; i < run.length; i += 2) {
      const x = run[i]
      const y = run[i + 1]
      if (x < box.minX) box.minX = x
      if (x > box.maxX) box.maxX = x
      if (y < box.minY) box.minY = y
      if (y > box.maxY) box.maxY = y
    }
  }
  return box.minX <= box.maxX ? box : null
}
