import type { Shape } from '../document/shape'
import type { Point } from '../geometry/point'
import type { SewEnds } from './sewn-block'

/** Where an object starts and ends as far as its nodes tell: at the pinned ones, else at the first and the last. */
export function resolveShapeEndpoints({
  points,
  entryPointIndex,
  exitPointIndex,
}: Pick<Shape, 'points' | 'entryPointIndex' | 'exitPointIndex'>): SewEnds {
  const origin: Point = { x: 0, y: 0 }
  return {
    entry: points[entryPointIndex ?? 0] ?? points[0] ?? origin,
    exit: points[exitPointIndex ?? points.length - 1] ?? points.at(-1) ?? origin,
  }
}
