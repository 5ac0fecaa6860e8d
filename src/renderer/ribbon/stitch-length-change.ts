// Imported stitches are scaled as they are: their length tells how far a design has gone from the file it came from.
import type { Shape } from '../../shared/document/shape'
import { pointDistance } from '../../shared/geometry/point'
import { UNITS_PER_MM } from '../../shared/geometry/units'
import { remembered } from '../../shared/remembered'

const FEWEST_POINTS = 8
const FEWEST_STEPS = 4
/**
 * Needle points on one spot, in document units. Machine files have no step below one unit: what is above this was one in the
 * file, too, however far it was scaled down. There is no longest step: wide satin would come within it as it shrinks.
 */
const SHORTEST_STEP = 0.05
/** A smaller change does no harm. */
const LEAST_CHANGE = 0.1

/** By how many per cent the stitches have grown, or shrunk when below 0; null while none has changed much. */
export function stitchLengthChange(shapes: readonly Shape[]): number | null {
  let worst = 0
  for (const shape of shapes) {
    const median = shape.manualStitches && shape.importedStitchLenMm ? medianStepMm(shape) : null
    if (median === null) continue
    const change = median / shape.importedStitchLenMm! - 1
    if (Math.abs(change) > Math.abs(worst)) worst = change
  }
  return Math.abs(worst) > LEAST_CHANGE ? Math.round(worst * 100) : null
}

/** Of every step, as the file's own median: a share of them has another one. */
const medianStepMm = remembered(({ points }: Shape): number | null => {
  if (points.length < FEWEST_POINTS) return null
  const lengths = new Float64Array(points.length - 1)
  for (let i = 1; i < points.length; i++) lengths[i - 1] = pointDistance(points[i - 1], points[i])
  const steps = lengths.filter((length) => length >= SHORTEST_STEP).sort()
  return steps.length < FEWEST_STEPS ? null : steps[Math.floor(steps.length / 2)] / UNITS_PER_MM
})
