import type { connectorOperations } from '../../bridge/connectors'
import type { Handlers } from '../../bridge/operation'
import { mainT } from '../localisation'
import { designTabs } from '../tabs/open-designs'
import { designConnectors } from './design-connectors'
import { centreOutNow, optimizeSewingOrderNow, optimizeWithCompactInserts } from './requests'

/** Kept through every wait: the work stays with the design that it was asked for. */
function busOf(tabId: string | null | undefined) {
  const tab = tabId == null ? designTabs.active : designTabs.get(tabId)
  if (!tab) throw new Error(mainT('errors.designClosed'))
  return tab.bus
}

export const connectorHandlers: Handlers<typeof connectorOperations> = {
  connectorSummary: async (stitches, tabId) =>
    (await designConnectors(busOf(tabId).getState(), stitches)).summary,
  connectorRuns: async (stitches, tabId) => (await designConnectors(busOf(tabId).getState(), stitches)).runs,
  sewnExtents: async (stitches, tabId) => (await designConnectors(busOf(tabId).getState(), stitches)).extents,

  async optimizeSewingOrder(wishes, tabId) {
    const { strategy, compactInserts = [] } = wishes ?? {}
    const bus = busOf(tabId)
    if (strategy === 'centreOut') {
      const { result, centreOut } = await centreOutNow(bus)
      return result.ok ? { ok: true, centreOut } : { ok: false, error: result.error, centreOut }
    }
    const result = compactInserts.length
      ? await optimizeWithCompactInserts(bus, compactInserts)
      : await optimizeSewingOrderNow(bus)
    return result.ok ? { ok: true } : { ok: false, error: result.error }
  },
}
