// Traced paths that the user has dropped from the design. A new trace may list them in other places and with other nodes, so
// each is known by its colour and a point inside it.
import type { Point } from '../../geometry/point'
import { ringArea, ringContains } from '../../geometry/ring'
import { ringInnerPoint } from '../../geometry/ring-inner-point'
import { remembered } from '../../remembered'
import type { TracedRegion } from './traced-picture'

export interface DroppedPath extends Pick<TracedRegion, 'hex' | 'role'> {
  /** In pixels of the picture. */
  readonly inside: Point
}

/** Of several paths that lie over one another the smallest, as it is on top. */
export const pathAt = (paths: readonly TracedRegion[], point: Point): TracedRegion | null =>
  paths.reduce<TracedRegion | null>(
    (found, path) =>
      pathContains(path, point) && (!found || pathArea(path) < pathArea(found)) ? path : found,
    null,
  )

const pathArea = remembered(({ area, points }: TracedRegion) => area ?? ringArea(points))

const pathContains = ({ points, holes = [] }: TracedRegion, point: Point): boolean =>
  ringContains(points, point) && !holes.some((hole) => ringContains(hole, point))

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
