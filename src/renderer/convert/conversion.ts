// The files to convert, and the run that converts them. Both outlast the screen that shows them.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import type { ConvertFile, ConvertFileStatus, ConvertProgress, ConvertSummary } from '../../bridge/convert'
import { appBridge } from '../bridge'
import { t } from '../localisation'
import { plainMessage } from '../notices/plain-message'
import { convertPreferences } from './convert-preferences'

export interface ConversionState {
  files: readonly ConvertFile[]
  /** What became of each file, by its path; a file without an entry waits. */
  statuses: ReadonlyMap<string, ConvertFileStatus>
  outputFolder: string | null
  isRunning: boolean
  isPaused: boolean
  /** The files in hand are still finished. */
  isStopping: boolean
  /** How many files of the run are done, well or not. */
  processed: number
  startError: string | null
  /** What came of the last search for files. */
  scanNote: string | null
  summary: ConvertSummary | null
}

export const conversion = createStore<ConversionState>(() => ({
  files: [],
  statuses: new Map(),
  outputFolder: null,
  isRunning: false,
  isPaused: false,
  isStopping: false,
  processed: 0,
  startError: null,
  scanNote: null,
  summary: null,
}))

export const useConversion = <Part>(part: (state: ConversionState) => Part): Part =>
  useStore(conversion, part)

const NOTHING_DONE = { statuses: new Map(), processed: 0, summary: null }

/** Why a run can't begin now, as a key of its text; null when it can. */
export function convertObstacle({ files, outputFolder, isRunning }: ConversionState, formats: number) {
  if (isRunning) return 'conversionAlreadyRunning'
  if (!files.length) return 'addLeastOneFile'
  if (!formats) return 'chooseLeastOneOutputFormat'
  return outputFolder ? null : 'chooseDestinationFolder'
}

export async function startConversion(): Promise<void> {
  const state = conversion.getState()
  const { recursive: _ofSearches, ...choice } = convertPreferences.get()
  if (convertObstacle(state, choice.formats.length)) return
  conversion.setState({ ...NOTHING_DONE, startError: null, isPaused: false, isRunning: true })
  const refuse = (startError: string) =>
    conversion.setState({ startError, isRunning: false, isStopping: false })
  try {
    const { files, outputFolder } = state
    const answer = await appBridge.convertStart({ ...choice, files, outputFolder: outputFolder! })
    if (!answer.ok) refuse(answer.error || t('app.convertScreen.conversionCouldNotStarted'))
  } catch (error) {
    refuse(plainMessage(error))
  }
}

export function stopConversion(): void {
  conversion.setState({ isStopping: true })
  appBridge.convertCancel()
}

/** It takes effect, and is shown, when the files in hand are done. */
export const togglePause = () => appBridge.convertPause(!conversion.getState().isPaused)

/** Small files are done by the hundred in a second: the screen follows a few times in it. */
const GATHER_MS = 60
let gathered: ConvertProgress[] = []

appBridge.onConvertProgress((progress) => {
  if (!gathered.length) setTimeout(takeIn, GATHER_MS)
  gathered.push(progress)
})

function takeIn() {
  const state = { ...conversion.getState() }
  const statuses = new Map(state.statuses)
  for (const progress of gathered) {
    if (progress.type === 'state') state.isPaused = progress.paused
    if (progress.type === 'file-status') {
      const { type: _type, filePath, ...status } = progress
      statuses.set(filePath, status)
      if (status.status !== 'converting') state.processed++
    }
    if (progress.type === 'summary') {
      const { type: _type, ...summary } = progress
      Object.assign(state, { summary, isRunning: false, isPaused: false, isStopping: false })
    }
  }
  gathered = []
  conversion.setState({ ...state, statuses })
}

/** Until the user chooses a folder for conversions, files go where exports go. */
export async function takeUsualFolder(): Promise<void> {
  const { outputFolder } = await appBridge.getOutputConfig()
  if (!conversion.getState().outputFolder) conversion.setState({ outputFolder })
}

export async function pickOutputFolder(): Promise<void> {
  const outputFolder = await appBridge.batchPickFolder('exports')
  if (outputFolder) conversion.setState({ outputFolder })
}

export function clearFiles(): void {
  conversion.setState({ ...NOTHING_DONE, files: [], scanNote: null })
}

export function removeFile(filePath: string): void {
  const { files, statuses } = conversion.getState()
  const left = new Map(statuses)
  left.delete(filePath)
  conversion.setState({ files: files.filter((file) => file.filePath !== filePath), statuses: left })
}
