import type { DesignDocument } from '../../shared/document/design-document'
import { boxCentre, pointsBox } from '../../shared/geometry/box'
import type { Point } from '../../shared/geometry/point'
import { frameCentre } from '../../shared/multi-hoop/design-frame'

/** How everything moves so that its middle is the hoop's. */
export function centringMove(points: Iterable<Point>, design: DesignDocument): Point {
  const box = pointsBox(points)
  if (!box) return { x: 0, y: 0 }
  const from = boxCentre(box)
  const to = frameCentre(design)
  return { x: to.x - from.x, y: to.y - from.y }
}

export const movedBy =
  (move: Point) =>
  ({ x, y }: Point): Point => ({ x: x + move.x, y: y + move.y })
