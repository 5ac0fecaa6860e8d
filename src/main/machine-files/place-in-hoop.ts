import type { DesignDocument } from '../../shared/document/design-document'
import { pointsBox } from '../../shared/geometry/box'
import type { Point } from '../../shared/geometry/point'
import { fileOrigin } from '../../shared/multi-hoop/design-frame'

/** Brings what was read from a file to its place in the design's hoop. */
export function placedInHoop(points: Iterable<Point>, design: DesignDocument): (point: Point) => Point {
  const origin = fileOrigin(pointsBox(points), design)
  return ({ x, y }) => ({ x: x + origin.x, y: y + origin.y })
}
