// Columns that were drawn narrower than thread holds.
import { pointDistance } from '../../geometry/point'
import { UNITS_PER_MM } from '../../geometry/units'
import { vectorBetween, vectorScaled, vectorSum, vectorUnit } from '../../geometry/vector'
import { MIN_SATIN_WIDTH_MM } from '../../sewing/sewing-widths'
import type { PairedRails } from '../traced/region-columns'
import { columnHoldsThread } from './column-cover'
import type { PlannedObject, PlannedRegion } from './region-objects'
import { SATIN_SEWING } from './suggested-sewing'

/** In document units. Pull compensation makes a column wider than its rails are apart. */
export const LEAST_WIDTH = (MIN_SATIN_WIDTH_MM + 0.05 - SATIN_SEWING.pullCompensation) * UNITS_PER_MM

/** Wherever the rails are nearer to each other, they move apart until thread holds between them. */
function railsApart({ railA, railB }: PairedRails): PairedRails {
  const out = railA.map((a, i) => {
    const missing = Math.max(0, LEAST_WIDTH - pointDistance(a, railB[i])) / 2
    return vectorScaled(vectorUnit(vectorBetween(railB[i], a)), missing)
  })
  return {
    railA: railA.map((a, i) => vectorSum(a, out[i])),
    railB: railB.map((b, i) => vectorSum(b, vectorScaled(out[i], -1))),
  }
}

export const columnsThickened = (regions: readonly PlannedRegion[]): readonly PlannedRegion[] =>
  regions.map(({ objects, whole }) => ({ objects: objects.map(thickened), whole }))

function thickened(object: PlannedObject): PlannedObject {
  const { railA, railB } = object.entry
  if (!railA || !railB || railA.length !== railB.length || columnHoldsThread(railA, railB)) return object
  const rails = railsApart({ railA, railB })
  const outline = [...rails.railA, ...rails.railB.toReversed()]
  return { entry: { ...object.entry, ...rails }, sewn: { ...object.sewn, outline } }
}
