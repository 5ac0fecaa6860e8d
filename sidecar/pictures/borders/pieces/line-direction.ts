import type { Point } from '../../../../src/shared/geometry/point'
import type { Vector } from '../../../../src/shared/geometry/vector'

/** A straight line through a stretch of points. */
export interface FittedLine {
  readonly centre: Point
  /** Of length 1, from the first point to the last. */
  readonly direction: Vector
  /** How far the points lie beside it as a rule. */
  readonly off: number
}

/** Sums over the points of a line, so that the straight line through any stretch of it is found at once. */
export function lineFitter(points: readonly Point[]) {
  const count = points.length
  const sums = Array.from({ length: 5 }, () => new Float64Array(count + 1))
  const [xs, ys, xx, xy, yy] = sums
  const origin = points[0]
  for (let i = 0; i < count; i++) {
    const x = points[i].x - origin.x
    const y = points[i].y - origin.y
    xs[i + 1] = xs[i] + x
    ys[i + 1] = ys[i] + y
    xx[i + 1] = xx[i] + x * x
    xy[i + 1] = xy[i] + x * y
    yy[i + 1] = yy[i] + y * y
  }
  /** From the point `first` to the point `last`, both included. */
  return (first: number, last: number): FittedLine => {
    const n = last - first + 1
    const x = (xs[last + 1] - xs[first]) / n
    const y = (ys[last + 1] - ys[first]) / n
    const varX = (xx[last + 1] - xx[first]) / n - x * x
    const varY = (yy[last + 1] - yy[first]) / n - y * y
    const both = (xy[last + 1] - xy[first]) / n - x * y
    const spread = Math.sqrt((varX - varY) ** 2 + 4 * both * both)
    const direction = halfTurned(varX - varY, 2 * both, spread)
    const along =
      direction.x * (points[last].x - points[first].x) + direction.y * (points[last].y - points[first].y)
    return {
      centre: { x: x + origin.x, y: y + origin.y },
      direction: along < 0 ? { x: -direction.x, y: -direction.y } : direction,
      off: Math.sqrt(Math.max(0, (varX + varY - spread) / 2)),
    }
  }
}

/** The direction of length 1 that is turned half as far as (x, y), which is `length` long. */
function halfTurned(x: number, y: number, length: number): Vector {
  if (length === 0) return { x: 1, y: 0 }
  // of the two the longer side is the exact one
  const longer = Math.sqrt((1 + Math.abs(x) / length) / 2)
  const shorter = y / length / (2 * longer)
  if (x >= 0) return { x: longer, y: shorter }
  return { x: Math.abs(shorter), y: y < 0 ? -longer : longer }
}

/** Where two straight lines cross; null for nearly parallel ones. */
export function linesCrossing(a: FittedLine, b: FittedLine): Point | null {
  const cross = a.direction.x * b.direction.y - a.direction.y * b.direction.x
  if (Math.abs(cross) < 0.2) return null
  const dx = b.centre.x - a.centre.x
  const dy = b.centre.y - a.centre.y
  const along = (dx * b.direction.y - dy * b.direction.x) / cross
  return { x: a.centre.x + a.direction.x * along, y: a.centre.y + a.direction.y * along }
}
