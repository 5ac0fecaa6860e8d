import type { PreflightResult } from '../shared/preflight/findings'
import { request } from './operation'

/** Without a tab id the design in front is meant; one that names a closed design is refused. */
export const preflightOperations = {
  /** Checks a design by the stitches that go to the machine. */
  runPreflight: request<(tabId?: string | null) => PreflightResult>(),
}
