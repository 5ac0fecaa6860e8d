// The last check of each open design, and whether it still tells the truth.
import { useMemo } from 'react'
import type { DesignDocument } from '../../shared/document/design-document'
import type { PreflightResult } from '../../shared/preflight/findings'
import { appBridge } from '../bridge'
import { everythingHandedIn } from '../document/command-series'
import { getDesign, shownTabId, useDesign } from '../document/open-designs'
import { perDesign, usePerDesign } from '../document/per-design'
import { areSewnAlike } from './sewn-alike'

interface Check {
  /** What was checked. */
  readonly design: DesignDocument
  /** Null while the check runs, and when it could not. */
  readonly result: PreflightResult | null
  readonly state: 'running' | 'done' | 'failed'
}

const checks = perDesign<Check | null>(null)

/** Checks the design in front. Of several checks of a design the last one counts. */
export async function runCheck(): Promise<void> {
  const tabId = shownTabId()
  // What the user did before comes first.
  await everythingHandedIn()
  if (tabId !== shownTabId()) return
  const check: Check = { design: getDesign(), result: null, state: 'running' }
  checks.set(check, tabId)
  const end = (more: Partial<Check>) =>
    checks.get(tabId) === check && checks.set({ ...check, ...more }, tabId)
  try {
    end({ state: 'done', result: await appBridge.runPreflight(tabId) })
  } catch (error) {
    console.error('[preflight] The design could not be checked:', error)
    end({ state: 'failed' })
  }
}

export interface ShownCheck extends Check {
  /** The design sews otherwise by now. */
  readonly isStale: boolean
}

const held = (check: Check | null, design: DesignDocument): ShownCheck | null =>
  check && { ...check, isStale: !areSewnAlike(check.design, design) }

/** Of the design in front; null before the first check. */
export const getCheck = (): ShownCheck | null => held(checks.get(), getDesign())
export function useCheck(): ShownCheck | null {
  const check = usePerDesign(checks)
  const design = useDesign((shown) => shown)
  return useMemo(() => held(check, design), [check, design])
}

export type Verdict = 'idle' | 'running' | 'clean' | 'issues'

export function verdictOf(check: ShownCheck | null): Verdict {
  if (check?.state === 'running') return 'running'
  if (!check || check.isStale) return 'idle'
  if (check.state === 'failed') return 'issues'
  return check.result!.findings.some(({ severity }) => severity !== 'info') ? 'issues' : 'clean'
}
