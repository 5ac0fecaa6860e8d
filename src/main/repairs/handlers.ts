import type { Handlers } from '../../bridge/operation'
import type { repairOperations } from '../../bridge/repairs'
import { sidecarErrorText } from '../engine'
import { busOf } from '../tabs/open-designs'
import { askRepair } from './ask-repair'
import { measuredRuns, repairContext } from './measured-stitches'

export const repairHandlers: Handlers<typeof repairOperations> = {
  async autoFix({ shapeIds, measure, ...repair }, tabId) {
    const design = busOf(tabId).getState()
    const ids = new Set(shapeIds)
    const shapes = design.shapes.filter(({ id }) => ids.has(id))
    const context = await repairContext(design, shapeIds, measure)
    try {
      return await askRepair({ ...repair, shapes, context })
    } catch (error) {
      throw new Error(sidecarErrorText(error))
    }
  },

  stitchRuns: (shapeIds, tabId) => measuredRuns(busOf(tabId).getState(), shapeIds),
}
