import type { Point } from './point'

/** A cubic Bezier curve from `start` to `end`. */
export interface CubicCurve {
  start: Point
  control1: Point
  control2: Point
  end: Point
}

export const quadraticAsCubic = (start: Point, control: Point, end: Point): CubicCurve => ({
  start,
  control1: { x: start.x + ((control.x - start.x) * 2) / 3, y: start.y + ((control.y - start.y) * 2) / 3 },
  control2: { x: end.x + ((control.x - end.x) * 2) / 3, y: end.y + ((control.y - end.y) * 2) / 3 },
  end,
})

export function cubicAt({ start, control1, control2, end }: CubicCurve, t: number): Point {
  const s = 1 - t
  const a = s * s * s
  const b = 3 * s * s * t
  const c = 3 * s * t * t
  const d = t * t * t
  return {
    x: a * start.x + b * control1.x + c * control2.x + d * end.x,
    y: a * start.y + b * control1.y + c * control2.y + d * end.y,
  }
}

/** In how many equal steps of t straight lines stay within the tolerance of the curve. */
function cubicSteps({ start, control1, control2, end }: CubicCurve, tolerance: number): number {
  const bendAtStart = Math.hypot(start.x - 2 * control1.x + control2.x, start.y - 2 * control1.y + control2.y)
  const bendAtEnd = Math.hypot(control1.x - 2 * control2.x + end.x, control1.y - 2 * control2.y + end.y)
  const steps = Math.ceil(Math.sqrt((0.75 * Math.max(bendAtStart, bendAtEnd)) / tolerance))
  return Math.min(1000, Math.max(1, steps || 1))
}

/** The curve as a line of points within the tolerance, both ends included. */
export function cubicFlattened(curve: CubicCurve, tolerance: number): Point[] {
  const steps = cubicSteps(curve, tolerance)
  const points = [curve.start]
  for (let k = 1; k < steps; k++) points.push(cubicAt(curve, k / steps))
  points.push(curve.end)
  return points
}
