import type { Handlers } from '../../bridge/operation'
import type { stitchOperations } from '../../bridge/stitches'
import { connectorRuns } from '../../shared/connectors/connector-runs'
import { objectsAfterHalts } from '../../shared/document/halts'
import { sewnBlock } from '../../shared/stitches/sewn-together'
import { busOf } from '../tabs/open-designs'
import { joinObjects, sewDesign } from './sewn-design'
import { sewnThread } from './sewn-thread'
import { stitchStore } from './stitch-store'
import { stitchObjects } from './stitched-objects'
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
  async sewnBackwards(tabId) {
    const { objects, planned } = await sewDesign(busOf(tabId).getState())
    return objects.flatMap(({ shape }, i) => (planned.reversed[i] ? [shape.id] : []))
  },
  async designFigures(tabId, shapeIds) {
    const only = shapeIds && new Set(shapeIds)
    return (await sewDesign(busOf(tabId).getState(), { only })).figures
  },
  async orderFigures(tabId, order) {
    const design = busOf(tabId).getState()
    const places = new Map(order.map((id, place) => [id, place]))
    const shapes = design.shapes.toSorted((a, b) => (places.get(a.id) ?? 0) - (places.get(b.id) ?? 0))
    // Not kept: the user drags on, and only one order is taken.
    const { objects } = await stitchObjects({ ...design, shapes }, { byEffect: true })
    return (await joinObjects(objectsAfterHalts(objects), design.connectorSettings)).figures
  },
  sewnThread: async (tabId) => sewnThread(await sewDesign(busOf(tabId).getState())),
}
