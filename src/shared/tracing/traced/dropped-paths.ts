// Traced paths that the user has dropped from the design. A new trace may list them in other places and with other nodes, so
// each is known by its colour and a point inside it.
import type { Point } from '../../geometry/point'
import { polylineNearest } from '../../geometry/polyline'
import { ringArea, ringContains, ringLength } from '../../geometry/ring'
import { ringInnerPoint } from '../../geometry/ring-inner-point'
import { remembered } from '../../remembered'
import type { TracedRegion } from './traced-picture'

export interface DroppedPath extends Pick<TracedRegion, 'hex' | 'role'> {
  /** In pixels of the picture. */
  readonly inside: Point
}

/** Of several paths that lie over one another, or within `reach` of the point, the smallest, as it is on top. */
export const pathAt = (paths: readonly TracedRegion[], point: Point, reach = 0): TracedRegion | null =>
  paths.reduce<TracedRegion | null>(
    (found, path) =>
      pathReaches(path, point, reach) && (!found || pathArea(path) < pathArea(found)) ? path : found,
    null,
  )

const pathArea = remembered(({ area, points }: TracedRegion) => area ?? ringArea(points))

/** Half the width of a stroke that is sewn as a line there and back, and so encloses nothing; 0 for other paths. */
export const strokeSide = remembered(({ role, area = 0, points }: TracedRegion) =>
  role === 'outline' ? Math.max(0, area - ringArea(points)) / ringLength(points) : 0,
)

function pathReaches(path: TracedRegion, point: Point, reach: number): boolean {
  const { points, holes = [] } = path
  if (ringContains(points, point) && !holes.some((hole) => ringContains(hole, point))) return true
  const farthest = strokeSide(path) + reach
  const isNear = (ring: readonly Point[]) => polylineNearest(ring, point, true)!.distance < farthest
  return farthest > 0 && [points, ...holes].some(isNear)
}

export const droppedPath = ({ hex, role, points, holes }: TracedRegion): DroppedPath => ({
  hex,
  role,
  inside: ringInnerPoint(points, holes),
})

/** Those of the paths that are meant. */
export function droppedPaths(
  paths: readonly TracedRegion[],
  dropped: readonly DroppedPath[],
): ReadonlySet<TracedRegion> {
  const found = dropped.map(({ hex, role, inside }) =>
    pathAt(
      paths.filter((path) => path.hex === hex && path.role === role),
      inside,
    ),
  )
  return new Set(found.filter((path) => path !== null))
}
