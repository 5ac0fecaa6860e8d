import { push, request } from './operation'

/** A machine file that can be converted. */
export interface ConvertFile {
  filePath: string
  fileName: string
  /** In lower case, without the full stop. */
  ext: string
  bytes: number
  /** The folder in which it was found, unless the user chose the file itself. */
  root?: string
}

/** One search takes no more. */
export const MOST_FILES_FOUND = 5000

export interface ConvertOptions {
  /** Below the output folder, files lie as they did below the folder in which they were found. */
  preserveStructure: boolean
  /** Each format gets a folder of its own. */
  folderPerFormat: boolean
  /** Older files of the same name are replaced; otherwise new files get a number. */
  overwrite: boolean
}

export interface ConvertJob extends ConvertOptions {
  files: readonly ConvertFile[]
  /** By id, which is also the extension. */
  formats: readonly string[]
  outputFolder: string
}

/** What became of one file in one format. */
export interface ConvertOutput {
  format: string
  path: string
  ok: boolean
  bytes: number
  stitchCount: number | null
  /** It was read back, and every stitch compared. */
  verified: boolean
  /** What the format can't hold, in sentences. */
  warnings: string[]
  error?: string
}

export interface ConvertFileStatus {
  status: 'converting' | 'done' | 'failed'
  /** What went wrong, or may be wrong with a file that was converted. */
  error?: string
  outputs?: ConvertOutput[]
  sourceStitches?: number
  sourceColors?: number
}

export interface ConvertSummary {
  succeeded: number
  /** Converted, although they may be damaged. */
  doubtful: number
  failed: number
  /** Not begun, because the run was cancelled. */
  skipped: number
  filesWritten: number
  total: number
  canceled: boolean
}

export type ConvertProgress =
  | { type: 'state'; paused: boolean }
  | ({ type: 'file-status'; filePath: string } & ConvertFileStatus)
  | ({ type: 'summary' } & ConvertSummary)

/** `truncated` when there were more files than one search takes. */
export interface FoundFiles {
  files: ConvertFile[]
  truncated: boolean
  /** The first folder that could not be read, and why. */
  unread?: { folder: string; reason: string }
}

export const convertOperations = {
  convertPickFiles: request<() => ConvertFile[]>(),
  /** Null when the user chose none. */
  convertPickFolder: request<(recursive: boolean) => (FoundFiles & { folder: string }) | null>(),
  /** Files and folders that were dropped; `skipped` counts what is neither a folder nor a machine file. */
  convertAddPaths:
    request<(paths: readonly string[], recursive: boolean) => FoundFiles & { skipped: number }>(),
  /** Answers when the run is over, or at once when it can't begin. */
  convertStart: request<(job: ConvertJob) => { ok: true } | { ok: false; error: string }>(),
  /** Files that are being converted are finished first. */
  convertPause: request<(paused: boolean) => void>(),
  convertCancel: request<() => void>(),
  /** Shows a file that was written in the system's file manager. */
  convertReveal: request<(filePath: string) => void>(),
  onConvertProgress: push<(progress: ConvertProgress) => void>(),
}
