import type { Handlers } from '../../bridge/operation'
import type { preflightOperations } from '../../bridge/preflight'
import { busOf } from '../tabs/open-designs'
import { checkDesign } from './check-design'

export const preflightHandlers: Handlers<typeof preflightOperations> = {
  runPreflight: (tabId) => checkDesign(busOf(tabId).getState()),
}
