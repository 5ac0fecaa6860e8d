import { type Point, pointDistance } from '../geometry/point'
import { UNITS_PER_MM } from '../geometry/units'

const FEWEST_POINTS = 8
const FEWEST_STEPS = 4
/**
 * Needle points on one spot, in document units. Machine files have no step below one unit: what is above this was one in the
 * file, too, however far it was scaled down. There is no longest step: wide satin would come within it as it shrinks.
 */
const SHORTEST_STEP = 0.05

/** The median of every step from one needle point to the next; null when too few can tell. */
export function medianStepMm(points: readonly Point[]): number | null {
  if (points.length < FEWEST_POINTS) return null
  const lengths = new Float64Array(points.length - 1)
  for (let i = 1; i < points.length; i++) lengths[i - 1] = pointDistance(points[i - 1], points[i])
  const steps = lengths.filter((length) => length >= SHORTEST_STEP).sort()
  return steps.length < FEWEST_STEPS ? null : steps[Math.floor(steps.length / 2)] / UNITS_PER_MM
}
