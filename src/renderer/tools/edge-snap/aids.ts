import type { Point } from '../../../shared/geometry/point'
import { storedSwitch } from '../stored-choice'

/** Whether the user wants what is drawn kept on the edges of the picture under it. */
export const edgeSnap = storedSwitch('korvex.snapEdges')

/** All places are in document units. */
export interface EdgeSnapAids {
  /** The point on the nearest edge, or the point itself where there is none. */
  snap(point: Point): Point
  /** The way along the edges, both ends included; null where there is none. */
  path(from: Point, to: Point): readonly Point[] | null
}

export const getEdgeSnapAids = (): EdgeSnapAids | null => null
