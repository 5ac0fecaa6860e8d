// Imported stitches are scaled as they are: their length tells how far a design has gone from the file it came from.
import type { Shape } from '../../shared/document/shape'
import { remembered } from '../../shared/remembered'
import { medianStepMm } from '../../shared/stitches/median-step'

/** A smaller change does no harm. */
const LEAST_CHANGE = 0.1

/** By how many per cent the stitches have grown, or shrunk when below 0; null while none has changed much. */
export function stitchLengthChange(shapes: readonly Shape[]): number | null {
  let worst = 0
  for (const shape of shapes) {
    const median = shape.manualStitches && shape.importedStitchLenMm ? medianOf(shape) : null
    if (median === null) continue
    const change = median / shape.importedStitchLenMm! - 1
    if (Math.abs(change) > Math.abs(worst)) worst = change
  }
  return Math.abs(worst) > LEAST_CHANGE ? Math.round(worst * 100) : null
}

/** Of every step, as the file's own median: a share of them has another one. */
const medianOf = remembered(({ points }: Shape) => medianStepMm(points))
