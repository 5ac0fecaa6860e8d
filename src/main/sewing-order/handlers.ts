/*
 * Answers the window's request for a better sewing order: `centreOut` has its own path and report,
 * and anything else first settles the compact inserts, if there are any.
 */
import type { Handlers } from '../../bridge/operation'
import type { sewingOrderOperations } from '../../bridge/sewing-order'
import { busOf } from '../tabs/open-designs'
import { centreOutNow, optimizeWithCompactInserts } from './requests'

export const sewingOrderHandlers: Handlers<typeof sewingOrderOperations> = {
  async optimizeSewingOrder(wishes, tabId) {
    const { strategy, compactInserts = [] } = wishes ?? {}
    // Looked up before the first await, so the work stays with this design when the user changes
    // tabs.
    const bus = busOf(tabId)
    if (strategy === 'centreOut') {
      const { result, centreOut } = await centreOutNow(bus)
      return result.ok ? { ok: true, centreOut } : { ok: false, error: result.error, centreOut }
    }
    const result = await optimizeWithCompactInserts(bus, compactInserts)
    return result.ok ? { ok: true } : { ok: false, error: result.error }
  },
}
