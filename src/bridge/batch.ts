import { notice, push, request } from './operation'

export interface BatchRequest {
  inputFolder: string
  outputFolder: string
  /** By id, which is also the extension. */
  exportFormat: string
  /** The longer side of every design. */
  targetSizeMm: number
}

export interface BatchFileStatus {
  /** Inside the input folder. */
  filename: string
  status: 'queued' | 'processing' | 'done' | 'failed'
  error?: string
  /** A data URL. */
  thumbnail?: string
  /** What the user should know of a file that went well. */
  note?: string
}

export interface BatchSummary {
  succeeded: number
  failed: number
  total: number
  /** Empty when the log could not be written. */
  logPath: string
}

export type BatchProgress = ({ type: 'file-status' } & BatchFileStatus) | ({ type: 'summary' } & BatchSummary)

export const batchOperations = {
  /** Answers when the run is over, or at once when it can't begin. */
  batchStart: request<(batch: BatchRequest) => { ok: true } | { ok: false; error: string }>(),
  /** Files that are being digitized are finished first. */
  batchCancel: notice<() => void>(),
  onBatchProgress: push<(progress: BatchProgress) => void>(),
}
