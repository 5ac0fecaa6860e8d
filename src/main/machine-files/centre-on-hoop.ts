import type { HoopSize } from '../../shared/document/hoop-size'
import { UNITS_PER_MM } from '../../shared/document/point'
import { boxCentre, pointsBox } from '../../shared/geometry/box'
import type { Point } from '../../shared/geometry/point'

/** How everything moves so that its middle is the hoop's. */
export function centringMove(points: Iterable<Point>, { width, height }: HoopSize): Point {
  const box = pointsBox(points)
  if (!box) return { x: 0, y: 0 }
  const centre = boxCentre(box)
  return { x: (width * UNITS_PER_MM) / 2 - centre.x, y: (height * UNITS_PER_MM) / 2 - centre.y }
}

export const movedBy =
  (move: Point) =>
  ({ x, y }: Point): Point => ({ x: x + move.x, y: y + move.y })
