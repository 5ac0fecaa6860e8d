// The last check of each open design, and whether it still tells the truth.
import { useMemo } from 'react'
import type { DesignDocument } from '../../shared/document/design-document'
import {
  finding,
  inOrderOfSeverity,
  type PreflightFinding,
  type PreflightResult,
} from '../../shared/preflight/findings'
import { appBridge } from '../bridge'
import { everythingHandedIn } from '../document/edits-in-turn'
import { getDesign, shownTabId, useDesign } from '../document/open-designs'
import { perDesign, usePerDesign } from '../document/per-design'
import { refusedEdits, refusedWordings } from '../document/refused-edits'
import { getHiddenShapes } from '../document/selection'
import { letterIds } from '../tools/text-place/letters'
import { areSewnAlike } from './sewn-alike'

interface Check {
  /** What was checked. */
  readonly design: DesignDocument
  readonly refused: ReturnType<typeof refusedEdits.get>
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
  const design = getDesign()
  const check: Check = { design, refused: refusedEdits.get(tabId), result: null, state: 'running' }
  const ofWindow = [...refusalsIn(design, tabId), ...hiddenIn(design, tabId)]
  checks.set(check, tabId)
  const end = (more: Partial<Check>) =>
    checks.get(tabId) === check && checks.set({ ...check, ...more }, tabId)
  try {
    const { findings, metrics } = await appBridge.runPreflight(tabId)
    end({ state: 'done', result: { findings: inOrderOfSeverity([...ofWindow, ...findings]), metrics } })
  } catch (error) {
    console.error('[preflight] The design could not be checked:', error)
    end({ state: 'failed' })
  }
}

/** What was typed and isn't what the design sews. */
const refusalsIn = ({ textObjects, shapes }: DesignDocument, shown: string): PreflightFinding[] =>
  refusedWordings().flatMap(({ tabId, textId, wording, reason }) => {
    if (tabId !== shown) return []
    if (textId === null)
      return finding('wording-refused', 'error', ['newWording', 'refusedWording'], { wording, reason })
    const word = textObjects.find(({ id }) => id === textId)
    if (!word || word.text === wording) return []
    const params = { wording, text: word.text, reason }
    return finding('wording-refused', 'error', 'refusedWording', params, {
      shapeIds: letterIds(shapes, textId),
    })
  })

/** Who can't see an object may believe that it isn't sewn. */
function hiddenIn({ shapes }: DesignDocument, shown: string): PreflightFinding[] {
  const hidden = getHiddenShapes(shown)
  const shapeIds = shapes.flatMap(({ id }) => (hidden.has(id) ? id : []))
  const { length: count } = shapeIds
  return count ? [finding('hidden-sewn', 'info', 'hiddenSewn', { count }, { shapeIds })] : []
}

export interface ShownCheck extends Check {
  /** The design sews otherwise by now. */
  readonly isStale: boolean
}

const held = (check: Check | null, design: DesignDocument, refused: Check['refused']): ShownCheck | null =>
  check && { ...check, isStale: check.refused !== refused || !areSewnAlike(check.design, design) }

/** Of the design in front; null before the first check. */
export const getCheck = (): ShownCheck | null => held(checks.get(), getDesign(), refusedEdits.get())
export function useCheck(): ShownCheck | null {
  const check = usePerDesign(checks)
  const design = useDesign((shown) => shown)
  const refused = usePerDesign(refusedEdits)
  return useMemo(() => held(check, design, refused), [check, design, refused])
}

export type Verdict = 'idle' | 'running' | 'clean' | 'issues'

export function verdictOf(check: ShownCheck | null): Verdict {
  if (check?.state === 'running') return 'running'
  if (!check || check.isStale) return 'idle'
  if (check.state === 'failed') return 'issues'
  return check.result!.findings.some(({ severity }) => severity !== 'info') ? 'issues' : 'clean'
}
