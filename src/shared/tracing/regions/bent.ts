import { convexHull } from '../../geometry/hull'
import type { Point } from '../../geometry/point'
import { ringArea } from '../../geometry/ring'

const OF_HULL = 0.9

/** Whether an area is bent, as a smile is: in rows, a small one would be a lump. */
export const isBent = (outline: readonly Point[]): boolean =>
  ringArea(outline) < OF_HULL * ringArea(convexHull(outline))
