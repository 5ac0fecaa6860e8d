import { request } from './operation'

/** What a dropped file is taken for. */
export type DropKind = 'image' | 'svg' | 'template' | 'stitchFile'

/** The names of the files that are not opened stand in `ignored`. */
export type DropAnswer =
  { handled: true; kind: DropKind; name: string; ignored: string[] } | { handled: false; ignored: string[] }

export const importOperations = {
  /** Opens the first file that can be used, and answers before it is open. */
  dropFiles: request<(filePaths: string[]) => DropAnswer>(),
}
