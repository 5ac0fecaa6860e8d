// Imported stitches are scaled as they are: their length tells how far a design has gone from the file it came from.
import type { Shape } from '../../shared/document/shape'
import { pointDistance } from '../../shared/geometry/point'
import { UNITS_PER_MM } from '../../shared/geometry/units'

const FEWEST_POINTS = 8
const FEWEST_STEPS = 4
/** A longer object is looked at in strides. */
const MOST_STEPS = 400
/**
 * Needle points on one spot, in document units. There is no longest step: wide satin would come within it as it shrinks,
 * and its stitches would seem to have grown.
 */
const SHORTEST_STEP = 0.5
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

function medianStepMm({ points }: Shape): number | null {
  if (points.length < FEWEST_POINTS) return null
  const stride = Math.max(1, Math.floor(points.length / MOST_STEPS))
  const steps: number[] = []
  for (let i = 1; i < points.length; i += stride) {
    const step = pointDistance(points[i - 1], points[i])
    if (step >= SHORTEST_STEP) steps.push(step)
  }
  if (steps.length < FEWEST_STEPS) return null
  return steps.sort((a, b) => a - b)[Math.floor(steps.length / 2)] / UNITS_PER_MM
}
