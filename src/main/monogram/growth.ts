import type { Shape } from '../../shared/document/shape'
import { convexHull } from '../../shared/geometry/hull'
import { ringArea } from '../../shared/geometry/ring'

const SCALED = 0.01

/**
 * How many times as large as it was made a monogram stands in the design, however it is turned. Where parts were added or taken
 * away, nothing tells that: then it counts as it was made.
 */
export function monogramGrowth(made: readonly Shape[], standing: readonly Shape[]): number {
  const [before, now] = [partAreas(made), partAreas(standing)]
  if (before.length !== now.length || !before.length) return 1
  const growth = Math.sqrt(Math.max(...now) / Math.max(...before))
  return Number.isFinite(growth) && growth > 0 && Math.abs(growth - 1) > SCALED ? growth : 1
}

/** Of every word and every other object, with the room between its strokes. */
function partAreas(shapes: readonly Shape[]): number[] {
  const parts = new Set(shapes.map(partOf))
  return [...parts].map((part) => {
    const points = shapes.filter((shape) => partOf(shape) === part).flatMap((shape) => shape.points)
    return ringArea(convexHull(points))
  })
}

const partOf = ({ id, textGroupId }: Shape): string => textGroupId ?? id
