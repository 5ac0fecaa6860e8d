// Resolve: has the findings of the design in front mended, and keeps what came of it until the next check.
import type { ResolveOutcome } from '../../bridge/resolve'
import type { DesignDocument } from '../../shared/document/design-document'
import { objectCount } from '../../shared/document/edits/words'
import type { FindingCode } from '../../shared/preflight/checks'
import { appBridge } from '../bridge'
import { highlightObjects } from '../canvas/selection/highlight'
import { comingResult } from '../document/coming-results'
import { getDesign, onTabSwitch, shownTabId } from '../document/open-designs'
import { perDesign, usePerDesign } from '../document/per-design'
import { t } from '../localisation'
import { runCheck } from './checks'

interface Changed {
  readonly ids: readonly string[]
  /** How many objects; 0 is a change of the design as a whole. */
  readonly count: number
  /** What it made; null until that is seen. */
  readonly design: DesignDocument | null
}

export interface Resolving {
  readonly isRunning: boolean
  /** The user has stopped it, and it comes to its end. */
  readonly isStopping: boolean
  /** The share of the work that is done. */
  readonly share: number
  readonly outcomes: readonly ResolveOutcome[]
  readonly changed: Changed | null
  readonly error: string | null
}

const IDLE: Resolving = {
  isRunning: false,
  isStopping: false,
  share: 0,
  outcomes: [],
  changed: null,
  error: null,
}
/** Once the design is another one, the next undo doesn't take back what was mended, or that is undone already. */
const resolving = perDesign<Resolving>(IDLE, (value, design) => {
  const { changed } = value
  if (!changed || changed.design === design) return value
  return changed.design ? IDLE : { ...value, changed: changedIn(design, changed.ids) }
})

const changedIn = (design: DesignDocument, ids: readonly string[]): Changed => ({
  ids,
  count: objectCount(design.shapes, ids),
  design,
})

/** Designs that were mended behind another one. They are checked once they are seen. */
const unchecked = new Set<string>()
onTabSwitch((tabId) => {
  if (unchecked.delete(tabId)) void runCheck()
})

export const getResolving = (): Resolving => resolving.get()
export const useResolving = (): Resolving => usePerDesign(resolving)
/** What came of it; one that still runs goes on. */
export const forgetResolving = (): void => {
  if (!resolving.get().isRunning) resolving.set(IDLE)
}

export function checkAgain(): Promise<void> {
  forgetResolving()
  return runCheck()
}

export async function resolveFindings(codes: readonly FindingCode[]): Promise<void> {
  const tabId = shownTabId()
  if (resolving.get(tabId).isRunning || !codes.length) return
  resolving.set({ ...IDLE, isRunning: true }, tabId)
  const result = comingResult(tabId, false, () => appBridge.stopResolve(tabId))
  const stopListening = appBridge.onResolveProgress((progressOf, share) => {
    const now = resolving.get(progressOf)
    if (progressOf === tabId && now.isRunning) resolving.set({ ...now, share }, tabId)
  })
  try {
    if (!(await result.begin()) || resolving.get(tabId).isStopping) return resolving.set(IDLE, tabId)
    const answer = await appBridge.resolveFindings(codes, tabId)
    // Before the checks that follow: an undo is then meant for the design.
    result.end()
    if (!answer.ok) {
      resolving.set({ ...IDLE, error: answer.isStopped ? null : answer.error }, tabId)
      return
    }
    const { outcomes, isChanged, changedIds } = answer
    const isShown = tabId === shownTabId()
    const mended = isShown
      ? changedIn(getDesign(), changedIds)
      : { ids: changedIds, count: changedIds.length, design: null }
    resolving.set({ ...IDLE, outcomes, changed: isChanged ? mended : null }, tabId)
    if (!isShown) {
      if (isChanged) unchecked.add(tabId)
      return
    }
    highlightObjects(changedIds)
    if (isChanged) await runCheck()
  } catch (error) {
    console.error('[preflight] The findings could not be resolved:', error)
    resolving.set({ ...IDLE, error: t('app.canvasArea.didNotWork') }, tabId)
  } finally {
    result.end()
    stopListening()
  }
}

export function stopResolving(): Promise<void> {
  const tabId = shownTabId()
  const now = resolving.get(tabId)
  if (now.isRunning) resolving.set({ ...now, isStopping: true }, tabId)
  return appBridge.stopResolve(tabId)
}
