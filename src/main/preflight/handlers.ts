import type { Handlers } from '../../bridge/operation'
import type { preflightOperations } from '../../bridge/preflight'
import { busOf } from '../tabs/open-designs'
import { checkWithHoopings } from './check-hoopings'

export const preflightHandlers: Handlers<typeof preflightOperations> = {
  runPreflight: (tabId) => checkWithHoopings(busOf(tabId).getState()),
}
