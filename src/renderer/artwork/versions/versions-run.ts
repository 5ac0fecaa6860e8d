// Several versions of the picture that is imported: they are made by the main process, and the user takes one of them.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import type { AutoTuneResult } from '../../../bridge/auto-tune'
import { MOST_COLOURS, type Segmentation } from '../../../shared/tracing/traced/traced-picture'
import { appBridge } from '../../bridge'
import { getDesign, shownTabId } from '../../document/open-designs'
import { t } from '../../localisation'
import { plainMessage } from '../../notices/plain-message'
import { longerSide, longerTargetMm } from '../finished-size'
import { changeSession, endSession, getSession, type ImportSession } from '../import-session'
import { showMade } from '../show-made'
import { buildVariants, type Variant } from './variants'

export interface VersionsRun {
  readonly phase: 'preparing' | 'running' | 'done'
  /** How many versions are finished. */
  readonly index: number
  readonly variants: readonly Variant[]
  readonly results: readonly AutoTuneResult[]
  readonly error: string | null
  readonly isCancelled: boolean
  /** The version that is being placed. */
  readonly placingId: string | null
}

const versionsRun = createStore<{ readonly run: VersionsRun | null }>(() => ({ run: null }))

export const useVersionsRun = (): VersionsRun | null => useStore(versionsRun, ({ run }) => run)

const getRun = () => versionsRun.getState().run
const endRun = () => versionsRun.setState({ run: null })

function changeRun(change: Partial<VersionsRun>): void {
  const run = getRun()
  if (run) versionsRun.setState({ run: { ...run, ...change } })
}

appBridge.onAutoTuneProgress((progress) => {
  const run = getRun()
  if (run?.phase !== 'running') return
  if (progress.type === 'begun') changeRun({ index: progress.index })
  else changeRun({ index: progress.index + 1, results: [...run.results, progress.result] })
})

export async function generateVersions(): Promise<void> {
  const session = getSession()
  if (!session?.segmentation || getRun()) return
  const tabId = shownTabId()
  const begun = { index: 0, variants: [], results: [], error: null, isCancelled: false, placingId: null }
  versionsRun.setState({ run: { phase: 'preparing', ...begun } })
  try {
    const variants = buildVariants(session, await otherSegmentations(session))
    if (!variants.length) throw new Error(t('app.importSession.noVariationsCouldBuiltImage'))
    if (getRun()?.isCancelled) return changeRun({ phase: 'done', variants })
    changeRun({ phase: 'running', variants })
    const answer = await appBridge.autoTuneStart({
      imagePath: session.picture.copyPath,
      tabId,
      targetLongerMm: longerTargetMm(session),
      // The pictures of the colours stay here.
      variants: variants.map(({ settings: _, ...variant }) => variant),
    })
    if (!answer.ok) throw new Error(answer.error || t('app.importSession.autoTuneFailed'))
    changeRun({ phase: 'done', results: answer.results, isCancelled: answer.cancelled })
  } catch (error) {
    console.error('[AutoTune] failed:', error)
    changeRun({ phase: 'done', error: plainMessage(error) })
  }
}

/** With a colour fewer and one more than the picture was found to have. */
async function otherSegmentations({ picture, segmentation }: ImportSession): Promise<Segmentation[]> {
  const count = segmentation?.colors.length ?? 0
  const counts = [count - 1, count + 1].filter((other) => other >= 2 && other <= MOST_COLOURS)
  const found = await Promise.all(
    counts.map((other) =>
      appBridge.segmentImage(picture.copyPath, other).catch((error) => {
        console.warn(`[AutoTune] segmentation at ${other} colours failed (variant skipped):`, error)
        return null
      }),
    ),
  )
  return found.filter((other) => other !== null)
}

/** A run that is going stops after the version in hand; one that is over is put away. */
export function leaveVersions(): void {
  const run = getRun()
  if (!run || run.placingId) return
  if (run.phase === 'done') endRun()
  else {
    changeRun({ isCancelled: true })
    appBridge.autoTuneCancel()
  }
}

/** Ends the import when the version has come to the design. */
export async function placeVersion(id: string): Promise<boolean> {
  const run = getRun()
  if (run?.phase !== 'done' || run.placingId) return false
  changeRun({ placingId: id, error: null })
  const tabId = shownTabId()
  const earlierIds = getDesign().shapes.map((shape) => shape.id)
  try {
    const answer = await appBridge.autoTunePlace(id, tabId)
    if (!answer.ok) throw new Error(answer.error || t('app.importSession.couldNotPlaceDesign'))
    showMade(earlierIds, tabId)
    endRun()
    endSession()
    return true
  } catch (error) {
    console.error('[AutoTune] placing failed:', error)
    changeRun({ placingId: null, error: plainMessage(error) })
    return false
  }
}

/** Back to the import, with the settings of a version to go on from. */
export function takeSettings(id: string): void {
  const variant = getRun()?.variants.find((variant) => variant.id === id)
  const session = getSession()
  if (!variant || !session) return
  const isSized = session.targetWidthMm > 0 && session.targetHeightMm > 0
  changeSession({
    ...variant.settings,
    typedSide: session.typedSide ?? (isSized ? longerSide(session) : null),
  })
  endRun()
}
