// The repairs that the window works out ask the main process for some geometry, and for the sewing order of caps. Without
// one, its own functions answer.
import type { CommandBus } from '../../src/main/document/command-bus'
import { centreOutNow } from '../../src/main/sewing-order/requests'
import { occlusionHoles } from '../../src/shared/outlines/areas/occlusion'
import { optimizeSewingOrder } from '../../src/shared/sewing-order/optimize'

Object.assign(globalThis, { window: globalThis })

/** The designs that repairs change themselves, by the ids of their tabs. */
export const openDesigns = new Map<string, CommandBus>()

async function orderCentreOut(_: unknown, tabId: string) {
  const bus = openDesigns.get(tabId)!
  const { shapes, connectorSettings } = bus.getState()
  // What is known already is not worked out on another thread.
  optimizeSewingOrder(shapes, connectorSettings, undefined, 'centreOut')
  const { result, centreOut } = await centreOutNow(bus)
  return { ok: result.ok, centreOut }
}

const { appBridge } = await import('../../src/renderer/bridge')
Object.assign(appBridge, {
  occlusionHoles: async (shape: never) => occlusionHoles(shape),
  optimizeSewingOrder: orderCentreOut,
})
const { loadLaterTexts } = await import('../../src/renderer/localisation')
await loadLaterTexts()
