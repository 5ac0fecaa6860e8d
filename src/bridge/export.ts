import type { OwnLetters } from '../shared/pdf/own-letters'
import type { ExportFormatId } from '../shared/preferences/preferences'
import { push, request } from './operation'

export interface OutputConfig {
  /** Null while the user has chosen none. */
  outputFolder: string | null
}

/** What became of a file that was to be written. */
export type FileAnswer =
  | { ok: true; path: string }
  | { ok: false; canceled: true }
  | { ok: false; error: string; canceled?: undefined }

/** What the main process writes; pictures of the design are the window's. */
export type WrittenFormatId = Exclude<ExportFormatId, 'realisticPng'>

export interface MultiFormatRequest {
  outputFolder: string
  /** The name of every file, without an extension. */
  baseName: string
  formats: readonly WrittenFormatId[]
  /** Machine files of a design that is laid out over several hoopings: one for each hooping, with a guide. */
  perHooping?: boolean
}

/** One file of an export; a sheet for whoever sews goes with machine files. */
export interface ExportFileResult {
  format: WrittenFormatId | 'spec' | 'guide'
  /** The number of the hooping that the file sews, from 1. */
  hooping?: number
  /** The file, when it was written. */
  path?: string
  error?: string
  /** Of machine files. */
  stitchCount?: number
  colorCount?: number
  /** What will be other at the machine than the user may expect. */
  warnings?: string[]
}

export interface MultiFormatAnswer {
  /** At least one of the formats that were asked for was written. */
  ok: boolean
  files: ExportFileResult[]
  /** Objects that could not be stitched, and are missing from the machine files. */
  skipped: { shapeId: string; message: string }[]
}

export interface ExportSetConfig {
  /** The longer side of each size, in millimetres, ascending. */
  sizesMm: number[]
}

export interface ExportSetRequest {
  outputFolder: string
  /** Without one, the design's own name is taken. */
  baseName: string
  sizesMm: readonly number[]
}

export interface ExportSetFileResult {
  sizeMm: number
  /** The size in inches, such as "2.5in". */
  label: string
  path?: string
  error?: string
  scaleFactor?: number
  stitchCount?: number
  colorCount?: number
  /** How many objects could not be stitched at this size; absent when all were. */
  missingObjects?: number
  /** What would go wrong at this size, and what will be other at the machine than the user may expect. */
  warnings?: string[]
}

export const exportOperations = {
  /** Asks for a file and writes the design in front as a machine file. Everything is told in dialogs. */
  fileExport: request<() => { ok: true }>(),
  /** Writes the design in front in several formats at once. */
  exportDesignMulti: request<(wanted: MultiFormatRequest) => MultiFormatAnswer>(),
  /** Writes the design in front once for each size, stitched anew. */
  exportSet: request<(wanted: ExportSetRequest) => { ok: boolean; files: ExportSetFileResult[] }>(),
  /** The sizes that export sets begin with. */
  getExportSetConfig: request<() => ExportSetConfig>(),
  setExportSetConfig: request<(config: ExportSetConfig) => ExportSetConfig>(),

  /** These three ask the user where the file goes: a PNG as a data URL, a PDF as Base64 text, an SVG as it is. */
  exportPng: request<(dataUrl: string, suggestedName?: string) => FileAnswer>(),
  exportPdf: request<(base64: string, suggestedName?: string) => FileAnswer>(),
  exportVectorSvg: request<(svg: string, suggestedName?: string) => FileAnswer>(),
  /** The user chooses a picture for printed sheets: a data URL. */
  pickLogo: request<() => string | null>(),
  /** What a PDF needs to show these signs, as far as it is to be had. */
  printedLetters: request<(signs: readonly string[]) => OwnLetters>(),
  /** Writes a PNG without asking, under a name that is free. */
  exportPngToFolder: request<(dataUrl: string, outputFolder: string, baseName: string) => FileAnswer>(),

  /** The user chooses a folder that such files are in, or will be. */
  batchPickFolder: request<(files: 'pictures' | 'exports') => string | null>(),
  getOutputConfig: request<() => OutputConfig>(),
  /** The user chooses the default folder of exports; answers what is then set. */
  pickOutputFolder: request<() => OutputConfig>(),
  onOutputConfigChanged: push<(config: OutputConfig) => void>(),
}
