// The run that digitizes a folder, and what the user has set for it. Both last as long as the window.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import type { BatchFileStatus, BatchProgress, BatchRequest, BatchSummary } from '../../bridge/batch'
import { usualFormat } from '../../shared/machine-files/formats'
import { appBridge } from '../bridge'
import { t } from '../localisation'
import { plainMessage } from '../notices/plain-message'
import { getPreferences } from '../preferences/preferences'

type Folder = 'inputFolder' | 'outputFolder'

export interface BatchState extends Omit<BatchRequest, Folder>, Record<Folder, string | null> {
  /** In the order of the folder. */
  files: readonly BatchFileStatus[]
  isRunning: boolean
  /** The files in hand are still finished. */
  isStopping: boolean
  startError: string | null
  summary: BatchSummary | null
}

const NOTHING_DONE = { files: [], isStopping: false, startError: null, summary: null }

export const batch = createStore<BatchState>(() => ({
  inputFolder: null,
  outputFolder: null,
  exportFormat: usualFormat(getPreferences().exportFormats).id,
  targetSizeMm: 100,
  isRunning: false,
  ...NOTHING_DONE,
}))

export const useBatch = () => useStore(batch)

/** The settings stay as they were. */
export function beginAnew(): void {
  if (!batch.getState().isRunning) batch.setState(NOTHING_DONE)
}

export async function pickFolder(which: Folder): Promise<void> {
  const folder = await appBridge.batchPickFolder(which === 'inputFolder' ? 'pictures' : 'exports')
  if (folder) batch.setState({ [which]: folder })
}

export async function startBatch(): Promise<void> {
  const { inputFolder, outputFolder, exportFormat, targetSizeMm, isRunning } = batch.getState()
  if (!inputFolder || !outputFolder || isRunning) return
  batch.setState({ ...NOTHING_DONE, isRunning: true })
  const fail = (startError: string) => batch.setState({ startError, isRunning: false })
  try {
    const answer = await appBridge.batchStart({ inputFolder, outputFolder, exportFormat, targetSizeMm })
    if (!answer.ok) fail(answer.error || t('app.batch.batchFailed'))
  } catch (error) {
    fail(plainMessage(error))
  }
}

export function stopBatch(): void {
  batch.setState({ isStopping: true })
  appBridge.batchCancel()
}

function taken(state: BatchState, progress: BatchProgress): Partial<BatchState> {
  if (progress.type === 'summary') {
    const { type: _type, ...summary } = progress
    return { summary, isRunning: false }
  }
  const { type: _type, ...status } = progress
  const files = [...state.files]
  const place = files.findIndex(({ filename }) => filename === status.filename)
  files[place < 0 ? files.length : place] = status
  return { files }
}

appBridge.onBatchProgress((progress) => batch.setState(taken(batch.getState(), progress)))
