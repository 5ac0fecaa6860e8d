import type { PlacedBox } from '../../../shared/geometry/figures'
import type { Point } from '../../../shared/geometry/point'

/** Half the size of a shape that is placed by a click. */
export const DEFAULT_HALF_SIZE = 75
const SMALLEST_HALF_SIZE = 10

/** The box of a drag. It is square unless `isFree`, and then covers the longer side. */
export function draggedBox(from: Point, to: Point, isFree: boolean): PlacedBox {
  const halfWidth = Math.max(SMALLEST_HALF_SIZE, Math.abs(to.x - from.x) / 2)
  const halfHeight = Math.max(SMALLEST_HALF_SIZE, Math.abs(to.y - from.y) / 2)
  const longer = Math.max(halfWidth, halfHeight)
  return {
    centre: { x: (from.x + to.x) / 2, y: (from.y + to.y) / 2 },
    halfWidth: isFree ? halfWidth : longer,
    halfHeight: isFree ? halfHeight : longer,
  }
}
