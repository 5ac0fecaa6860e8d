import type { Handlers } from '../../bridge/operation'
import type { stitchOperations } from '../../bridge/stitches'
import { connectorRuns } from '../../shared/connectors/connector-runs'
import { busOf } from '../tabs/open-designs'
import { sewDesign } from './sewn-design'
import { sewnBlock } from './sewn-together'
import { stitchStore } from './stitch-store'
import { takeWishes, tellWholeDesign } from './window-stitches'

export const stitchHandlers: Handlers<typeof stitchOperations> = {
  readStitches: tellWholeDesign,
  wishForStitches: takeWishes,

  async sewingVerdict(shapeId, tabId) {
    const shape = busOf(tabId)
      .getState()
      .shapes.find(({ id }) => id === shapeId)
    const sewn = shape && (await stitchStore.sew(shape))
    return sewn && 'verdict' in sewn ? sewn.verdict : null
  },

  async connectorRuns(tabId) {
    const { objects, planned } = await sewDesign(busOf(tabId).getState())
    return connectorRuns(objects.map(sewnBlock), planned)
  },
  async sewnExtents(shapeIds, tabId) {
    const { figures } = await sewDesign(busOf(tabId).getState(), { only: new Set(shapeIds) })
    return figures?.extents ?? null
  },
  designFigures: async (tabId) => (await sewDesign(busOf(tabId).getState())).figures,
}
