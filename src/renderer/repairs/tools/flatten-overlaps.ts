/*
 * Removes the covered parts of the selected objects by handing their ids to the overlap action and
 * wording its result, or refuses when it yields no steps.
 */
import { applied, refused } from '../../../shared/repairs/change'
import { coveredShapes, overlapRemoval } from '../../actions/overlap/covered'
import { t } from '../../localisation'
import type { OwnRepair } from '../own-repair'
import { sentences, text } from '../words'

/** Cuts away for good what later objects cover. */
export const flattenOverlaps: OwnRepair = async ({ targets, design }) => {
  const ids = targets.map(({ id }) => id)
  const { steps, cut, deleted } = await overlapRemoval(coveredShapes(design, ids))
  if (!steps.length) return refused(t('app.overlapBake.nothingSubstantialCoveredNoOverlap'))
  const report = sentences(
    cut.length ? text('flatten.done', { count: cut.length }) : '',
    deleted.length ? text('flatten.deleted', { count: deleted.length }) : '',
  )
  // The change list stays empty because the steps do the work; touched names both the cut and the
  // deleted objects.
  return { ...applied([], report), steps, touched: [...cut, ...deleted] }
}
