// The tool that works on the sewing path of the design in front, and what the last one had to say.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import type { SewPathTool } from '../../bridge/sew-path'
import { appBridge } from '../bridge'
import { comingResult } from '../document/coming-results'
import { selectionInTurn } from '../document/coming-selection'
import { onTabSwitch, openDesigns, readDesign, shownTabId } from '../document/open-designs'
import { t } from '../localisation'
import type { NoticeKind } from '../ui'
import { reportText } from './report-text'
import { toolName } from './tool-states'

interface SewPathRun {
  readonly running: SewPathTool | null
  readonly message: { readonly text: string; readonly kind: NoticeKind } | null
}

const IDLE: SewPathRun = { running: null, message: null }

const run = createStore<SewPathRun>(() => IDLE)

export const useSewPathRun = (): SewPathRun => useStore(run)

export const runningSewPathTool = (): SewPathTool | null => run.getState().running

export async function runSewPathTool(tool: SewPathTool): Promise<void> {
  const tabId = shownTabId()
  const meant = selectionInTurn()
  const started: SewPathRun = { running: tool, message: null }
  run.setState(started, true)
  const result = comingResult(tabId, false, () => appBridge.stopSewPath(tabId))
  const failed = (error: string) => ({
    text: t('app.app.vCouldNotRunError', { v: toolName(tool), error }),
    kind: 'error' as const,
  })
  let message: SewPathRun['message']
  try {
    if (!(await result.begin())) return run.setState(IDLE, true)
    const ids = new Set((await readDesign(tabId)).shapes.map(({ id }) => id))
    const selection = tool === 'autoBranch' ? (await meant()).filter((id) => ids.has(id)) : []
    const answer = await appBridge.sewPath(tool, selection, tabId)
    if (answer.ok)
      message = { text: reportText(answer.report), kind: answer.report.isUnchanged ? 'info' : 'success' }
    else message = answer.isStopped ? null : failed(answer.error)
  } catch (error) {
    message = failed((error as Error).message)
  } finally {
    result.end()
  }
  // Another design may be in front by now.
  if (run.getState() === started) run.setState({ running: null, message }, true)
}

export const stopSewPathTool = (): Promise<void> => appBridge.stopSewPath(shownTabId())

export const dismissSewPathMessage = (): void => run.setState(IDLE, true)

// A tool goes on with the design that it was started on, but its message belongs to that design.
onTabSwitch(() => run.setState(IDLE, true))

// What the tool itself changes arrives before its answer, so whatever comes later makes the message untrue.
openDesigns.subscribe(({ design }, before) => {
  if (design !== before.design && run.getState().message) dismissSewPathMessage()
})
