import { applied, refused } from '../../../shared/repairs/change'
import { appBridge } from '../../bridge'
import { t } from '../../localisation'
import type { OwnRepair } from '../own-repair'
import { text } from '../words'

/** The main process finds the order and changes the design itself. */
export const capFrameCenterer: OwnRepair = async ({ tabId }) => {
  const { ok, error, centreOut } = await appBridge.optimizeSewingOrder({ strategy: 'centreOut' }, tabId)
  if (!ok || !centreOut) {
    const label = text('tools.capFrameCenterer.label')
    throw new Error(error ?? t('app.autoFixPanel.labelGotNoAnswerOptimizer', { label }))
  }
  const { moved, colourRuns, colourChangesBefore: before, colourChangesAfter: after } = centreOut
  const objects = text('n.object', { count: centreOut.objects })
  if (!moved) {
    return refused(text('cap.already', { objects, changes: text('n.colourChange', { count: after }) }))
  }
  const colours =
    before === after ? text('cap.coloursSame', { count: after }) : text('colourChanges', { before, after })
  return applied(
    [],
    text('cap.done', { moved, objects, runs: text('n.colourRun', { count: colourRuns }), colours }),
  )
}
