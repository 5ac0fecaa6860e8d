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

export const exportOperations = {
  /** These three ask the user where the file goes: a PNG as a data URL, a PDF as Base64 text, an SVG as it is. */
  exportPng: request<(dataUrl: string, suggestedName?: string) => FileAnswer>(),
  exportPdf: request<(base64: string, suggestedName?: string) => FileAnswer>(),
  exportVectorSvg: request<(svg: string, suggestedName?: string) => FileAnswer>(),
  /** Writes a PNG without asking, under a name that is free. */
  exportPngToFolder: request<(dataUrl: string, outputFolder: string, baseName: string) => FileAnswer>(),

  getOutputConfig: request<() => OutputConfig>(),
  /** The user chooses the default folder of exports; answers what is then set. */
  pickOutputFolder: request<() => OutputConfig>(),
  onOutputConfigChanged: push<(config: OutputConfig) => void>(),
}
