import { applied, refused } from '../../../shared/repairs/change'
import { coveredShapes, holesOnceCut } from '../../actions/overlap/covered'
import { t } from '../../localisation'
import type { OwnRepair } from '../own-repair'
import { text } from '../words'

/** Cuts away for good what later objects cover. */
export const flattenOverlaps: OwnRepair = async ({ targets, design }) => {
  const ids = targets.map(({ id }) => id)
  const clips = await Promise.all(
    coveredShapes(design, ids).map(async (covered) => {
      const holes = await holesOnceCut(covered)
      return holes ? [{ shapeId: covered.shape.id, holes }] : []
    }),
  ).then((all) => all.flat())
  if (!clips.length) return refused(t('app.overlapBake.nothingSubstantialCoveredNoOverlap'))
  return {
    ...applied([], text('flatten.done', { count: clips.length })),
    steps: [{ type: 'BakeOverlapClip', payload: { clips } }],
    touched: clips.map(({ shapeId }) => shapeId),
  }
}
