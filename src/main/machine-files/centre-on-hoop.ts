import { type HoopSize, hoopCentre } from '../../shared/document/hoop-size'
import { boxCentre, pointsBox } from '../../shared/geometry/box'
import type { Point } from '../../shared/geometry/point'

/** How everything moves so that its middle is the hoop's. */
export function centringMove(points: Iterable<Point>, hoop: HoopSize): Point {
  const box = pointsBox(points)
  if (!box) return { x: 0, y: 0 }
  const from = boxCentre(box)
  const to = hoopCentre(hoop)
  return { x: to.x - from.x, y: to.y - from.y }
}

export const movedBy =
  (move: Point) =>
  ({ x, y }: Point): Point => ({ x: x + move.x, y: y + move.y })
